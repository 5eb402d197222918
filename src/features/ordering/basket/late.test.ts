/*
 * Checks that back-end answers which arrive after people have moved on leave the order, the
 * further calls and the phone's storage alone. A test builds a phone on which chosen back-end
 * calls are held, starts a thunk, changes the situation and only then lets the held calls go. The
 * helper that runs pending work stands between these steps, because the thunks are started without
 * being awaited. The last two tests look at the other side: deletion and opening of baskets wait
 * for each other, and both still have to happen.
 */
import { clock } from '@/core/clock';
import { FlowType } from '@/core/ordering/flowType';
import { BASKET_KEYS, forgetMember, KEY_ECOMMERCE_DATA, load } from '@/core/storage';
import type { RootState } from '@/core/store';
import { openBasket } from '@/testing/basket';
import { signIn, signOut, storeIn } from '@/testing/renderScreen';
import { changeTheme } from '@/theme';

import { getStoreThunk, openStore } from '../store/slice';
import { keepContext } from './context';
import { isBasketPending } from './changeBasket';
import { clearSesionCart, deleteDataBasket, getRestaurant, resumeBasket } from './life';
import { addProductToBasketThunk } from './operations';

// Jest lifts this above the imports, so the modules under test already load with a network that
// reports a connection.
jest.mock('@/platform/network', () => ({ isConnected: async () => true }));

/**
 * Lies between the 11:00 and 16:00 that horarioSf below gives for all seven days.
 */
const noon = '2030-05-01T12:00:00+02:00';
beforeEach(() => clock.setForTests(noon));
afterEach(async () => {
  clock.setForTests();
  await forgetMember();
});

const ana = { numeroSocio: 1, email: 'ana@example.com' };
const eva = { numeroSocio: 2, email: 'eva@example.com' };
const home = {
  formatted_address: 'Sol, 1',
  address_components: [],
  geometry: { lat: 40, lng: -3 },
};
const days = ['L', 'M', 'X', 'J', 'V', 'S', 'D'];
const horarioSf = days.map(diaSemana => ({
  tipoDia: '4',
  diaSemana,
  horaInicio: '11:00',
  horaFin: '16:00',
}));
/**
 * Both restaurants have marca '10', so going from this one to ruzafa changes the restaurant but
 * not the brand; turnToPellini changes the brand.
 */
const centro = { centroCostosSap: '1001', nombre: 'Kiro Centro', marca: '10', horarioSf };
const ruzafa = { centroCostosSap: '1003', nombre: 'Kiro Ruzafa', marca: '10' };
const menuOf = (id: string) => ({ items: { [id]: { id } } });
const basketAt = (store: string, basket_id = 'b1') => ({
  basket_id,
  c_ard_idStore: store,
  product_items: [{ item_id: 'i1', product_id: 'p1', quantity: 1 }],
  shipments: [{ shipping_method: { id: 'pickup' } }],
});

type Answers = Record<string, (...given: never[]) => unknown>;

/** A phone whose back ends note each call; those to `held` wait until they are let go. */
function phoneOf(held: string | string[], situation: Parameters<typeof storeIn>[0] = {}) {
  const calls: string[] = [];
  const waiting: (() => void)[] = [];
  const service = (answers: Answers) =>
    Object.fromEntries(
      Object.entries(answers).map(([name, answer]) => [
        name,
        async (...given: never[]) => {
          // Noted before any waiting, so a held call already shows in `calls` while its answer is
          // outstanding. The answer itself is worked out only after the release.
          calls.push(name);
          if ([held].flat().includes(name))
            await new Promise<void>(resolve => waiting.push(resolve));
          return answer(...given);
        },
      ]),
    ) as never;
  const store = storeIn({
    ...situation,
    services: {
      restaurants: service({
        getRestaurants: () => ({ data: [centro], total: 1 }),
        getRestaurantById: () => centro,
      }),
      storeMenus: service({ getMenuByStoreId: menuOf }),
      cms: service({ getCmsData: () => [] }),
      commerceCustomers: service({
        signInCustomer: () => ({ customerId: 'c1', customerNo: '1' }),
      }),
      baskets: service({
        getCustomerBaskets: () => [{ basket: basketAt('3001', 'left'), brand: 'PL' }],
        getBasket: () => basketAt('1001'),
        createBasket: () => basketAt('1001'),
        addProductToBasket: () => basketAt('1001'),
        addShippingAddress: () => undefined,
        deleteBasket: () => undefined,
      }),
    },
  });
  return {
    store,
    calls,
    // Lets go what is waiting now and empties the list. A call that is held as a result of this
    // release waits for the next `answer()`, which is why a chain of two held calls needs two of
    // them.
    answer: async () => {
      waiting.splice(0).forEach(goOn => goOn());
      await settled();
    },
  };
}
/**
 * Five turns of the event loop, each of which lets queued promise callbacks run, carry a thunk on
 * to its next held call without waiting for real time.
 */
