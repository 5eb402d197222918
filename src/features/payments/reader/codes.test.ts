/*
 * Checks that a text counts as a table's code only with a known brand, a restaurant, a unit and a
 * ticket, and that percent-encoded values are decoded, so 'a%2F1' gives 'a/1'.
 */
import { onParseURL } from './codes';

it.each([
  ['https://x.test/t?A#KR1234&u=567&s=890', true],
  ['?A#DM2001&s=a%26b&u=201', true],
  ['https://x.test/t?A#KR1234&u=567', false],
  ['https://x.test/t?A#KR1234&u=&s=890', false],
  ['https://x.test/t?A#KR&u=567&s=890', false],
  ['https://x.test/t?A#ZZ1234&u=567&s=890', false],
  ['A#KR1234', false],
])('%s is a table’s code: %s', (text, isOne) => expect(onParseURL(text).dataOk).toBe(isOne));

it('reads what a table’s code holds', () => {
  expect(onParseURL('https://x.test/t?A#KR1234&u=567&s=a%2F1')).toEqual({
    _brand: 'KR',
    _ceco: '1234',
    _unit: '567',
    _ticket: 'a/1',
    dataOk: true,
  });
});
