/*
 * Makes up a plausible bill for a movement of the points history and lays it out as an HTML page.
 * The movement holds points but no dishes, so linesOf derives the dishes and their units from the
 * points and the kind of meal. No randomness or stored state takes part, which is why a page asked
 * for twice shows the same bill.
 */
import { type Movement } from '../seeds/history';

type Line = { units: number; name: string; price: number };

const MEAL = [
  ['Croquetas de la casa', 7.9],
  ['Hamburguesa con queso', 12.5],
  ['Ensalada de temporada', 9.8],
  ['Refresco', 2.9],
  ['Tarta de queso', 5.6],
] as const;
const SNACK = [
  ['Café con leche', 1.9],
  ['Tostada con tomate', 2.6],
  ['Zumo de naranja', 3.2],
] as const;

/**
 * Spanish notation: 12.5 becomes "12,50 €".
 */
const euros = (value: number) => `${value.toFixed(2).replace('.', ',')} €`;
const isSnack = ({ tipoConsumo }: Movement) => /desayuno|merienda/i.test(tipoConsumo);

/** The same movement always bought the same things. */
function linesOf(movement: Movement): Line[] {
  const dishes = isSnack(movement) ? SNACK : MEAL;
  // The points choose where in the list the bill starts, and the three lines run on from there,
  // wrapping at the end. With 126 points and the five meals, first is 1, the units are 1, 2 and 1,
  // and the bill is 12.50 + 2 × 9.80 + 2.90 = 35.00. This needs points that are whole and not
  // negative, or the index would miss the list.
  const first = movement.puntos % dishes.length;
  return [0, 1, 2].map(i => {
    const [name, price] = dishes[(first + i) % dishes.length]!;
    return { units: 1 + ((movement.puntos + i) % 2), name, price };
  });
}

/** A printed ticket as a page; nothing for a movement that bought nothing. */
export function receiptPage(movement: Movement, number: string): string | undefined {
  // Leaves before linesOf, so the points of a movement without a restaurant are not turned into
  // dishes.
  if (!movement.restaurante) return undefined;
  const lines = linesOf(movement);
  const total = lines.reduce((sum, { units, price }) => sum + units * price, 0);
  // Turns "2030-03-01" into "01/03/2030"; a time after the date would end up in front.
  const date = movement.fechaTransaccion.split('-').reverse().join('/');
  const rows = lines
    .map(
      ({ units, name, price }) =>
        `<tr><td>${units}</td><td>${name}</td><td>${euros(units * price)}</td></tr>`,
    )
    .join('');
  return `<!doctype html>
<html lang="es">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>Ticket ${number}</title>
<style>
  body { background: #f5f5f5; color: #171717; font: 16px/1.5 system-ui, sans-serif; margin: 24px 16px }
  main { background: #fff; border-radius: 8px; margin: auto; max-width: 360px; padding: 24px }
  h1 { font-size: 20px; margin: 0 }
  p { color: #434343; margin: 4px 0 16px }
  table { border-collapse: collapse; width: 100% }
  td { border-top: 1px solid #dfdfdf; padding: 8px 4px; vertical-align: top }
  td:last-child { text-align: right; white-space: nowrap }
  tfoot td { border-top: 2px solid #171717; font-weight: bold }
</style>
<main>
  <h1>${movement.restaurante}</h1>
  <p>Ticket ${number}<br>${date} · ${movement.tipoConsumo}</p>
  <table>
    <tbody>${rows}</tbody>
    <tfoot><tr><td></td><td>Total, IVA incluido</td><td>${euros(total)}</td></tr></tfoot>
  </table>
  <p style="margin-bottom: 0">Con esta visita has sumado ${movement.puntos} puntos en Velari.</p>
</main>
</html>`;
}
