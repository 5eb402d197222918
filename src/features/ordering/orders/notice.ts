import type { CartMessage } from '../basket/slice';
import type { EcommerceOrder } from '../commerce';
import { MESSAGE_ENUM } from './enums';
import { CALLED_OFF, stageOf } from './inProgress';

/** How long an order is told of. */
export const NOTICE_MS = 2 * 60 * 60 * 1000;

/**
 * What the home screen tells of an order: for two hours, unless it has been delivered.
 * `deliveryMethod` is the shipping method that brings orders home.
 */
export function noticeOf(
  order: EcommerceOrder,
  deliveryMethod: string,
  now: Date,
): CartMessage | undefined {
  const { order_no: id, creation_date: createdOn = '', c_ard_nameStore: message = '' } = order;
  const isCancelled = CALLED_OFF.includes(order.status);
  const isRecent = now.getTime() - Date.parse(createdOn) < NOTICE_MS;
  if (!isRecent || !(isCancelled || stageOf(order) === 'progress')) return undefined;
  const isDelivery = order.shipments?.[0]?.shipping_method?.id === deliveryMethod;
  return {
    id,
    type: isDelivery ? MESSAGE_ENUM.DELIVERY : MESSAGE_ENUM.TAKE_AWAY,
    title: isCancelled ? 'Pedido cancelado' : 'Pedido en curso',
    message,
    createdOn,
  };
}
