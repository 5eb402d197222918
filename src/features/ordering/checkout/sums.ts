import { centsToEuros, eurosToCents } from '@/core/money';

import type { EcommerceBasket } from '../commerce';

export type PricedOrder = Pick<
  EcommerceBasket,
  'product_total' | 'shipping_total' | 'order_total' | 'order_price_adjustments'
>;

/** What an order's total is made of, in euros; `bags` is what its plastic bags cost. */
export function orderSums(order: PricedOrder = {}, bags: number) {
  const { product_total = 0, shipping_total: shipping = 0, order_total: total = 0 } = order;
  const discount = order.order_price_adjustments?.[0]?.price ?? 0;
  const products = eurosToCents(product_total) - eurosToCents(discount) - eurosToCents(bags);
  return { products: centsToEuros(products), discount, shipping, bags, total };
}
