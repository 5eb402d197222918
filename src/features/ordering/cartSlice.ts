/*
 * Holds the cart's state in the store and deletes baskets at the back end. The thunk reaches the
 * service through the store's injected services; success empties the state, and failure opens an
 * error dialog. Importing the module is what registers both the reducer and the service.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { CartModal } from '@/Components/Organisms/Modal';
import { config } from '@/core/config';
import { handleError } from '@/core/errors';
import { HttpService, TokenType } from '@/core/http';
import { addServices, addToState, createAppThunk } from '@/core/store';

import { cartModal } from './cartModals';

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
    try {
      // The id is encoded because it is one segment of the path; a slash in it would otherwise
      // address something else.
      await this.delete(`/delete/${brandCode}/basket/${encodeURIComponent(basketId)}`);
    } catch (failure) {
      throw handleError(failure);
    }
  }
}

/** A member's basket, as the commerce back end lists it. */
export interface CustomerBasket {
  shipments?: { shipping_method?: { id?: string } }[];
  c_ard_idStore?: string;
}

export interface ShoppingCartState {
  ispendingCart: boolean;
  basketId?: string;
  shoppingCart: BasketLine[];
  /** The baskets that the member left earlier. */
  previousCustomerBasket: CustomerBasket[];
  errorUpdate: boolean;
  isOpenModal: boolean;
  modalShoppingCart?: CartModal;
}

/**
 * Types only. The keys must match those given to `addToState` and `addServices` below, which do
 * the work at run time.
 */
declare module '@/core/store' {
  interface Services {
    baskets: BasketService;
  }
  interface RootState {
    shoppingCart: ShoppingCartState;
  }
}

/**
 * `rejectWithValue` makes the handled error the payload of the rejected action. The cast hides
 * that value from the type, so that callers see a plain `Promise<void>`.
 */
export const deleteBasketThunk = createAppThunk<void, { brandCode: string; basketId: string }>(
  'shoppingCart/deleteBasket',
  ({ brandCode, basketId }, { extra, rejectWithValue }) =>
    extra.baskets
      .deleteBasket(brandCode, basketId)
      .catch(failure => rejectWithValue(handleError(failure))) as Promise<void>,
);

const initialState: ShoppingCartState = {
  ispendingCart: false,
  shoppingCart: [],
  previousCustomerBasket: [],
  errorUpdate: false,
  isOpenModal: false,
};

/**
 * Starts from the initial state, so a field added there is cleared too unless it is listed here.
 */
const withoutBasket = ({ isOpenModal, modalShoppingCart }: ShoppingCartState) => ({
  ...initialState,
  isOpenModal,
  modalShoppingCart,
});

export const shoppingCartSlice = createSlice({
  name: 'shoppingCart',
  initialState,
  reducers: {
    // There is room for one dialog: opening another replaces the one on show.
    openModal: (state, { payload }: PayloadAction<CartModal>) => {
      state.isOpenModal = true;
      state.modalShoppingCart = payload;
    },
    closeModal: state => {
      state.isOpenModal = false;
      state.modalShoppingCart = undefined;
    },
    /** Only an open dialog outlives the basket. */
    clearCart: state => withoutBasket(state),
    resetError: state => {
      state.errorUpdate = false;
    },
  },
  extraReducers: on => {
    on.addCase(deleteBasketThunk.fulfilled, state => withoutBasket(state));
    // The basket id and the lines stay as they were, so the cart is still there after a failed
    // deletion.
    on.addCase(deleteBasketThunk.rejected, state => {
      state.isOpenModal = true;
      state.modalShoppingCart = cartModal('GENERIC_ERROR');
    });
  },
});
addToState({ shoppingCart: shoppingCartSlice.reducer });
addServices({ baskets: () => new BasketService() });

export const { openModal, clearCart, closeModal, resetError } = shoppingCartSlice.actions;
