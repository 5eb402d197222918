import { useMemo } from 'react';

import { remove } from '@/core/storage';
import { type AppDispatch, type AppThunk, useAppDispatch, useAppSelector } from '@/core/store';
import { showFailure } from '@/core/utils';
import { useCustomTheme } from '@/theme';

import { FLOW_TYPE } from '../store/accessors';
import { getRestaurantThunk } from '../store/slice';
import { cartModal } from './modals';
import { clearCart, closeModal, deleteBasketThunk, openModal, resetError } from './slice';

/** What the phone keeps of a basket between two starts. */
const BASKET_KEYS = ['BASKET_ID', 'BISSNESS_LINE', 'ON_CREATE', 'RESTAURANT'];
const forget = (keys: string[]) => Promise.all(keys.map(remove));

/**
 * Deletes a basket of the brand while people go on. `then` runs once it is gone; a refused deletion
 * brings it back.
 */
const deleteBasket =
  (brandCode: string, basketId: string, then?: () => void): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const outcome = await dispatch(deleteBasketThunk({ brandCode, basketId }));
    if (deleteBasketThunk.rejected.match(outcome))
      return dispatch(showFailure(openModal(cartModal('GENERIC_ERROR'))));
    if (!getState().shoppingCart.basketId) await forget(BASKET_KEYS);
    then?.();
  };

const cartActions = (dispatch: AppDispatch, brandCode?: string) => ({
  resetError: () => dispatch(resetError()),
  getRestaurant: async (storeId?: string) => {
    if (storeId) await dispatch(getRestaurantThunk(storeId));
  },
  /** Another person is about to use the phone: it forgets the basket. */
  clearSesionCart: () => {
    dispatch(clearCart());
    void forget([...BASKET_KEYS, FLOW_TYPE]);
  },
  onCloseModal: () => dispatch(closeModal()),
  onOpenModalShoppingCart: (id: string, confirm?: () => void, decline?: () => void) =>
    dispatch(openModal(cartModal(id, confirm, decline))),
  deleteDataBasket: async (basketId?: string, then?: () => void) => {
    if (basketId && brandCode) await dispatch(deleteBasket(brandCode, basketId, then));
  },
});

export function useShoppingCart() {
  const dispatch = useAppDispatch();
  const brandCode = useCustomTheme().theme?.brandTypeId;
  const actions = useMemo(() => cartActions(dispatch, brandCode), [dispatch, brandCode]);
  return { ...useAppSelector(state => state.shoppingCart), ...actions };
}
