/*
 * Drives `placeOrder` and the basket thunks through a real store against one backend that serves
 * the whole run. A test usually fills a basket with `fullBasket`, disturbs something, places the
 * order and then looks at the result, the modal in the store and the requests that the backend
 * answered with 200. Disturbances come from two sides: interceptors lose a call on the phone,
 * while `/control/settings` and `/control/answers` change what the backend says. Another phone is
 * played by calling the commerce service directly, so that the store isn't told, and a restart by
 * the second store that `phoneOf` gives.
 */
import { waitFor } from '@testing-library/react-native';
import { AxiosError } from 'axios';

import { getCmsDataThunk } from '@/core/cms';
import { SCREEN_NAMES } from '@/core/navigation';
import { FlowType } from '@/core/ordering/flowType';
import { CHARGES, save } from '@/core/storage';
import { type AppThunk, createStore, type Services } from '@/core/store';
import { RestaurantsService } from '@/features/restaurants';
import { startRealBackend } from '@/testing/backend';
import { filledCheckout, phoneOf } from '@/testing/ordering';
import { initThemeAction } from '@/theme';

import { restaurantGUToBasketAddress } from '../basket/addresses';
import { refreshBasket } from '../basket/changeBasket';
import { resumeBasket } from '../basket/life';
import { basketPriceSelector, previewOf } from '../basket/lines';
import { addProductToBasketThunk } from '../basket/operations';
import { basketShop } from '../basket/shop';
import { cleanCartState, closeModalcart, shopChanged } from '../basket/slice';
import { BASKET_GONE, callerOf, EcommerceBasketService } from '../commerce';
import { getRestaurantThunk, setPaymentAttemps } from '../store/slice';
import { paymentOrderOf } from '../basket/paymentOrder';
import { PRICE_CHANGED } from './operations';
import { OTHER_SHOP, placeOrder } from './placeOrder';
import { PaymentTADService } from '../store/pointOfSale';

jest.mock('@/platform/deviceId', () => ({ deviceId: async () => 'abc' }));
// Jest lifts these mocks above the imports, so a factory can't use an imported `crypto` and has to
// require it itself. The digest is a real one, so different texts keep different hashes.
jest.mock('@/platform/digest', () => ({
  sha256: async (text: string) =>
    jest.requireActual('crypto').createHash('sha256').update(text).digest('hex'),
}));
jest.mock('@/platform/network', () => ({ isConnected: async () => true }));

let backend: Awaited<ReturnType<typeof startRealBackend>>;
beforeAll(async () => {
  backend = await startRealBackend();
});
// The backend outlives each test, and so would its settings, preset answers and list of requests.
// Tests that expect no request at all, or a certain order number, need this fresh start. The
// promise is returned so that Jest waits for it.
beforeEach(() => backend.call('/control/reset', 'POST'));
afterAll(() => backend.close());

/**
 * 25 is what the two burgers of `fullBasket` cost. A test that changes the basket or the agreed
 * price has to override the total.
 */
const confirmed = { ...filledCheckout, total: 25 };

