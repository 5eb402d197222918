/*
 * Follows baskets through leaving, finding again, deletion, expiry and unpaid orders, against one
 * backend that all the tests share. Each phone built here is a fresh start of the app, so a basket
 * passes from one to the next only through the phone's storage and the backend. Both outlive a
 * single test, which is why several tests end by deleting their basket and why changed backend
 * settings are put back. Callbacks of a modal can't be awaited here, so tests poll the state until
 * the result shows, or wait a fixed time where nothing should happen.
 */
import { clock } from '@/core/clock';
import { inMadrid } from '@/core/dates';
import { startRealBackend } from '@/testing/backend';
import { phoneOf } from '@/testing/ordering';
import { changeTheme } from '@/theme';

import { callerOf, type EcommerceOrder } from '../commerce';
import { restaurantGUToBasketAddress } from './addresses';
import { refreshBasket } from './changeBasket';
import { clearSesionCart, deleteDataBasket, resumeBasket, takeUpBasket } from './life';

jest.mock('@/platform/network', () => ({ isConnected: async () => true }));

let backend: Awaited<ReturnType<typeof startRealBackend>>;
beforeAll(async () => {
  backend = await startRealBackend();
});
afterAll(() => backend.close());
afterEach(() => clock.setForTests());

const ana = {
  sub: '5d0a1c2e-0000-4000-8000-000000001001',
  email: 'ana@example.com',
  numeroSocio: 1001,
};
/** Nobody at the commerce service yet. */
const carla = {
  sub: '5d0a1c2e-0000-4000-8000-000000001003',
  email: 'carla@example.com',
  numeroSocio: 1003,
};

/**
 * Starting from noon in Madrid leaves room on both sides: small offsets stay within the day, and
 * 720 minutes reach midnight.
 */
const midday = inMadrid().startOf('day').hour(12);
/**
 * Counts from midday and not from the time last set, so a second call replaces the first instead
 * of adding to it.
 */
const minutesLater = (minutes: number) =>
  clock.setForTests(new Date(midday.valueOf() + minutes * 60_000).toISOString());

/**
 * Fills a basket and drops the phone without clearing up, as if the app had been closed.
 * Restaurants whose id begins with 1 get product 300, the others 510. The check inside makes a
 * failed set-up show here and not in the test that relies on it.
 */
async function leaveBasket(orderer: Parameters<typeof phoneOf>[0], storeId = '1001') {
  const phone = phoneOf(orderer);
  await phone.open(storeId);
  await phone.add(storeId.startsWith('1') ? '300' : '510', 2);
  expect(phone.basket().productList).toHaveLength(1);
  return phone.basket().basketId!;
}

// The last number is when the basket is begun, 0 for midday. After midnight: begun at 710 minutes,
// 23:50, and looked for at 730, 00:10. Only 20 minutes have passed, fewer than the 29 of isLapsed,
// but the day has changed and isTooOld turns it down.
it.each([
  ['28 minutes later', 28, true],
  ['29 minutes later', 29, false],
  ['the next day', 24 * 60, false],
  ['after midnight', 12 * 60 + 10, false, 11 * 60 + 50],
])('a guest finds their basket again: %s', async (_when, minutes, isFound, begun = 0) => {
  // Has to come before the basket is left, since its age is measured from the clock's time at that
  // moment.
  minutesLater(begun);
  const left = await leaveBasket({});
  const phone = phoneOf();
  minutesLater(minutes);
  await phone.store.dispatch(resumeBasket());
  expect(phone.basket().basketId).toBe(isFound ? left : undefined);
  expect(phone.basket().productList).toHaveLength(isFound ? 1 : 0);
  expect(!!phone.basket().shop?.menu).toBe(isFound);
  phone.store.dispatch(clearSesionCart());
});

it.each([ana, carla])(
  '$email orders as themselves, after a guest on the same phone',
  async member => {
    // A guest's basket comes first, so that the member's own has to be told apart from what the
    // guest left on the phone.
    await leaveBasket({});
    const left = await leaveBasket({ member });

    // On another phone, which shows another brand.
    const other = phoneOf({ member, brand: 'Pellini' });
    await other.store.dispatch(resumeBasket());
    const question = other.store.getState().shoppingCart.modal;
    expect(question?.title).toBe('Tienes productos en el carrito');
    question?.callback?.();
    // Waits for the menu as the sign that the callback has done its work. If it never came, the
    // test would end by Jest's timeout.
    while (!other.basket().shop?.menu) await new Promise(setImmediate);
    expect(other.basket().basketId).toBe(left);
    // Accepting the question also turns the phone from Pellini to the brand of the basket.
    expect(other.store.getState().configuration.theme).toBe('Kiro');

    await other.store.dispatch(deleteDataBasket(left));
    // Another start confirms that the deletion reached the service and didn't just empty the
    // second phone's state.
    const third = phoneOf({ member });
    await third.store.dispatch(resumeBasket());
    expect(third.basket().basketId).toBeUndefined();
  },
);

