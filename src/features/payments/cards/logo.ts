/**
 * Names a brand's logo by exact capitals, with "payment" for others.
 */
const LOGOS: Record<string, string> = {
  MASTERCARD: 'logo-mastercard',
  VISA: 'logo-visa',
  DINERS: 'logo-diners',
  'AMERICAN EXPRESS': 'logo-amex',
};

export const cardLogo = (cardBrand = '') => LOGOS[cardBrand] ?? 'payment';
