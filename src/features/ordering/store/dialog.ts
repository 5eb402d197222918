import { createAction } from '@reduxjs/toolkit';

import type { CartModal } from '@/Components/Organisms/Modal';
import { navigate, navigationRef, SCREEN_NAMES } from '@/core/navigation';
import { type AppThunk, unlessOver } from '@/core/store';
import { showFailure } from '@/core/utils';

import { type EcommerceOrder, keepPaidOrder } from '../commerce';
import { modalType, paidElsewhere, withDishes } from './modals';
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
const isAtBasket = () => WITH_BASKET.includes(navigationRef.current?.getCurrentRoute()?.name);

/** An order can't be changed any more: leads to its payment, or home from one that people call off. */
export const tellOrderFixed =
  (callOff: () => void): AppThunk =>
  dispatch => {
    const pay = () => navigate(SCREEN_NAMES.PAYMENT_TAD_SCREEN);
    const leave = () => {
      callOff();
      navigate(SCREEN_NAMES.HOME);
    };
    dispatch(openModalcart(modalType('CONTINUE_PAY', pay, leave)));
  };

/** The open basket isn't for what people have seen of it: leads to where they see it now. */
export const tellOtherShop = (): AppThunk => dispatch => {
  const goOn = () => {
    if (isAtBasket()) navigate(SCREEN_NAMES.SHOPPING_CART);
  };
  dispatch(openModalcart({ ...modalType('OTHER_SHOP', goOn), nativeClose: goOn }));
};

/** What became of a basket that is no more. */
export interface BasketEnd {
  /** The order that it has become, as far as the commerce service tells. */
  order?: EcommerceOrder;
  isPaid?: boolean;
  /** Nobody can tell yet whether this phone has paid it. */
  mayBePaid?: boolean;
  /** Puts its dishes into a new basket. */
  again?: () => Promise<void>;
}

/**
 * Says what became of a basket with something in it: it ran out, or became an order that is paid or called
 * off. Leads to a paid order, or else back to the menu; people who want their dishes back are asked once more
 * when that fails.
 */
export const tellBasketEnded =
  (shop?: Shop, end: BasketEnd = {}): AppThunk =>
  dispatch => {
    const { order, isPaid, mayBePaid, again } = end;
    const goOn = () => {
      if (isAtBasket()) dispatch(showMenuOf(shop));
    };
    const showOrder = () => {
      goOn();
      if (order) navigate(SCREEN_NAMES.FINAL_SUMMARY, { id: order.order_no });
    };
    if (order && isPaid) dispatch(keepPaidOrder(order));
    const recover = () => {
      if (isAtBasket()) navigate(SCREEN_NAMES.SHOPPING_CART);
      void unlessOver(again!()).catch(() => dispatch(tellBasketEnded(shop, end)));
    };
    const ended = mayBePaid ? 'BASKET_UNSURE' : order ? 'BASKET_CALLED_OFF' : 'BASKET_ENDED';
    const modal = isPaid
      ? paidElsewhere(showOrder, !!order)
      : again
        ? withDishes(modalType(ended, recover, goOn))
        : modalType(ended, goOn);
    dispatch(openModalcart({ ...modal, nativeClose: goOn }));
  };
