/** "**** 1111" */
export const getCardNumberLabel = (cardNumber?: string): string =>
  cardNumber ? `**** ${cardNumber.slice(-4)}` : '';