/** Two burgers to take away, in a basket of which the first call to `path` gets lost. */
async function fullBasket(path?: string, isAnswer?: boolean) {
  const baskets = new EcommerceBasketService();
  const orderChecks = new PaymentTADService();
  // Without a path the loss counts as spent from the start, so `lose` returns before it reads
  // `path`. With one, the flag flips at the first match, which lets the next try through.
  let isLost = !path;
  const lose = (url = '') => {
    if (isLost || !url.includes(path!)) return;
    isLost = true;
    throw new AxiosError('Network Error', 'ERR_NETWORK');
  };
  // Both clients share the one flag, so a single call is lost between them. Losing the request
  // means that the backend never hears of it; losing the answer means that the work is done there
  // and the phone doesn't know. The second case is the one that could lead to a double order.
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

/**
 * The payment order is worked out from the basket's id alone, so two phones with the same basket
 * arrive at the same one. Ask for it while the store still has its basket: afterwards the id falls
 * back to an empty text.
 */
const paymentOrderIn = (store: Awaited<ReturnType<typeof fullBasket>>) =>
  paymentOrderOf(store.getState().shoppingCart.data.basketId ?? '');

/**
 * Counts what the backend has accepted, not what the phone knows of: a request whose answer got
 * lost on the way back is in the list, one lost before it was sent isn't. The path must match in
 * full, unlike the fragment that `fullBasket` takes.
 */
const sent = async (path: string) => {
  const requests: { path: string; status: number; body: { OrderId?: string } }[] = await (
    await backend.call('/control/requests')
  ).json();
  return requests.filter(request => request.path === path && request.status === 200);
};

// The last column tells whether the answer is lost (true) or the request (false). All rows expect
// the same order number, so even when the first try made the order unnoticed, the second must come
// back with that one and not make another.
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
  // Where the record's answer was lost, the backend may have accepted two records, so the last one
  // is looked at.
  expect(records.at(-1)?.body.OrderId).toBe(await paymentOrderIn(store));
});

it('makes no order at another price than the confirmed one', async () => {
  const store = await fullBasket();
  // One cent less than the 25 of the basket is enough to stop the order.
  const another = placeOrder({ ...confirmed, total: 24.99 });
  await expect(store.dispatch(another)).rejects.toMatchObject({ code: PRICE_CHANGED });
  expect(await sent('/commerce/KR/order')).toEqual([]);
});

it('a basket that isn’t for what the phone remembers is shown as it is, and charged only then', async () => {
  const store = await fullBasket();
  // Changes the restaurant on the phone alone; the basket at the service is still for 1001. The
  // first try has to put the phone right and stop, so that people see the real restaurant before
  // they pay.
  store.dispatch(shopChanged({ restaurantId: '1003', restaurantGU: { nombre: 'Kiro Chamberí' } }));
  const first = store.dispatch(placeOrder(confirmed));
  await expect(first).rejects.toMatchObject({ code: OTHER_SHOP });
  expect(shown(store)).toBe('Revisa tu pedido');
  expect(await sent('/commerce/KR/order')).toEqual([]);
  expect(basketShop(store.getState())).toMatchObject({
    restaurantId: '1001',
    restaurantGU: { nombre: 'Kiro Centro' },
  });
  // The same confirmation goes through now, since the first try has left the store with the
  // restaurant of the basket.
  await expect(store.dispatch(placeOrder(confirmed))).resolves.toMatchObject({ order_total: 25 });
});

it('a basket that changed on another phone is ordered as it is now, once its price is confirmed', async () => {
  const store = await fullBasket();
  const { basketId = '' } = store.getState().shoppingCart.data;
  const caller = callerOf(store.getState());
  await new EcommerceBasketService().addProductToBasket(caller, basketId, [
    { product_id: '300', quantity: 1 },
  ]);
  // The added product brings the total from 25 to 32.5. The refused try still leaves the changed
  // basket in the store, which is how the new price can be shown and confirmed.
  const asBefore = placeOrder(confirmed);
  await expect(store.dispatch(asBefore)).rejects.toMatchObject({ code: PRICE_CHANGED });
  expect(basketPriceSelector(store.getState()).order_total).toBe(32.5);
  const order = await store.dispatch(placeOrder({ ...confirmed, total: 32.5 }));
  expect(order).toMatchObject({ order_total: 32.5 });
});

/**
 * Tests further up use this too, which works because their bodies run after the whole module has
 * been evaluated.
 */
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
  if (!isPaid) return;
  // Nothing is really paid: the next POST for an order is answered with this one, marked as paid.
  const body = { ...order, payment_status: 'paid' };
  const path = '/commerce/KR/order';
  await backend.call('/control/answers', 'POST', { method: 'POST', path, body });
}

