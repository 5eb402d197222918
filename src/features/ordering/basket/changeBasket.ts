import { createAction } from '@reduxjs/toolkit';

import { handleError } from '@/core/errors';
import {
  type AppDispatch,
  type AppThunk,
  isOver,
  type RootState,
  type Services,
  whileSame,
} from '@/core/store';

import {
  BASKET_GONE,
  type Caller,
  callerOf,
  type EcommerceBasket,
  type EcommerceBasketItem,
  type EcommerceOrder,
  isOpenOrder,
  whoOrders,
} from '../commerce';
import { type BasketEnd, showGenericError, tellBasketEnded, tellOrderFixed } from '../store/dialog';
import type { MiddlewareOrder } from '../store/pointOfSale';
import type { Shop } from '../store/shop';
import { forgetContext } from './context';

export interface Api {
  extra: Services;
  dispatch: AppDispatch;
  getState: () => RootState;
}

/** The basket as it was read again. */
export const basketFound = createAction<EcommerceBasket>('shoppingCart/basketFound');
/** Whether the service made a change can't be told yet. */
export const answerLost = createAction('shoppingCart/answerLost');
/** The restaurant takes the order as it was checked. */
export const orderAccepted = createAction<{
  basketId: string;
  basket: EcommerceBasket;
  order: MiddlewareOrder;
  /** The time of today for which it is wanted, "HH:mm"; otherwise as soon as possible. */
  slot?: string;
}>('shoppingCart/orderAccepted');
/** The basket has become an order. */
export const basketOrdered = createAction<{ basketId: string; order: EcommerceOrder }>(
  'shoppingCart/basketOrdered',
);
/** The app was closed while people paid an order: it is at hand again. */
export const orderTakenUp = createAction<{
  basketId: string;
  brand?: string;
  shop: Shop;
  onCreate: string;
  slot?: string;
  comment?: string;
  order: EcommerceOrder;
}>('shoppingCart/orderTakenUp');
/** Whether an order is being made of the basket. */
export const setOrdering = createAction<boolean>('shoppingCart/setOrdering');
/** The basket ran out, or has become an order. */
export const basketLost = createAction<string>('shoppingCart/basketLost');

/** Whoever orders, in the shop that the open basket belongs to, whichever brand the app shows by now. */
export const basketCaller = (state: RootState) => callerOf(state, state.shoppingCart.data.brand);

export const isGone = (failure: unknown) => handleError(failure).code === BASKET_GONE;

/** The last call of each person: nobody waits for those that somebody else has left behind. */
const last = new Map<string, Promise<unknown>>();

/** Calls that change the basket go out one by one: each answer is the whole basket as it is then. */
export function inTurn<Answer>(
  { getState }: Pick<Api, 'getState'>,
  call: () => Promise<Answer>,
): Promise<Answer> {
  const who = String(whoOrders(getState()));
  const turn = (last.get(who) ?? Promise.resolve()).then(call);
  last.set(
    who,
    turn.catch(() => undefined),
  );
  return turn;
}

/** People learn of the failure, and of a basket's end elsewhere. */
export async function told<Answer>({ dispatch }: Api, answer: Promise<Answer>): Promise<Answer> {
  try {
    return await answer;
  } catch (failure) {
    if (!isGone(failure) && !isOver(failure)) void dispatch(showGenericError());
    throw failure;
  }
}

export interface BasketChange {
  send: (caller: Caller, basketId: string) => Promise<EcommerceBasket>;
  /** Whether the basket has the change, which tells when the answer to it was lost. */
  isMade: (now: EcommerceBasket, before: EcommerceBasketItem[]) => boolean;
}

async function sendChange(api: Api, basketId: string, { send, isMade }: BasketChange) {
  const { extra, dispatch, getState } = api;
  const caller = basketCaller(getState());
  const read = () => extra.baskets.getBasket(caller, basketId);
  if (getState().shoppingCart.data.isUnsure) dispatch(basketFound(await read()));
  const before = getState().shoppingCart.data.productList;
  try {
    return await send(caller, basketId);
  } catch (failure) {
    dispatch(answerLost());
    const now = await read().catch(() => undefined);
    if (now && isMade(now, before)) return now;
    if (now) dispatch(basketFound(now));
    throw failure;
  }
}

