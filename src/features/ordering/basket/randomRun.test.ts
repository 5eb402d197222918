/*
 * Puts the basket through a long run of overlapping additions, quantity changes and removals while
 * calls are delayed or lost, then compares the store with the back end. One seeded generator
 * drives both the choice of steps and the behaviour of the network. Once every change has settled,
 * the network is made steady and the basket read again, so any difference left is one that the app
 * did not make good.
 */
import { AxiosError } from 'axios';

import { FlowType } from '@/core/ordering/flowType';
import { delay } from '@/core/dates';
import { startRealBackend } from '@/testing/backend';
import { phoneOf } from '@/testing/ordering';

import { callerOf, EcommerceBasketService } from '../commerce';
import { refreshBasket } from './changeBasket';
import { basketLinesSelector, basketPriceSelector } from './lines';
import { deleteProductsBasketThunk, editProductQuantityThunk } from './operations';

jest.mock('@/platform/network', () => ({ isConnected: async () => true }));

let backend: Awaited<ReturnType<typeof startRealBackend>>;
beforeAll(async () => {
  backend = await startRealBackend();
});
afterAll(() => backend.close());

/** The same numbers for the same seed. */
function dice(seed: number) {
  // The seed must not be 0, which would roll 0 for ever. Seed 1 gives 48271 / 2147483647, about
  // 0.00002, then about 0.085. Rolls stay below 1, so `below(3)` yields 0 to 2 and an index never
  // passes the end of its list.
  let state = seed;
  const roll = () => {
    state = (state * 48271) % 2147483647;
    return state / 2147483647;
  };
  return {
    chance: (share: number) => roll() < share,
    below: (limit: number) => Math.floor(roll() * limit),
    // An empty list gives undefined in spite of the type; `change` relies on that.
    oneOf: <Item>(items: Item[]) => items[Math.floor(roll() * items.length)]!,
  };
}

/** A basket service over a bad network: calls are slow, get lost on the way, or on the way back. */
function shakyService({ chance, below }: ReturnType<typeof dice>) {
  const service = new EcommerceBasketService();
  const network = { isShaky: true };
  const travel = async () => {
    if (!network.isShaky) return;
    await delay(below(8));
    if (chance(0.12)) throw new AxiosError('Network Error', 'ERR_NETWORK');
  };
  service.client.interceptors.request.use(async request => (await travel(), request));
  // An answer lost here leaves the change made in the back end though the app sees a failure; a
  // request lost above never gets there.
  service.client.interceptors.response.use(async answer => (await travel(), answer));
  return { service, network };
}

const EXTRA = { groupId: 'G1', items: [{ id: '901', price: 1.8, type: 'E', quantity: 2 }] };
const PRODUCTS: { product_id: string; c_ard_qualifiers?: string }[] = [
  { product_id: '101' },
  { product_id: '304', c_ard_qualifiers: '[]' },
  { product_id: '100', c_ard_qualifiers: JSON.stringify([EXTRA]) },
];

// Another seed: SEED=17 npx jest randomRun
const seeds = process.env.SEED ? [Number(process.env.SEED)] : [1, 2, 3, 4, 5, 6];

it.each(seeds)('app and back end agree after a random run (seed %i)', async seed => {
  const random = dice(seed);
  const { service, network } = shakyService(random);
  const phone = phoneOf({ baskets: service, flowType: FlowType.DELIVERY });
  const { store } = phone;
  await phone.open('1001');
  const lines = () => basketLinesSelector(store.getState());

  const add = () => {
    const { product_id, c_ard_qualifiers } = random.oneOf(PRODUCTS);
    return phone.add(product_id, 1 + random.below(3), c_ard_qualifiers);
  };
  const change = () => {
    // Both thunks name a line by its `item_id`, so one without it can't be picked. With none to
    // pick, the step adds a dish instead.
    const line = random.oneOf(lines().filter(({ item_id }) => item_id));
    if (!line) return add();
    if (random.chance(0.3)) return store.dispatch(deleteProductsBasketThunk(line.item_id));
    const { item_id: c_item_id, product_id, c_ard_qualifiers } = line;
    const quantity = 1 + random.below(9);
    return store.dispatch(
      editProductQuantityThunk({ c_item_id, product_id, c_ard_qualifiers, quantity }),
    );
  };
  const changes = [];
  for (let step = 0; step < 80; step += 1) {
    // Not awaited, so that changes overlap. Where there is a line to change, about 30% of steps
    // add, 21% delete (0.7 × 0.3) and 49% set a quantity.
    changes.push(random.chance(0.3) ? add() : change());
    if (random.chance(0.6)) await delay(random.below(25));
  }
  await Promise.all(changes);
  // Only after all changes have settled: the refresh must neither get lost nor be overtaken by one
  // of them.
  network.isShaky = false;
  await store.dispatch(refreshBasket());

  const state = store.getState();
  const basket = await service.getBasket(callerOf(state), state.shoppingCart.data.basketId!);
  expect(state.shoppingCart.data.changes).toEqual([]);
  expect(lines()).toMatchObject(basket.product_items!);
  expect(lines()).toHaveLength(basket.product_items!.length);
  expect(basketPriceSelector(state)).toEqual({
    order_total: basket.order_total,
    product_sub_total: basket.product_sub_total,
    product_total: basket.product_total,
  });
});
