import type { PosTicket } from '@/features/payments';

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

/** The ticket as the point of sale prices it with the coupon. */
export interface TicketAnswer {
  /** The coupon's line has a negative price. */
  Ticket?: PosTicket;
}

export interface OrderLine {
  IdArticulo?: string;
  Precio?: number | string;
  Unidades?: number;
  [field: string]: unknown;
}

/** The order as the point of sale prices it with the coupon. */
export interface OrderAnswer {
  Pedido?: { PedidoDetalle?: OrderLine[]; IdOferta?: string | number };
}
