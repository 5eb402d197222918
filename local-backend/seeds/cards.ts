import { day } from '../days';

/** What the gateway does with a card's charges. */
export type ChargeRule = 'challenge' | 'approve' | 'refuse';

/** The numbers that the card form takes, as a real one takes test numbers. */
export const TEST_CARDS: Record<string, { brand: string; charges: ChargeRule | 'no entry' }> = {
  '4111111111111111': { brand: 'VISA', charges: 'challenge' },
  '5555555555554444': { brand: 'MASTERCARD', charges: 'approve' },
  '378282246310005': { brand: 'AMERICAN EXPRESS', charges: 'challenge' },
  '30569309025904': { brand: 'DINERS', charges: 'challenge' },
  '3530111333300000': { brand: 'JCB', charges: 'challenge' },
  '4000000000000002': { brand: 'VISA', charges: 'refuse' },
  '4000000000000069': { brand: 'VISA', charges: 'no entry' },
};

/** A card that the gateway knows by its token pair. */
export type GatewayCard = {
  idUser: string;
  tokenUser: string;
  /** Masked, in groups joined by "-". */
  pan: string;
  expiryDate: string;
  cardBrand: string;
  charges: ChargeRule;
};

const inThreeYears = `12/${day(3 * 365).slice(2, 4)}`;
const card = (
  idUser: string,
  lastDigits: string,
  cardBrand: string,
  charges: ChargeRule,
): GatewayCard => ({
  idUser,
  tokenUser: `card-${idUser}`,
  pan: `XXXX-XXXX-XXXX-${lastDigits}`,
  expiryDate: inThreeYears,
  cardBrand,
  charges,
});

const anasVisa = card('7001', '1111', 'VISA', 'challenge');
const anasMastercard = card('7002', '4444', 'MASTERCARD', 'approve');
const gemasVisa = card('7003', '1881', 'VISA', 'challenge');

export const seedGatewayCards = () => [anasVisa, anasMastercard, gemasVisa];

/** A card as the club keeps it for a member. */
export type SavedCard = {
  cardNumber: string;
  expirationDate: string;
  idUser: string;
  tokenUser: string;
  memberNumber: number;
  cardBrand: string;
  default_x: boolean;
  type: string;
};

const saved = (memberNumber: number, from: GatewayCard, isDefault: boolean): SavedCard => ({
  cardNumber: from.pan.replaceAll('-', ''),
  expirationDate: from.expiryDate,
  idUser: from.idUser,
  tokenUser: from.tokenUser,
  memberNumber,
  cardBrand: from.cardBrand,
  default_x: isDefault,
  type: 'Tarjeta',
});

/** By member number. */
export const seedSavedCards = (): Record<number, SavedCard[]> => ({
  1001: [saved(1001, anasVisa, true), saved(1001, anasMastercard, false)],
  1005: [saved(1005, gemasVisa, true)],
});
