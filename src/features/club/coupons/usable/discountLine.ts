import { centsToEuros, eurosToCents } from '@/core/money';

import type { OrderAnswer, OrderLine } from './requests';

/** The point of sale's articles that stand for a discount. */
const DISCOUNT_ARTICLES = ['400', '500', '900'];

export interface DiscountLine extends OrderLine {
  Unidades: 1;
  /** Never above 0. */
  Precio: number;
  IdOferta?: string | number;
}

/** One line for all that the coupon takes off the order. Fails when the answer holds no order. */
export function getDiscountLine({ Pedido }: OrderAnswer): DiscountLine {
  if (!Array.isArray(Pedido?.PedidoDetalle)) throw { message: 'The answer holds no order lines' };
  const lines = Pedido.PedidoDetalle.filter(({ IdArticulo }) =>
    DISCOUNT_ARTICLES.includes(String(IdArticulo)),
  );
  const cents = lines.reduce((sum, { Precio }) => sum + eurosToCents(Number(Precio)), 0);
  if (Number.isNaN(cents)) throw { message: 'A discount has no readable price' };
  return {
    ...lines[0],
    Unidades: 1,
    Precio: 0 - centsToEuros(Math.abs(cents)),
    IdOferta: Pedido.IdOferta,
  };
}
