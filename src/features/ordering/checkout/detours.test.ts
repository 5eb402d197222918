/*
 * Begins a basket at restaurant 1001, lets people wander off in the app, and then orders. The
 * detours change what the store knows of the restaurant, address, flow or brand being looked at,
 * or move on to another phone. The order must still go out with the shop, flow and address that
 * the basket began with. This is checked in the store first, and then in the requests that a real
 * backend has recorded.
 */
import { getCmsDataThunk } from '@/core/cms';
import { FlowType } from '@/core/ordering/flowType';
import { startRealBackend } from '@/testing/backend';
import { filledCheckout, phoneOf } from '@/testing/ordering';
import { changeTheme } from '@/theme';

import { resumeBasket, takeUpBasket } from '../basket/life';
import { businessLine } from '../basket/lines';
import { basketShop } from '../basket/shop';
import { shopChanged } from '../basket/slice';
import { minimumSelector } from '../cart/minimum';
import {
  getMenuByStoreIdThunk,
  getRestaurantThunk,
  getStoreThunk,
  openStore,
  setAddress,
  setFlowType,
  setHomeAddress,
  setPossibleAddress,
} from '../store/slice';
import { DOOR_UNKNOWN, placeOrder } from './placeOrder';

jest.mock('@/platform/deviceId', () => ({ deviceId: async () => 'abc' }));
jest.mock('@/platform/network', () => ({ isConnected: async () => true }));

/**
 * One backend serves the whole file; the reset before each test clears what it has recorded, so
 * that a test reads its own requests.
 */
let backend: Awaited<ReturnType<typeof startRealBackend>>;
beforeAll(async () => {
  backend = await startRealBackend();
});
beforeEach(() => backend.call('/control/reset', 'POST'));
afterAll(() => backend.close());

const { TAKE_AWAY, DELIVERY, EMPTY } = FlowType;
/**
 * Both addresses below get the same town and coordinates. They differ in the text and in floor and
 * door, so a mix-up shows in those two fields.
 */
const addressOf = (formatted_address: string, detail?: string) => ({
  formatted_address,
  address_components: [
    { types: ['locality'], long_name: 'Madrid', short_name: 'Madrid' },
    { types: ['country'], long_name: 'España', short_name: 'ES' },
  ],
  geometry: { lat: 40.4168, lng: -3.7038 },
  detail,
});
const home = addressOf('Calle Mayor, 1, 28013 Madrid, España', '7º B');
const elsewhere = addressOf('Calle Luna, 8, 28004 Madrid, España', '1º A');

type Phone = ReturnType<typeof phoneOf>;
/**
 * Gives a phone when the order goes on with another one, and nothing when it goes on with the
 * first.
 */
type Detour = (
  phone: Phone,
  orderer: Parameters<typeof phoneOf>[0],
) => Promise<Phone | void> | void;

const lookAt =
  (storeId: string, flowType: FlowType): Detour =>
  async ({ store }) => {
    // `unwrap` throws if the restaurant can't be read, so a detour that never took place can't
    // pass for one that did no harm.
    const found = await store.dispatch(getRestaurantThunk({ storeId, channel: flowType })).unwrap();
    store.dispatch(openStore({ flowType, address: elsewhere, ...found }));
  };
/**
 * A new phone for the same orderer, which gets the basket through `resumeBasket` and not from the
 * first phone's store.
 */
const restart: Detour = async (_, orderer) => {
  const phone = phoneOf(orderer);
  await phone.store.dispatch(resumeBasket());
  return phone;
};

