/*
 * Talks to the commerce service about baskets, orders and their notes. Calls whose answer is read
 * end in `send`, which asks on behalf of the caller and passes the body through a reader.
 * `ofBasket` builds on it for answers that are a whole basket and gives a 404 the code
 * `BASKET_GONE`; `recent` builds on it for the lists of baskets and orders, and gets the token
 * before anything else. Calls whose answer is dropped use the plain HTTP methods with what `as`
 * gives for the caller.
 */
import { isAxiosError } from 'axios';

import { BrandTypeIdEnum } from '@/core/brands';
import { clock } from '@/core/clock';
import { config } from '@/core/config';
import { handleError } from '@/core/errors';
import { list, readAs, type Reader, record, sinceOwnAction } from '@/core/http';

import type { Caller } from './caller';
import { HttpServiceEcommerce } from './client';
import {
  type BasketAddress,
  basketDocument,
  type ChangedBasketItem,
  type EcommerceBasket,
  type EcommerceOrder,
  type EcommerceOrderSearch,
  type NewBasket,
  type NewBasketItem,
  type OrderCard,
  type OrderDiscount,
  orderDocument,
  type OrderNote,
  orderNote,
  type OrderPayment,
  orderSearch,
} from './documents';

/** The code of a failed call whose basket is no more: it ran out, or has become an order. */
export const BASKET_GONE = 'BASKET_GONE';

/**
 * 0 stands for no status: the failure isn't one of axios, or no answer came. It is neither a 404
 * nor a refusal, so such a failure is passed on.
 */
const statusOf = (failure: unknown) =>
  isAxiosError(failure) ? (failure.response?.status ?? 0) : 0;
const isGone = (failure: unknown) => statusOf(failure) === 404;
/** Those that say nothing of the basket: whoever asks isn't let in, or has to wait. */
const OF_CALLER = [401, 403, 408, 429];
/**
 * True where asking again would bring the same answer: 400 or 409 count, while 401 and 429 concern
 * the caller and 500 the service, so these three don't.
 */
const isRefusal = (failure: unknown) => {
  const status = statusOf(failure);
  return status >= 400 && status < 500 && !OF_CALLER.includes(status);
};
/**
 * Throws in either case, so a `catch` with it never turns a failure into a result. Other failures
 * go on unchanged.
 */
const orGone = (failure: unknown) => {
  throw isGone(failure) ? { code: BASKET_GONE, message: 'The basket is no more' } : failure;
};

const { KIRO, DORRELS, PELLINI, DIZEREV } = BrandTypeIdEnum;
/**
 * `getCustomerBaskets` asks each of these, so open baskets of a brand that isn't listed here stay
 * unseen.
 */
const SHOPS = [KIRO, DORRELS, PELLINI, DIZEREV];

const openBaskets = record({ baskets: list(basketDocument) });
const notesOfOrder = record({ notes: list(orderNote) });

/**
 * Ids go into paths, where a slash or a question mark would lead elsewhere: 'a/b' becomes 'a%2Fb'.
 */
const id = encodeURIComponent;

/**
 * What `send` takes after its reader, as a tuple, so that `ofBasket` can take the same arguments
 * and hand them on.
 */
type Call = [
  caller: Caller,
  method: 'get' | 'post' | 'patch' | 'put' | 'delete',
  url: string,
  data?: unknown,
];

/** Baskets and orders. The words in their paths differ, and so does what answers. */
export class EcommerceBasketService extends HttpServiceEcommerce {
  async createBasket(caller: Caller, basket: NewBasket): Promise<EcommerceBasket> {
    const body = {
      customer_info: { email: basket.customerEmail ?? '' },
      shipments: [{ shipping_method: { id: basket.shippingMethod } }],
      c_applicablePricebook: 'test-pricebook',
      c_ard_idStore: basket.idStore,
      c_ard_nameStore: basket.nameStore,
      c_ard_idPricebook: basket.idPrice,
    };
    // Not through `ofBasket`: no basket exists yet that could be gone, so a 404 stays a plain
    // failure.
    return this.send(basketDocument, caller, 'post', `/${caller.brand}/baskets`, body);
  }

