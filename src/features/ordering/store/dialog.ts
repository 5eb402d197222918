import { createAction } from '@reduxjs/toolkit';

import type { CartModal } from '@/Components/Organisms/Modal';
import { navigate, navigationRef, SCREEN_NAMES } from '@/core/navigation';
import type { AppThunk } from '@/core/store';
import { showFailure } from '@/core/utils';

import { modalType } from './modals';

export const openModalcart = createAction<CartModal>('shoppingCart/openModalcart');

export const showGenericError = () => showFailure(openModalcart(modalType('GENERIC_ERROR')));

/** What an ended basket leaves nothing to do on. */
const WITH_BASKET: (string | undefined)[] = [
  SCREEN_NAMES.SHOPPING_CART,
  SCREEN_NAMES.DELIVERY_APPLY_OFFER,
  SCREEN_NAMES.PAYMENT_TAD_SCREEN,
];

/** Says that a basket with something in it has ended by itself, and leads back to the menu. */
export const tellBasketEnded = (): AppThunk => (dispatch, getState) => {
  const { restaurantGU: restaurant } = getState().deliveryTakeaway;
  const goOn = () => {
    if (WITH_BASKET.includes(navigationRef.getCurrentRoute()?.name))
      navigate(SCREEN_NAMES.ORDER_SCREEN, restaurant && { restaurant });
  };
  dispatch(openModalcart(modalType('BASKET_ENDED', goOn)));
};
