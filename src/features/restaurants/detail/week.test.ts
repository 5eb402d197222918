/*
 * Checks how `linesOfWeek` words the shifts and which days it closes. All cases share one moment,
 * which makes the week run from Monday the 6th to Sunday the 12th.
 */
import type { ScheduleEntry } from '@/core/openingHours';

import { linesOfWeek } from './week';

/**
 * `rest` is spread last, so a case can replace a field, even with undefined. `dayId` stays "3" for
 * all days, which shows that the weekday is taken from `day`.
 */
const on = (day: string, rest: Partial<ScheduleEntry> = {}): ScheduleEntry => ({
  day,
  dayId: '3',
  open: '10:00',
  close: '16:00',
  ...rest,
});
const closed = (startDay?: string, endDay?: string): ScheduleEntry => ({
  dayId: '7',
  startDay,
  endDay,
});
/** A Sunday in Madrid, though a Saturday in the tests' own zone. */
const sunday = new Date('2024-05-11T23:00:00Z');

// A dash holds no digit and so makes no shift; with no shift left, the day reads as closed.
it.each([
  ['one shift', {}, '10:00 a 16:00'],
  ['a second shift marked as none', { open2: '-', close2: '-' }, '10:00 a 16:00'],
  ['two shifts', { open2: '19:00', close2: '23:00' }, '10:00 a 16:00 y 19:00 a 23:00'],
  ['no hours', { open: undefined, close: '-' }, 'Cerrado'],
])('tells %s', (_, hours, text) => {
  expect(linesOfWeek([on('X', hours)], [], sunday)).toEqual([{ day: 'Miércoles', hours: text }]);
});

// The moments are in UTC, and Madrid is two hours ahead: 22:00 on the 7th is midnight on the 8th,
// and 21:59:59 on the 8th is that day's last second, so Wednesday alone closes. The closure from
// the 12th runs past the week and counts for its Sunday.
it.each([
  ['one closure', [closed('2024-05-06', '2024-05-08')], 'LMX'],
  [
    'each of several',
    [closed('2024-05-06', '2024-05-06'), closed('2024-05-12', '2024-05-20')],
    'LD',
  ],
  [
    'moments in place of days',
    [closed('2024-05-07T22:00:00.000Z', '2024-05-08T21:59:59.000Z')],
    'X',
  ],
  ['no end', [closed('2024-05-06')], ''],
  ['last week', [closed('2024-05-01', '2024-05-05')], ''],
])('closes the days of %s, whatever their order', (_, closures, letters) => {
  const lines = linesOfWeek(
    [...'DLMXJVS'].map(day => on(day)),
    closures,
    sunday,
  );
  const found = lines.filter(({ hours }) => hours === 'Cerrado temporalmente');
  const names = { L: 'Lunes', M: 'Martes', X: 'Miércoles', D: 'Domingo' };
  expect(found.map(({ day }) => day).sort()).toEqual(
    [...letters].map(letter => names[letter as keyof typeof names]).sort(),
  );
});
