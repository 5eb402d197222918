import { createAction } from '@reduxjs/toolkit';

import type { CartModal } from '@/Components/Organisms/Modal';
import { navigate, navigationRef, SCREEN_NAMES } from '@/core/navigation';
import type { AppThunk } from '@/core/store';
import { showFailure } from '@/core/utils';

import { type EcommerceOrder, isPaidOrder, isPayable, keepPaidOrder } from '../commerce';
import { modalType } from './modals';
import type { Shop } from './shop';
import { showMenuOf } from './showMenu';

export const openModalcart = createAction<CartModal>('shoppingCart/openModalcart');

export const showGenericError = () => showFailure(openModalcart(modalType('GENERIC_ERROR')));

/** What an ended basket leaves nothing to do on. */
const WITH_BASKET: (string | undefined)[] = [
  SCREEN_NAMES.SHOPPING_CART,
  SCREEN_NAMES.DELIVERY_APPLY_OFFER,
  SCREEN_NAMES.PAYMENT_TAD_SCREEN,
];

/**
 * Says what became of a basket with something in it: it ran out, or became an order elsewhere. Leads to
 * that order, or else back to the menu.
 */
export const tellBasketEnded =
  (shop?: Shop, order?: EcommerceOrder): AppThunk =>
  dispatch => {
    const goOn = () => {
      if (WITH_BASKET.includes(navigationRef.getCurrentRoute()?.name)) dispatch(showMenuOf(shop));
    };
    const showOrder = () => {
      goOn();
      if (order) navigate(SCREEN_NAMES.FINAL_SUMMARY, { id: order.order_no });
    };
    if (order && isPaidOrder(order)) dispatch(keepPaidOrder(order));
    const modal = !order
      ? modalType('BASKET_ENDED', goOn)
      : isPaidOrder(order)
        ? modalType('BASKET_PAID', showOrder)
        : modalType(isPayable(order) ? 'BASKET_ORDERED' : 'BASKET_CALLED_OFF', goOn);
    dispatch(openModalcart({ ...modal, nativeClose: goOn }));
  };
