import { useMemo } from 'react';

import { type AppDispatch, type RootState, useAppDispatch, useAppSelector } from '@/core/store';

import type { Coupon } from '../../club';
import type { ChangedBasketItem, EcommerceBasketItem, NewBasketItem } from '../commerce';
import { refreshBasket } from './changeBasket';
import { openModalcart } from './dialog';
import {
  clearSesionCart,
  clearStorage,
  deleteDataBasket,
  dropLapsedBasket,
  forgetBasket,
  getRestaurant,
  setCartMessages,
  showBasketsBrand,
} from './life';
import { basketLinesSelector, basketPriceSelector, plasticCostSelector, previewOf } from './lines';
import { type CartModalId, modalType } from './modals';
import {
  addProductToBasketThunk,
  deleteDiscountThunk,
  deleteProductsBasketThunk,
  editProductQuantityThunk,
} from './operations';
import { applyDiscountEcommerce, type PromotionCheck, validatePromo } from './promotion';
import { clearTypePromo, closeModalcart, resetFlagError, setPromo, showPromo } from './slice';

const actionsOf = (dispatch: AppDispatch) => ({
  /** `then` runs once the basket has the lines. */
  addProduct: async (product: NewBasketItem[], then?: () => void) => {
    const preview = dispatch((_, getState) => {
      const items = getState().deliveryTakeaway.menu?.items;
      return product.map(line => previewOf(line, items));
    });
    const outcome = await dispatch(addProductToBasketThunk({ product, preview }));
    if (addProductToBasketThunk.fulfilled.match(outcome)) then?.();
  },
  /** `then` runs once the basket has the change. */
  updateProduct: async (line: ChangedBasketItem, then?: () => void) => {
    const outcome = await dispatch(editProductQuantityThunk(line));
    if (editProductQuantityThunk.fulfilled.match(outcome)) then?.();
  },
  removeProduct: ({ item_id }: Pick<EcommerceBasketItem, 'item_id'>) =>
    dispatch(deleteProductsBasketThunk(item_id)),
  resetError: () => dispatch(resetFlagError()),

  /** Tells whether the restaurant takes the coupon. */
  validatePromo: (check: PromotionCheck) => dispatch(validatePromo(check)),
  /** Tells whether the order has the discount. */
  applyDiscountEcommerce: () => dispatch(applyDiscountEcommerce()),
  /** Tells whether the order is free of the discount. */
  deleteDiscountEcommerce: async (adjustmentId: string) =>
    deleteDiscountThunk.fulfilled.match(await dispatch(deleteDiscountThunk(adjustmentId))),
  setPromoApply: (coupon?: Coupon) => dispatch(setPromo(coupon)),
  setShowPromo: (isShown: boolean) => dispatch(showPromo(isShown)),
  clearTypePromoState: () => dispatch(clearTypePromo()),

  /** Tells whether the basket is known for certain. */
  refreshBasket: () => dispatch(refreshBasket()),
  getRestaurant: (storeId?: string) => dispatch(getRestaurant(storeId)),
  deleteDataBasket: async (basketId?: string, then?: () => void, brand?: string) => {
    if (basketId) await dispatch(deleteDataBasket(basketId, then, brand));
  },
  showBasketsBrand: () => dispatch(showBasketsBrand()),
  dropLapsedBasket: () => dispatch(dropLapsedBasket()),
  clearStorage: () => dispatch(clearStorage()),
  forgetBasket: (basketId?: string) => dispatch(forgetBasket(basketId)),
  clearSesionCart: () => dispatch(clearSesionCart()),

  /** In place of an older one of the same order. */
  addMessageCart: (
    type: string,
    id: string,
    createdOn: string,
    message: string,
    title = 'Pedido en curso',
  ) =>
    dispatch(
      setCartMessages(messages => [
        ...messages.filter(held => held.id !== id),
        { id, type, title, message, createdOn },
      ]),
    ),
  removeMessageCart: (id: string) =>
    dispatch(setCartMessages(messages => messages.filter(message => message.id !== id))),

  onOpenModalShoppingCart: (id: CartModalId, confirm?: () => void, decline?: () => void) =>
    dispatch(openModalcart(modalType(id, confirm, decline))),
  onCloseModal: () => dispatch(closeModalcart()),
});

export const cartLoadingSelector = ({ shoppingCart, authEcommerce }: RootState) =>
  shoppingCart.running > 0 || authEcommerce.isLoading;

/** The basket of the take-away or delivery order at hand, and all that can be done with it. */
export function useShoppingCart() {
  const dispatch = useAppDispatch();
  const actions = useMemo(() => actionsOf(dispatch), [dispatch]);
  const { data, messages, modal, previousCustomerBasket } = useAppSelector(
    state => state.shoppingCart,
  );
  return {
    ...actions,
    /** The lines as people left them. */
    shoppingCart: useAppSelector(basketLinesSelector),
    shoppingCartPrice: useAppSelector(basketPriceSelector),
    extraPrices: useAppSelector(plasticCostSelector),
    basketId: data.basketId,
    onCreate: data.onCreate,
    ispendingCart: !!data.basketId,
    errorUpdate: data.errorUpdate,
    applyPromo: data.applyPromo,
    messagesCart: messages,
    isOpenModal: !!modal,
    modalShoppingCart: modal,
    previousCustomerBasket,
    cartLoading: useAppSelector(cartLoadingSelector),
  };
}
