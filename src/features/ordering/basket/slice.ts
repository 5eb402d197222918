import {
  createSlice,
  isFulfilled,
  isPending,
  isRejected,
  original,
  type PayloadAction,
} from '@reduxjs/toolkit';

import type { CartModal } from '@/Components/Organisms/Modal';
import { inMadrid } from '@/core/dates';
import { follow } from '@/core/loading';
import { addToState, ofMember, withSameItems } from '@/core/store';
import { type Coupon, type DiscountLine, getServicesValidatePromoTADThunk } from '@/features/club';

import type {
  BasketPrice,
  EcommerceBasket,
  EcommerceBasketItem,
  EcommerceOrder,
} from '../commerce';
import { openModalcart } from '../store/dialog';
import type { MiddlewareOrder } from '../store/pointOfSale';
import type { Shop } from '../store/shop';
import { getRestaurantThunk, type MenuRequest, turnStoreMenuThunk } from '../store/slice';
import {
  answerLost,
  basketFound,
  basketLost,
  basketOrdered,
  isGone,
  orderAccepted,
  orderTakenUp,
  setOrdering,
} from './changeBasket';
import type { LineChange } from './changes';
import {
  addDiscountThunk,
  deleteDiscountThunk,
  discountConfirmed,
  discountOwed,
  refusePromo,
  renewDiscountThunk,
} from './discount';
import { createBasketThunk, getBasketThunk } from './opening';
import * as operations from './operations';

/** The coupon that the order is to have. */
export interface ApplyPromo {
  loading: boolean;
  promotion?: Coupon;
  /** The outcome is on screen. */
  showPromo: boolean;
  /** The point of sale, or the basket, did not take it. */
  haveError: boolean;
  /** What it was last checked for. */
  type?: string;
  discount?: DiscountLine;
  /** The lines that it has just been chosen for. */
  chosenFor?: string;
  /** Number of the coupon whose discount is to come off, or has, while its new one isn't on yet. */
  owed?: string;
  /** What it takes off the lines couldn't be told, or the basket not be changed. */
  isUnchecked?: boolean;
}

/** A recent order, as the home screen tells of it. */
export interface CartMessage {
  /** The order's number. */
  id: string;
  type: string;
  title: string;
  message: string;
  createdOn: string;
}

interface Basket {
  basketId?: string;
  /** Code of the brand whose shop has it. */
  brand?: string;
  /** When it was begun. */
  onCreate?: string;
  /**
   * What it is for: service, restaurant and address. It stands from the first dish on, and changes only when
   * people change it, or the service tells otherwise.
   */
  shop?: Shop;
  /** As the commerce service last told them; `basketLinesSelector` has them as people left them. */
  productList: EcommerceBasketItem[];
  price: BasketPrice;
  applyPromo: ApplyPromo;
  /** Changes of lines that are on their way. */
  changes: LineChange[];
  /** The last change of a quantity failed. */
  errorUpdate: boolean;
  /** A change went unanswered: the service may have made it all the same. */
  isUnsure: boolean;
  /** The last document that the commerce service sent: the basket, or the order made of it. */
  orderEcommerce?: EcommerceBasket | EcommerceOrder;
  /** The order that the point of sale has accepted. */
  orderMiddleware?: MiddlewareOrder;
  /** The time of its day for which that was, "HH:mm"; otherwise as soon as possible. */
  slot?: string;
  /** What people have written for the restaurant with it. */
  comment?: string;
}

export interface ShoppingCartState {
  data: Basket;
  /** One that is being deleted. It comes back when that fails. */
  discarded?: Basket;
  /** The request that opens the basket: an earlier one's answer comes too late. */
  opening?: string;
  /** How many operations are under way. */
  running: number;
  /** The open basket's restaurant is on its way. */
  isReadingShop: boolean;
  /** What the member left is being looked up. */
  isLookingUp: boolean;
  /** An order is being made of the basket. */
  isOrdering: boolean;
  messages: CartMessage[];
  modal?: CartModal;
}

declare module '@/core/store' {
  interface RootState {
    shoppingCart: ShoppingCartState;
  }
}

const noPromo: ApplyPromo = { loading: false, showPromo: false, haveError: false };

const noBasket: Basket = {
  basketId: undefined,
  productList: [],
  price: { order_total: 0, product_sub_total: 0, product_total: 0 },
  applyPromo: noPromo,
  changes: [],
  errorUpdate: false,
  isUnsure: false,
};

const initialState: ShoppingCartState = {
  data: noBasket,
  running: 0,
  isReadingShop: false,
  isLookingUp: false,
  isOrdering: false,
  messages: [],
};

const priceIn = ({
  order_total = 0,
  product_sub_total = 0,
  product_total = 0,
}: EcommerceBasket | EcommerceOrder): BasketPrice => ({
  order_total,
  product_sub_total,
  product_total,
});