it('finds a basket behind a brand without any, and deletes it under its own', async () => {
  const left = await leaveBasket({ member: ana, brand: 'Pellini' }, '3001');
  const phone = phoneOf({ member: ana });
  await phone.store.dispatch(resumeBasket());
  // The modal's second choice gives the basket up; the first, `callback`, goes on with it.
  phone.store.getState().shoppingCart.modal?.callback_secundary?.();
  // Looks in the backend's record of requests for a deletion under PL with this very id. The state
  // of the phone couldn't show under which brand the request went out.
  const isGone = async () =>
    (await (await backend.call('/control/requests')).text()).includes(
      `/commerce/delete/PL/basket/${left}","query":{},`,
    );
  while (!(await isGone())) await new Promise(setImmediate);
});

it('a basket that could not be deleted stays with its own brand, and is asked about', async () => {
  const left = await leaveBasket({});
  const phone = phoneOf();
  await phone.store.dispatch(resumeBasket());
  const path = '/commerce/delete/*';
  // Makes the backend answer a deletion with status 500, whatever brand and basket its path names.
  await backend.call('/control/answers', 'POST', { method: 'DELETE', path, status: 500 });
  // Not awaited yet: the brand has to change while the deletion is under way, so that its failure
  // arrives on a phone that shows Pellini.
  const deletion = phone.store.dispatch(deleteDataBasket(left));
  phone.store.dispatch(changeTheme('Pellini'));
  await deletion;
  // The basket keeps KR although the phone shows Pellini by now; the refresh below succeeds with
  // that brand.
  expect(phone.basket()).toMatchObject({ basketId: left, brand: 'KR' });
  expect(await phone.store.dispatch(refreshBasket())).toBe(true);
  expect(phone.basket().productList).toHaveLength(1);

  await phone.store.dispatch(resumeBasket());
  const question = phone.store.getState().shoppingCart.modal;
  expect(question?.button_text).toBe('Si, continuar mi compra');
  question?.callback?.();
  while (!phone.basket().basketId) await new Promise(setImmediate);
  // Quantity 2 is what leaveBasket put in, so the basket has come back whole.
  expect(phone.basket()).toMatchObject({ basketId: left, productList: [{ quantity: 2 }] });
  expect(phone.store.getState().configuration.theme).toBe('Kiro');
});

it.each([
  ['Kiro', true],
  ['Pellini', false],
] as const)('a start away from the home, showing %s, finds it: %s', async (brand, isFound) => {
  const left = await leaveBasket({});
  const phone = phoneOf({ brand });
  // Unlike resumeBasket, this asks nobody: a basket of another brand is passed over silently,
  // hence no modal in either case.
  await phone.store.dispatch(takeUpBasket());
  expect(phone.basket().basketId).toBe(isFound ? left : undefined);
  expect(phone.store.getState().shoppingCart.modal).toBeUndefined();
});

it.each([
  ['a guest', {}],
  ['a member', { member: ana }],
])('%s whose order was left unpaid can have its dishes back', async (_, orderer) => {
  const left = await leaveBasket(orderer);
  const phone = phoneOf(orderer);
  const caller = callerOf(phone.store.getState());
  const { baskets, store } = phone;
  const to = restaurantGUToBasketAddress({ dir1Pos: 'Mayor 1', localidad: 'Madrid' }, 'Ana', 'Gil');
  // The order is made by calling the service directly, past the basket's thunks, so the phone
  // still remembers as its basket what has become an unpaid order.
  await baskets.addShippingAddress(caller, left, to);
  await baskets.addBillingAddress(caller, left, to);
  await baskets.createPaymentInstrument(caller, left, { cardType: 'Visa', number: '1111' });
  await baskets.createOrder(caller, left);

  await store.dispatch(resumeBasket());
  const question = store.getState().shoppingCart.modal;
  expect(question?.title).toBe('Tu pedido no se ha pagado');
  question?.callback?.();
  while (!phone.basket().productList.length) await new Promise(setImmediate);
  // The dishes come back in a new basket, as the old one was used up by the order.
  expect(phone.basket().basketId).not.toBe(left);
  expect(phone.basket().productList).toMatchObject([{ product_id: '300', quantity: 2 }]);
  await store.dispatch(deleteDataBasket(phone.basket().basketId!));
});

