import { useMemo } from 'react';

import { getCmsDataThunk } from '@/core/cms';
import { navigate, SCREEN_NAMES } from '@/core/navigation';
import type { FlowType } from '@/core/ordering/flowType';
import { remove, save } from '@/core/storage';
import { type AppDispatch, useAppDispatch, useAppSelector } from '@/core/store';
import { useCustomTheme } from '@/theme';

import { useProfile, useUserSession } from '../account';
import { useGeolocation } from '../restaurants';
import { cartModal } from './cartModals';
import { clearCart, closeModal, deleteBasketThunk, openModal, resetError } from './cartSlice';
import { getRestaurantThunk, setFlowType } from './flowSlice';

/** Take-away, delivery, or neither. */
export function useTAD() {
  const dispatch = useAppDispatch();
  const flowType = useAppSelector(state => state.deliveryTakeaway.flowType);
  return useMemo(
    () => ({
      flowType,
      onSetFlowType: (type: FlowType) => {
        void save('FLOW_TYPE', type);
        dispatch(setFlowType(type));
      },
    }),
    [dispatch, flowType],
  );
}

/** What the phone keeps of the basket between two starts. */
const BASKET_KEYS = ['BASKET_ID', 'BISSNESS_LINE', 'FLOW_TYPE', 'ON_CREATE', 'RESTAURANT'];

const cartActions = (dispatch: AppDispatch, brandCode?: string) => ({
  resetError: () => dispatch(resetError()),
  getRestaurant: async (storeId?: string) => {
    if (storeId) await dispatch(getRestaurantThunk(storeId));
  },
  /** Another person is about to use the phone: it forgets the basket. */
  clearSesionCart: () => {
    dispatch(clearCart());
    for (const key of BASKET_KEYS) void remove(key);
  },
  onCloseModal: () => dispatch(closeModal()),
  onOpenModalShoppingCart: (id: string, confirm?: () => void, decline?: () => void) =>
    dispatch(openModal(cartModal(id, confirm, decline))),
  /** Runs `then` only once the basket is gone; a refused deletion keeps everything. */
  deleteDataBasket: async (basketId?: string, then?: () => void) => {
    if (!basketId || !brandCode) return;
    const outcome = await dispatch(deleteBasketThunk({ brandCode, basketId }));
    if (deleteBasketThunk.fulfilled.match(outcome)) then?.();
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

/** Finds where to deliver: at the member's address, or around the device. */
export function useDelivery() {
  const { isLoggedIn } = useUserSession();
  const { contact } = useProfile();
  const { getLocation } = useGeolocation();
  return {
    onValidateGeolocation: async () => {
      if (isLoggedIn && contact.direccion) {
        navigate(SCREEN_NAMES.DELIVERY_ADDRESS);
        return { error: false };
      }
      const found = await getLocation();
      if (found) navigate(SCREEN_NAMES.NEW_ADDRESS);
      return { error: !found };
    },
  };
}

export function useTakeaway() {
  const { getLocation } = useGeolocation();
  return {
    onValidateGeolocation: async (onGranted: () => void) => {
      const found = await getLocation();
      if (found) onGranted();
      return { error: !found };
    },
  };
}
