import { decodeReferences } from '@/core/text';

export const plainText = (html = '') => decodeReferences(html.replace(/<[^>]+>/g, '')).trim();

/** For records that come without an id: the same words always make the same one. */
export const idOf = (words: string) =>
  [...words].reduce((id, letter) => (id * 31 + letter.charCodeAt(0)) % 2 ** 32, 1).toString(36);