const keepBasket = (state: ShoppingCartState, basket?: EcommerceBasket) => {
  // People may have given that basket up meanwhile.
  if (!basket || basket.basket_id !== state.data.basketId) return;
  const held = original(state)?.data.productList;
  state.data.productList = withSameItems(held, basket.product_items ?? [], line => line.item_id);
  state.data.price = priceIn(basket);
  state.data.orderEcommerce = basket;
  state.data.isUnsure = false;
};

const settle = ({ data }: ShoppingCartState, id: string) => {
  data.changes = data.changes.filter(change => change.id !== id);
};

/** A first dish that didn't get into any basket leaves none behind. */
const settleShop = ({ data }: ShoppingCartState) => {
  if (!data.basketId && !data.changes.length) data.shop = undefined;
};

const forget = (state: ShoppingCartState) => {
  state.data = noBasket;
  state.discarded = undefined;
  state.opening = undefined;
};

/** The operations that people wait for. */
const lengthy = [...operations.lineChanges, createBasketThunk, deleteDiscountThunk] as const;

export const shoppingCartSlice = createSlice({
  name: 'shoppingCart',
  initialState,
  reducers: {
    closeModalcart: state => void (state.modal = undefined),
    setMessages: (state, { payload }: PayloadAction<CartMessage[]>) =>
      void (state.messages = payload),
    resetFlagError: ({ data }) => void (data.errorUpdate = false),
    /** Notices and an open dialog outlive the basket. */
    cleanCartState: forget,
    /** The open basket's own service, restaurant or address has changed. */
    shopChanged: ({ data }, { payload }: PayloadAction<Partial<Shop>>) => {
      if (data.shop) Object.assign(data.shop, payload);
    },
    showPromo: ({ data }, { payload }: PayloadAction<boolean>) =>
      void (data.applyPromo.showPromo = payload),
    /** Of the chosen coupon. That one has come off since is told for longer. */
    endPromoOutcome: ({ data: { applyPromo } }) => {
      if (applyPromo.type !== 'validate') return;
      const ended = { showPromo: false, haveError: false, type: undefined, chosenFor: undefined };
      Object.assign(applyPromo, ended);
    },
    clearTypePromo: ({ data }) =>
      void Object.assign(data.applyPromo, { type: undefined, haveError: false }),
  },
  extraReducers: on => {
    on.addCase(openModalcart, (state, { payload }) => void (state.modal = payload));
    on.addCase(basketFound, (state, { payload }) => keepBasket(state, payload));
    on.addCase(orderAccepted, (state, { payload: { basketId, basket, order, slot } }) => {
      keepBasket(state, basket);
      if (state.data.basketId !== basketId) return;
      state.data.orderMiddleware = order;
      state.data.slot = slot;
      state.data.comment = order.Pedido.Atencion;
    });
    on.addCase(basketOrdered, ({ data }, { payload: { basketId, order } }) => {
      if (data.basketId === basketId) data.orderEcommerce = order;
    });
    on.addCase(orderTakenUp, (state, { payload: { order, ...basket } }) => {
      // People may have begun another one meanwhile.
      if (state.data.basketId || state.data.changes.length) return;
      const productList = order.product_items ?? [];
      const price = priceIn(order);
      state.data = { ...noBasket, ...basket, productList, price, orderEcommerce: order };
    });
    on.addCase(setOrdering, (state, { payload }) => void (state.isOrdering = payload));
    on.addCase(answerLost, ({ data }) => void (data.isUnsure = true));
    on.addCase(basketLost, (state, { payload }) => {
      // What was not in it yet may still go into the next one.
      const { basketId, changes, shop } = state.data;
      if (basketId === payload) state.data = { ...noBasket, changes, shop };
      settleShop(state);
    });

    const started = (state: ShoppingCartState, id: string) => void (state.opening = id);
    const opened = (
      state: ShoppingCartState,
      { requestId, arg: { brand } }: { requestId: string; arg: { brand: string } },
      basket: EcommerceBasket,
      shop: Shop,
      onCreate = inMadrid().format(),
    ) => {
      if (state.opening !== requestId) return;
      const { changes } = state.data;
      state.data = { ...noBasket, basketId: basket.basket_id, brand, onCreate, shop, changes };
      keepBasket(state, basket);
    };
    on.addCase(createBasketThunk.pending, (state, { meta }) => started(state, meta.requestId));
    on.addCase(createBasketThunk.fulfilled, (state, { payload, meta }) =>
      // People may have completed their address meanwhile.
      opened(state, meta, payload, state.data.shop ?? meta.arg.shop),
    );
    on.addCase(getBasketThunk.pending, (state, { meta }) => started(state, meta.requestId));
    on.addCase(getBasketThunk.fulfilled, (state, { payload, meta }) =>
      opened(state, meta, payload.basket, payload.shop, meta.arg.onCreate),
    );

    on.addCase(operations.addProductToBasketThunk.pending, ({ data }, { meta }) => {
      data.changes.push({ id: meta.requestId, added: meta.arg.preview });
      data.shop ??= meta.arg.shop;
    });
    on.addCase(operations.editProductQuantityThunk.pending, ({ data }, { meta }) => {
      const { c_item_id: item_id, quantity, c_ard_qualifiers } = meta.arg;
      data.changes.push({ id: meta.requestId, item_id, quantity, c_ard_qualifiers });
      data.errorUpdate = false;
    });
    on.addCase(operations.deleteProductsBasketThunk.pending, ({ data }, { meta }) => {
      data.changes.push({ id: meta.requestId, item_id: meta.arg, quantity: 0 });
    });
    for (const change of operations.lineChanges) {
      on.addCase(change.fulfilled, (state, { payload, meta }) => {
        settle(state, meta.requestId);
        settleShop(state);
        keepBasket(state, payload);
      });
      on.addCase(change.rejected, (state, { meta }) => {
        settle(state, meta.requestId);
        settleShop(state);
        if (change === operations.editProductQuantityThunk && !meta.aborted)
          state.data.errorUpdate = true;
      });
    }

    follow(on, operations.deleteBasketThunk, {
      started: (state, { basketId }) => {
        if (state.data.basketId !== basketId) return;
        const { data } = state;
        forget(state);
        // What is asked about it ends with it, and can't settle it any more.
        const applyPromo = { ...data.applyPromo, loading: false };
        state.discarded = { ...data, applyPromo, changes: [] };
      },
      done: state => void (state.discarded = undefined),
      failed: state => {
        // One that was begun meanwhile takes its place.
        const isReplaced = !!state.data.basketId || state.data.changes.length > 0;
        if (!isReplaced && state.discarded) state.data = state.discarded;
        state.discarded = undefined;
      },
    });

    const checking = ({ data }: ShoppingCartState, isLoading: boolean) =>
      void (data.applyPromo.loading = isLoading);
    follow(on, getServicesValidatePromoTADThunk, {
      loading: checking,
      started: ({ data }) => void (data.applyPromo.haveError = false),
      done: ({ data }, { promo, type, discount }) => {
        data.applyPromo = {
          loading: false,
          promotion: promo,
          showPromo: true,
          haveError: false,
          type,
          discount,
        };
      },
      failed: ({ data }, _, { type }) => void Object.assign(data.applyPromo, refusedPromo(type)),
    });
    follow(on, addDiscountThunk, {
      loading: checking,
      done: ({ data }, _, { lines }) => void (data.applyPromo.chosenFor = lines),
      // Nobody should count on what was not taken off.
      failed: ({ data }) => {
        data.applyPromo = { ...noPromo, ...refusedPromo(data.applyPromo.type) };
      },
    });
    follow(on, deleteDiscountThunk, {
      loading: checking,
      done: ({ data }) => void (data.applyPromo = noPromo),
    });
    follow(on, renewDiscountThunk, {
      loading: checking,
      started: ({ data }) => void (data.applyPromo.isUnchecked = false),
      failed: ({ data }, failure) => void (data.applyPromo.isUnchecked = !isGone(failure)),
    });
    on.addCase(discountOwed, ({ data }, { payload: owed }) => {
      Object.assign(data.applyPromo, { owed, promotion: undefined, chosenFor: undefined });
    });
    on.addCase(discountConfirmed, ({ data }, { payload }) => {
      const { applyPromo } = data;
      // A coupon that was refused when it was chosen doesn't pass for applied.
      if (applyPromo.haveError) Object.assign(applyPromo, { showPromo: false, haveError: false });
      Object.assign(applyPromo, payload, { owed: undefined, isUnchecked: false });
    });
    on.addCase(refusePromo, ({ data }) => {
      data.applyPromo = { ...noPromo, ...refusedPromo('update') };
    });

    follow(on, operations.getCustomerBasketThunk, { loading: 'isLookingUp' });

    const isOf = ({ data: { shop } }: ShoppingCartState, { storeId, channel }: MenuRequest) =>
      shop?.restaurantId === storeId && shop.flowType === channel;
    follow(on, getRestaurantThunk, {
      loading: 'isReadingShop',
      done: (state, found, request) => {
        if (isOf(state, request)) Object.assign(state.data.shop!, found);
      },
    });
    // What is sold from now on.
    follow(on, turnStoreMenuThunk, {
      done: (state, menu, request) => {
        if (isOf(state, request)) state.data.shop!.menu = menu;
      },
    });

    on.addMatcher(isPending(...lengthy), state => void (state.running += 1));
    on.addMatcher(
      action => isFulfilled(...lengthy)(action) || isRejected(...lengthy)(action),
      state => void (state.running -= 1),
    );
  },
});

const refusedPromo = (type?: string) => ({
  loading: false,
  type,
  haveError: true,
  discount: undefined,
  showPromo: type === 'validate',
});

addToState({ shoppingCart: ofMember(shoppingCartSlice.reducer) });

export const {
  closeModalcart,
  setMessages,
  resetFlagError,
  cleanCartState,
  shopChanged,
  showPromo,
  endPromoOutcome,
  clearTypePromo,
} = shoppingCartSlice.actions;
