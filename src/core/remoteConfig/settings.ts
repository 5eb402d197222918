import { type Reader, record, text } from '../http/answers';
import { count, counts } from '../http/written';

/** In the form of `model`; what is no text is empty. */
export const textsLike = <Texts>(model: Texts, sent: unknown): Texts =>
  (typeof model === 'string'
    ? (text(sent) ?? '')
    : Object.fromEntries(
        Object.entries(model as object).map(([key, part]) => [
          key,
          textsLike(part, (sent as Record<string, unknown> | undefined)?.[key]),
        ]),
      )) as Texts;

/** A pause in milliseconds. What is too short for one was written in seconds. */
const pause: Reader<number> = sent => {
  const written = count(sent);
  return written && written >= 100 ? written : undefined;
};

const paymentConfig = record({
  checkStatusScheduledMs: pause,
  checkStatusTimes: count,
  /** The gateway's kinds of transaction that count as paid. */
  checkTransactionTypes: counts,
});

const ABOUT = {
  whoAreQuestion: '',
  whoAre: '',
  ourBrands: '',
  ourNews: '',
  brandInfo: { singIn: '' },
  newsCard: { readMore: '' },
};

/** What the vendor's service is told before anything is published. */
export const DEFAULTS = { menu_cache: 7_200_000 };

/** How each published value is read, and what holds where it can't be. */
export const settings = {
  /** How long a menu stays fresh, in milliseconds. */
  menu_cache: sent => count(sent) ?? DEFAULTS.menu_cache,
  /** How an order's payment is waited for. */
  payment_config: sent => ({
    checkStatusScheduledMs: 3000,
    checkStatusTimes: 5,
    checkTransactionTypes: [3, 6],
    ...paymentConfig(sent),
  }),
  /** The texts of the pages about the group and its brands. */
  about: sent => textsLike(ABOUT, sent),
} satisfies Record<string, Reader<unknown>>;
