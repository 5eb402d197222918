import type { PaymentMethod } from './types';

interface Cards {
  /** Absent for guests. */
  saved?: PaymentMethod[];
  /** Entered for this payment. */
  entered?: PaymentMethod;
  selected?: PaymentMethod;
  showMore: boolean;
}

export const isSameCard = (one?: PaymentMethod, other?: PaymentMethod) =>
  !!one && one.tokenUser === other?.tokenUser;

/** The cards that a list shows: all, or while it is folded the chosen one, else the first. */
export function shownCards({ saved = [], entered, selected, showMore }: Cards): PaymentMethod[] {
  const isSaved = saved.some(card => isSameCard(card, entered));
  const cards = entered && !isSaved ? [entered, ...saved] : saved;
  if (showMore) return cards;
  return [cards.find(card => isSameCard(card, selected)) ?? cards[0]].filter(card => !!card);
}
