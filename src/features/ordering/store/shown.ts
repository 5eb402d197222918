import { createContext, useContext } from 'react';

import { useAppSelector, useAppStore } from '@/core/store';

import type { DeliveryTakeawayState } from './slice';

type Store = Pick<
  DeliveryTakeawayState,
  'restaurantGU' | 'restaurantId' | 'menu' | 'selectedCategoryId'
>;

/** Where an order came from that people look at. What stands inside shows its dishes. */
export const PastStore = createContext<Store | undefined>(undefined);

/** Of the restaurant whose dishes are on show: that of a past order, or the one to order from. */
export function useShownStore<Value>(read: (store: Store) => Value): Value {
  const past = useContext(PastStore);
  return useAppSelector(({ deliveryTakeaway }) => read(past ?? deliveryTakeaway));
}

/** The same for events, as it is when they happen. */
export function useStoreReader(): () => Store {
  const store = useAppStore();
  const past = useContext(PastStore);
  return () => past ?? store.getState().deliveryTakeaway;
}
