/*
 * Checks which half hours of today are offered, which time an order is sent with, and when a
 * wanted time is turned down. Each case passes its own `now`, so no result depends on the real
 * clock. The offered slots also decide whether a chosen time is still possible, so both tables
 * rest on the same rounding.
 */
import { DATE_FORMAT } from '@/core/dates';
import type { ScheduleRow } from '@/core/openingHours';
import { FlowType } from '@/core/ordering/flowType';

import { deliveryTime, longestWait, timeProblem, timeSlots } from './slots';

const row = (tipoDia: string, ...[open, close, open2, close2]: string[]) => ({
  tipoDia,
  diaSemana: 'M',
  horaInicio: open,
  horaFin: close,
  horaInicio2: open2,
  horaFin2: close2,
});
/** A Tuesday in Madrid. */
const at = (time: string) => new Date(`2030-03-05T${time}:00+01:00`);
const DELIVERY = '4';

const lunchAndDinner = row(DELIVERY, '13:00', '16:00', '20:00', '23:30');

// At 12:10 with 30 minutes the food is ready at 12:40, so 13:00 is the first candidate: 7 slots
// until 16:00 and 8 from 20:00 to 23:30 make 15. Ready exactly at 12:00, the first is 12:30, not
// 12:00.
it.each([
  ['both shifts, closing times included', lunchAndDinner, '12:10', 30, '13:00', '23:30', 15],
  [
    'the next half hour from a full hour',
    row(DELIVERY, '9:00', '14:00'),
    '11:50',
    10,
    '12:30',
    '14:00',
    4,
  ],
  ['the half hour itself', row(DELIVERY, '9:00', '14:00'), '12:00', 30, '12:30', '14:00', 4],
  ['until midnight', row(DELIVERY, '20:00', '00:00'), '21:45', 30, '22:30', '23:30', 3],
  ['past midnight', row(DELIVERY, '', '', '20:00', '01:00'), '21:45', 30, '22:30', '23:30', 3],
  [
    'nothing that is ready tomorrow',
    row(DELIVERY, '20:00', '01:00'),
    '23:40',
    30,
    undefined,
    undefined,
    0,
  ],
  ['nothing without hours', row(DELIVERY, '', '-'), '12:00', 30, undefined, undefined, 0],
  [
    'nothing in the hours of another service',
    row('3', '9:00', '23:00'),
    '12:00',
    30,
    undefined,
    undefined,
    0,
  ],
  [
    'nothing while the waiting time is unreadable',
    lunchAndDinner,
    '12:00',
    Number.NaN,
    undefined,
    undefined,
    0,
  ],
])('offers %s', (_what, hours, now, prepTime, first, last, count) => {
  // The take-away row comes first, so that a lookup which ignored the service would take the wrong
  // hours.
  const slots = timeSlots({
    horarioSf: [row('5', '0:30', '1:00'), hours],
    flowType: FlowType.DELIVERY,
    prepTime,
    now: at(now),
  });
  expect([slots[0], slots.at(-1), slots.length]).toEqual([first, last, count]);
});

// Ready at 9:20, the count starts at 9:30, but nothing is covered before 10:00.
it('takes the pick-up hours for take-away', () => {
  const horarioSf = [lunchAndDinner, row('5', '10:00', '10:30')];
  const asked = { horarioSf, flowType: FlowType.TAKE_AWAY, prepTime: 20, now: at('09:00') };
  expect(timeSlots(asked)).toEqual(['10:00', '10:30']);
});

// Of "20-30" the longer wait counts: 12:10 + 30 minutes is 12:40. A chosen slot leaves the wait
// out.
it.each([
  [undefined, '20-30', '05/03/2030 12:40:00'],
  [undefined, '45', '05/03/2030 12:55:00'],
  ['13:30', '20-30', '05/03/2030 13:30:00'],
])('an order for %s with a wait of %s is for %s', (slot, waiting, expected) => {
  const time = deliveryTime(slot, longestWait(waiting), at('12:10'));
  expect(time.format(DATE_FORMAT['DD/MM/YYYY HH:mm:ss'])).toBe(expected);
});

const closure = { tipoDia: '7', fechaInicio: '2030-03-05', fechaFin: '2030-03-05' };
const CLOSED = 'El restaurante está cerrado ahora.';

// At 14:29 the food is ready at 14:59 and 15:00 is still offered; at 14:31 it is ready at 15:01
// and the first slot is 15:30. Without a wanted time only the opening hours count.
it.each<[string, string, string?, string?, ScheduleRow?]>([
  ['while it is open', '15:50', undefined, undefined],
  ['after it has closed', '16:05', undefined, CLOSED],
  ['later today, from a closed restaurant', '16:05', '20:00', undefined],
  ['at a time that is still far enough', '14:29', '15:00', undefined],
  ['at a time that the kitchen no longer makes', '14:31', '15:00', 'Ya no llegamos a las 15:00.'],
  ['at a time of yesterday', '14:00', '2030-03-04T15:00', 'Ya no llegamos a las 15:00.'],
  ['on a day on which it is closed', '14:00', '15:00', 'Ya no llegamos a las 15:00.', closure],
])('an order %s', (_when, now, ...[time, problem, closing]) => {
  const wanted = time && (time.includes('T') ? new Date(`${time}:00+01:00`) : at(time));
  const horarioSf = closing ? [lunchAndDinner, closing] : [lunchAndDinner];
  const asked = { horarioSf, flowType: FlowType.DELIVERY, prepTime: 30, now: at(now) };
  expect(timeProblem(asked, wanted || undefined)).toBe(problem);
});