  getBasket(caller: Caller, basketId: string): Promise<EcommerceBasket> {
    return this.ofBasket(caller, 'get', `/details/${caller.brand}/baskets/${id(basketId)}`);
  }

  /** The customer's open baskets, with the code of the brand whose shop has each. */
  async getCustomerBaskets(caller: Caller, customerId: string) {
    // The shops are asked at the same time. If one fails, the whole call fails, so a list that
    // lacks a shop is never taken for a full one.
    const found = await Promise.all(
      SHOPS.map(async brand => {
        // The path names the shop's brand, while the request is still made as the caller, whose
        // own brand may differ.
        const path = `/details/${brand}/customer/${id(customerId)}/baskets`;
        const { baskets = [] } = await this.recent(openBaskets, caller, path);
        return baskets.map(basket => ({ basket, brand }));
      }),
    );
    return found.flat();
  }

  addProductToBasket(caller: Caller, basketId: string, lines: NewBasketItem[]) {
    const path = `/products/${caller.brand}/baskets/${id(basketId)}/items`;
    return this.ofBasket(caller, 'post', path, lines);
  }

  editProductQuantity(caller: Caller, basketId: string, line: ChangedBasketItem) {
    const { product_id, quantity, c_item_id, c_ard_qualifiers } = line;
    const path = `/quantity/${caller.brand}/baskets/${id(basketId)}/items/${id(c_item_id)}`;
    const body = { product_id, quantity, c_item_id, c_ard_qualifiers };
    return this.ofBasket(caller, 'patch', path, body);
  }

  deleteProductsBasket(caller: Caller, basketId: string, itemId: string) {
    const path = `/products/${caller.brand}/baskets/${id(basketId)}/items/${id(itemId)}`;
    // In this class only this call carries the client id in its query.
    return this.ofBasket(caller, 'delete', `${path}?client_id=${id(config('DWSSO_CLIENT_ID'))}`);
  }

  /** One that is no more counts as deleted. */
  async deleteBasket(caller: Caller, basketId: string): Promise<void> {
    const path = `/delete/${caller.brand}/basket/${id(basketId)}`;
    try {
      await this.delete(path, await this.as(caller));
    } catch (failure) {
      if (!isGone(failure)) throw failure;
    }
  }

  addBillingAddress(caller: Caller, basketId: string, address: BasketAddress) {
    const path = `/details/${caller.brand}/baskets/${id(basketId)}/address/billing`;
    return this.ofBasket(caller, 'put', path, address);
  }

  async addShippingAddress(caller: Caller, basketId: string, address: BasketAddress) {
    const path = `/details/${caller.brand}/baskets/${id(basketId)}/address/shipping/me`;
    // The answer isn't read as a basket, so `ofBasket` doesn't fit; `orGone` is added here to give
    // a 404 the same code.
    await this.put(path, address, await this.as(caller)).catch(orGone);
  }

  createPaymentInstrument(caller: Caller, basketId: string, card: OrderCard) {
    const path = `/details/${caller.brand}/baskets/${id(basketId)}/payment/instrument`;
    return this.ofBasket(caller, 'post', path, {
      payment_method_id: 'CREDIT_CARD',
      payment_card: { card_type: card.cardType, number: card.number },
    });
  }

  /** Asked again, the service gives the order that it has made of the basket. */
  createOrder(caller: Caller, basketId: string): Promise<EcommerceOrder> {
    const body = { basket_id: basketId };
    return this.send(orderDocument, caller, 'post', `/${caller.brand}/order`, body).catch(orGone);
  }

