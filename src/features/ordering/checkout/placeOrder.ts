import { getCardBrandTAD } from '@/core/basket';
import { clock } from '@/core/clock';
import { inMadrid } from '@/core/dates';
import { eurosToCents } from '@/core/money';
import { FlowType } from '@/core/ordering/flowType';
import { addServices, type AppThunk, type RootState } from '@/core/store';
import { getZorvoId, newOrderId, type PaymentMethod } from '@/features/payments';

import { restaurantGUToBasketAddress, shortAddressToBasketAddress } from '../basket/addresses';
import {
  basketCaller,
  basketFound,
  basketOrdered,
  endBasket,
  inTurn,
  isGone,
  setOrdering,
} from '../basket/changeBasket';
import { basketShop } from '../basket/shop';
import { basketProblemSelector } from '../cart/minimum';
import { BASKET_GONE, type EcommerceOrder, isPaidOrder, isPayable } from '../commerce';
import { showGenericError } from '../store/dialog';
import { PaymentTADService } from '../store/pointOfSale';
import { type OrderContact, splitName } from './contact';
import { generateOrderEcommerceThunk, syncOrderThunk, validateOrderThunk } from './operations';
import { isOwnOrder } from './ownOrder';
import { middlewareOrder, orderTicket } from './posOrder';
import { deliveryTime } from './slots';

addServices({ orderChecks: () => new PaymentTADService() });

/** What people have confirmed. */
export interface Confirmation {
  contact: OrderContact;
  comment: string;
  /** The time of today for which they want it, "HH:mm"; otherwise as soon as possible. */
  slot?: string;
  /** Minutes that the restaurant needs. */
  prepTime: number;
  card: PaymentMethod;
  /** In euros. */
  total: number;
}

/** The code of an order whose total is no longer the confirmed one. */
export const PRICE_CHANGED = 'PRICE_CHANGED';

/** Nothing is ordered, or charged, at another price than the confirmed one, nor at one that nobody knows. */
function samePrice(total: number, { order_total }: { order_total?: number }) {
  if (!order_total) throw { message: 'The order has no total' };
  if (eurosToCents(order_total) !== eurosToCents(total))
    throw { code: PRICE_CHANGED, message: 'The order has another price' };
}

/** The order that the basket has become, if it has. */
export const orderMade = ({ shoppingCart }: RootState): EcommerceOrder | undefined => {
  const document = shoppingCart.data.orderEcommerce;
  return document && 'order_no' in document && document.order_no ? document : undefined;
};

/** Whether there is an order, or may be one, that nothing can be changed of any more. */
export const isOrderFixed = (state: RootState) => {
  const { isUnsure, orderMiddleware } = state.shoppingCart.data;
  return !!orderMade(state) || (isUnsure && !!orderMiddleware);
};

/**
 * Reads what is about to be paid, which may have changed on another phone. Gives the order that the
 * basket has become in an earlier try here, which may be paid by now. One that was made or paid elsewhere,
 * or called off, ends here.
 */
const findOrder =
  (): AppThunk<Promise<EcommerceOrder | undefined>> =>
  (dispatch, getState, { baskets }) =>
    inTurn({ getState }, async () => {
      const { basketId = '' } = getState().shoppingCart.data;
      const caller = basketCaller(getState());
      const held = orderMade(getState());
      if (!held)
        try {
          dispatch(basketFound(await baskets.getBasket(caller, basketId)));
          return undefined;
        } catch (failure) {
          if (!isGone(failure)) throw failure;
        }
      const order = (await baskets.orderOf(caller, basketId)) ?? held;
      const isOpen = order && (isPaidOrder(order) || isPayable(order));
      if (isOpen && (await dispatch(isOwnOrder(order)))) {
        dispatch(basketOrdered({ basketId, order }));
        return order;
      }
      await dispatch(endBasket(basketId, order));
      throw { code: BASKET_GONE, message: 'The basket is no more' };
    });

/** For an order whose total the last answer didn't tell. */
export const readOrder = (): AppThunk<Promise<void>> => async dispatch => {
  dispatch(setOrdering(true));
  try {
    await dispatch(findOrder());
  } catch (failure) {
    if (!isGone(failure)) void dispatch(showGenericError());
  } finally {
    dispatch(setOrdering(false));
  }
};

/** Lets the restaurant check the basket, and makes an order of it. */
const makeOrder =
  (confirmed: Confirmation, customerId: string): AppThunk<Promise<EcommerceOrder>> =>
  async (dispatch, getState) => {
    const { contact, comment, slot, prepTime, card, total } = confirmed;
    const { basketId = '' } = getState().shoppingCart.data;
    const state = getState();
    const problem = basketProblemSelector(state);
    if (problem) throw { code: problem, message: 'The basket can’t be ordered' };
    samePrice(total, state.shoppingCart.data.orderEcommerce ?? {});
    const { flowType, restaurantGU = {}, address } = basketShop(state);
    const now = clock.now();
    const { firstName, lastName } = splitName(contact.name);
    const order = middlewareOrder(
      state,
      {
        firstName,
        lastName,
        phone: contact.phone,
        comment,
        deliveryTime: deliveryTime(slot, prepTime, now),
        orderId: newOrderId(),
        customerId,
      },
      inMadrid(now),
    );
    const basketAddress =
      flowType === FlowType.DELIVERY && address
        ? shortAddressToBasketAddress(address, firstName, lastName)
        : restaurantGUToBasketAddress(restaurantGU, firstName, lastName);
    const check = validateOrderThunk({ basketId, address: basketAddress, order });
    samePrice(total, await dispatch(check).unwrap());
    const made = await dispatch(
      generateOrderEcommerceThunk({
        basketId,
        paymentMethod: {
          cardType: getCardBrandTAD(card.cardBrand),
          number: card.cardNumber ?? '',
        },
      }),
    ).unwrap();
    if (!made.order_no) throw { message: 'The order has no number' };
    return made;
  };

/**
 * Makes an order of the basket and has it recorded, so that a card can be charged for it, unless it turns
 * out to be paid. Each further try goes on where the last one ended.
 */
export const placeOrder =
  (confirmed: Confirmation): AppThunk<Promise<EcommerceOrder>> =>
  async (dispatch, getState) => {
    dispatch(setOrdering(true));
    try {
      const { isLoggedIn, contact: member } = getState().user;
      const customerId = String((isLoggedIn ? member.partnerId : await getZorvoId()) ?? '');
      const order =
        (await dispatch(findOrder())) ?? (await dispatch(makeOrder(confirmed, customerId)));
      if (isPaidOrder(order)) return order;
      samePrice(confirmed.total, order);
      // A card is charged for recorded orders only.
      if (!getState().deliveryTakeaway.paymentAttemps) {
        const { email, phone } = confirmed.contact;
        const ticket = orderTicket(getState(), order, { email, phone, customerId });
        await dispatch(syncOrderThunk(ticket)).unwrap();
      }
      return order;
    } finally {
      dispatch(setOrdering(false));
    }
  };

/** The id that an order was checked and recorded under: all tries to charge it share it. */
export const paymentOrderId = ({ shoppingCart }: RootState): string =>
  shoppingCart.data.orderMiddleware?.Pedido.IdPedido ?? '';
