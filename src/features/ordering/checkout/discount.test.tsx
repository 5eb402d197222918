/*
 * Checks that a coupon of a tenth is worked out anew whenever the basket changes after it was
 * chosen. Phones with their own stores talk to a real backend, whose next answers can be set and
 * whose requests can be read back. Each history applies the coupon, changes something, and then
 * pays twice over: once by way of the cart and once without it. The total shown, the order and the
 * lines of its record must agree, and no order may go out before that total is confirmed.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { registerNeighbours } from '@/Components/neighbours';
import { getCmsDataThunk } from '@/core/cms';
import { eurosToCents, formatEuros } from '@/core/money';
import type { Services } from '@/core/store';
import type { Coupon } from '@/features/club';
import { startRealBackend } from '@/testing/backend';
import { filledCheckout, phoneOf } from '@/testing/ordering';
import { renderScreen } from '@/testing/renderScreen';
import { changeTheme } from '@/theme';

import { deleteDiscountThunk, renewDiscountThunk } from '../basket/discount';
import { resumeBasket } from '../basket/life';
import { editProductQuantityThunk } from '../basket/operations';
import { choosePromo } from '../basket/promotion';
import { endPromoOutcome } from '../basket/slice';
import { useShoppingCart } from '../basket/useShoppingCart';
import { ShoppingCartScreen } from '../cart/ShoppingCartScreen';
import { PRICE_CHANGED } from './operations';
import { COUPON_REFUSED, COUPON_UNCHECKED, placeOrder } from './placeOrder';

jest.mock('@/platform/deviceId', () => ({ deviceId: async () => 'abc' }));
jest.mock('@/platform/network', () => ({ isConnected: async () => true }));
registerNeighbours({
  useShoppingCart: () => useShoppingCart('basketId', 'ispendingCart', 'errorUpdate'),
});

const [BURGER, JALAPENOS, WINGS, NACHOS, BAG] = ['100', '300', '302', '303', '32'];
/**
 * Prices of the options only; dishes have theirs from the menu. The keys become strings, so '901'
 * finds 901.
 */
const PRICES: Record<string, number> = { [BAG]: 0.1, 901: 1.8, 904: 3.9 };
const CHECK = '/pos/api/v1/payment/pedido/validar/cupon';
const REFUSED = 'Tu promoción no se ha podido aplicar';
const UNCHECKED = 'No hemos podido comprobar tu promoción';

/**
 * Can be used once and hasn't been, and has no last day. Histories spread it and change one of
 * these fields to make it expire or be used up.
 */
const tenth = {
  codPromocion: 'P5003',
  numeroDeCupon: '5003',
  nombrePromocion: '10% en todo',
  marca: 'multimarca',
  canal: 'Take-Away',
  vecesRedimible: 1,
  vecesRedimido: 0,
} as Coupon;
/**
 * Shared by all phones of Ana, so a test can change what the club answers after a phone was made.
 */
const getPromotions = jest.fn();
const ana = {
  member: {
    sub: '5d0a1c2e-0000-4000-8000-000000001001',
    email: 'ana@example.com',
    numeroSocio: 1001,
  },
  services: { promotions: { getPromotions } as unknown as Services['promotions'] },
};

let backend: Awaited<ReturnType<typeof startRealBackend>>;
beforeAll(async () => {
  backend = await startRealBackend();
});
beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation();
  getPromotions.mockReset().mockResolvedValue({ cupones: [tenth] });
  await backend.call('/control/reset', 'POST');
});
afterAll(() => backend.close());

const answer = (method: string, path: string, given: object) =>
  backend.call('/control/answers', 'POST', { method, path, ...given });
/**
 * Makes the call that takes off the old discount fail; the edit before it must already have gone
 * through.
 */
const loseRemoval = () => answer('DELETE', '/commerce/details/*', { status: 0 });
/**
 * The bodies of what was sent to exactly this path, in the order the backend lists them and only
 * since its last reset.
 */
async function sent<Body>(path: string) {
  const requests: { path: string; body: Body }[] = await (
    await backend.call('/control/requests')
  ).json();
  return requests.filter(request => request.path === path).map(({ body }) => body);
}

type Phone = ReturnType<typeof phoneOf>;

/**
 * The bag is always in, as the first option. An id without a price would lose the field, because
 * `JSON.stringify` leaves out `undefined`.
 */
const withOptions = (...ids: string[]) =>
  JSON.stringify([
    { groupId: 'G', items: [BAG, ...ids].map(id => ({ id, price: PRICES[id], quantity: 1 })) },
  ]);
