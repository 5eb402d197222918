import { BrandTypeIdEnum } from '@/core/brands';

import { type Order, OrderStatus, PaymentStatus, ShippingStatus, SiteId } from './slice';

/** Paid, and neither sent nor cancelled. */
export const ordersInProgress = (orders: Order[] = []) =>
  orders.filter(
    ({ status, payment_status, shipping_status }) =>
      payment_status === PaymentStatus.PAID &&
      status !== OrderStatus.CANCELLED &&
      shipping_status !== ShippingStatus.SHIPPED,
  ).length;

const { DORRELS, KIRO, PELLINI, DIZEREV } = BrandTypeIdEnum;
const brandOrder: (string | undefined)[] = [DORRELS, KIRO, PELLINI, DIZEREV];

/** The brand whose orders the list opens with. */
export function firstBrandOfOrders(orders: Order[] = []): string | undefined {
  const counts = new Map<string, number>();
  for (const { site_id } of orders) counts.set(site_id, (counts.get(site_id) ?? 0) + 1);
  const position = (siteId: string) => brandOrder.indexOf(SiteId[siteId]);
  const [first] = [...counts].sort(
    ([a, ordersOfA], [b, ordersOfB]) => position(a) - position(b) || ordersOfB - ordersOfA,
  );
  return first && SiteId[first[0]];
}
