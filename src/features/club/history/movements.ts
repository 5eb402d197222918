/*
 * Turns the loyalty back end's movements into what the history screen draws. The record describes
 * the fields read from an answer, mapHistoryPoints makes rows and visit counts from them, and
 * titleOf later words each row from its kind, channel and description. Kind and channel are
 * compared without regard to case for icons and counts, but exactly for expiries and for some
 * titles.
 */
import { getLevel } from '@/core/appContext';
import { formatMadridDay } from '@/core/dates/madridClock';
import { flag, number, type ReadBy, record, text } from '@/core/http/answers';

/** One consumption or expiry as the loyalty back end lists it, oldest first. */
export const historyMovement = record({
  tipoConsumo: text,
  canalConsumo: text,
  restaurante: text,
  fechaTransaccion: text,
  puntos: number,
  urlDeFactura: text,
  subioAOro: flag,
  subioAPlata: flag,
  bajoAPlata: flag,
  bajoABronce: flag,
});
export type HistoryMovement = ReadBy<typeof historyMovement>;

/** One line of the list: a movement, or a change of level, which has no points. */
export interface HistoryRow {
  /** Empty for a change of level. */
  consumeType?: string;
  /**
   * Absent when the kind is unknown, or when an ordinary movement lacks its kind or channel.
   */
  iconName?: string;
  /**
   * The restaurant's name for a consumption, or the full wording for an expiry or a change of
   * level.
   */
  description?: string;
  date: string;
  channelConsume: string;
  /**
   * Signed text such as '+120' or '-50'; its absence is what marks a change of level for the row
   * component.
   */
  points?: string;
  invoiceUrl?: string;
  isExpired?: boolean;
}

export interface PointsHistory {
  historyPoints: HistoryRow[];
  totalLunchOrDinner: number;
  totalBreakfastOrSnacks: number;
  totalDeliveryOrTakeAway: number;
}

const EXPIRY = 'Vencimiento de puntos';
const EXPIRY_KINDS = [EXPIRY, 'Vencimiento puntos'];
const HOME_CHANNELS = ['delivery', 'take-away'];
/**
 * Keys are lower case and must stay so, because the lookup lowers the kind or channel first.
 */
const icons: Record<string, string> = {
  cena: 'restaurant',
  comida: 'restaurant',
  desayuno: 'coffee-steam',
  merienda: 'breakfast',
  'take-away': 'take-away',
  delivery: 'orders',
};

const lower = (text = '') => text.toLowerCase();

function levelChange(
  movement: HistoryMovement,
): Pick<HistoryRow, 'iconName' | 'description'> | null {
  // Flags can be absent, hence the comparison with true. The first match wins, so a movement
  // flagged both subioAOro and bajoAPlata reads as reaching gold.
  const { subioAOro, subioAPlata, bajoAPlata, bajoABronce } = movement;
  const row = (level: 'gold' | 'silver' | 'bronze', text: string) => ({
    iconName: `avatar-tier-${level}`,
    description: `${text} ${getLevel(level)}`,
  });
  if (subioAOro === true) return row('gold', 'Has alcanzado el nivel');
  if (subioAPlata === true) return row('silver', 'Has alcanzado el nivel');
  if (bajoAPlata === true) return row('silver', 'Has vuelto al nivel');
  if (bajoABronce === true) return row('bronze', 'Has vuelto al nivel');
  return null;
}

function movementRow(movement: HistoryMovement): HistoryRow {
  const { tipoConsumo, canalConsumo, restaurante, puntos = 0, urlDeFactura } = movement;
  const isExpired = EXPIRY_KINDS.includes(tipoConsumo ?? '');
  // A home channel decides the icon over the meal: a 'Comida' by 'Delivery' gets 'orders', while
  // the same meal at 'POS' gets 'restaurant'.
  const iconOf = HOME_CHANNELS.includes(lower(canalConsumo)) ? canalConsumo : tipoConsumo;
  return {
    consumeType: tipoConsumo,
    iconName: isExpired ? 'info' : tipoConsumo && canalConsumo ? icons[lower(iconOf)] : undefined,
    description: isExpired ? EXPIRY : restaurante,
    date: formatMadridDay(movement.fechaTransaccion),
    channelConsume: canalConsumo ?? '',
    points: `${isExpired ? '-' : '+'}${puntos}`,
    invoiceUrl: urlDeFactura,
    isExpired,
  };
}

/** The movements as the member reads them: newest first, each change of level below its movement. */
export function mapHistoryPoints(movements: HistoryMovement[]): PointsHistory {
  const rows: HistoryRow[] = [];
  // Wording of the last level line added. Comparing with it keeps repeated flags from repeating
  // the line, as when two movements in a row both report silver; a different level in between lets
  // silver appear again.
  let level: string | undefined;
  for (const movement of movements) {
    const row = movementRow(movement);
    // An expiry never brings a level line, whatever its flags say.
    const change = row.isExpired ? null : levelChange(movement);
    if (change && change.description !== level) {
      level = change.description;
      // The change goes in before its movement because the whole list is reversed at the end,
      // which puts it right below. Its empty consumeType makes titleOf return the description.
      rows.push({ consumeType: '', ...change, date: row.date, channelConsume: row.channelConsume });
    }
    rows.push(row);
  }
  // Counts the movements and not the rows, so level lines don't add visits. Without kinds, any
  // kind in the channel counts.
  const count = (channels: string[], kinds?: string[]) =>
    movements.filter(
      ({ canalConsumo, tipoConsumo }) =>
        channels.includes(lower(canalConsumo)) && (!kinds || kinds.includes(lower(tipoConsumo))),
    ).length;
  return {
    historyPoints: rows.reverse(),
    totalLunchOrDinner: count(['pos'], ['cena', 'comida']),
    totalBreakfastOrSnacks: count(['pos'], ['desayuno', 'merienda']),
    totalDeliveryOrTakeAway: count(HOME_CHANNELS),
  };
}

const places: Record<string, string> = {
  'Take-Away': 'A recoger',
  Delivery: 'A domicilio',
};
/**
 * Leaves out ' en ' when no place is known, so 'Comida' stands alone.
 */
const at = (what: string, place: string) => (place ? `${what} en ${place}` : what);

/** What a line is called. */
export function titleOf({ consumeType, channelConsume, description = '', isExpired }: HistoryRow) {
  // Level lines and expiries already carry their full wording in the description.
  if (!consumeType || isExpired) return description;
  // The channel is recognized in any case, but its wording is looked up exactly: 'Take-Away' gives
  // 'A recoger en Sol' and 'take-away' gives 'Consumo en Sol'.
  if (HOME_CHANNELS.includes(lower(channelConsume)))
    return at(places[channelConsume] ?? 'Consumo', description);
  // Only the exact 'POS' names the meal; other channels leave the title empty.
  return channelConsume === 'POS' ? at(consumeType, description) : '';
}
