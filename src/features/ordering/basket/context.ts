import { inMadrid } from '@/core/dates';
import type { FlowType } from '@/core/ordering/flowType';
import { BASKET_KEYS, load, remove, save } from '@/core/storage';

import type { DeliveryAddress } from '../store/shortAddress';

/** What the phone keeps of the open basket between two starts. */
export interface BasketContext {
  BASKET_ID: string;
  /** Theme name of its brand. */
  BISSNESS_LINE: string;
  /** When it was kept, as ISO text. */
  ON_CREATE: string;
  /** Id of its restaurant. */
  RESTAURANT: string;
  FLOW_TYPE: FlowType;
  /** Where a delivery goes, with floor and door, which the commerce service doesn't know. */
  DELIVERY_ADDRESS?: DeliveryAddress;
}

const REQUIRED = ['BASKET_ID', 'BISSNESS_LINE', 'ON_CREATE', 'RESTAURANT', 'FLOW_TYPE'] as const;

export async function keepContext(context: Omit<BasketContext, 'ON_CREATE'>) {
  const kept: BasketContext = { ...context, ON_CREATE: inMadrid().format() };
  await Promise.all(BASKET_KEYS.map(key => (kept[key] ? save(key, kept[key]) : remove(key))));
}

/** Nothing while a part of it is missing. */
export async function keptContext(): Promise<BasketContext | undefined> {
  const values = await Promise.all(BASKET_KEYS.map(key => load(key)));
  const kept = Object.fromEntries(BASKET_KEYS.map((key, i) => [key, values[i] ?? undefined]));
  return REQUIRED.every(key => kept[key]) ? (kept as unknown as BasketContext) : undefined;
}

export const forgetContext = async () => {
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