  /**
   * The order that a basket has become, as it is by now; nothing for one that ran out, or whose order the
   * service doesn't tell. Ask it only about a basket that is no more: an open one would be ordered.
   */
  async orderOf(caller: Caller, basketId: string): Promise<EcommerceOrder | undefined> {
    try {
      return await this.createOrder(caller, basketId);
    } catch (failure) {
      // Two checks are needed: `createOrder` has already turned a 404 into an object with a code,
      // which `isRefusal` no longer knows as an axios failure. Whatever else fails, such as a lost
      // connection or a 500, is thrown, so that "no order" isn't mistaken for "can't tell".
      if (handleError(failure).code === BASKET_GONE || isRefusal(failure)) return undefined;
      throw failure;
    }
  }

  async editPaymentToOrder(caller: Caller, payment: OrderPayment): Promise<void> {
    const { orderId, orderTotal, paymentInstrumentId, paymentMethodId, card } = payment;
    const order = `/details/${caller.brand}/order/${id(orderId)}`;
    // Without a card the type goes as 'Visa', and the undefined number drops out of the JSON.
    const body = {
      amount: orderTotal,
      payment_method_id: paymentMethodId,
      payment_card: { card_type: card?.cardType ?? 'Visa', number: card?.number },
    };
    // Without `orGone`, since the path is that of an order and a 404 says nothing of a basket.
    await this.patch(`${order}/payment/${id(paymentInstrumentId)}`, body, await this.as(caller));
  }

  addDiscount(caller: Caller, basketId: string, discount: OrderDiscount) {
    const path = `/products/${caller.brand}/baskets/${id(basketId)}/price/adjustments`;
    return this.ofBasket(caller, 'post', path, discount);
  }

  deleteDiscount(caller: Caller, basketId: string, adjustmentId: string) {
    const path = `/details/${caller.brand}/baskets/${id(basketId)}/price_adjustments`;
    return this.ofBasket(caller, 'delete', `${path}/${id(adjustmentId)}`);
  }

  async getCustomerOrders(
    caller: Caller,
    customerId: string,
    allBrands = false,
  ): Promise<EcommerceOrderSearch> {
    const path = `/customers/${caller.brand}/customer/${id(customerId)}/orders`;
    // Asks for 100 orders from the start, and no further page is fetched here.
    const query = `count=100&start=0&cross-sites=${allBrands}`;
    return this.recent(orderSearch, caller, `${path}?${query}`);
  }

  async addNote(caller: Caller, orderNo: string, text: string, createdBy: string) {
    const path = `/details/${caller.brand}/orders/${id(orderNo)}/notes`;
    const creation_date = clock.now().toISOString();
    const note = { created_by: createdBy, creation_date, subject: '', text };
    await this.post(path, note, await this.as(caller));
  }

  async getNotes(caller: Caller, orderNo: string): Promise<OrderNote[]> {
    const path = `/details/${caller.brand}/orders/${id(orderNo)}/notes`;
    // An answer without the list gives an empty one, so callers can go through it unchecked.
    return (await this.send(notesOfOrder, caller, 'get', path)).notes ?? [];
  }

  private async recent<Answer>(reader: Reader<Answer>, caller: Caller, path: string) {
    // First, since asking for a token would count as an action.
    await this.getCustomerToken(caller);
    return sinceOwnAction(path, () => this.send(reader, caller, 'get', path));
  }

  private async send<Answer>(
    reader: Reader<Answer>,
    ...[caller, method, url, data]: Call
  ): Promise<Answer> {
    const request = { method, url, data, ...(await this.as(caller)) };
    // The answer's type follows from the reader, and no caller of `send` handles the raw body.
    return readAs(reader, (await this.client.request(request)).data);
  }

  /** Calls that answer with the whole basket. */
  private ofBasket(...call: Call) {
    return this.send(basketDocument, ...call).catch(orGone);
  }
}

/**
 * Adds `baskets` to the type of the store's services, so that a load or thunk can take it from
 * there by name. It creates no instance.
 */
declare module '@/core/store' {
  interface Services {
    baskets: EcommerceBasketService;
  }
}