it.each([
  ['', 200],
  [', also where the service doesn’t tell of its order', 409],
])(
  'a basket that was paid elsewhere is said to be, wherever it is noticed%s',
  async (_, status) => {
    // Placing the order and merely refreshing the basket must both notice it, each with a store of
    // its own.
    for (const notice of [placeOrder(confirmed), refreshBasket()]) {
      const store = await fullBasket();
      await orderElsewhere(store, status === 200);
      if (status !== 200) {
        await backend.call('/control/settings', 'PATCH', { usedBasketStatus: status });
        // Asked for before the notice, which takes the basket's id out of the store. With a 409
        // the order itself can't be seen, so the payment has to be learned from these details:
        // `OK` with type 3 counts as paid, as 3 is among the default types of `paymentRules`.
        const path = `/loyalty/loyaltypayment/details/${await paymentOrderIn(store)}`;
        const body = { Response: 'OK', TransactionType: '3' };
        await backend.call('/control/answers', 'POST', { method: 'GET', path, body });
      }
      // Placing the order may reject here. What counts is what the store shows afterwards.
      await store.dispatch(notice as AppThunk<Promise<unknown>>).catch(() => undefined);
      expect(shown(store)).toBe('Este pedido ya está pagado');
      expect(store.getState().shoppingCart.data.basketId).toBeUndefined();
    }
    expect(await sent('/loyalty/orderTicket')).toEqual([]);
  },
);

it.each([
  ['is made', 200, undefined],
  ['is made, of which the service doesn’t tell', 404, undefined],
  ['may have been made', 404, '/KR/order'],
])('after a restart the dishes of an order that %s are offered again', async (_, status, path) => {
  const store = await fullBasket(path, true);
  await store.dispatch(placeOrder(confirmed)).catch(() => undefined);
  await backend.call('/control/settings', 'PATCH', { usedBasketStatus: status });
  const phone = phoneOf();
  // Nobody can tell yet whether it was paid.
  const details = { method: 'GET', path: '/loyalty/loyaltypayment/details/*', status: 500 };
  // This failure is used up by the first resume, which therefore must not claim anything. The
  // second gets a proper answer and can say that the order wasn't paid.
  await backend.call('/control/answers', 'POST', details);
  await phone.store.dispatch(resumeBasket());
  expect(phone.store.getState().shoppingCart.modal).toBeUndefined();
  await phone.store.dispatch(resumeBasket());
  const { modal } = phone.store.getState().shoppingCart;
  expect(modal?.title).toBe('Tu pedido no se ha pagado');
  modal?.callback?.();
  await waitFor(() =>
    expect(phone.basket().productList).toMatchObject([{ product_id: '100', quantity: 2 }]),
  );
});

it.each([
  ['before anything was tried here', false],
  ['after a try here has failed', true],
])('an order that another phone made %s has the same payment order here', async (_, hasFailed) => {
  const store = await fullBasket(hasFailed ? '/KR/order' : undefined);
  if (hasFailed) await expect(store.dispatch(placeOrder(confirmed))).rejects.toBeTruthy();
  await orderElsewhere(store, false);
  expect(await store.dispatch(refreshBasket())).toBeUndefined();
  expect(store.getState().shoppingCart.modal?.button_secundary_text).toBe('Cancelar pedido');

  // On record, it stays as the first of them has recorded it.
  for (let pays = 0; pays < 2; pays += 1) {
    // The second round must add no record, even with the attempts set back to zero: the list below
    // holds exactly one.
    store.dispatch(setPaymentAttemps(0));
    const order = await store.dispatch(placeOrder(confirmed));
    expect(order).toMatchObject({ order_no: 'aa-0001201', order_total: 25 });
  }
  const records = await sent('/loyalty/orderTicket');
  expect(records.map(({ body }) => body.OrderId)).toEqual([await paymentOrderIn(store)]);
});

