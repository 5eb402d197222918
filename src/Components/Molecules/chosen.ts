/**
 * Marks a button as the chosen one of its group: phones read `selected`, browsers `pressed`.
 * Spread it, as the phone's own types know only the first.
 */
export const chosen = (isChosen: boolean) => ({
  'aria-selected': isChosen,
  'aria-pressed': isChosen,
});
