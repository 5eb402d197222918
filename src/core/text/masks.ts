/** Cuts the text at the positions and joins the pieces: "abcdef" at 2 and 4 is "ab/cd/ef". */
export const addGaps = (text = '', positions: number[], separator = '-'): string =>
  [0, ...positions]
    .map((start, index) => text.slice(start, positions[index] ?? text.length))
    .filter(Boolean)
    .join(separator);

/** Input mask: the digits (or digits and letters) typed so far, with separators as they fill up. */
export function formatTextWithGaps(
  text: string,
  maxLength: number,
  positions: number[],
  separator: string,
  digitsOnly: boolean,
): string {
  const kept = text.replace(digitsOnly ? /[^0-9]/g : /[^0-9a-z]/gi, '');
  return addGaps(kept.slice(0, maxLength), positions, separator);
}

/** A name as typed, without digits, emoji and runs of blanks. */
export const getOnlyValidNameValues = (text: string): string =>
  text
    .replace(/[0-9]/g, '')
    .replace(/\s{2,}/g, ' ')
    .replace(/[\p{Emoji}\u200d\ufe0f]/gu, '');

/** Drops a leading blank and every run of more than n blanks, whole; with 0, all blanks. */
export const removeANumberOfSpaces = (text: string, n: number): string =>
  text.replace(n === 0 ? /\s/g : new RegExp(`^\\s|\\s{${n + 1},}`, 'g'), '');