it('each new order is recorded, however often an earlier one was tried', async () => {
  const store = await fullBasket();
  // Attempts left over from an earlier order must not keep a new one from being recorded.
  store.dispatch(setPaymentAttemps(2));
  await store.dispatch(placeOrder(confirmed));
  expect(await sent('/loyalty/orderTicket')).toHaveLength(1);

  // Another phone makes that of the next basket, and doesn't get to record it.
  const shop = basketShop(store.getState());
  store.dispatch(cleanCartState());
  store.dispatch(setPaymentAttemps(2));
  const product = [{ product_id: '100', quantity: 2 }];
  await store.dispatch(addProductToBasketThunk({ product, preview: [], shop }));
  await orderElsewhere(store, false);
  // `orderElsewhere` sends no record, so once this phone knows of that order, placing it has to
  // add the second one.
  await store.dispatch(refreshBasket());
  await store.dispatch(placeOrder(confirmed));
  expect(await sent('/loyalty/orderTicket')).toHaveLength(2);
});

type Store = Awaited<ReturnType<typeof fullBasket>>;
/** The order's card is sent, and people leave before anybody hears how that ended. */
async function leaveCharge(store: Store) {
  const order = await store.dispatch(placeOrder({ ...confirmed, slot: '20:00' }));
  const paymentId = await paymentOrderIn(store);
  const { basketId } = store.getState().shoppingCart.data;
  const params = { order, paymentId, basketId };
  const next = { name: SCREEN_NAMES.PROCESS_PAYMENT_TAD_SCREEN, params } as const;
  const agreedOn = new Date().toISOString();
  // Stored as sent but with no outcome, which is the state a closed app leaves behind. The
  // screen's name in `next` matters: `purchaseOf` takes a charge for that of an order by it.
  await save(CHARGES, [{ order: paymentId, next, agreedOn, isSent: true }]);
  return order;
}

it.each([200, 404])(
  'an order that the app closed on while it was being paid is there to be paid: the service answers %s',
  async usedBasketStatus => {
    const left = await leaveCharge(await fullBasket());
    await backend.call('/control/settings', 'PATCH', { usedBasketStatus });
    const { basket, store } = phoneOf();
    await store.dispatch(resumeBasket());
    expect(store.getState().shoppingCart.modal).toBeUndefined();
    expect(basket()).toMatchObject({
      price: { order_total: 25 },
      productList: [{ product_id: '100', quantity: 2 }],
      shop: { restaurantId: '1001', menu: {} },
      slot: '20:00',
    });
    // The number must be that of the order left behind, or the guest would have two.
    const { order_no } = await store.dispatch(placeOrder(confirmed));
    expect(order_no).toBe(left.order_no);
  },
);

it('an order that was called off after the app closed on its payment has its dishes offered', async () => {
  await leaveCharge(await fullBasket());
  await backend.call('/control/settings', 'PATCH', { orderSeconds: 0 });
  const { basket, store } = phoneOf();
  await store.dispatch(resumeBasket());
  expect(shown(store)).toBe('No sabemos si has pagado');
  store.getState().shoppingCart.modal?.callback?.();
  await waitFor(() => expect(basket().productList).toMatchObject([{ product_id: '100' }]));
});

