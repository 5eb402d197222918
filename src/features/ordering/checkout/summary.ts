import { DATE_FORMAT, inMadrid, readMadrid } from '@/core/dates';
import type { OrderDetail } from '@/features/payments';

import type { EcommerceOrder } from '../commerce';
import { longestWait } from './slots';

/** "VISA ****1111", of the card that was tried last; nothing for an order without one. */
export function cardText({ payment_instruments }: Pick<EcommerceOrder, 'payment_instruments'>) {
  const { card_type = '', masked_number = '' } = payment_instruments?.at(-1)?.payment_card ?? {};
  const number = masked_number.slice(-8).replaceAll('X', '*');
  return [card_type.toUpperCase(), number].filter(Boolean).join(' ');
}

const read = (time = '') => readMadrid(time, DATE_FORMAT['DD/MM/YYYY HH:mm:ss']);

/**
 * When an order will be ready, "13:30 hr": at the time that it was wanted for, unless that leaves
 * the restaurant less than its longest wait. `waiting` is a text like "20-30".
 */
export function estimatedTime(
  { Pedido }: OrderDetail,
  { creation_date }: Pick<EcommerceOrder, 'creation_date'>,
  waiting: string,
): string {
  const minutes = longestWait(waiting);
  const promised = read(Pedido?.FechaHoraEntregaPedido);
  const recorded = read(Pedido?.FechaHoraPedido);
  const ordered = recorded.isValid() ? recorded : inMadrid(new Date(creation_date ?? ''));
  const isLater = promised.diff(ordered, 'minute') > minutes;
  const time = isLater ? promised : ordered.add(minutes, 'minute');
  return time.isValid() ? `${time.format('HH:mm')} hr` : '';
}
