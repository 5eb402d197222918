/*
 * Gives components the product being put together, with handlers that change it in the store. An
 * option picked goes through `withOption`, and the result replaces the whole product.
 */
import { useMemo } from 'react';

import { useAppDispatch, useAppSelector, useAppStore } from '@/core/store';

import { clearProduct, type PreOrder, preOrderSelector, setProduct } from './preOrder';
import { isChosen, type SheetModifierOption, withOption } from './rules';

/** The product that is being put together. */
export function useOrder() {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const preOrder = useAppSelector(preOrderSelector);
  const actions = useMemo(
    () => ({
      addProductToPreOrder: (order: PreOrder) => void dispatch(setProduct(order)),
      clearPreOrder: () => void dispatch(clearProduct()),
      // Reads the store when the event happens, so two picks before the next render both count.
      modifierSelectorHandler: (option: SheetModifierOption) =>
        void dispatch(setProduct(withOption(preOrderSelector(store.getState()), option))),
    }),
    [dispatch, store],
  );
  return {
    preOrder,
    // Answers for the product of this render.
    selectedModifierHandler: (option: SheetModifierOption) => isChosen(preOrder, option),
    ...actions,
  };
}
