/*
 * Books what a member gains from a purchase: points, level, savings, the use of a coupon and a row
 * in the history. Tables and orders come in through two functions that find the member and
 * describe the purchase alike, and collect does the booking in the state itself. It keeps no mark
 * of purchases already booked, so a second call counts again.
 */
import { day } from '../days';
import { type Movement } from '../seeds/history';
import { type Member } from '../seeds/members';
import { type TableTicket } from '../seeds/tickets';
import { type State } from '../state';

/** For lunch or dinner at a table, and for an order; by level. */
const AT_TABLE: Record<string, number> = { Bronce: 100, Plata: 120, Oro: 150 };
const ORDERED: Record<string, number> = { Bronce: 60, Plata: 75, Oro: 90 };

/**
 * Takes the last range whose lower bound has been reached, so rangoPuntos must be in ascending
 * order. With fewer points than the first bound, the level is "Bronce".
 */
export const levelFor = ({ rangoPuntos }: Member, points: number) =>
  rangoPuntos.findLast(({ rangoInferior }) => points >= rangoInferior)?.tierLevel ?? 'Bronce';

type Purchase = {
  channel: NonNullable<Movement['canalConsumo']>;
  /** The restaurant's cost centre. */
  shop: string;
  /** By its own number or its promotion's. */
  coupon?: string;
  /** In euros, by the coupon. */
  saved: number;
  /**
   * Set for a table alone, as an order has no ticket to show.
   */
  receipt?: string;
};

function collect(state: State, member: Member, purchase: Purchase) {
  const { channel, shop, coupon, saved, receipt } = purchase;
  const used = (state.coupons[member.numeroSocio] ?? []).find(
    ({ numeroDeCupon, codPromocion }) => coupon === numeroDeCupon || coupon === codPromocion,
  );
  if (used) {
    used.vecesRedimido += 1;
    used.fechaUltimaRedencion = day(0);
  }
  // The old level is read before anything changes, because it decides the points: a "Plata" member
  // gets 120 at a table and 75 for an order, even if these lift them to "Oro".
  const before = member.tierLevel;
  const puntos = (channel === 'POS' ? AT_TABLE : ORDERED)[before] ?? 0;
  member.saldoPuntos += puntos;
  member.tierLevel = levelFor(member, member.saldoPuntos);
  member.ahorroTotalPromociones += saved;
  member.fechaUltimaVisita = day(0);
  // Compares the level before and after, so the history marks a rise just on the purchase that
  // caused it.
  const hasRisen = member.tierLevel !== before;
  (state.history[member.numeroSocio] ??= []).push({
    tipoConsumo: 'Comida',
    canalConsumo: channel,
    restaurante: state.stores.find(({ centroCostosSap }) => centroCostosSap === shop)?.nombre,
    fechaTransaccion: day(0),
    puntos,
    urlDeFactura: receipt,
    subioAPlata: hasRisen && member.tierLevel === 'Plata',
    subioAOro: hasRisen && member.tierLevel === 'Oro',
  });
}

/** A paid bill counts once, for the member who sat down first. */
export function collectForTable(state: State, ticket: TableTicket) {
  // Cards that belong to no member drop out, so the first known one collects.
  const [member] = ticket.Socios.flatMap(
    ({ Tarjeta }) => state.members.find(({ numeroSocio }) => String(numeroSocio) === Tarjeta) ?? [],
  );
  // Savings are the ticket's negative lines with the sign turned: -3 and -1.5 give 4.5. Without a
  // known member nothing is booked.
  if (member)
    collect(state, member, {
      channel: 'POS',
      shop: ticket.Ceco,
      coupon: ticket.coupon,
      saved: ticket.TicketDetallePrint.filter(({ Precio }) => Precio < 0).reduce(
        (sum, { Precio }) => sum - Precio,
        0,
      ),
      receipt: `/tickets/${ticket.Ceco}/${ticket.IdTicket}.pdf`,
    });
}

export function collectForOrder(
  state: State,
  memberNumber: string,
  purchase: Omit<Purchase, 'receipt'>,
) {
  // A number that belongs to no member is passed over without an error, so the order stays paid
  // but earns nothing.
  const member = state.members.find(({ numeroSocio }) => String(numeroSocio) === memberNumber);
  if (member) collect(state, member, purchase);
}
