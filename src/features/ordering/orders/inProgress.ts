import { BrandTypeIdEnum } from '@/core/brands';

import type { EcommerceOrder } from '../commerce';
import { OrderStatus, PaymentStatus, ShippingStatus, SiteId } from './enums';

type Order = Pick<EcommerceOrder, 'site_id' | 'status' | 'payment_status' | 'shipping_status'>;

export const CALLED_OFF: (string | undefined)[] = [OrderStatus.CANCELLED, OrderStatus.FAILED];

/** Paid, and not called off: on its way, or delivered. Nothing for other orders. */
export function stageOf({ status, payment_status, shipping_status }: Order) {
  if (payment_status !== PaymentStatus.PAID || CALLED_OFF.includes(status)) return undefined;
  return shipping_status === ShippingStatus.SHIPPED ? 'delivered' : 'progress';
}

export const ordersInProgress = (orders: Order[] = []) =>
  orders.filter(order => stageOf(order) === 'progress').length;

/** As people are told it. */
export const orderNumber = ({ order_no }: EcommerceOrder) => order_no.replace(/a[ai]-/g, '');

export const brandOfOrder = ({ site_id = '' }: Order) => SiteId[site_id];

const { DORRELS, KIRO, PELLINI, DIZEREV } = BrandTypeIdEnum;
/** In the order in which the list offers them. */
export const ORDER_BRANDS = [DORRELS, KIRO, PELLINI, DIZEREV];

/** The brand whose orders the list opens with. */
export const firstBrandOfOrders = (orders: Order[] = []): string | undefined =>
  ORDER_BRANDS.find(brand => orders.some(order => brandOfOrder(order) === brand));
