/*
 * Checks the texts that sum up an order: its card, and the time at which it should be ready.
 */
import { cardText, estimatedTime } from './summary';

it.each([
  ['visa', 'XXXXXXXXXXXX1111', 'VISA ****1111'],
  ['visa', undefined, 'VISA'],
])('writes a %s card with the number %s', (card_type, masked_number, text) => {
  const payment_card = { card_type, masked_number };
  expect(cardText({ payment_instruments: [{ payment_instrument_id: '1', payment_card }] })).toBe(
    text,
  );
});

const day = (time?: string) => time && `05/03/2030 ${time}:00`;

// 13:20 leaves only 20 of the 30 minutes, so 13:00 + 30 counts instead. Without a record the
// creation date does: 11:10 UTC is 12:10 in Madrid, and 12:40 with the wait.
it.each([
  ['wanted soon', '13:20', '13:00', '20-30', '13:30 hr'],
  ['wanted later', '14:15', '13:00', '20-30', '14:15 hr'],
  ['without a wanted time', undefined, '13:00', '45', '13:45 hr'],
  ['without a record', undefined, undefined, '20-30', '12:40 hr'],
])('estimates the time of an order %s', (_which, promised, ordered, waiting, expected) => {
  const Pedido = { FechaHoraEntregaPedido: day(promised), FechaHoraPedido: day(ordered) };
  const order = { creation_date: '2030-03-05T11:10:00.000Z' };
  expect(estimatedTime({ Pedido }, order, waiting)).toBe(expected);
});

it('estimates nothing while the order’s time is unknown', () => {
  expect(estimatedTime({}, {}, '20-30')).toBe('');
});
