import { createContext, useContext } from 'react';

import { type RootState, useAppSelector, useAppStore } from '@/core/store';

import type { ShownShop } from './shop';

type ReadShop = (state: RootState) => ShownShop;

/** What people look for. */
const wanted: ReadShop = ({ deliveryTakeaway }) => deliveryTakeaway;

/**
 * The shop that a screen is about, for all that stands inside: that of the menu on show, of the open
 * basket, or of a past order. Elsewhere it is what people look for.
 */
export const ShopOnShow = createContext(wanted);

export function useShownStore<Value>(read: (shop: ShownShop) => Value): Value {
  const shopIn = useContext(ShopOnShow);
  return useAppSelector(state => read(shopIn(state)));
}

/** The same for events, as it is when they happen. */
export function useStoreReader(): () => ShownShop {
  const store = useAppStore();
  const shopIn = useContext(ShopOnShow);
  return () => shopIn(store.getState());
}