/** Tells what became of a basket, and whether its dishes can go into a new one. */
type FindEnd = (
  ended: RootState['shoppingCart']['data'],
  order?: EcommerceOrder,
) => AppThunk<Promise<BasketEnd>>;
let findEnd: FindEnd = (_, order) => async () => ({ order });
/** Whoever fills baskets stands above. */
export const registerBasketEnd = (find: FindEnd) => void (findEnd = find);

/** The phone forgets a basket that is no more, says what became of it, and offers its dishes again. */
export const endBasket =
  (basketId: string, order?: EcommerceOrder): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { data } = getState().shoppingCart;
    if (data.basketId !== basketId) return;
    const end = data.productList.length ? await dispatch(findEnd(data, order)) : undefined;
    // People may have given it up meanwhile.
    if (getState().shoppingCart.data.basketId !== basketId) return;
    dispatch(basketLost(basketId));
    if (end) dispatch(tellBasketEnded(data.shop, end));
    await forgetContext(basketId);
  };

/** The order that the basket has become, if it has. */
export const orderMade = ({ shoppingCart }: RootState): EcommerceOrder | undefined => {
  const document = shoppingCart.data.orderEcommerce;
  return document && 'order_no' in document && document.order_no ? document : undefined;
};

/**
 * The order that a basket has become which the service has no more; nothing when it ran out. Where the service
 * doesn't tell the order, it is the one that the phone has made.
 */
export const orderOfBasket =
  (basketId: string): AppThunk<Promise<EcommerceOrder | undefined>> =>
  async (_dispatch, getState, { baskets }) =>
    (await baskets.orderOf(basketCaller(getState()), basketId)) ?? orderMade(getState());

/**
 * For calls about an open basket. One that turns out to be no more ends on the phone as well, unless it is an
 * order by now that can be paid: people are led to that.
 */
export async function whileThere<Answer>(api: Api, basketId: string, call: Promise<Answer>) {
  const { dispatch } = api;
  try {
    return await call;
  } catch (failure) {
    if (isGone(failure) && openBasketId(api) === basketId) {
      const order = await dispatch(orderOfBasket(basketId));
      if (order && isOpenOrder(order)) {
        dispatch(basketOrdered({ basketId, order }));
        dispatch(tellOrderFixed(() => void dispatch(giveUpOrder(basketId))));
      } else await dispatch(endBasket(basketId, order));
    }
    throw failure;
  }
}

/** One that nobody pays is never prepared. */
const giveUpOrder =
  (basketId: string): AppThunk<Promise<void>> =>
  async dispatch => {
    dispatch(basketLost(basketId));
    await forgetContext(basketId);
  };

/** Changes the basket at the commerce service. It must be this call's turn. */
export async function changeBasket(api: Api, basketId: string | undefined, change: BasketChange) {
  if (!basketId) throw { code: BASKET_GONE, message: 'There is no basket' };
  return whileThere(api, basketId, sendChange(api, basketId, change));
}

/** Keeps the open basket as the commerce service has it now. It must be this call's turn. */
export async function readBasket(api: Api) {
  const basketId = openBasketId(api) ?? '';
  const read = api.extra.baskets.getBasket(basketCaller(api.getState()), basketId);
  api.dispatch(basketFound(await whileThere(api, basketId, read)));
}

/**
 * Reads the basket again: it may have changed on another phone. Tells whether it is known for certain;
 * nothing when it has ended.
 */
export const refreshBasket = (): AppThunk<Promise<boolean | undefined>> =>
  whileSame(whoOrders, (dispatch, getState, extra) => {
    const api = { dispatch, getState, extra };
    return inTurn(api, async () => {
      if (!openBasketId(api)) return true;
      try {
        await readBasket(api);
        return true;
      } catch (failure) {
        if (isOver(failure)) throw failure;
        return isGone(failure) ? undefined : false;
      }
    });
  });

export const openBasketId = ({ getState }: Pick<Api, 'getState'>) =>
  getState().shoppingCart.data.basketId;

/** Whether there is a basket, or the first dish is on its way into one. */
export const isBasketPending = ({ shoppingCart: { data } }: RootState) =>
  !!data.basketId || data.changes.length > 0;

/** Whose basket is open, and which. */
export const basketAtHand = (state: RootState) => [
  whoOrders(state),
  state.shoppingCart.data.basketId,
];
