import { AxiosError } from 'axios';

import { getCmsDataThunk } from '@/core/cms';
import { FlowType } from '@/core/ordering/flowType';
import { type AppThunk, createStore, type Services } from '@/core/store';
import { RestaurantsService } from '@/features/restaurants';
import { startRealBackend } from '@/testing/backend';
import { initThemeAction } from '@/theme';

import { restaurantGUToBasketAddress } from '../basket/addresses';
import { refreshBasket } from '../basket/changeBasket';
import { basketPriceSelector, previewOf } from '../basket/lines';
import { addProductToBasketThunk } from '../basket/operations';
import { basketShop } from '../basket/shop';
import { shopChanged } from '../basket/slice';
import { BASKET_GONE, callerOf, EcommerceBasketService } from '../commerce';
import { getRestaurantThunk } from '../store/slice';
import { paymentOrderId, placeOrder, PRICE_CHANGED } from './placeOrder';
import { PaymentTADService } from '../store/pointOfSale';

jest.mock('@/platform/deviceId', () => ({ deviceId: async () => 'abc' }));
jest.mock('@/platform/network', () => ({ isConnected: async () => true }));

let backend: Awaited<ReturnType<typeof startRealBackend>>;
beforeAll(async () => {
  backend = await startRealBackend();
});
beforeEach(() => backend.call('/control/reset', 'POST'));
afterAll(() => backend.close());

const confirmed = {
  contact: { name: 'Lola Flores', email: 'lola@example.com', phone: '612345678' },
  comment: '',
  prepTime: 30,
  card: { cardBrand: 'VISA', cardNumber: 'XXXXXXXXXXXX1111' },
  total: 25,
};

/** Two burgers to take away, in a basket of which the first call to `path` gets lost. */
async function fullBasket(path?: string, isAnswer?: boolean) {
  const baskets = new EcommerceBasketService();
  const orderChecks = new PaymentTADService();
  let isLost = !path;
  const lose = (url = '') => {
    if (isLost || !url.includes(path!)) return;
    isLost = true;
    throw new AxiosError('Network Error', 'ERR_NETWORK');
  };
  for (const { client } of [baskets, orderChecks])
    if (isAnswer) client.interceptors.response.use(answer => (lose(answer.config.url), answer));
    else client.interceptors.request.use(request => (lose(request.url), request));

  const services: Partial<Services> = {
    baskets,
    orderChecks,
    restaurants: new RestaurantsService(),
  };
  const store = createStore({ services });
  store.dispatch(initThemeAction('Kiro'));
  const service = FlowType.TAKE_AWAY;
  const found = await store.dispatch(getRestaurantThunk({ storeId: '1001', channel: service }));
  const shop = { flowType: service, restaurantId: '1001', ...(found.payload as object) };
  const product = [{ product_id: '100', quantity: 2 }];
  const preview = product.map(line => previewOf(line));
  await store.dispatch(addProductToBasketThunk({ product, preview, shop }));
  return store;
}

const sent = async (path: string) => {
  const requests: { path: string; status: number; body: { OrderId?: string } }[] = await (
    await backend.call('/control/requests')
  ).json();
  return requests.filter(request => request.path === path && request.status === 200);
};

it.each([
  ['the check', '/pedido/validar', false],
  ['the check’s answer', '/pedido/validar', true],
  ['the address', '/address/shipping', false],
  ['the card’s answer', '/payment/instrument', true],
  ['the order', '/KR/order', false],
  ['the order’s answer', '/KR/order', true],
  ['the record', '/orderTicket', false],
  ['the record’s answer', '/orderTicket', true],
])('losing %s charges nothing, and the next try makes the one order', async (_, path, isAnswer) => {
  const store = await fullBasket(path, isAnswer);
  await expect(store.dispatch(placeOrder(confirmed))).rejects.toBeTruthy();
  expect(await store.dispatch(placeOrder(confirmed))).toMatchObject({
    order_no: 'aa-0001201',
    order_total: 25,
  });
  const records = await sent('/loyalty/orderTicket');
  expect(records.at(-1)?.body.OrderId).toBe(paymentOrderId(store.getState()));
});

it('makes no order at another price than the confirmed one', async () => {
  const store = await fullBasket();
  const another = placeOrder({ ...confirmed, total: 24.99 });
  await expect(store.dispatch(another)).rejects.toMatchObject({ code: PRICE_CHANGED });
  expect(await sent('/commerce/KR/order')).toEqual([]);
});

it('a basket that changed on another phone is ordered as it is now, once its price is confirmed', async () => {
  const store = await fullBasket();
  const { basketId = '' } = store.getState().shoppingCart.data;
  const caller = callerOf(store.getState());
  await new EcommerceBasketService().addProductToBasket(caller, basketId, [
    { product_id: '300', quantity: 1 },
  ]);
  const asBefore = placeOrder(confirmed);
  await expect(store.dispatch(asBefore)).rejects.toMatchObject({ code: PRICE_CHANGED });
  expect(basketPriceSelector(store.getState()).order_total).toBe(32.5);
  const order = await store.dispatch(placeOrder({ ...confirmed, total: 32.5 }));
  expect(order).toMatchObject({ order_total: 32.5 });
});

