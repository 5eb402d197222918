import { config } from '../config';

/** To whole cents, halves away from zero, without the binary fraction's error (1.005 is 101). */
export function eurosToCents(euros: number): number {
  const cents = Math.round(Number((Math.abs(euros) * 100).toPrecision(15)));
  return euros < 0 ? -cents : cents;
}

export const centsToEuros = (cents: number): number => cents / 100;

const separatorsOf = new Map<string, { group: string; decimal: string }>();

/** The locale's marks. Its own format leaves out the one for thousands below 10.000 in Spanish. */
function separators(locale: string) {
  const known = separatorsOf.get(locale);
  if (known) return known;
  const [, group = '.', decimal = ','] =
    /^\d\d(\D?)\d{3}(\D)\d/.exec(new Intl.NumberFormat(locale).format(12345.6)) ?? [];
  const found = { group, decimal };
  separatorsOf.set(locale, found);
  return found;
}

const grouped = (digits: string, mark: string) => digits.replace(/\B(?=(\d{3})+$)/g, mark);

/** Two decimals, thousands marked: 1234.5 is "1.234,50". */
export function formatAmount(euros: number): string {
  const { group, decimal } = separators(config('LOCALE') || 'es-ES');
  const cents = eurosToCents(euros);
  const [whole = '', fraction = ''] = (Math.abs(cents) / 100).toFixed(2).split('.');
  return `${cents < 0 ? '-' : ''}${grouped(whole, group)}${decimal}${fraction}`;
}

/** An amount in euros, zero included: "0,00 €". */
export const formatEuros = (euros: number): string => `${formatAmount(euros)} €`;

/**
 * A price as text. None for a missing, zero or unreadable one; a text with a comma counts as
 * written already.
 */
export function CurrencyFormat(value?: number | string | null): string {
  if (!value) return '';
  if (typeof value === 'string' && value.includes(',')) return `${value} €`;
  const euros = Number(value);
  return Number.isFinite(euros) ? formatEuros(euros) : '';
}

/** A whole number of points: "1.234". */
export const formatPoints = (points: number): string =>
  `${points < 0 ? '-' : ''}${grouped(String(Math.abs(Math.round(points))), '.')}`;

/** Reads an amount typed with a decimal comma, or with a point when it has no comma. */
export const stringToFloat = (text: string): number =>
  Number.parseFloat(text.includes(',') ? text.replace(/\./g, '').replace(',', '.') : text);
