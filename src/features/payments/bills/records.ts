import { list, number, type ReadBy, record, text } from '@/core/http/answers';
import { centsToEuros, eurosToCents } from '@/core/money';

/** What the point of sale calls a diner. */
export enum SERVICE_CODE {
  ZORVO = 112,
  MEMBER = 77,
}

const ticketMember = record({
  Codigo: text,
  Nombre: text,
  Email: text,
  /** The member number, or a guest's customer number. */
  Tarjeta: text,
  Observaciones: text,
});
/** A diner who is tied to a ticket. */
export type TicketMember = ReadBy<typeof ticketMember> & { IdCRM?: null };

const printedLine = record({
  Descripcion: text,
  Unidades: number,
  /** Of one unit; below 0 for a discount. */
  Precio: number,
});
export type PrintedLine = ReadBy<typeof printedLine>;

const ticketPayment = record({
  Importe: number,
  /** Parts joined by "#": the card's last digits first, the payment order's id last. */
  Referencia: text,
});
export type TicketPayment = ReadBy<typeof ticketPayment>;

/** A table's bill as the point of sale keeps it. Amounts are in euros. */
export const posTicket = record({
  Ceco: text,
  IdTicket: text,
  IdTienda: text,
  /** A date, a blank and a time. */
  FechaHoraApertura: text,
  /** After discounts. */
  Precio: number,
  TotalPendientePago: number,
  TicketDetalle: list(record({ Precio: number })),
  TicketDetallePrint: list(printedLine),
  Socios: list(ticketMember),
  FormasPago: list(ticketPayment),
  /** "KO" for a refused request. */
  Result: text,
  mensaje: text,
});
export type PosTicket = ReadBy<typeof posTicket>;

/** Ties a payment order to a ticket. */
export const ticketSync = record({
  LineaDeNegocio: text,
  OrderId: text,
  /** Empty for a guest. */
  IdSocio: text,
  CECO: text,
  IdFactura: text,
  IdTienda: text,
  Descripcion: text,
});
export type TicketSync = Required<ReadBy<typeof ticketSync>>;

export interface TicketProduct {
  name: string;
  quantity: number;
  price: number;
  amount: number;
}

export interface TicketAmounts {
  /** 0 or less. */
  discount: number;
  pay: number;
  beforeDiscount: number;
  pending: number;
}

/** A table's bill as screens show it. */
export interface TicketSummary {
  idTienda?: string;
  idTicket?: string;
  /** One for each printed line; discounts and empty lines leave their place empty. */
  products: (TicketProduct | undefined)[];
  infoTicket: { icon: string; text: string; value: string }[];
  payment: TicketAmounts;
  diners: TicketMember[];
  restaurant?: string;
  address?: string;
}

/** What tells what is on the table, and what is left to pay. */
export type PricedTicket = Required<
  Pick<PosTicket, 'TicketDetallePrint' | 'Precio' | 'TotalPendientePago'>
>;
export type ReadableTicket = PosTicket & PricedTicket;

/** An amount that nobody knows is not 0: only a readable ticket has sums. */
export const isReadable = (ticket: PosTicket): ticket is ReadableTicket =>
  Array.isArray(ticket.TicketDetallePrint) &&
  Number.isFinite(ticket.Precio) &&
  Number.isFinite(ticket.TotalPendientePago);

/** The point of sale refuses inside successful answers. */
export const isRefused = ({ Result, mensaje }: PosTicket) => Result === 'KO' || !!mensaje;

export type TicketProblem = 'noProducts' | 'noPendingPayment' | 'genericError';

/** What an answer about a ticket means to whoever wants to pay it. */
export function judge(
  ticket: PosTicket,
): { problem: TicketProblem } | { problem?: undefined; ticket: ReadableTicket } {
  if (isRefused(ticket)) return { problem: 'genericError' };
  if (ticket.TicketDetalle?.length === 0) return { problem: 'noProducts' };
  if (!isReadable(ticket)) return { problem: 'genericError' };
  if (!ticket.TicketDetallePrint.length) return { problem: 'noProducts' };
  return ticket.TotalPendientePago > 0 ? { ticket } : { problem: 'noPendingPayment' };
}

const isDiscount = ({ Precio = 0 }: PrintedLine) => Precio < 0;
const isEmpty = ({ Descripcion, Precio }: PrintedLine) => !Descripcion && Precio === undefined;

export function productsOf(lines: PrintedLine[] = []): TicketSummary['products'] {
  return lines.map(line => {
    if (isDiscount(line) || isEmpty(line)) return undefined;
    const { Descripcion: name = '', Unidades: quantity = 1, Precio: price = 0 } = line;
    return { name, quantity, price, amount: centsToEuros(eurosToCents(price) * quantity) };
  });
}

export function amountsOf(ticket: PricedTicket): TicketAmounts {
  const { Precio: pay, TotalPendientePago: pending, TicketDetallePrint } = ticket;
  const discount = TicketDetallePrint.filter(isDiscount).reduce(
    (cents, { Precio = 0 }) => cents + eurosToCents(Precio),
    0,
  );
  return {
    discount: centsToEuros(discount),
    pay,
    beforeDiscount: centsToEuros(eurosToCents(pay) - discount),
    pending,
  };
}

/** When it was opened. */
export function openingOf({ FechaHoraApertura = '' }: PosTicket): TicketSummary['infoTicket'] {
  const [date = '', time = ''] = FechaHoraApertura.split(' ');
  return [
    { icon: 'calendar', text: 'Fecha:', value: date },
    { icon: 'clock', text: 'Hora:', value: time },
  ].filter(({ value }) => value);
}

export const summaryOf = (ticket: ReadableTicket): TicketSummary => ({
  idTienda: ticket.IdTienda,
  idTicket: ticket.IdTicket,
  products: productsOf(ticket.TicketDetallePrint),
  infoTicket: openingOf(ticket),
  payment: amountsOf(ticket),
  diners: ticket.Socios ?? [],
});

export const isOnTicket = ({ Socios = [] }: PosTicket, diner: string) =>
  Socios.some(({ Tarjeta }) => String(Tarjeta) === diner);

/** The order that a payment was made under. */
export const orderOf = ({ Referencia = '' }: TicketPayment) => Referencia.split('#').at(-1) ?? '';

export const paymentOf = ({ FormasPago = [] }: PosTicket, order: string) =>
  FormasPago.find(payment => orderOf(payment) === order);
