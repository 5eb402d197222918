/**
 * Turns the HTML character references in a text into characters. The replacer passes what stands
 * between "&" and ";" to a lookup that tries a number, then an accented letter, then the named
 * table, and it leaves the reference as it was when none of them fits.
 */
const MARKS: Record<string, string> = {
  grave: '\u0300',
  acute: '\u0301',
  circ: '\u0302',
  tilde: '\u0303',
  uml: '\u0308',
  cedil: '\u0327',
};

const NAMED: Record<string, string> = {
  amp: '&',
  lt: '<',
  gt: '>',
  quot: '"',
  apos: "'",
  nbsp: '\u00a0',
  iexcl: '¡',
  iquest: '¿',
  euro: '€',
  ordf: 'ª',
  ordm: 'º',
  deg: '°',
  laquo: '«',
  raquo: '»',
  lsquo: '‘',
  rsquo: '’',
  ldquo: '“',
  rdquo: '”',
  ndash: '–',
  mdash: '—',
  hellip: '…',
  middot: '·',
  bull: '•',
  copy: '©',
  reg: '®',
  trade: '™',
};

function character(reference: string): string | undefined {
  const number = /^#(?:x([\da-f]+)|(\d+))$/i.exec(reference);
  if (number) {
    const code = number[1] ? Number.parseInt(number[1], 16) : Number(number[2]);
    // 0x10ffff is the highest code point; String.fromCodePoint throws a RangeError above it, so
    // such a number counts as unknown.
    return code <= 0x10ffff ? String.fromCodePoint(code) : undefined;
  }
  const accented = /^([a-z])(grave|acute|circ|tilde|uml|cedil)$/i.exec(reference);
  // "oacute" becomes "o" plus U+0301, which normalize() joins into the single character "ó".
  if (accented) return `${accented[1]}${MARKS[accented[2] ?? '']}`.normalize();
  return NAMED[reference];
}

/** Decodes the HTML character references that the content service's short texts hold. */
export const decodeReferences = (text: string): string =>
  text.replace(/&(#?\w+);/g, (whole, reference: string) => character(reference) ?? whole);
