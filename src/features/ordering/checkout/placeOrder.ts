import { getCardBrandTAD } from '@/core/basket';
import { clock } from '@/core/clock';
import { inMadrid } from '@/core/dates';
import { eurosToCents } from '@/core/money';
import { FlowType } from '@/core/ordering/flowType';
import { addServices, type AppThunk, isOver, type RootState } from '@/core/store';
import { findCharge, getZorvoId, payerOf, type PaymentMethod } from '@/features/payments';

import { restaurantGUToBasketAddress, shortAddressToBasketAddress } from '../basket/addresses';
import {
  basketCaller,
  basketFound,
  basketOrdered,
  endBasket,
  inTurn,
  isGone,
  orderMade,
  orderOfBasket,
  setOrdering,
} from '../basket/changeBasket';
import { isAsChecked, renewDiscountThunk } from '../basket/discount';
import { agreeOnShop } from '../basket/life';
import { paymentOrderOf } from '../basket/paymentOrder';
import { basketShop } from '../basket/shop';
import { basketProblemSelector } from '../cart/minimum';
import {
  BASKET_GONE,
  type EcommerceOrder,
  isOpenOrder,
  isPaidOrder,
  type OrderCard,
} from '../commerce';
import { showGenericError } from '../store/dialog';
import { type MiddlewareOrder, PaymentTADService } from '../store/pointOfSale';
import { setPaymentAttemps } from '../store/slice';
import { type OrderContact, splitName } from './contact';
import {
  generateOrderEcommerceThunk,
  PRICE_CHANGED,
  syncOrderThunk,
  validateOrderThunk,
} from './operations';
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

/** The code of a basket which isn't for what people have seen. They have been told. */
export const OTHER_SHOP = 'OTHER_SHOP';
/** That of a delivery whose floor and door only the phone knows on which it was begun. */
export const DOOR_UNKNOWN = 'DOOR_UNKNOWN';
/** That of a basket whose coupon has just come off. */
export const COUPON_REFUSED = 'COUPON_REFUSED';
/** That of one whose discount can't be told, or be made the one that is due. */
export const COUPON_UNCHECKED = 'COUPON_UNCHECKED';

/** Nothing is ordered, or charged, at another price than the confirmed one, nor at one that nobody knows. */
function samePrice(total: number, { order_total }: { order_total?: number }) {
  if (!order_total) throw { message: 'The order has no total' };
  if (eurosToCents(order_total) !== eurosToCents(total))
    throw { code: PRICE_CHANGED, message: 'The order has another price' };
}

/** Whether there is an order, or may be one, that nothing can be changed of any more. */
export const isOrderFixed = (state: RootState) => {
  const { isUnsure, orderMiddleware } = state.shoppingCart.data;
  return !!orderMade(state) || (isUnsure && !!orderMiddleware);
};

/**
 * Reads what is about to be paid, which may have changed on another phone. Gives the order that the
 * basket has become, here or there, which a charge of this phone may have paid by now. One that was paid
 * elsewhere, or called off, ends here.
 */
