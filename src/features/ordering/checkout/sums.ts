import { centsToEuros, eurosToCents, formatEuros } from '@/core/money';

import type { EcommerceBasket } from '../commerce';

export type PricedOrder = Pick<
  EcommerceBasket,
  'product_total' | 'shipping_total' | 'order_total' | 'order_price_adjustments'
>;

/**
 * What an order's total is made of, in euros; `bags` is what its plastic bags cost. An amount that isn't
 * known stays out: it isn't 0.
 */
export function orderSums(order: PricedOrder = { product_total: 0, order_total: 0 }, bags: number) {
  const { product_total, shipping_total: shipping = 0, order_total: total } = order;
  const discount = order.order_price_adjustments?.[0]?.price ?? 0;
  const products =
    product_total === undefined
      ? undefined
      : centsToEuros(eurosToCents(product_total) - eurosToCents(discount) - eurosToCents(bags));
  return { products, discount, shipping, bags, total };
}

export const amountText = (euros?: number) =>
  euros === undefined ? 'No disponible' : formatEuros(euros);
