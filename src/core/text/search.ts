const STOP_WORDS = new Set(['', 'con', 'de', 'en', 'y', 'a', 'la', 'un']);

/** Whole words without accents, capitals, full stops and commas, each in the singular. */
export const wordsOf = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f.,]/g, '')
    .toLowerCase()
    .split(/\s+/)
    .map(word => word.replace(/s$/, ''))
    .filter(word => !STOP_WORDS.has(word));
