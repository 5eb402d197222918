import { list, number, type ReadBy, type Reader, record, text } from '@/core/http/answers';
import { posTicket } from '@/features/payments';

/** A ticket and the coupon to use on it. Absent values stay absent. */
export interface TicketRequest {
  IdTienda?: string;
  ceco?: string;
  LineaDeNegocio?: string;
  IdFactura?: string;
  Codigo?: string | number;
  Descripcion?: string;
  IdSocio?: string;
}

/** The point of sale's code for a club member among a ticket's diners. */
const CLUB_MEMBER = '77';

export const getSchema = (request: TicketRequest) => ({
  IdTienda: request.IdTienda,
  ceco: request.ceco,
  LineaDeNegocio: request.LineaDeNegocio,
  IdFactura: request.IdFactura,
  Descuentos: [{ Codigo: request.Codigo, Descripcion: request.Descripcion }],
  Socios: [{ Codigo: CLUB_MEMBER, Tarjeta: request.IdSocio }],
});

export type DiscountTicketRequest = ReturnType<typeof getSchema>;

/** The ticket as the point of sale prices it with the coupon, whose line has a negative price. */
export const ticketAnswer = record({ Ticket: posTicket });
export type TicketAnswer = ReadBy<typeof ticketAnswer>;

const knownOfLine = record({ IdArticulo: text, Precio: number, Unidades: number });
export type OrderLine = ReadBy<typeof knownOfLine>;

/** A discount's line goes back to the point of sale with all that it says. */
const orderLine: Reader<OrderLine> = sent => {
  const known = knownOfLine(sent);
  return known && { ...(sent as object), ...known, Precio: known.Precio };
};

/** The order as the point of sale prices it with the coupon. */
export const orderAnswer = record({
  Pedido: record({ PedidoDetalle: list(orderLine), IdOferta: text }),
});
export type OrderAnswer = ReadBy<typeof orderAnswer>;
