import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { CartModal } from '@/Components/Organisms/Modal';
import { config } from '@/core/config';
import { HttpService, TokenType } from '@/core/http';
import { follow } from '@/core/loading';
import { addServices, addToState, createAppThunk } from '@/core/store';

export interface BasketLine {
  id: string;
  quantity: number;
}

/** The commerce back end's baskets. */
export class BasketService extends HttpService {
  constructor() {
    super(TokenType.ZORVO, config('ECOMMERCE_BASE_URL'));
  }

  async deleteBasket(brandCode: string, basketId: string): Promise<void> {
    await this.delete(`/delete/${brandCode}/basket/${encodeURIComponent(basketId)}`);
  }
}

/** A member's basket, as the commerce back end lists it. */
export interface CustomerBasket {
  shipments?: { shipping_method?: { id?: string } }[];
  c_ard_idStore?: string;
}

interface Basket {
  ispendingCart: boolean;
  basketId?: string;
  shoppingCart: BasketLine[];
  /** The baskets that the member left earlier. */
  previousCustomerBasket: CustomerBasket[];
  errorUpdate: boolean;
}

export interface ShoppingCartState extends Basket {
  /** The basket that is being deleted. It comes back when that fails. */
  discarded?: Basket;
  isOpenModal: boolean;
  modalShoppingCart?: CartModal;
}

declare module '@/core/store' {
  interface Services {
    baskets: BasketService;
  }
  interface RootState {
    shoppingCart: ShoppingCartState;
  }
}

export const deleteBasketThunk = createAppThunk(
  'shoppingCart/deleteBasket',
  ({ brandCode, basketId }: { brandCode: string; basketId: string }, { extra }) =>
    extra.baskets.deleteBasket(brandCode, basketId),
);

const noBasket: Basket = {
  ispendingCart: false,
  basketId: undefined,
  shoppingCart: [],
  previousCustomerBasket: [],
  errorUpdate: false,
};

const basketOf = (state: Basket): Basket => ({
  ispendingCart: state.ispendingCart,
  basketId: state.basketId,
  shoppingCart: state.shoppingCart,
  previousCustomerBasket: state.previousCustomerBasket,
  errorUpdate: state.errorUpdate,
});

export const shoppingCartSlice = createSlice({
  name: 'shoppingCart',
  initialState: { ...noBasket, isOpenModal: false } as ShoppingCartState,
  reducers: {
    openModal: (state, { payload }: PayloadAction<CartModal>) => {
      state.isOpenModal = true;
      state.modalShoppingCart = payload;
    },
    closeModal: state => {
      state.isOpenModal = false;
      state.modalShoppingCart = undefined;
    },
    /** Only an open dialog outlives the basket. */
    clearCart: state => void Object.assign(state, noBasket, { discarded: undefined }),
    resetError: state => {
      state.errorUpdate = false;
    },
  },
  extraReducers: on =>
    follow(on, deleteBasketThunk, {
      started: state => {
        state.discarded = basketOf(state);
        Object.assign(state, noBasket);
      },
      done: state => {
        state.discarded = undefined;
      },
      failed: state => {
        // One that was begun meanwhile takes its place.
        if (!state.basketId) Object.assign(state, state.discarded);
        state.discarded = undefined;
      },
    }),
});
addToState({ shoppingCart: shoppingCartSlice.reducer });
addServices({ baskets: () => new BasketService() });

export const { openModal, clearCart, closeModal, resetError } = shoppingCartSlice.actions;
