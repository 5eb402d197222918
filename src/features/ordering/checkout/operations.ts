import { createAppThunk } from '@/core/store';

import {
  answerLost,
  basketCaller,
  basketFound,
  basketOrdered,
  inTurn,
  orderAccepted,
  whileThere,
} from '../basket/changeBasket';
import { isAsChecked } from '../basket/discount';
import { keepBasket } from '../basket/opening';
import {
  BASKET_GONE,
  type BasketAddress,
  type EcommerceBasket,
  isOpenOrder,
  type OrderCard,
} from '../commerce';
import type { MiddlewareOrder, OrderTicket } from '../store/pointOfSale';

/** The code of an order whose total is no longer the confirmed one. */
export const PRICE_CHANGED = 'PRICE_CHANGED';

interface Validation {
  basketId: string;
  address: BasketAddress;
  order: MiddlewareOrder;
  slot?: string;
}

/** Lets the restaurant check the order; one that it takes gets its addresses. */
export const validateOrderThunk = createAppThunk(
  'shoppingCart/validateOrder',
  ({ basketId, address, order, slot }: Validation, api) => {
    const { extra, dispatch, getState } = api;
    const check = async () => {
      if (!(await extra.orderChecks.validateOrder(order))) throw { message: 'Pedido no valido' };
      const caller = basketCaller(getState());
      await extra.baskets.addShippingAddress(caller, basketId, address);
      const basket = await extra.baskets.addBillingAddress(caller, basketId, address);
      dispatch(orderAccepted({ basketId, basket, order, slot }));
      return basket;
    };
    return inTurn(api, () => whileThere(api, basketId, check()));
  },
);

interface OrderRequest {
  basketId: string;
  paymentMethod: OrderCard;
  /** The basket as the point of sale has given its discount. */
  checked: Partial<EcommerceBasket>;
}

/** Makes an order of the basket, which is used up by it. */
export const generateOrderEcommerceThunk = createAppThunk(
  'shoppingCart/generateOrder',
  ({ basketId, paymentMethod, checked }: OrderRequest, api) => {
    const { extra, dispatch, getState } = api;
    const make = async () => {
      const caller = basketCaller(getState());
      const basket = await extra.baskets.createPaymentInstrument(caller, basketId, paymentMethod);
      if (!basket.payment_instruments?.length) throw { message: 'ERROR' };
      dispatch(basketFound(basket));
      // Another phone may have changed it.
      if (!isAsChecked(basket, checked))
        throw { code: PRICE_CHANGED, message: 'The discount is that of other lines' };
      // The app may close before its order is paid.
      await dispatch(keepBasket());
      const order = await extra.baskets.createOrder(caller, basketId).catch(async failure => {
        // It may have been made all the same, unless its basket is still there.
        dispatch(answerLost());
        const left = await extra.baskets.getBasket(caller, basketId).catch(() => undefined);
        if (left) dispatch(basketFound(left));
        throw failure;
      });
      // Another phone may have made it a while ago.
      if (!isOpenOrder(order))
        throw { code: BASKET_GONE, message: 'The basket was ordered elsewhere' };
      dispatch(basketOrdered({ basketId, order }));
      return order;
    };
    return inTurn(api, () => whileThere(api, basketId, make()));
  },
);

/** Records the order with the loyalty back end. */
export const syncOrderThunk = createAppThunk(
  'shoppingCart/syncOrder',
  async (order: Omit<OrderTicket, 'EcommerceSession'>, { extra, getState }) => {
    const { token: EcommerceSession } = await extra.baskets.getCustomerToken(
      basketCaller(getState()),
    );
    await extra.orderChecks.syncOrder({ ...order, EcommerceSession });
  },
);

export const addNoteThunk = createAppThunk(
  'shoppingCart/addNoteThunk',
  ({ orderId, note, email }: { orderId: string; note: string; email: string }, api) =>
    api.extra.baskets.addNote(basketCaller(api.getState()), orderId, note, email),
);
