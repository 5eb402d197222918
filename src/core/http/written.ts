import { type Reader, text } from './answers';

/* Readers for settings, which people write by hand. */

const matching = (pattern: RegExp, sent: unknown) => pattern.exec(text(sent)?.trim() ?? '');

/** Whole, and not below zero. */
export const count: Reader<number> = sent => {
  const written = matching(/^\d{1,8}$/, sent);
  return written ? Number(written[0]) : undefined;
};

/** In euros: "12.5", "12,50", "12,50 €". */
export const euros: Reader<number> = sent => {
  const [, whole, fraction = ''] = matching(/^(\d{1,6})(?:[.,](\d+))?\D*$/, sent) ?? [];
  return whole ? Number(`${whole}.${fraction}`) : undefined;
};

/** How long something takes, as people are told it: "45", or "20-30" for "20 - 30 min". */
export const minutes: Reader<string> = sent => {
  const pattern = /^(\d{1,3})(?:\s*[-–]\s*(\d{1,3}))?\s*(?:min(?:uto)?s?\.?|')?$/i;
  const [, from, to] = matching(pattern, sent) ?? [];
  return from && to ? `${from}-${to}` : from;
};

export const code: Reader<string> = sent => text(sent)?.trim() || undefined;

/** A list, or a text with commas. */
export const codes: Reader<string[]> = sent => {
  const parts = Array.isArray(sent) ? sent : text(sent)?.split(',');
  return parts?.map(code).filter(part => part !== undefined);
};

/** The same of whole numbers; none isn't meant. */
export const counts: Reader<number[]> = sent => {
  const read = codes(sent)?.map(count);
  return read?.length && !read.includes(undefined) ? (read as number[]) : undefined;
};