const detours: Record<string, Detour> = {
  'nothing else': () => undefined,
  'the finder, to book': ({ store }) => void store.dispatch(setFlowType(EMPTY)),
  'the finder’s filter for take-away': ({ store }) => void store.dispatch(setFlowType(TAKE_AWAY)),
  'a delivery to another address': ({ store }) => {
    // Sets the flow and each of the three addresses that the store keeps, so that whichever of
    // them an order read by mistake would be the wrong one.
    store.dispatch(setFlowType(DELIVERY));
    store.dispatch(setPossibleAddress(elsewhere));
    store.dispatch(setHomeAddress(elsewhere));
    store.dispatch(setAddress(elsewhere));
  },
  'another restaurant, to take away': lookAt('1003', TAKE_AWAY),
  'another restaurant that delivers': lookAt('1002', DELIVERY),
  'another brand’s restaurant': lookAt('3001', TAKE_AWAY),
  'the menu of a code that was read': async ({ store }) => {
    store.dispatch(changeTheme('Pellini'));
    const place = { latitud: 40.4168, longitud: -3.7038, marca: '70' };
    await store.dispatch(getStoreThunk(place));
    await store.dispatch(getMenuByStoreIdThunk({ storeId: '3001', channel: DELIVERY }));
  },
  'a restart': restart,
  'a restart after another restaurant': async (phone, orderer) => {
    await lookAt('1003', TAKE_AWAY)(phone, orderer);
    return restart(phone, orderer);
  },
  'a start from a link, in another brand': async (_, orderer) => {
    const phone = phoneOf({ ...orderer, brand: 'Pellini' });
    // The order matters: the basket is taken up, the flow changes under it, and only then is it
    // resumed. The modal's callback stands for people agreeing to go on with it.
    await phone.store.dispatch(takeUpBasket());
    phone.store.dispatch(setFlowType(TAKE_AWAY));
    await phone.store.dispatch(resumeBasket());
    phone.store.getState().shoppingCart.modal?.callback?.();
    // Gives way to pending work until the basket's menu is there. It has no limit of its own, so a
    // menu that never comes shows as a test that times out.
    while (!phone.basket().shop?.menu) await new Promise(setImmediate);
    return phone;
  },
};

const guest = {};
const ana = {
  member: {
    sub: '5d0a1c2e-0000-4000-8000-000000001001',
    email: 'ana@example.com',
    numeroSocio: 1001,
  },
};
describe.each([
  ['a guest’s', guest],
  ['a member’s', ana],
])('%s order', (_whose, whose) => {
  // Eleven detours, two services and two kinds of orderer make 44 tests.
  it.each(
    Object.entries(detours).flatMap(([name, detour]) => [
      { name, detour, flowType: TAKE_AWAY, service: 'to take away' },
      { name, detour, flowType: DELIVERY, service: 'to be delivered' },
    ]),
  )('$service stays what it is after $name', async ({ detour, flowType }) => {
    // The flow belongs to the orderer, so a detour that makes a new phone makes it for the same
    // service.
    const orderer = { ...whose, flowType };
    const begun = phoneOf(orderer);
    await begun.store.dispatch(getCmsDataThunk());
    await begun.open('1001', flowType === DELIVERY ? home : undefined);
    await begun.add('100', 2);
    const { store } = (await detour(begun, orderer)) ?? begun;

    const state = store.getState();
    const { order_total: total } = state.shoppingCart.data.price;
    expect(basketShop(state)).toMatchObject({
      flowType,
      restaurantId: '1001',
      restaurantGU: { nombre: 'Kiro Centro' },
    });
    // Brand and minimum must come from the basket's shop, too, even where the detour ended in
    // Pellini.
    expect([businessLine(state), minimumSelector(state)]).toEqual(['KR', 12.5]);

    const order = await store.dispatch(placeOrder({ ...filledCheckout, total }));
    expect(order).toMatchObject({ c_ard_idStore: '1001', order_total: total });
    const requests = await (await backend.call('/control/requests')).json();
    // The last request counts, since the same path may have been called before.
    const sent = (path: string) =>
      requests.findLast((request: { path: string }) => request.path.endsWith(path)).body;
    // 'D' and 'T' are the two services. For take-away, `false` is spread, which adds nothing, so
    // no address is asked for.
    const asBegun = {
      TipoPedido: flowType === DELIVERY ? 'D' : 'T',
      ...(flowType === DELIVERY && {
        DatosDelivery: { Direccion: home.formatted_address, Observaciones: home.detail },
      }),
    };
    expect(sent('/pedido/validar')).toMatchObject({ Ceco: '1001', Pedido: asBegun });
    expect(sent('/orderTicket')).toMatchObject({ CECO: '1001', Pedido: asBegun });
  });
});

it('a delivery that another phone goes on with isn’t ordered without floor and door', async () => {
  const { open, add, basket, store } = phoneOf({ flowType: DELIVERY });
  await store.dispatch(getCmsDataThunk());
  // No detail is passed, so the address has a street but neither floor nor door.
  await open('1001', addressOf(home.formatted_address));
  await add('100', 2);
  const confirmed = { ...filledCheckout, total: basket().price.order_total };
  const first = store.dispatch(placeOrder(confirmed));
  await expect(first).rejects.toMatchObject({ code: DOOR_UNKNOWN });
  // Adding '7º B' is the only change between the two tries; the same confirmed total is then
  // accepted.
  store.dispatch(shopChanged({ address: home }));
  await expect(store.dispatch(placeOrder(confirmed))).resolves.toMatchObject({ status: 'created' });
});
