/*
 * Checks that dates follow Madrid's calendar on a device in another zone, above all around the
 * hours when clocks change. Each moment is shown, compared as an instant and read back from its
 * own text.
 */
import { dayjs, inMadrid, isValidStringDate, readMadrid } from '.';
import { clock } from '../clock';

const ISO = 'YYYY-MM-DDTHH:mm:ssZ';

// The test device is in New York.
it.each([
  ['winter', '2024-01-10T23:30:00Z', '2024-01-11T00:30:00+01:00'],
  ['summer', '2024-07-10T22:00:00Z', '2024-07-11T00:00:00+02:00'],
  ['last minute of winter time', '2024-03-31T00:59:00Z', '2024-03-31T01:59:00+01:00'],
  ['first minute of summer time', '2024-03-31T01:00:00Z', '2024-03-31T03:00:00+02:00'],
  ["the device's own change of time", '2024-03-10T06:30:00Z', '2024-03-10T07:30:00+01:00'],
])('shows a moment in Madrid: %s', (_when, moment, shown) => {
  const madrid = inMadrid(new Date(moment));
  expect(madrid.format(ISO)).toBe(shown);
  expect(madrid.toISOString()).toBe(new Date(moment).toISOString());
  expect(dayjs.tz(new Date(moment)).format(ISO)).toBe(shown);
  // The first 19 characters leave out the offset, so reading has to find it again from the date
  // alone.
  expect(readMadrid(shown.slice(0, 19), 'YYYY-MM-DDTHH:mm:ss').format(ISO)).toBe(shown);
});

it('starts a day at midnight in Madrid, also on the day that the clocks change', () => {
  // At 10:00 UTC Madrid is already at +02:00, but that day's midnight came before the change, at
  // +01:00.
  expect(inMadrid(new Date('2024-03-31T10:00:00Z')).startOf('day').format(ISO)).toBe(
    '2024-03-31T00:00:00+01:00',
  );
});

it.each([
  ['10/05/2024', true],
  ['11/05/2024', false],
  ['31/02/2024', false],
  ['1/5/2024', false],
  ['', false],
])('takes %s as a date up to today: %s', (text, valid) => {
  // In New York it is still 9 May.
  clock.setForTests('2024-05-09T22:30:00Z');
  // In Madrid it is 00:30 on 10 May, so that day counts as today.
  expect(isValidStringDate(text, 'DD/MM/YYYY')).toBe(valid);
  clock.setForTests();
});
