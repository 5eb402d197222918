/*
 * Checks the ages, the span of days and the order of the inbox against one fixed moment, so that
 * the results don't depend on the day of the run.
 */
import { getElapsedTime, getLapse, newestFirst } from './records';

const now = new Date('2026-12-17T09:30:00Z');
const secondsAgo = (seconds: number) => new Date(now.getTime() - seconds * 1000).toISOString();

// Ages are cut, not rounded: 23 h 50 min is told as 23 h. A message from the future counts as new,
// and 23:30 UTC on 4 March is already the 5th in Madrid.
it.each([
  [secondsAgo(0), '0 min'],
  [secondsAgo(59 * 60 + 30), '59 min'],
  [secondsAgo(3600), '1 h'],
  [secondsAgo(86_400 - 600), '23 h'],
  [secondsAgo(86_400), '16/12/26'],
  ['2024-03-04T23:30:00Z', '05/03/24'],
  [secondsAgo(-300), '0 min'],
  ['ayer', ''],
  [undefined, ''],
])('a message of %s is told as "%s"', (createdAt, age) => {
  expect(getElapsedTime(createdAt, now)).toBe(age);
});

it.each([
  [30, { from: '171126', to: '171226' }],
  [0, { from: '171226', to: '171226' }],
  [undefined, undefined],
])('an inbox of %s days', (days, lapse) => expect(getLapse(days, now)).toEqual(lapse));

// In December Madrid is an hour ahead of UTC, so it is 00:30 on the 18th there, and one day back
// is the 17th.
it('counts its days in Madrid', () => {
  expect(getLapse(1, new Date('2026-12-17T23:30:00Z'))).toEqual({ from: '171226', to: '181226' });
});

it('has the newest first, and those without a date last', () => {
  const list = [{ notificationId: 1 }, { notificationId: 2, createdAt: secondsAgo(9) }];
  expect(newestFirst(list).map(({ notificationId }) => notificationId)).toEqual([2, 1]);
});