const add = (phone: Phone, dish: string, units = 1) => phone.add(dish, units, withOptions());
const addBoth = async (phone: Phone) => {
  await add(phone, JALAPENOS);
  await add(phone, WINGS);
};
/** Changes the first line. */
async function edit({ store, basket }: Phone, quantity: number, ...options: string[]) {
  const { item_id: c_item_id, product_id } = basket().productList[0]!;
  // The options replace those of the line, so an edit that names none takes off what was there,
  // except for the bag.
  const line = { c_item_id, product_id, quantity, c_ard_qualifiers: withOptions(...options) };
  await store.dispatch(editProductQuantityThunk(line));
}
async function restart() {
  const phone = phoneOf(ana);
  await phone.store.dispatch(resumeBasket());
  return phone;
}

/** Ana's basket at Kiro Norte, with a tenth off what `fill` has put in. */
async function withCoupon(fill: (phone: Phone) => Promise<unknown> = one => add(one, BURGER, 2)) {
  const phone = phoneOf(ana);
  await phone.store.dispatch(getCmsDataThunk());
  await phone.open('1002');
  await fill(phone);
  // The coupon comes after the dishes, so that it is worked out for these lines and what follows
  // makes it out of date. The check below ensures that a history starts with just one discount.
  await choosePromo(phone.store.dispatch, tenth);
  expect(phone.basket().orderEcommerce?.order_price_adjustments).toHaveLength(1);
  return phone;
}

/** Confirms the total that the checkout shows. */
const pay = ({ store, basket }: Phone) =>
  store.dispatch(placeOrder({ ...filledCheckout, total: basket().price.order_total }));

/**
 * `Precio` is for one unit. `centsOf` doesn't multiply the options by the units of their dish, so
 * two burgers need a bag with `Unidades` 2 of its own. Whole cents keep the sum free of rounding
 * errors.
 */
type Article = { Precio: string; Unidades: number; ModificadoresArticulos?: Article[] };
const centsOf = (articles: Article[] = []): number =>
  articles.reduce(
    (sum, { Precio, Unidades, ModificadoresArticulos }) =>
      sum + eurosToCents(Number(Precio)) * Unidades + centsOf(ModificadoresArticulos),
    0,
  );

/** The checkout shows the sum, the one order is made at it, and the lines of its record add up to it. */
async function paysJust(phone: Phone, due: number) {
  expect(phone.basket().price.order_total).toBe(due);
  expect(await pay(phone)).toMatchObject({ order_total: due });
  // Counts since the test began, so it also shows that a try that was stopped before has made no
  // order.
  expect(await sent('/commerce/KR/order')).toHaveLength(1);
  const [record] = await sent<{ Pedido: { PedidoDetalle: Article[] } }>('/loyalty/orderTicket');
  // The discount has to be among the lines: two burgers would otherwise add up to 25,20 and not to
  // the 22,68 that is paid.
  expect(centsOf(record?.Pedido.PedidoDetalle)).toBe(eurosToCents(due));
}

async function stops(phone: Phone, code: string) {
  await expect(pay(phone)).rejects.toMatchObject({ code });
  // Nothing may have been ordered in the whole test so far, so this can't be used after an order
  // that went through.
  expect(await sent('/commerce/KR/order')).toEqual([]);
}

interface History {
  name: string;
  fill?: (phone: Phone) => Promise<unknown>;
  /** After the coupon. Gives the phone, where that is another one by then. */
  then: (phone: Phone) => Promise<Phone | void>;
  /**
   * What is to be paid in euros, with the tenth already off unless the coupon is lost.
   */
  due: number;
  /** The first try to find that out fails. */
  fails?: boolean;
  /**
   * The coupon doesn't hold any more, so `due` is the full price, such as 2 × 12,60 = 25,20.
   */
  comesOff?: boolean;
}

