import { useMemo } from 'react';

import {
  type AppDispatch,
  isOver,
  type RootState,
  unlessOver,
  useAppDispatch,
  useValues,
} from '@/core/store';
import type { Coupon } from '@/features/club';

import type { ChangedBasketItem, EcommerceBasketItem, NewBasketItem } from '../commerce';
import { openModalcart } from '../store/dialog';
import { type CartModalId, modalType } from '../store/modals';
import type { Shop } from '../store/shop';
import type { DeliveryAddress } from '../store/shortAddress';
import { shopOfMenu } from '../store/slice';
import { isBasketPending, isGone, refreshBasket } from './changeBasket';
import { deleteDiscountThunk, renewDiscountThunk } from './discount';
import {
  agreeOnShop,
  clearSesionCart,
  clearStorage,
  deleteDataBasket,
  dropLapsedBasket,
  forgetBasket,
  getRestaurant,
  inPlaceOfBasket,
  renewAddress,
  setCartMessages,
  showBasketsBrand,
} from './life';
import { basketLinesSelector, basketPriceSelector, plasticCostSelector, previewOf } from './lines';
import {
  addProductToBasketThunk,
  deleteProductsBasketThunk,
  editProductQuantityThunk,
} from './operations';
import { choosePromo } from './promotion';
import { basketBrand, basketShop, questionBefore } from './shop';
import { clearTypePromo, closeModalcart, resetFlagError, showPromo } from './slice';

const actionsOf = (dispatch: AppDispatch) => ({
  /** Puts dishes of the menu on show into the basket. `then` runs once it has them. */
  addProduct: async (product: NewBasketItem[], then?: () => void) => {
    const { flowType, restaurantId, restaurantGU, address, menu } = dispatch((_, getState) =>
      shopOfMenu(getState()),
    );
    const shop = { flowType, restaurantId, restaurantGU, address, menu };
    const preview = product.map(line => previewOf(line, menu?.items));
    const add = async () => {
      const outcome = await dispatch(addProductToBasketThunk({ product, preview, shop }));
      if (addProductToBasketThunk.fulfilled.match(outcome)) then?.();
    };
    await dispatch(inPlaceOfBasket(shop, add));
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
  /** Nothing comes of it for a basket that has ended meanwhile. */
  renewDiscount: () =>
    dispatch(renewDiscountThunk())
      .unwrap()
      .catch(failure => (isOver(failure) || isGone(failure) ? undefined : ('unchecked' as const))),
  /** Tells whether the order is free of the discount. */
  deleteDiscountEcommerce: async () =>
    deleteDiscountThunk.fulfilled.match(await dispatch(deleteDiscountThunk())),
  setShowPromo: (isShown: boolean) => dispatch(showPromo(isShown)),
  clearTypePromoState: () => dispatch(clearTypePromo()),

  /** Tells whether the basket is known for certain; nothing when people have heard what it is by now. */
  refreshBasket: async () => {
    const isKnown = await unlessOver(dispatch(refreshBasket()));
    const isOther = isKnown && (await unlessOver(dispatch(agreeOnShop()))) === false;
    return isOther ? undefined : isKnown;
  },
  getRestaurant: () => unlessOver(dispatch(getRestaurant())),
  renewAddress: (address?: DeliveryAddress) => dispatch(renewAddress(address)),
  /** On the way to another shop: `goOn` runs once the open basket, if it is another one's, has gone. */
  inPlaceOfBasket: (shop: Shop, goOn: () => unknown) =>
    unlessOver(dispatch(inPlaceOfBasket(shop, goOn))),
  /** What to ask before people turn to a shop that the open basket isn't for. */
  questionBefore: (shop: Shop) => dispatch((_, getState) => questionBefore(getState(), shop)),
  /** Without a number, the one that the first dish is opening. */
  deleteDataBasket: (basketId?: string, then?: () => unknown) =>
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
  /** The service that the basket is for. */
  basketService: (state: RootState) => basketShop(state).flowType,
  basketBrand,
  onCreate: ({ shoppingCart }: RootState) => shoppingCart.data.onCreate,
  ispendingCart: isBasketPending,
  errorUpdate: ({ shoppingCart }: RootState) => shoppingCart.data.errorUpdate,
  applyPromo: ({ shoppingCart }: RootState) => shoppingCart.data.applyPromo,
  messagesCart: ({ shoppingCart }: RootState) => shoppingCart.messages,
  isOpenModal: ({ shoppingCart }: RootState) => !!shoppingCart.modal,
  modalShoppingCart: ({ shoppingCart }: RootState) => shoppingCart.modal,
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
