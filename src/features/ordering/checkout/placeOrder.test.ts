import { AxiosError } from 'axios';

import { FlowType } from '@/core/ordering/flowType';
import { createStore, type Services } from '@/core/store';
import { RestaurantsService } from '@/features/restaurants';
import { startRealBackend } from '@/testing/backend';
import { initThemeAction } from '@/theme';

import { basketPriceSelector, previewOf } from '../basket/lines';
import { addProductToBasketThunk } from '../basket/operations';
import '../basket/slice';
import { callerOf, EcommerceBasketService } from '../commerce';
import { getMenuByStoreIdThunk, getRestaurantThunk, setFlowType } from '../store/slice';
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
  store.dispatch(setFlowType(FlowType.TAKE_AWAY));
  await store.dispatch(getRestaurantThunk('1001'));
  await store.dispatch(getMenuByStoreIdThunk({ storeId: '1001', channel: FlowType.TAKE_AWAY }));
  const product = [{ product_id: '100', quantity: 2 }];
  const preview = product.map(line => previewOf(line));
  await store.dispatch(addProductToBasketThunk({ product, preview }));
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

it('needs a restaurant', async () => {
  const store = await fullBasket();
  store.dispatch({ type: 'delivery-takeaway/setRestaurantGU', payload: {} });
  await expect(store.dispatch(placeOrder(confirmed))).rejects.toEqual({
    message: 'Missing restaurant data',
  });
});
