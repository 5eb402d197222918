/*
 * Checks the plain functions of rules.ts without rendering: where the zone comes from, the text to
 * share, and the times of the calendar event. Each case starts from one sample booking and changes
 * just what it is about.
 */
import type { Booking } from '../records';
import { calendarEventOf, checkZone, confirmationOf, shareTextOf } from './rules';

/**
 * guest is merged into the sample guest, while draft is spread last, so a reservationData given in
 * draft would replace the guest altogether. detail is empty, as when the restaurant could not be
 * read.
 */
const booking = (draft: object, guest: object = {}): Booking => ({
  code: '482913',
  draft: {
    brand: '',
    assistants: 1,
    date: '2024-07-10',
    hour: '14:00',
    reservationData: {
      name: 'Ana',
      lastName: 'Núñez Peña',
      email: 'ana@example.com',
      phone: '612345678',
      comment: 'Terraza\nCon carrito\ny trona',
      terms: true,
      idZone: '1',
      zone: '',
      ...guest,
    },
    ...draft,
  },
  restaurantData: {
    name: 'Kiro Centro',
    slug: 'kiro-centro',
    phone: '910000001',
    reservationCode: '482913',
    address: 'Calle Mayor 1',
  },
  detail: {},
});

// A named zone leaves the comment whole. Without one the first line is taken even if it is empty,
// so "\nCon carrito" gives no zone and keeps the second line as the comment.
it.each([
  ['told by name', { zone: 'Salón', comment: 'Con carrito' }, 'Salón', 'Con carrito'],
  ['first line of the comment', {}, 'Terraza', 'Con carrito\ny trona'],
  ['a single line', { comment: 'Terraza' }, 'Terraza', ''],
  ['none', { comment: '\nCon carrito' }, '', 'Con carrito'],
])('finds the zone: %s', (_, guest, zone, comments) => {
  expect(checkZone(booking({}, guest).draft)).toEqual({ zone, comments });
});

// With an empty detail, name and address come from the booking's own restaurantData. "Terraza" is
// missing from the comment because it has been taken as the zone.
it('tells a booking whose restaurant could not be read', () => {
  expect(shareTextOf(confirmationOf(booking({})))).toBe(
    [
      'Nombre del restaurante: Kiro Centro',
      'Código de reserva: 482913',
      'Dirección del restaurante: Calle Mayor 1',
      'Fecha de la reserva: 10/7/2024',
      'Hora de la reserva: 14:00',
      'Cantidad de personas: 1 persona',
      'Comentario: Con carrito\ny trona',
    ].join('\n'),
  );
});

// Madrid is two hours ahead of UTC in July and one in early March: 14:00 becomes 12:00Z and,
// ninety minutes on, 13:30Z. Half past midnight on 6 March starts on the 5th in UTC.
it.each([
  ['summer', { date: '2024-07-10', hour: '14:00' }, '2024-07-10T12:00', '2024-07-10T13:30'],
  ['winter', { date: '2024-03-05', hour: '21:30' }, '2024-03-05T20:30', '2024-03-05T22:00'],
  ['past midnight', { date: '2024-03-06', hour: '00:30' }, '2024-03-05T23:30', '2024-03-06T01:00'],
])('lasts an hour and a half in the calendar: %s', (_, draft, start, end) => {
  const event = calendarEventOf(confirmationOf(booking(draft)), new Date());
  expect([event?.start, event?.end]).toEqual([`${start}:00.000Z`, `${end}:00.000Z`]);
  // The line break after the 1 pins the bare number: the notes don't say "1 persona" as the shared
  // text does.
  expect(event?.notes).toContain('Cantidad de personas: 1\n');
});

it('offers no calendar for a booking without an hour', () => {
  expect(calendarEventOf(confirmationOf(booking({ hour: '' })), new Date())).toBeUndefined();
});