// Each dish comes with a bag of 0,10 €: a burger is 12,60 €, the jalapeños 7,60 €, the wings 9,30 €.
const histories: History[] = [
  // 2 × (12,60 + 3,90 + 1,80) = 36,60
  { name: 'options are added', then: phone => edit(phone, 2, '904', '901'), due: 32.94 },
  {
    name: 'options are taken off',
    // Starts at 36,60 with the options and ends at 2 × 12,60 = 25,20, of which a tenth is 2,52.
    fill: phone => phone.add(BURGER, 2, withOptions('904', '901')),
    then: phone => edit(phone, 2),
    due: 22.68,
  },
  {
    name: 'both dishes are added again, before a restart',
    fill: addBoth,
    // Two of each make 2 × (7,60 + 9,30) = 33,80, less 3,38. The restart gives another phone,
    // which `then` passes on.
    then: phone => addBoth(phone).then(restart),
    due: 30.42,
  },
  {
    name: 'both dishes are added again, before another brand’s menu',
    fill: addBoth,
    then: async phone => {
      await addBoth(phone);
      phone.store.dispatch(changeTheme('Pellini'));
      await phone.store.dispatch(resumeBasket());
      phone.store.getState().shoppingCart.modal?.callback?.();
      while (!phone.basket().shop?.menu) await new Promise(setImmediate);
    },
    due: 30.42,
  },
  // 16,90 + 10,60 = 27,50
  {
    name: 'a dish is added while the cart still tells of the coupon',
    fill: addBoth,
    // `void` drops the result, so that the history goes on with the same phone.
    then: async phone => void (await add(phone, NACHOS)),
    due: 24.75,
  },
  {
    name: 'one of three is taken out, and the discount’s removal is lost',
    // From three burgers to two: 25,20 less 2,52. The discount for three must not remain, though
    // taking it off fails at first.
    fill: phone => add(phone, BURGER, 3),
    then: async phone => {
      await edit(phone, 2);
      await loseRemoval();
    },
    fails: true,
    due: 22.68,
  },
  {
    name: 'a third is added, and the new discount is lost',
    // 3 × 12,60 = 37,80, less 3,78. The old discount is to be replaced, but the call that adds the
    // new one is lost.
    then: async phone => {
      await edit(phone, 3);
      await answer('POST', '/commerce/products/*', { status: 0 });
    },
    fails: true,
    due: 34.02,
  },
  {
    name: 'the coupon has expired',
    then: () => {
      getPromotions.mockResolvedValue({ cupones: [{ ...tenth, fechaHasta: '2020-01-01' }] });
      return restart();
    },
    comesOff: true,
    due: 25.2,
  },
  {
    name: 'the coupon was used for a bill, and the coupons can’t be read after a restart',
    // While the club can't be read, nobody knows that the coupon is used up. `recover` then tells
    // that it was redeemed once, which is as often as it may be.
    then: () => {
      getPromotions.mockRejectedValue(new Error('down'));
      return restart();
    },
    fails: true,
    comesOff: true,
    due: 25.2,
  },
  {
    name: 'the point of sale refuses the coupon',
    then: async () => {
      // The refusal is in the body: 409 means that the coupon itself was turned down, unlike the
      // 504 further below.
      const body = { error: 'Coupon already redeemed', statusCode: 409 };
      await answer('POST', CHECK, { body });
    },
    comesOff: true,
    due: 25.2,
  },
];

describe.each(histories)('$name', ({ fill, then, due, fails, comesOff }) => {
  // A history may end on another phone; without one, the first goes on.
  const happen = async () => {
    const phone = await withCoupon(fill);
    return (await then(phone)) ?? phone;
  };
  // Makes the club readable again. Where the coupon is lost, it comes back as redeemed once out of
  // once, so the second try can settle the matter.
  const recover = () =>
    getPromotions.mockResolvedValue({ cupones: [{ ...tenth, vecesRedimido: comesOff ? 1 : 0 }] });

  it('the cart shows what is due', async () => {
    const phone = await happen();
    // One that has just been chosen for these lines isn't asked about again so soon.
    if (comesOff) phone.store.dispatch(endPromoOutcome());
    await renderScreen(<ShoppingCartScreen />, { route: 'SHOPPING_CART', store: phone.store });
    const shown = (text: string) => screen.findAllByText(text, {}, { timeout: 10_000 });
    if (fails) {
      await shown(UNCHECKED);
      recover();
      // The club must answer again before this is pressed, or the retry would fail like the first
      // try.
      await userEvent.press(screen.getByText('Volver a intentar'));
    }
    await shown(comesOff ? REFUSED : 'Promoción aplicada');
    // The subtotal is the last amount.
    expect(screen.getAllByText(/€$/).at(-1)).toHaveTextContent(formatEuros(due));
    // The screen is still mounted and follows the store, so its updates while paying need `act`.
    await act(() => paysJust(phone, due));
  });

  it('an order that no cart has seen waits until what is due is confirmed', async () => {
    const phone = await happen();
    // The first try can't find out whether the coupon holds, and says so. It must not pass for a
    // refusal, nor for a price that has changed.
    if (fails) {
      await stops(phone, COUPON_UNCHECKED);
      recover();
    }
    // This try corrects the basket and stops, because the total that was confirmed is no longer
    // the right one. The next confirms the corrected total and goes through.
    await stops(phone, comesOff ? COUPON_REFUSED : PRICE_CHANGED);
    await paysJust(phone, due);
  });
});

