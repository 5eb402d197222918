import { useMemo } from 'react';

import {
  type AppDispatch,
  type RootState,
  unlessOver,
  useAppDispatch,
  useValues,
} from '@/core/store';
import type { Coupon } from '@/features/club';

import type { ChangedBasketItem, EcommerceBasketItem, NewBasketItem } from '../commerce';
import { openModalcart } from '../store/dialog';
import { type CartModalId, modalType } from '../store/modals';
import { basketStore, isBasketPending, refreshBasket } from './changeBasket';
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
import {
  addProductToBasketThunk,
  deleteDiscountThunk,
  deleteProductsBasketThunk,
  editProductQuantityThunk,
} from './operations';
import {
  applyDiscountEcommerce,
  choosePromo,
  type PromotionCheck,
  validatePromo,
} from './promotion';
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

  choosePromo: (coupon: Coupon) => choosePromo(dispatch, coupon),
  /** Tells whether the restaurant takes the coupon. */
  validatePromo: (check: PromotionCheck) => unlessOver(dispatch(validatePromo(check))),
  /** Tells whether the order has the discount. */
  applyDiscountEcommerce: () => unlessOver(dispatch(applyDiscountEcommerce())),
  /** Tells whether the order is free of the discount. */
  deleteDiscountEcommerce: async (adjustmentId: string) =>
    deleteDiscountThunk.fulfilled.match(await dispatch(deleteDiscountThunk(adjustmentId))),
  setPromoApply: (coupon?: Coupon) => dispatch(setPromo(coupon)),
  setShowPromo: (isShown: boolean) => dispatch(showPromo(isShown)),
  clearTypePromoState: () => dispatch(clearTypePromo()),

  /** Tells whether the basket is known for certain. */
  refreshBasket: () => unlessOver(dispatch(refreshBasket())),
  getRestaurant: (storeId?: string) => unlessOver(dispatch(getRestaurant(storeId))),
  /** Without a number, the one that the first dish is opening. */
  deleteDataBasket: (basketId?: string, then?: () => void) =>
    unlessOver(dispatch(deleteDataBasket(basketId, then))),
  showBasketsBrand: () => dispatch(showBasketsBrand()),
  dropLapsedBasket: () => unlessOver(dispatch(dropLapsedBasket())),
  clearStorage: () => unlessOver(dispatch(clearStorage())),
  forgetBasket: (basketId?: string) => unlessOver(dispatch(forgetBasket(basketId))),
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
  shoppingCart.running > 0 ||
  shoppingCart.isLookingUp ||
  shoppingCart.isOrdering ||
  authEcommerce.isLoading;

const values = {
  /** The lines as people left them. */
  shoppingCart: basketLinesSelector,
  shoppingCartPrice: basketPriceSelector,
  extraPrices: plasticCostSelector,
  basketId: ({ shoppingCart }: RootState) => shoppingCart.data.basketId,
  basketStore,
  onCreate: ({ shoppingCart }: RootState) => shoppingCart.data.onCreate,
  ispendingCart: isBasketPending,
  errorUpdate: ({ shoppingCart }: RootState) => shoppingCart.data.errorUpdate,
  applyPromo: ({ shoppingCart }: RootState) => shoppingCart.data.applyPromo,
  messagesCart: ({ shoppingCart }: RootState) => shoppingCart.messages,
  isOpenModal: ({ shoppingCart }: RootState) => !!shoppingCart.modal,
  modalShoppingCart: ({ shoppingCart }: RootState) => shoppingCart.modal,
  previousCustomerBasket: ({ shoppingCart }: RootState) => shoppingCart.previousCustomerBasket,
  cartLoading: cartLoadingSelector,
};

/** All that can be done with the basket of the take-away or delivery order at hand. */
export function useBasketActions() {
  const dispatch = useAppDispatch();
  return useMemo(() => actionsOf(dispatch), [dispatch]);
}

/** The same, with what is named of the basket. */
export const useShoppingCart = <Name extends keyof typeof values>(...names: [Name, ...Name[]]) => ({
  ...useBasketActions(),
  ...useValues(values, names),
});