it('an order that another window pays meanwhile is not made again', async () => {
  const left = await leaveBasket({});
  const { baskets, basket, store } = phoneOf({});
  const order = { order_no: 'aa-1', product_items: [{ item_id: '1', product_id: '300' }] };
  // The basket can't be read and the order that came of it carries no payment status, which
  // together lead to the question about an unpaid order.
  jest.spyOn(baskets, 'getBasket').mockRejectedValue({ code: 'BASKET_GONE' });
  const orderOf = jest.spyOn(baskets, 'orderOf').mockResolvedValue(order as EcommerceOrder);
  await store.dispatch(resumeBasket());
  const question = store.getState().shoppingCart.modal;
  expect(question?.title).toBe('Tu pedido no se ha pagado');
  // From here the order counts as paid, as if another window had settled it while the question was
  // open. The callback has to ask again instead of relying on the earlier answer.
  orderOf.mockResolvedValue({ ...order, payment_status: 'paid' } as EcommerceOrder);
  question?.callback?.();
  // A fixed wait, because the test also has to show that no new basket appears, and there is no
  // state to poll for that.
  await new Promise(resolve => setTimeout(resolve, 50));
  expect(store.getState().shoppingCart.modal?.title).toBe('Este pedido ya está pagado');
  expect(basket().basketId).toBeUndefined();
  await store.dispatch(deleteDataBasket(left));
});

it('dishes that come back late don’t take the place of an order that was begun meanwhile', async () => {
  const { baskets, basket, store, open, add } = phoneOf({});
  await open('1001');
  await add('300');
  let answer = () => {};
  // The promise runs its function at once, so `answer` is already the real release when the order
  // is asked for below.
  const held = new Promise<undefined>(resolve => (answer = () => resolve(undefined)));
  // With a lifetime of 0 seconds the guest's basket has run out by the next refresh. The setting
  // goes back to 60 before a new basket is begun, which would run out as well.
  await backend.call('/control/settings', 'PATCH', { guestBasketSeconds: 0 });
  expect(await store.dispatch(refreshBasket())).toBeUndefined();
  await backend.call('/control/settings', 'PATCH', { guestBasketSeconds: 60 });
  const asked = jest.spyOn(baskets, 'orderOf').mockReturnValue(held);
  store.getState().shoppingCart.modal?.callback?.();
  expect(asked).toHaveBeenCalled();

  await open('1002');
  await add('301');
  const begun = basket();
  answer();
  await new Promise(resolve => setTimeout(resolve, 200));
  // The whole basket state is compared, so the late dishes may neither replace the new lines nor
  // join them: they belong to restaurant 1001, and this order to 1002.
  expect(basket()).toEqual(begun);
  expect(store.getState().deliveryTakeaway.restaurantId).toBe('1002');
});

it('dishes that come back join what was begun in the same place', async () => {
  const { basket, store, open, add } = phoneOf({});
  await open('1001');
  await add('300');
  await backend.call('/control/settings', 'PATCH', { guestBasketSeconds: 0 });
  expect(await store.dispatch(refreshBasket())).toBeUndefined();
  await backend.call('/control/settings', 'PATCH', { guestBasketSeconds: 60 });
  // Taken before the next dish is added, so the callback can still be called whatever becomes of
  // the modal in the state.
  const { modal } = store.getState().shoppingCart;
  await add('301');
  modal?.callback?.();
  while (basket().productList.length < 2) await new Promise(setImmediate);
  // The dish of the new basket stays first and the returning one is added behind it.
  expect(basket().productList).toMatchObject([{ product_id: '301' }, { product_id: '300' }]);
  await store.dispatch(deleteDataBasket());
});

it('a basket that ends in one window leaves that of another one to the next start', async () => {
  const first = phoneOf({});
  await first.open('1001');
  await first.add('300');
  const other = phoneOf({});
  await other.store.dispatch(resumeBasket());
  await other.store.dispatch(deleteDataBasket());
  await other.open('1002');
  await other.add('301');
  // The first window learns that its basket is gone. The phone by now keeps the id of the other
  // window's basket, and forgetContext with a different id leaves the kept context untouched.
  expect(await first.store.dispatch(refreshBasket())).toBeUndefined();

  const next = phoneOf({});
  await next.store.dispatch(resumeBasket());
  expect(next.basket()).toMatchObject({ shop: { restaurantId: '1002' }, productList: [{}] });
  await next.store.dispatch(deleteDataBasket());
});

it('starts anew when the basket has run out', async () => {
  const phone = phoneOf();
  await phone.open('1001');
  await phone.add('300');
  const lost = phone.basket().basketId;
  await backend.call('/control/settings', 'PATCH', { guestBasketSeconds: 0 });
  await phone.add('301');
  // Dish 301 is given up together with the lost basket: it is neither left among the changes nor
  // carried over, so the next basket holds just 302.
  expect(phone.basket()).toMatchObject({ basketId: undefined, productList: [], changes: [] });
  await backend.call('/control/settings', 'PATCH', { guestBasketSeconds: 60 });
  await phone.add('302', 3);
  expect(phone.basket().productList).toMatchObject([{ product_id: '302', quantity: 3 }]);
  expect(phone.basket().basketId).not.toBe(lost);
});
