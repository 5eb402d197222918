/*
 * Checks the date window and the brand filter against a fixed moment, so that the results don't
 * depend on the day of the run.
 */
import { validateDate, visibleNews } from './rules';
import type { NewsItem } from './service';

/**
 * Noon in Madrid, which is two hours ahead of UTC in May; 11:59 and 12:01 below therefore lie one
 * minute to each side.
 */
const now = new Date('2026-05-10T12:00:00+02:00');

it.each([
  ['without bounds', '', '', true],
  ['a minute after its start', '10/05/2026 - 11:59', '', true],
  ['a minute before its start', '10/05/2026 - 12:01', '', false],
  ['a minute before its end', '', '10/05/2026 - 12:01', true],
  ['a minute after its end', '', '10/05/2026 - 11:59', false],
  ['on its first day, before the hour', '10/05/2026 - 18:00', '12/05/2026 - 10:00', true],
  ['on its last day, after the hour', '08/05/2026 - 18:00', '10/05/2026 - 10:00', true],
  ['the day after', '08/05/2026 - 18:00', '09/05/2026 - 23:59', false],
  ['with a start that is no date', '31/02/2026 - 10:00', '', false],
  ['with an end that is no date', '08/05/2026 - 18:00', 'pronto', false],
])('news %s', (_when, start, end, isValid) => expect(validateDate(start, end, now)).toBe(isValid));

// Empty dates set no bounds, so only brand and status decide here. Duduv gets the item without a
// brand, and "hidden" stays out by its status although its brand matches Kiro.
it.each([
  ['Kiro', ['a']],
  ['Dorrels', ['b']],
  ['Duduv', ['c']],
])('%s has its own news', (theme, titles) => {
  const item = { summary: '', body: '', image: '', status: '1', startDate: '', endDate: '' };
  const news: NewsItem[] = [
    { ...item, id: '1', title: 'a', brand: 'KIRO' },
    { ...item, id: '2', title: 'b', brand: 'Dorrel&#039;s Sandera' },
    { ...item, id: '3', title: 'c', brand: '' },
    { ...item, id: '4', title: 'hidden', brand: 'KIRO', status: '0' },
  ];
  expect(visibleNews(news, theme, now).map(({ title }) => title)).toEqual(titles);
});
