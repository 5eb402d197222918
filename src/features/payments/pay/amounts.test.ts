/*
 * Pins how typed text is kept, shown and turned into cents, and how cents are shared out.
 */
import { shareOf, shownAmount, typedAmount, typedCents } from './amounts';

// A third decimal is cut, not rounded, and a second comma is dropped while its digits stay.
it.each([
  ['12,5', '12,5', '12,5', 1250],
  ['1.234,5', '1234,5', '1.234,5', 123450],
  ['12,345', '12,34', '12,34', 1234],
  ['1,2,3', '1,23', '1,23', 123],
  ['007', '7', '7', 700],
  [',5', ',5', ',5', 50],
  ['0,00', '0,00', '0,00', 0],
  ['-5 €', '5', '5', 500],
  ['', '', '', 0],
])('%p typed is %p, shown as %p and charged as %p cents', (text, typed, shown, cents) => {
  expect(typedAmount(text)).toBe(typed);
  expect(shownAmount(typed)).toBe(shown);
  expect(typedCents(typed)).toBe(cents);
});

// 3800 / 3 is 1266.67, so each pays 1267 and together 3801.
it.each([
  [1000, 3, 333],
  [2550, 2, 1275],
  [3800, 3, 1267],
])('%p cents among %p are %p each', (cents, people, share) => {
  expect(shareOf(cents, people)).toBe(share);
});
