/*
 * Pins down the text helpers through the index that the rest of the app imports. Tables of inputs
 * and results cover identity documents, addresses and character references; single tests cover
 * masks, phone numbers, names and number parsing. The helpers are pure functions, so no test needs
 * any set-up or order.
 */
import {
  addGaps,
  addressFormat,
  capitalizeFirstLetter,
  decodeReferences,
  formatPhoneNumber,
  formatTextWithGaps,
  getOnlyValidNameValues,
  monthToSpanishName,
  removeANumberOfSpaces,
  splitSurnames,
  tryParseInt,
  validaNumeroDocumento,
} from '.';

// In the Spanish scheme the number's remainder by 23 picks the letter: 12345678 leaves 14, which
// is Z. An NIE counts its first letter as a digit, so Y1234567 is read as 11234567, leaves 10 and
// ends in X.
it.each([
  ['nif', '12345678Z', true],
  ['nif', '12345678-Z', true],
  ['nif', '12345678z', false],
  ['nif', '12345678A', false],
  ['nif', '1234567Z', false],
  ['nif', 'X1234567L', false],
  ['nie', 'X1234567L', true],
  ['nie', 'Y1234567X', true],
  ['nie', 'x1234567L', false],
  ['nie', 'T1234567L', false],
  ['nie', '12345678Z', false],
  ['nie', undefined, false],
] as const)('checks the %s %s: %s', (type, document, valid) => {
  expect(validaNumeroDocumento(type, document)).toBe(valid);
});

it.each([
  [{ street: 'S', postalCode: 'P', location: 'L' }, 'S, P - L'],
  [{ street: 'S', location: 'L' }, 'S, L'],
  [{ postalCode: 'P', location: 'L' }, 'P - L'],
  [{ street: 'S', postalCode: null }, 'S'],
  [{}, ''],
])('writes the address %p', (address, line) => {
  expect(addressFormat(address)).toBe(line);
});

it('gives an address in parts', () => {
  const address = { street: 'S', postalCode: 'P', location: 'L' };
  expect(addressFormat({ ...address, asArray: true })).toEqual(['S', 'P - L']);
});

// Separators in the input are dropped before the gaps are cut anew, so an already masked date
// comes out unchanged. "010" is cut into "01", "0" and an empty piece, which is left out, so no
// separator trails.
it('masks a date as it is typed', () => {
  const typed = (text: string) => formatTextWithGaps(text, 10, [2, 4], '/', true);
  expect(['0', '010', '01022020', '01/02/2020', '01/a'].map(typed)).toEqual([
    '0',
    '01/0',
    '01/02/2020',
    '01/02/2020',
    '01',
  ]);
  expect(addGaps('abc', [2, 4], '/')).toBe('ab/c');
});

it('groups phone numbers', () => {
  expect(formatPhoneNumber('600-12 34.56 7')).toBe('+34 600 12 34 56 7');
  expect(formatPhoneNumber('600123456', false)).toBe('600 12 34 56');
  expect(formatPhoneNumber('')).toBe('');
});

it('cleans names and searches', () => {
  // Blanks are merged before the emoji goes, so the blank in front of the emoji stays at the end.
  expect(getOnlyValidNameValues('Ana  1María 👩‍🍳')).toBe('Ana María ');
  expect(removeANumberOfSpaces(' hola  mundo', 1)).toBe('holamundo');
  // Only one leading blank goes: the first blank matches at the start of the text, and the one
  // left over is too short a run to match.
  expect(removeANumberOfSpaces('  hola mundo', 1)).toBe(' hola mundo');
  expect(removeANumberOfSpaces(' a b ', 0)).toBe('ab');
});

it('reads and writes small pieces of text', () => {
  expect(splitSurnames('García de la Vega')).toEqual(['García', 'de la Vega']);
  expect(splitSurnames(undefined)).toEqual(['', '']);
  expect(capitalizeFirstLetter('hOLA')).toBe('Hola');
  expect([tryParseInt('08'), tryParseInt('12:30'), tryParseInt('x', 5)]).toEqual([8, 12, 5]);
  expect(['01', '1', '13'].map(month => monthToSpanishName(month, true))).toEqual([
    'Enero',
    '',
    '',
  ]);
});

// "&amp;lt;" shows that the text is decoded once only, and 0x110000 is one above the highest code
// point.
it.each([
  ['A &amp; B', 'A & B'],
  ['Pr&oacute;ximamente &iexcl;ya!', 'Próximamente ¡ya!'],
  ['Espa&ntilde;a &#8364; &#x20AC;', 'España € €'],
  ['&amp;lt;', '&lt;'],
  ['&unknown; &#x110000; R&D', '&unknown; &#x110000; R&D'],
])('decodes %s', (text, decoded) => {
  expect(decodeReferences(text)).toBe(decoded);
});
