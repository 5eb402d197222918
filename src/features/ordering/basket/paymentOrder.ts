import { ORDER_ID_PREFIX } from '@/core/text';
import { sha256 } from '@/platform/digest';

const LENGTH = 13;

/**
 * The payment order that a basket's order is checked, recorded and charged under, by every phone and window
 * that has the basket: the gateway takes money only once under it. Only who knows the basket can tell it.
 */
export const paymentOrderOf = async (basketId: string): Promise<string> =>
  ORDER_ID_PREFIX + (await sha256(basketId)).slice(0, LENGTH);