const settled = async () => {
  for (let turn = 0; turn < 5; turn += 1) await new Promise(setImmediate);
};

type Phone = ReturnType<typeof phoneOf>['store'];
/**
 * The cart is cleared before the sign-in, so the new member doesn't start with the last person's
 * basket in the state.
 */
const letIn = (member: typeof ana) => (store: Phone) => {
  store.dispatch(clearSesionCart());
  signIn(store, member);
};
const turnToRuzafa = (store: Phone) => {
  const menu = menuOf('1003');
  store.dispatch(openStore({ restaurantGU: ruzafa, flowType: FlowType.TAKE_AWAY, menu }));
};
const turnToPellini = (store: Phone) => void store.dispatch(changeTheme('Pellini'));

/** What is kept of an order, whichever way it is asked. */
const orderIn = ({ deliveryTakeaway, shoppingCart }: RootState) => {
  // Only these fields are compared before and after a late answer. A new part of the order has to
  // be added here, or a late change to it goes unnoticed.
  const { restaurantGU, restaurantId, menu, flowType, address } = deliveryTakeaway;
  const { data, modal } = shoppingCart;
  const { basketId, shop } = data;
  return { restaurantGU, restaurantId, menu, flowType, address, basketId, shop, modal };
};
/**
 * Empty values are dropped, so an empty list means that none of the keys holds anything.
 */
const keptOrder = async () =>
  (await Promise.all([...BASKET_KEYS, KEY_ECOMMERCE_DATA].map(key => load(key)))).filter(Boolean);

const delivery = { deliveryTakeaway: { flowType: FlowType.DELIVERY, address: home } };
const place = { latitud: 40, longitud: -3, marca: '10' };
const preview = [{ item_id: '', product_id: 'p1', quantity: 1 }];
const atCentro = {
  flowType: FlowType.DELIVERY,
  restaurantId: '1001',
  restaurantGU: centro,
  address: home,
  menu: menuOf('1001'),
};
const firstDish = () => {
  const product = [{ product_id: 'p1', quantity: 1 }];
  return addProductToBasketThunk({ product, preview, shop: atCentro });
};

/**
 * `ask` starts the work, `held` names the call that must be outstanding when `moveOn` runs, and
 * the other fields go to storeIn as the phone's situation.
 */
interface Case {
  member?: typeof ana;
  state?: object;
  ask: (store: Phone) => unknown;
  held: string;
  moveOn: (store: Phone) => void;
}
const search = { state: delivery, ask: (store: Phone) => store.dispatch(getStoreThunk(place)) };
/**
 * The open basket knows its restaurant by id alone, without details or menu, so getRestaurant has
 * something to ask for.
 */
const slowRestaurant = {
  state: openBasket('b1', { shop: { flowType: FlowType.TAKE_AWAY, restaurantId: '1001' } }),
  ask: (store: Phone) => store.dispatch(getRestaurant()),
};
const left = { ask: (store: Phone) => store.dispatch(resumeBasket()) };
const dish = { ask: (store: Phone) => store.dispatch(firstDish()) };

it.each<[string, Case]>([
  ['who delivers, another restaurant', { ...search, held: 'getRestaurants', moveOn: turnToRuzafa }],
  ['who delivers, another brand', { ...search, held: 'getRestaurants', moveOn: turnToPellini }],
  ['who delivers, nobody', { ...search, member: ana, held: 'getRestaurants', moveOn: signOut }],
  [
    'a basket’s restaurant, another member',
    { ...slowRestaurant, member: ana, held: 'getRestaurantById', moveOn: letIn(eva) },
  ],
  ['what was left, nobody', { ...left, member: ana, held: 'getCustomerBaskets', moveOn: signOut }],
  [
    'what was left, another member',
    { ...left, member: ana, held: 'getCustomerBaskets', moveOn: letIn(eva) },
  ],
  ['a first dish, nobody', { ...dish, member: ana, held: 'createBasket', moveOn: signOut }],
  [
    'a first dish, another member',
    { ...dish, member: ana, held: 'createBasket', moveOn: letIn(eva) },
  ],
  ['a guest’s first dish, a member', { ...dish, held: 'createBasket', moveOn: letIn(ana) }],
])(
  'a late answer changes nothing: asked for %s',
  async (_, { ask, held, moveOn, ...situation }) => {
    const { store, calls, answer } = phoneOf(held, situation);
    void ask(store);
    await settled();
    // Guards the test itself: if the thunk never got as far as this call, no answer would be late
    // and the comparison below would prove nothing.
    expect(calls).toContain(held);
    moveOn(store);
    await settled();
    // Taken after `moveOn` has settled, so its own effects count as the starting point. `calls` is
    // copied because the phone keeps adding to the same array, which would otherwise be compared
    // with itself.
    const before = { order: orderIn(store.getState()), calls: [...calls] };
    await answer();
    expect({ order: orderIn(store.getState()), calls }).toEqual(before);
    expect(await keptOrder()).toEqual([]);
  },
);

