import { ORDER_ID_PREFIX } from '@/core/text';
import { randomBytes } from '@/platform/random';

const LETTERS = 'abcdefghijklmnopqrstuvwxyz234567';

/** Who knows a payment's id can ask what became of it: it must not be guessed. */
export const newOrderId = () =>
  ORDER_ID_PREFIX +
  randomBytes(13)
    .map(byte => LETTERS.charAt(byte % LETTERS.length))
    .join('');
