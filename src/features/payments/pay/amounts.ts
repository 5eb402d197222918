import { eurosToCents, stringToFloat } from '@/core/money';

/** What a typed text keeps: digits, one comma and two decimals. */
export function typedAmount(text: string): string {
  const [whole = '', ...decimals] = text.replace(/[^\d,]/g, '').split(',');
  const euros = whole.replace(/^0+(?=\d)/, '');
  return decimals.length ? `${euros},${decimals.join('').slice(0, 2)}` : euros;
}

/** A typed amount with its thousands marked. */
export const shownAmount = (typed: string) => typed.replace(/\B(?=(\d{3})+(?=,|$))/g, '.');

/** 0 for what is no amount. */
export const typedCents = (typed: string) => eurosToCents(stringToFloat(typed) || 0);

/** What each of so many people pays. Rounding may leave a cent on the bill, or ask for one too many. */
export const shareOf = (cents: number, people: number) => Math.round(cents / people);