// None of these answers says anything about the coupon itself. The order waits, the discount
// stays, and the next try pays 22,68.
it.each([
  ['fails', { status: 500 }],
  ['says that it is out of order', { body: { error: 'Timeout', statusCode: 504 } }],
  ['tells no order', { body: { Pedido: null } }],
])('a point of sale that %s has refused nothing', async (_, given) => {
  const phone = await withCoupon();
  await answer('POST', CHECK, given);
  await stops(phone, COUPON_UNCHECKED);
  await paysJust(phone, 22.68);
});

it('a dish that another phone adds at the last moment has its tenth off, too', async () => {
  const phone = await withCoupon();
  // Taken before the spy replaces it, and bound so that it keeps its `this`.
  const nameCard = phone.baskets.createPaymentInstrument.bind(phone.baskets);
  jest.spyOn(phone.baskets, 'createPaymentInstrument').mockImplementationOnce(async (...given) => {
    const [caller, basketId] = given;
    const burger = { product_id: BURGER, quantity: 1, c_ard_qualifiers: withOptions() };
    // Slips a third burger in while the order is already being made. The wrapper works once, so
    // the second try meets no further change: 3 × 12,60 less a tenth is 34,02.
    await phone.baskets.addProductToBasket(caller, basketId, [burger]);
    return nameCard(...given);
  });
  await stops(phone, PRICE_CHANGED);
  await paysJust(phone, 34.02);
});

it('an answer that comes when the order is made disturbs nobody', async () => {
  const phone = await withCoupon();
  await edit(phone, 3);
  await answer('POST', CHECK, { delayMs: 2000 });
  const late = phone.store.dispatch(renewDiscountThunk());
  // One check from choosing the coupon and one from this renewal. Waiting for the second makes
  // sure that the edit below comes while its answer is still on the way.
  await waitFor(async () => expect(await sent(CHECK)).toHaveLength(2));
  await edit(phone, 2);
  await paysJust(phone, 22.68);
  await late;
  // The late answer was meant for three burgers; by then two have been ordered, and it must not
  // open a message.
  expect(phone.store.getState().shoppingCart.modal).toBeUndefined();
});

it('an order that is made keeps its price, and its record has the order’s own discount', async () => {
  const phone = await withCoupon();
  // Two phones now share one basket. The first doesn't hear of the burger that the second adds,
  // and keeps its old total.
  const other = await restart();
  await other.open('1002');
  await add(other, BURGER);
  await stops(other, PRICE_CHANGED);
  // The order is made but its record fails, so the second phone reports an error although the
  // order exists.
  await answer('POST', '/loyalty/orderTicket', { status: 500 });
  await expect(pay(other)).rejects.toBeTruthy();

  const checks = (await sent(CHECK)).length;
  // The first phone still confirms the price of two burgers and is stopped; with 34,02 it can
  // finish the order that is already there.
  await expect(pay(phone)).rejects.toMatchObject({ code: PRICE_CHANGED });
  await phone.store.dispatch(placeOrder({ ...filledCheckout, total: 34.02 }));
  const records = await sent<{ Pedido: { PedidoDetalle: Article[] } }>('/loyalty/orderTicket');
  // The backend lists the failed record as well, hence two. Both must add up to the order's price.
  expect(records.map(({ Pedido }) => centsOf(Pedido.PedidoDetalle))).toEqual([3402, 3402]);
  // Once the order exists, the coupon isn't checked again, so the count stays what it was.
  expect(await sent(CHECK)).toHaveLength(checks);
});

// Four burgers are 50,40, less 5,04. Without the coupon three are due in full, 3 × 12,60 = 37,80.
it.each<[string, (phone: Phone) => Promise<unknown>, number]>([
  ['other lines', phone => edit(phone, 4), 45.36],
  [
    'a coupon that people have taken off',
    ({ store }) => store.dispatch(deleteDiscountThunk()),
    37.8,
  ],
])('a slow answer of the point of sale doesn’t count for %s', async (_, meanwhile, due) => {
  const phone = await withCoupon();
  await edit(phone, 3);
  await answer('POST', CHECK, { delayMs: 1000 });
  // Left running on purpose: what happens meanwhile has to fall between the question and its
  // answer, which takes a second.
  const renewal = phone.store.dispatch(renewDiscountThunk());
  await waitFor(async () => expect(await sent(CHECK)).toHaveLength(2));
  await meanwhile(phone);
  // Only after the old answer has come in can the total show that it was ignored.
  await renewal;
  await paysJust(phone, due);
});
