import { type Account } from '../pool/accounts';
import { Refusal } from '../../refusal';
import { type State } from '../../state';
import { type Basket, documentOf, storeOf } from './baskets';
import { pricesOf } from './pricing';

export type Order = {
  no: string;
  basket: Basket;
  /** In milliseconds. */
  createdAt: number;
  paidAt?: number;
  isCancelled?: boolean;
  notes: { created_by: string; creation_date: string; subject: string; text: string }[];
};

const SITES: Record<string, string> = {
  KR: 'kiro',
  DS: 'dorrelssandera',
  PL: 'pellini',
  QT: 'zeltquentas',
};

/** How far an order has got by now. One that nobody pays fails in the end. */
function stageOf({ settings }: State, { createdAt, paidAt, isCancelled }: Order) {
  const open = { payment_status: 'not_paid', shipping_status: 'not_shipped' };
  const length = settings.orderSeconds * 1000;
  if (isCancelled) return { ...open, status: 'cancelled' };
  if (!paidAt) return { ...open, status: Date.now() - createdAt < length ? 'created' : 'failed' };
  const isDelivered = Date.now() - paidAt >= length;
  return {
    status: isDelivered ? 'completed' : 'open',
    payment_status: 'paid',
    shipping_status: isDelivered ? 'shipped' : 'not_shipped',
  };
}

export function orderDocument(state: State, order: Order) {
  const { basket_id, ...document } = documentOf(state, order.basket);
  return {
    ...document,
    order_no: order.no,
    creation_date: new Date(order.createdAt).toISOString(),
    site_id: SITES[order.basket.brand],
    ...stageOf(state, order),
  };
}

/** At today's prices. Its basket is used up. */
export function placeOrder(state: State, basket: Basket): Order {
  const { commerce } = state;
  if (!basket.lines.length) throw new Refusal(400, 'The basket is empty');
  if (!basket.billingAddress || !basket.shippingAddress)
    throw new Refusal(400, 'The basket has no address');
  if (!basket.instruments.length) throw new Refusal(400, 'The basket has no payment instrument');
  const store = storeOf(state, basket.storeId);
  for (const line of basket.lines) line.prices = pricesOf(state, store, line);
  const no = `aa-${String((commerce.lastOrder += 1)).padStart(7, '0')}`;
  const order: Order = { no, basket, createdAt: Date.now(), notes: [] };
  commerce.orders.unshift(order);
  commerce.baskets = commerce.baskets.filter(({ id }) => id !== basket.id);
  return order;
}

/** Asked again for the same basket, the service gives the order that it has become. */
export const orderOfBasket = ({ commerce }: State, basketId: string, owner?: string) =>
  commerce.orders.find(({ basket }) => basket.id === basketId && basket.owner === owner);

export function orderCalled({ commerce }: State, no: string): Order {
  const order = commerce.orders.find(candidate => candidate.no === no);
  if (!order) throw new Refusal(404, `There is no order ${no}`);
  return order;
}

/** For the payment's side: from now on the restaurant prepares it. */
export function markPaid(state: State, no: string) {
  orderCalled(state, no).paidAt ??= Date.now();
}

/** A member at the commerce service. */
export type Customer = { id: string; no: string; sub: Account['sub'] };

export type Commerce = {
  customers: Customer[];
  baskets: Basket[];
  /** The newest first. */
  orders: Order[];
  /** The number of the newest one. */
  lastOrder: number;
};