it('a guest’s left basket is not the member’s who signs in while it is read', async () => {
  // ON_CREATE equals the clock's time, so isLapsed counts 0 minutes against a guest's 29 and the
  // basket is still young enough to be read.
  await keepContext({
    BASKET_ID: 'b1',
    BISSNESS_LINE: 'Kiro',
    RESTAURANT: '1001',
    FLOW_TYPE: FlowType.TAKE_AWAY,
    ON_CREATE: noon,
  });
  const { store, calls, answer } = phoneOf('getBasket');
  const before = orderIn(store.getState());
  void store.dispatch(resumeBasket());
  await settled();
  letIn(ana)(store);
  await answer();
  expect(orderIn(store.getState())).toEqual(before);
  // The guest's basket was read, but nothing was asked on the strength of it, such as its
  // restaurant or menu.
  expect(calls).toEqual(['getBasket']);
});

it('the next member is asked about their own basket, without waiting for the last one’s', async () => {
  const { store, calls, answer } = phoneOf('getCustomerBaskets', { member: ana });
  void store.dispatch(resumeBasket());
  await settled();
  signOut(store);
  letIn(eva)(store);
  void store.dispatch(resumeBasket());
  await settled();
  // The first member's call is still held here, so a second one shows that the new request neither
  // joins it nor queues behind it.
  expect(calls.filter(name => name === 'getCustomerBaskets')).toHaveLength(2);
  await answer();
  expect(store.getState().shoppingCart.modal?.title).toBe('Tienes productos en el carrito');
  // The question is about this member's basket, so it has to go when they sign out.
  signOut(store);
  expect(store.getState().shoppingCart.modal).toBeUndefined();
});

it('a basket that is given up while the first dish opens it goes once it is there', async () => {
  const { store, calls, answer } = phoneOf('createBasket');
  void store.dispatch(firstDish());
  await settled();
  expect(isBasketPending(store.getState())).toBe(true);
  const goOn = jest.fn();
  // There is no basket id to pass yet: the service hasn't answered createBasket. The deletion has
  // to wait for its turn and then find out which basket to delete.
  void store.dispatch(deleteDataBasket(undefined, goOn));
  await settled();
  expect(goOn).not.toHaveBeenCalled();
  await answer();
  // The dish that was under way is still sent first, as the deletion doesn't cut into a running
  // turn.
  expect(calls.slice(-2)).toEqual(['addProductToBasket', 'deleteBasket']);
  expect(goOn).toHaveBeenCalledTimes(1);
  expect(isBasketPending(store.getState())).toBe(false);
  expect(await keptOrder()).toEqual([]);
});

it('a dish that is chosen while the last basket is being deleted opens the next one', async () => {
  const { store, calls, answer } = phoneOf(['deleteBasket', 'createBasket'], { member: ana });
  // This round only sets up the last basket: its createBasket is held too and needs its own
  // release.
  void store.dispatch(firstDish());
  await settled();
  await answer();
  void store.dispatch(deleteDataBasket());
  await settled();
  void store.dispatch(firstDish());
  // First the deletion, then the new basket.
  await answer();
  await answer();
  expect(calls.at(-1)).toBe('addProductToBasket');
  // createBasket answers 'b1' both times, so the id can't tell the new basket from the deleted
  // one. The product list and the final call above show that the second dish went in.
  expect(store.getState().shoppingCart.data).toMatchObject({
    basketId: 'b1',
    productList: [{ product_id: 'p1' }],
    shop: { restaurantId: '1001' },
  });
  // Clearing up after the deleted basket must not take away what the phone keeps of the next one.
  expect(await load('BASKET_ID')).toBe('b1');
});
