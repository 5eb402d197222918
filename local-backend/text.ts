/** As a reader searches: without tags, accents or capitals. */
export const plain = (html: string) =>
  html
    .replace(/<[^>]+>/g, ' ')
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .toLowerCase();