const shown = (store: Awaited<ReturnType<typeof fullBasket>>) =>
  store.getState().shoppingCart.modal?.title;

/** Another phone of the same guest orders the basket, and maybe pays it. */
async function orderElsewhere(store: Awaited<ReturnType<typeof fullBasket>>, isPaid: boolean) {
  const baskets = new EcommerceBasketService();
  const { basketId = '' } = store.getState().shoppingCart.data;
  const caller = callerOf(store.getState());
  const { restaurantGU: kiroCentro = {} } = basketShop(store.getState());
  const address = restaurantGUToBasketAddress(kiroCentro, 'Lola', 'Flores');
  await baskets.addShippingAddress(caller, basketId, address);
  await baskets.addBillingAddress(caller, basketId, address);
  await baskets.createPaymentInstrument(caller, basketId, { cardType: 'Visa', number: '1111' });
  const order = await baskets.createOrder(caller, basketId);
  const body = { ...order, payment_status: isPaid ? 'paid' : 'not_paid' };
  await backend.call('/control/answers', 'POST', {
    method: 'POST',
    path: '/commerce/KR/order',
    body,
  });
}

it.each([
  ['paid', true, 'Este pedido ya está pagado'],
  ['ordered', false, 'Este pedido ya está hecho'],
])(
  'a basket that was %s elsewhere is said to be, wherever it is noticed',
  async (_, isPaid, title) => {
    for (const notice of [placeOrder(confirmed), refreshBasket()]) {
      const store = await fullBasket();
      await orderElsewhere(store, isPaid);
      await store.dispatch(notice as AppThunk<Promise<unknown>>).catch(() => undefined);
      expect(shown(store)).toBe(title);
      expect(store.getState().shoppingCart.data.basketId).toBeUndefined();
    }
    expect(await sent('/loyalty/orderTicket')).toEqual([]);
  },
);

it('an order that has been called off is not charged any more, and said to be', async () => {
  const store = await fullBasket();
  await store.dispatch(placeOrder(confirmed));
  await backend.call('/control/settings', 'PATCH', { orderSeconds: 0 });
  const again = store.dispatch(placeOrder(confirmed));
  await expect(again).rejects.toMatchObject({ code: BASKET_GONE });
  expect(shown(store)).toBe('Tu pedido se ha cancelado');
});

it.each([
  ['after a try here has failed', true],
  ['while it is being ordered here', false],
])('leaves the payment to another phone that orders the basket %s', async (_, hasFailed) => {
  const store = await fullBasket(hasFailed ? '/KR/order' : undefined);
  if (hasFailed) {
    await expect(store.dispatch(placeOrder(confirmed))).rejects.toBeTruthy();
    await orderElsewhere(store, false);
  } else {
    const cards = ['1', '2'].map(payment_instrument_id => ({ payment_instrument_id }));
    await backend.call('/control/answers', 'POST', {
      method: 'POST',
      path: '/commerce/KR/order',
      body: { order_no: 'aa-1', order_total: 25, payment_instruments: cards },
      times: 2,
    });
  }
  const here = store.dispatch(placeOrder(confirmed));
  await expect(here).rejects.toMatchObject({ code: BASKET_GONE });
  expect(shown(store)).toBe('Este pedido ya está hecho');
  expect(await sent('/loyalty/orderTicket')).toEqual([]);
});

it('a basket that has run out is said to have', async () => {
  const store = await fullBasket();
  await backend.call('/control/settings', 'PATCH', { guestBasketSeconds: 0 });
  await expect(store.dispatch(placeOrder(confirmed))).rejects.toMatchObject({ code: BASKET_GONE });
  expect(shown(store)).toBe('Tu carrito ya no está disponible');
});

it.each<[string, object, object]>([
  ['emptied', { product_items: [], order_total: 0 }, { code: 'EMPTY_BASKET' }],
  ['below the minimum by now', { product_sub_total: 12 }, { code: 'BELOW_MINIMUM' }],
  ['covered by its coupon', { order_total: 0 }, { code: 'NOTHING_TO_PAY' }],
  ['without a readable total', { order_total: null }, { message: 'The order has no total' }],
])('a basket %s is not ordered', async (_, fields, failure) => {
  const store = await fullBasket();
  store.dispatch(
    getCmsDataThunk.fulfilled([{ variable: 'pedido_minimo_kiro', valor: '12.5' }], 'request'),
  );
  const { basketId = '', orderEcommerce } = store.getState().shoppingCart.data;
  const path = `/commerce/details/KR/baskets/${basketId}`;
  const body = { ...orderEcommerce, ...fields };
  await backend.call('/control/answers', 'POST', { method: 'GET', path, body });
  await expect(store.dispatch(placeOrder(confirmed))).rejects.toMatchObject(failure);
  expect(await sent('/pos/api/v1/payment/pedido/validar')).toEqual([]);
});

it('needs a restaurant', async () => {
  const store = await fullBasket();
  store.dispatch(shopChanged({ restaurantGU: {} }));
  await expect(store.dispatch(placeOrder(confirmed))).rejects.toEqual({
    message: 'Missing restaurant data',
  });
});
