/*
 * Checks which orders earn a notice, how the strip's cards are ordered and when a notice ends.
 * Creation dates are counted back from one fixed `now`, so the two-hour limit is tested to the
 * second without a fake clock.
 */
import { type CartMessage, type EcommerceOrder, noticeOf } from '@/features/ordering';

import { endOf, noticesOf } from './notices';

const now = new Date('2026-12-17T14:00:00Z');
const ago = (hours: number) => new Date(now.getTime() - hours * 3_600_000).toISOString();

const order = (hours: number, fields: Partial<EcommerceOrder> = {}): EcommerceOrder => ({
  order_no: 'aa-1',
  creation_date: ago(hours),
  status: 'open',
  payment_status: 'paid',
  shipping_status: 'not_shipped',
  c_ard_nameStore: 'Kiro Centro',
  ...fields,
});
/**
 * Its shipping id equals the '001' handed to `noticeOf` below, which makes the order a delivery;
 * the others have no shipments and count as take-away.
 */
const home = { shipments: [{ shipping_method: { id: '001' } }] };
const second = 1 / 3600;

it.each<[string, EcommerceOrder, string | undefined]>([
  ['paid a second less than two hours ago', order(2 - second), 'take-away: Pedido en curso'],
  ['paid two hours ago', order(2), undefined],
  ['on its way to the member', order(1, home), 'delivery: Pedido en curso'],
  ['delivered', order(1, { status: 'completed', shipping_status: 'shipped' }), undefined],
  ['not paid', order(1, { payment_status: 'not_paid' }), undefined],
  [
    'called off before it was paid',
    order(0.5, { status: 'cancelled', payment_status: 'not_paid' }),
    'take-away: Pedido cancelado',
  ],
  ['without a date', order(1, { creation_date: undefined }), undefined],
])('an order %s', (_which, given, told) => {
  // `notice &&` lets an undefined notice through, so one `toBe` serves both outcomes.
  const notice = noticeOf(given, '001', now);
  expect(notice && `${notice.type}: ${notice.title}`).toBe(told);
});

it('tells in one order where people are, what they have begun, and what they wait for', () => {
  const waitedFor = (id: string, hours: number) =>
    ({ id, type: 'delivery', title: '', message: id, createdOn: ago(hours) }) as CartMessage;
  // The empty `nombre` must give way to `DesTienda`. 'earlier' is handed in first but ends in half
  // an hour, 'later' in 1.9 hours, and the latest end leads.
  const notices = noticesOf({
    visited: { nombre: '', DesTienda: 'Kiro Norte', consultinOn: ago(0.5) },
    bill: { createdOn: ago(1) },
    hasBasket: true,
    orders: [waitedFor('earlier', 1.5), waitedFor('later', 0.1)],
  });
  expect(notices.map(({ message }) => message)).toEqual([
    'Te damos la bienvenida a Kiro Norte',
    'Te damos la bienvenida',
    'Continúa con la selección de tu pedido.',
    'later',
    'earlier',
  ]);
});

it.each([
  ['two hours after its beginning', { createdOn: ago(2) }, now.getTime()],
  ['never, where only its cause ends it', {}, Infinity],
])('a notice ends %s', (_when, notice, end) => expect(endOf(notice)).toBe(end));

it('a notice whose beginning can’t be read is over', () => {
  // `Date.parse` gives NaN, which `endOf` turns into 0, so the end falls two hours into 1970.
  expect(endOf({ createdOn: '¿?' })).toBeLessThan(now.getTime());
});
