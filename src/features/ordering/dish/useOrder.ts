/*
 * Keeps the one order being put together in the store and lets components change it by taps on
 * options. A tap goes through the ordering rules and the result replaces the whole order. The
 * second hook ties that order to an open sheet, so closing the sheet clears it too.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { useEffect, useMemo, useRef, useState } from 'react';

import {
  addToState,
  ofMember,
  type RootState,
  useAppDispatch,
  useAppSelector,
  useAppStore,
} from '@/core/store';

import { isChosen, type PreOrder, type SheetModifierOption, withOption } from './rules';

declare module '@/core/store' {
  interface RootState {
    preOrder: PreOrder;
  }
}

const preOrderSlice = createSlice({
  name: 'order',
  initialState: {} as PreOrder,
  reducers: {
    // The payload becomes the state as a whole; fields missing from it are not kept from the order
    // before.
    setProduct: (_, { payload }: PayloadAction<PreOrder>) => payload,
    clearProduct: () => ({}),
  },
});
addToState({ preOrder: ofMember(preOrderSlice.reducer) });

const { setProduct, clearProduct } = preOrderSlice.actions;
const preOrderSelector = (state: RootState) => state.preOrder;

/** The product that is being put together. */
export function useOrder() {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const preOrder = useAppSelector(preOrderSelector);
  const actions = useMemo(
    () => ({
      addProductToPreOrder: (order: PreOrder) => void dispatch(setProduct(order)),
      clearPreOrder: () => void dispatch(clearProduct()),
      // Reads the order at the time of the tap, not of the last render. Two quick taps therefore
      // build on each other, and the handlers need not change with each order.
      modifierSelectorHandler: (option: SheetModifierOption) =>
        void dispatch(setProduct(withOption(preOrderSelector(store.getState()), option))),
    }),
    [dispatch, store],
  );
  return {
    preOrder,
    selectedModifierHandler: (option: SheetModifierOption) => isChosen(preOrder, option),
    ...actions,
  };
}

/**
 * What has its sheet open over a list, and with it the order that is put together there. A late answer to
 * one that was closed closes none that was opened since.
 */
export function useOpened<Entity>() {
  const { clearPreOrder } = useOrder();
  const [opened, setOpened] = useState<Entity>();
  const latest = useRef<Entity>(undefined);
  useEffect(() => {
    latest.current = opened;
    return () => {
      latest.current = undefined;
    };
  }, [opened]);
  // Each render's close remembers what was open then. After unmounting, the ref is undefined, so a
  // late call for an opened entity leaves the shared order alone.
  const close = () => {
    if (latest.current !== opened) return;
    clearPreOrder();
    setOpened(undefined);
  };
  return { opened, open: setOpened, close };
}
