/** The first surname and the rest. */
export function splitSurnames(text?: string): [string, string] {
  // A missing text gives two empty strings, so callers can destructure the result without a check.
  if (typeof text !== 'string') return ['', ''];
  const [first = '', ...rest] = text.split(' ');
  return [first, rest.join(' ')];
}

/**
 * Number.parseInt reads leading digits and stops at the first other character: "12:30" gives 12.
 * The fallback serves only texts that do not start with a number.
 */
export function tryParseInt(text: string, fallback = 0): number {
  const number = Number.parseInt(text, 10);
  return Number.isNaN(number) ? fallback : number;
}

/** Hours and minutes below ten get a leading zero. */
export const getFormattedLeadingNumber = (n: number): string | number => (n < 10 ? `0${n}` : n);

export const capitalizeFirstLetter = <T extends string | undefined>(text: T) =>
  (text ? text.charAt(0).toUpperCase() + text.slice(1).toLowerCase() : text) as T;

export const getOnlyNumbers = (text: string): string => text.replace(/[^0-9]/g, '');

export const checkPeople = (n: number): string => (n === 1 ? 'persona' : 'personas');

/**
 * The order matters: monthToSpanishName uses the month's number less one as the index.
 */
export const MONTHS = [
  'enero',
  'febrero',
  'marzo',
  'abril',
  'mayo',
  'junio',
  'julio',
  'agosto',
  'septiembre',
  'octubre',
  'noviembre',
  'diciembre',
];

/** The month of a two-digit text, "01" to "12". */
export function monthToSpanishName(month: string, capitalize = false): string {
  // "03" reads index 2, "marzo". "00" and "13" fall outside the list and give an empty text, as
  // does "1", which lacks its second digit.
  const name = /^\d\d$/.test(month) ? (MONTHS[Number(month) - 1] ?? '') : '';
  return capitalize ? capitalizeFirstLetter(name) : name;
}
