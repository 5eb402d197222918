import { useMemo } from 'react';

import { getCmsDataThunk } from '@/core/cms';
import { navigate, SCREEN_NAMES, waitHere } from '@/core/navigation';
import type { FlowType } from '@/core/ordering/flowType';
import { remove, save } from '@/core/storage';
import { type AppDispatch, type AppThunk, useAppDispatch, useAppSelector } from '@/core/store';
import { showFailure } from '@/core/utils';
import { useCustomTheme } from '@/theme';

import { useProfile, useUserSession } from '../account';
import { type RestaurantRecord, useGeolocation } from '../restaurants';
import { cartModal } from './cartModals';
import { clearCart, closeModal, deleteBasketThunk, openModal, resetError } from './cartSlice';
import {
  getMenuByStoreIdThunk,
  getRestaurantThunk,
  setFlowType,
  setRestaurantGU,
} from './flowSlice';

const FLOW_TYPE = 'FLOW_TYPE';

/** Take-away, delivery, or neither. */
export function useTAD() {
  const dispatch = useAppDispatch();
  const flowType = useAppSelector(state => state.deliveryTakeaway.flowType);
  return useMemo(
    () => ({
      flowType,
      onSetFlowType: (type: FlowType) => {
        void save(FLOW_TYPE, type);
        dispatch(setFlowType(type));
      },
    }),
    [dispatch, flowType],
  );
}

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

/** Named parameters of the content service. */
export function useCms() {
  const dispatch = useAppDispatch();
  const { fullData, isLoading, called } = useAppSelector(state => state.cms);
  return {
    loading: isLoading,
    called,
    getCmsData: () => dispatch(getCmsDataThunk()),
    getCmsDataParam: (variable: string, fallback = '') =>
      fullData.find(param => param.variable === variable)?.valor ?? fallback,
  };
}

/** Goes on once the device's position is known, unless people have turned to something else. */
function useWayOn() {
  const { getLocation } = useGeolocation();
  return async (goOn: () => void) => {
    const isAwaited = waitHere();
    const found = await getLocation();
    if (!isAwaited()) return { error: false };
    if (found) goOn();
    return { error: !found };
  };
}

/** Finds where to deliver: at the member's address, or around the device. */
export function useDelivery() {
  const { isLoggedIn } = useUserSession();
  const { contact } = useProfile();
  const goOnWithPosition = useWayOn();
  return {
    onValidateGeolocation: async () => {
      if (!isLoggedIn || !contact.direccion)
        return goOnWithPosition(() => navigate(SCREEN_NAMES.NEW_ADDRESS));
      navigate(SCREEN_NAMES.DELIVERY_ADDRESS);
      return { error: false };
    },
  };
}

/** The restaurant that people order from, and its menu. */
export function useTakeaway() {
  const dispatch = useAppDispatch();
  const onValidateGeolocation = useWayOn();
  const {
    flowType: channel,
    restaurantGU,
    isLoading,
  } = useAppSelector(state => state.deliveryTakeaway);
  return {
    onValidateGeolocation,
    restaurantGU,
    loadingMenu: isLoading,
    onSetRestaurantGU: (restaurant: RestaurantRecord) => dispatch(setRestaurantGU(restaurant)),
    /** `then` runs once the menu is there. */
    getMenuByStoreId: async (storeId: string, then: () => void | Promise<void>) => {
      const outcome = await dispatch(getMenuByStoreIdThunk({ storeId, channel }));
      if (getMenuByStoreIdThunk.fulfilled.match(outcome)) await then();
      else await dispatch(showFailure(openModal(cartModal('GENERIC_ERROR'))));
    },
  };
}
