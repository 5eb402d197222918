import { inMadrid } from '@/core/dates';
import type { FlowType } from '@/core/ordering/flowType';
import { BASKET_KEYS, load, loadRecord, remove, saveRecord } from '@/core/storage';

import type { EcommerceBasketItem } from '../commerce';
import type { Shop } from '../store/shop';
import type { DeliveryAddress } from '../store/shortAddress';

/** What the phone keeps of the open basket between two starts. */
export interface BasketContext {
  BASKET_ID: string;
  /** Theme name of its brand. */
  BISSNESS_LINE: string;
  /** When the basket was begun, as ISO text. */
  ON_CREATE: string;
  /** Id of its restaurant. */
  RESTAURANT: string;
  FLOW_TYPE: FlowType;
  /** Where a delivery goes, with floor and door, which the commerce service doesn't know. */
  DELIVERY_ADDRESS?: DeliveryAddress;
  /** What was in it when it was about to become an order, of which the commerce service may not tell. */
  ORDERED_LINES?: EcommerceBasketItem[];
  /** The time of its day for which it was ordered, "HH:mm"; none for as soon as possible. */
  ORDERED_SLOT?: string;
}

const REQUIRED = ['BASKET_ID', 'BISSNESS_LINE', 'ON_CREATE', 'RESTAURANT', 'FLOW_TYPE'] as const;

export const keepContext = (context: BasketContext) => saveRecord({ ...nothing, ...context });
const nothing = Object.fromEntries(BASKET_KEYS.map(key => [key, undefined]));

/** Nothing while a part of it is missing. */
export async function keptContext(): Promise<BasketContext | undefined> {
  const kept = await loadRecord<BasketContext>(BASKET_KEYS);
  return REQUIRED.every(key => kept[key]) ? (kept as BasketContext) : undefined;
}

/** What the basket is for, as the phone remembers it. */
export const shopIn = ({ FLOW_TYPE, RESTAURANT, DELIVERY_ADDRESS }: BasketContext): Shop => ({
  flowType: FLOW_TYPE,
  restaurantId: RESTAURANT,
  address: DELIVERY_ADDRESS,
});

/** With `basketId` only what belongs to it: another one may have been begun since, or in another window. */
export const forgetContext = async (basketId?: string) => {
  if (basketId && (await load('BASKET_ID')) !== basketId) return;
  await Promise.all(BASKET_KEYS.map(remove));
};

const GUEST_MINUTES = 29;

/** Whether an open basket's time is over: a guest's after half an hour, a member's with its day. */
export function isLapsed(onCreate: string, isLoggedIn: boolean, now: Date): boolean {
  const begun = inMadrid(new Date(onCreate));
  if (!begun.isValid()) return true;
  return isLoggedIn
    ? !begun.isSame(inMadrid(now), 'day')
    : inMadrid(now).diff(begun, 'minute') >= GUEST_MINUTES;
}

/** Whether a basket that was left is too old to be taken up again: nobody's outlasts its day. */
export const isTooOld = (onCreate: string, isLoggedIn: boolean, now: Date) =>
  isLapsed(onCreate, true, now) || isLapsed(onCreate, isLoggedIn, now);