it.each<[string, (store: Store) => Promise<unknown>, string]>([
  [
    'called off',
    async store => {
      await store.dispatch(placeOrder(confirmed));
      await backend.call('/control/settings', 'PATCH', { orderSeconds: 0 });
    },
    'Tu pedido se ha cancelado',
  ],
  [
    'made, while the service doesn’t tell of it',
    async store => {
      await backend.call('/control/settings', 'PATCH', { usedBasketStatus: 409 });
      await orderElsewhere(store, false);
    },
    'Tu carrito ya no está disponible',
  ],
  [
    'called off, and may be paid',
    async store => {
      await leaveCharge(store);
      await backend.call('/control/settings', 'PATCH', { orderSeconds: 0 });
    },
    'No sabemos si has pagado',
  ],
  [
    'never made, while the back office doesn’t answer',
    async store => {
      const { basketId = '' } = store.getState().shoppingCart.data;
      await new EcommerceBasketService().deleteBasket(callerOf(store.getState()), basketId);
      const details = { method: 'GET', path: '/loyalty/loyaltypayment/details/*', status: 500 };
      // Repeated, so that asking again doesn't get an answer either.
      await backend.call('/control/answers', 'POST', { ...details, times: 9 });
    },
    'Tu carrito ya no está disponible',
  ],
])('the dishes of an order that was %s can be ordered anew', async (_, happen, title) => {
  const store = await fullBasket();
  await happen(store);
  const { basketId } = store.getState().shoppingCart.data;
  const again = store.dispatch(placeOrder(confirmed));
  await expect(again).rejects.toMatchObject({ code: BASKET_GONE });
  expect(shown(store)).toBe(title);
  // The first try to fill a new basket fails, and they are asked again.
  const lost = { method: 'POST', path: '/commerce/products/*', status: 500 };
  await backend.call('/control/answers', 'POST', lost);
  // The modal is taken from the state before it is closed, as its callback is still needed.
  // Closing it first makes sure that the title awaited next was shown anew, and isn't the old one
  // still standing there.
  const { shoppingCart } = store.getState();
  store.dispatch(closeModalcart());
  shoppingCart.modal?.callback?.();
  await waitFor(() => expect(shown(store)).toBe(title));
  store.getState().shoppingCart.modal?.callback?.();
  await waitFor(() =>
    expect(store.getState().shoppingCart.data.productList).toMatchObject([
      { product_id: '100', quantity: 2 },
    ]),
  );
  expect(store.getState().shoppingCart.data.basketId).not.toBe(basketId);
  // Some rows have set this to 0, with which the new order would be called off at once too.
  await backend.call('/control/settings', 'PATCH', { orderSeconds: 1500 });
  await expect(store.dispatch(placeOrder(confirmed))).resolves.toMatchObject({ order_total: 25 });
});

it('a basket that has run out is said to have', async () => {
  const store = await fullBasket();
  await backend.call('/control/settings', 'PATCH', { guestBasketSeconds: 0 });
  await expect(store.dispatch(placeOrder(confirmed))).rejects.toMatchObject({ code: BASKET_GONE });
  expect(shown(store)).toBe('Tu carrito ya no está disponible');
});

// The fields replace those of the basket as the service gives it. The emptied one also has a total
// of 0, yet must fail as empty, so that check comes before the one for nothing to pay. A total of
// null is not taken for 0 and fails in its own way.
it.each<[string, object, object]>([
  ['emptied', { product_items: [], order_total: 0 }, { code: 'EMPTY_BASKET' }],
  ['below the minimum by now', { product_sub_total: 12 }, { code: 'BELOW_MINIMUM' }],
  ['covered by its coupon', { order_total: 0 }, { code: 'NOTHING_TO_PAY' }],
  ['without a readable total', { order_total: null }, { message: 'The order has no total' }],
])('a basket %s is not ordered', async (_, fields, failure) => {
  const store = await fullBasket();
  // The minimum arrives as text. A subtotal of 12 is below 12.5, while the full basket is well
  // above it.
  store.dispatch(
    getCmsDataThunk.fulfilled([{ variable: 'pedido_minimo_kiro', valor: '12.5' }], 'request'),
  );
  const { basketId = '', orderEcommerce } = store.getState().shoppingCart.data;
  const path = `/commerce/details/KR/baskets/${basketId}`;
  const body = { ...orderEcommerce, ...fields };
  await backend.call('/control/answers', 'POST', { method: 'GET', path, body });
  await expect(store.dispatch(placeOrder(confirmed))).rejects.toMatchObject(failure);
  // All of these are refused before the restaurant is asked to check the order.
  expect(await sent('/pos/api/v1/payment/pedido/validar')).toEqual([]);
});

it('needs a restaurant', async () => {
  const store = await fullBasket();
  store.dispatch(shopChanged({ restaurantGU: {} }));
  await expect(store.dispatch(placeOrder(confirmed))).rejects.toEqual({
    message: 'Missing restaurant data',
  });
});
