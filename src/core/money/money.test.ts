/*
 * Pins down how amounts are written, rounded and read back, mostly as tables of input and expected
 * result.
 */
import {
  centsToEuros,
  CurrencyFormat,
  eurosToCents,
  formatEuros,
  formatPoints,
  stringToFloat,
} from '.';

// The text '0' is truthy and gets written out, while the number 0 counts as no price.
it.each([
  [12.5, '12,50 €'],
  ['12.5', '12,50 €'],
  [1234.5, '1.234,50 €'],
  [1234567.891, '1.234.567,89 €'],
  [1.005, '1,01 €'],
  [-5, '-5,00 €'],
  ['2,00', '2,00 €'],
  ['0', '0,00 €'],
  [0, ''],
  ['', ''],
  [undefined, ''],
  ['gratis', ''],
])('writes the price %p as %p', (value, text) => {
  expect(CurrencyFormat(value)).toBe(text);
});

it('writes zero where an amount is due, and points without decimals', () => {
  expect(formatEuros(0)).toBe('0,00 €');
  expect([0, 800, 1234, 1234567].map(formatPoints)).toEqual(['0', '800', '1.234', '1.234.567']);
});

it('follows the locale of the build', () => {
  const held = globalThis.VELARI_CONFIG;
  // Separators are cached by locale, so these marks don't replace those of another locale.
  globalThis.VELARI_CONFIG = { ...held, LOCALE: 'en-GB' };
  expect(formatEuros(1234.5)).toBe('1,234.50 €');
  globalThis.VELARI_CONFIG = held;
});

// 1.005 * 100 gives 100.49999999999999; cutting it to 15 digits restores 100.5, which rounds to
// 101.
it.each([
  [0.1 + 0.2, 30],
  [1.005, 101],
  [19.99, 1999],
  [-0.555, -56],
])('%p euros are %p cents', (euros, cents) => {
  expect(eurosToCents(euros)).toBe(cents);
  expect(eurosToCents(centsToEuros(cents))).toBe(cents);
});

it.each([
  ['12,50', 12.5],
  ['12.5', 12.5],
  ['3', 3],
  ['1.234,50', 1234.5],
  ['12,50 €', 12.5],
  ['', NaN],
])('reads the typed amount %p as %p', (text, amount) => {
  expect(stringToFloat(text)).toBe(amount);
});