const findOrder =
  (): AppThunk<Promise<EcommerceOrder | undefined>> =>
  (dispatch, getState, { baskets }) =>
    inTurn({ getState }, async () => {
      const { basketId = '' } = getState().shoppingCart.data;
      const caller = basketCaller(getState());
      if (!orderMade(getState()))
        try {
          dispatch(basketFound(await baskets.getBasket(caller, basketId)));
          return undefined;
        } catch (failure) {
          if (!isGone(failure)) throw failure;
        }
      const order = await dispatch(orderOfBasket(basketId));
      const charge = async () => findCharge(await paymentOrderOf(basketId), payerOf(getState()));
      if (order && (isOpenOrder(order) || (isPaidOrder(order) && (await charge())))) {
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

const cardOf = ({ cardBrand, cardNumber = '' }: PaymentMethod): OrderCard => ({
  cardType: getCardBrandTAD(cardBrand),
  number: cardNumber,
});

/** What was confirmed, as the restaurant checks it. */
const orderToCheck =
  (confirmed: Confirmation, customerId: string): AppThunk<Promise<MiddlewareOrder>> =>
  async (_dispatch, getState) => {
    const { contact, comment, slot, prepTime } = confirmed;
    const { flowType, address } = basketShop(getState());
    if (flowType === FlowType.DELIVERY && address && address.detail === undefined)
      throw { code: DOOR_UNKNOWN, message: 'The address has no floor and door' };
    const orderId = await paymentOrderOf(getState().shoppingCart.data.basketId ?? '');
    const now = clock.now();
    const buyer = {
      ...splitName(contact.name),
      phone: contact.phone,
      comment,
      deliveryTime: deliveryTime(slot, prepTime, now),
      orderId,
      customerId,
    };
    return middlewareOrder(getState(), buyer, inMadrid(now));
  };

/** No order is made with a discount that the point of sale hasn't given for exactly its lines. */
const checkDiscount = (): AppThunk<Promise<void>> => async dispatch => {
  const renewal = await dispatch(renewDiscountThunk())
    .unwrap()
    .catch(failure => {
      if (isGone(failure) || isOver(failure)) throw failure;
      throw { code: COUPON_UNCHECKED, message: 'The coupon can’t be checked' };
    });
  if (renewal === 'refused') throw { code: COUPON_REFUSED, message: 'The coupon has come off' };
};

/** Lets the restaurant check the basket, and makes an order of it. */
const makeOrder =
  (confirmed: Confirmation, customerId: string): AppThunk<Promise<EcommerceOrder>> =>
  async (dispatch, getState) => {
    const { contact, card, total, slot } = confirmed;
    const { basketId = '' } = getState().shoppingCart.data;
    await dispatch(checkDiscount());
    const state = getState();
    const checked = state.shoppingCart.data.orderEcommerce ?? {};
    const problem = basketProblemSelector(state);
    if (problem) throw { code: problem, message: 'The basket can’t be ordered' };
    samePrice(total, checked);
    const order = await dispatch(orderToCheck(confirmed, customerId));
    const { flowType, restaurantGU = {}, address } = basketShop(state);
    const { firstName, lastName } = splitName(contact.name);
    const basketAddress =
      flowType === FlowType.DELIVERY && address
        ? shortAddressToBasketAddress(address, firstName, lastName)
        : restaurantGUToBasketAddress(restaurantGU, firstName, lastName);
    const check = validateOrderThunk({ basketId, address: basketAddress, order, slot });
    try {
      samePrice(total, await dispatch(check).unwrap());
      const request = { basketId, paymentMethod: cardOf(card), checked };
      const made = await dispatch(generateOrderEcommerceThunk(request)).unwrap();
      if (!made.order_no) throw { message: 'The order has no number' };
      return made;
    } catch (failure) {
      // The total that people are told is that with the discount of the new lines.
      const { orderEcommerce = {} } = getState().shoppingCart.data;
      if (!isAsChecked(orderEcommerce, checked)) await dispatch(checkDiscount());
      throw failure;
    }
  };

/** Whether an order is on record, so that somebody may have tried to pay it: here, or on another phone. */
const isRecorded =
  ({ order_no }: EcommerceOrder): AppThunk<Promise<boolean>> =>
  async (dispatch, getState, { payments }) => {
    if (getState().deliveryTakeaway.paymentAttemps) return true;
    const record = await payments.getOrderDetails(order_no).catch(() => undefined);
    if (!record?.Pedido) return false;
    dispatch(setPaymentAttemps(1));
    return true;
  };

/** Lets an order name the card that is about to pay it, after another one was refused. */
const nameCard =
  (order: EcommerceOrder, card: OrderCard): AppThunk<EcommerceOrder> =>
  (dispatch, getState, { baskets }) => {
    const instruments = order.payment_instruments ?? [];
    const last = instruments.at(-1);
    const { card_type, masked_number } = last?.payment_card ?? {};
    const isNamed =
      card_type === card.cardType && masked_number?.slice(-4) === card.number.slice(-4);
    if (!last || isNamed) return order;
    const payment = {
      orderId: order.order_no,
      orderTotal: order.order_total ?? 0,
      paymentInstrumentId: last.payment_instrument_id,
      paymentMethodId: 'CREDIT_CARD',
      card,
    };
    // It is paid all the same.
    void baskets.editPaymentToOrder(basketCaller(getState()), payment).catch(() => undefined);
    const payment_card = { card_type: card.cardType, masked_number: card.number };
    const named = {
      ...order,
      payment_instruments: [...instruments.slice(0, -1), { ...last, payment_card }],
    };
    const { basketId = '' } = getState().shoppingCart.data;
    dispatch(basketOrdered({ basketId, order: named }));
    return named;
  };

/**
 * Makes an order of the basket and has it recorded, so that a card can be charged for it, unless it turns
 * out to be paid. Each further try goes on where the last one ended, also one on another phone.
 */
export const placeOrder =
  (confirmed: Confirmation): AppThunk<Promise<EcommerceOrder>> =>
  async (dispatch, getState) => {
    dispatch(setOrdering(true));
    try {
      const { isLoggedIn, contact: member } = getState().user;
      const customerId = String((isLoggedIn ? member.partnerId : await getZorvoId()) ?? '');
      const found = await dispatch(findOrder());
      if (!(await dispatch(agreeOnShop())))
        throw { code: OTHER_SHOP, message: 'The basket is for another restaurant or service' };
      // Those were of an earlier order.
      if (!found) dispatch(setPaymentAttemps(0));
      const order = found ?? (await dispatch(makeOrder(confirmed, customerId)));
      if (isPaidOrder(order)) return order;
      samePrice(confirmed.total, order);
      // A card is charged for recorded orders only.
      if (!found || !(await dispatch(isRecorded(found)))) {
        const { email, phone } = confirmed.contact;
        const checked =
          getState().shoppingCart.data.orderMiddleware ??
          (await dispatch(orderToCheck(confirmed, customerId)));
        const ticket = orderTicket(getState(), order, checked, { email, phone, customerId });
        await dispatch(syncOrderThunk(ticket)).unwrap();
      }
      return dispatch(nameCard(order, cardOf(confirmed.card)));
    } finally {
      dispatch(setOrdering(false));
    }
  };
