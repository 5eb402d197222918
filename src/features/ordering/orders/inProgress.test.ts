/*
 * Runs the count of orders under way and the choice of the first brand on small order lists, each
 * order starting as paid and unshipped.
 */
import { firstBrandOfOrders, ordersInProgress } from './inProgress';

const order = (site_id: string, changes = {}) => ({
  site_id,
  status: 'new',
  payment_status: 'paid',
  shipping_status: 'not_shipped',
  ...changes,
});

it('counts the orders that are paid and still under way', () => {
  // Just the first one counts: the shipped order is 'delivered', and the cancelled and unpaid ones
  // have no stage.
  const orders = [
    order('kiro'),
    order('kiro', { shipping_status: 'shipped' }),
    order('kiro', { status: 'cancelled' }),
    order('kiro', { payment_status: 'not_paid' }),
  ];
  expect(ordersInProgress(orders)).toBe(1);
  expect(ordersInProgress()).toBe(0);
});

it('opens the list with the first brand in the brands’ order, however many the others have', () => {
  expect(firstBrandOfOrders([order('pellini'), order('pellini'), order('kiro')])).toBe('KR');
  expect(firstBrandOfOrders()).toBeUndefined();
});
