/*
 * Drives the hook that ends a basket through a clock set by hand, and reads the outcome from the
 * store. A member's basket must go as the date turns, a guest's by its age and only while the hook
 * is told that people are at home.
 */
import { act, waitFor } from '@testing-library/react-native';

import { clock } from '@/core/clock';
import { openBasket } from '@/testing/basket';
import { renderHookIn } from '@/testing/renderScreen';

import { useBasketEnd } from './useBasketEnd';

const ana = { numeroSocio: 1, email: 'ana@example.com' };
afterEach(() => clock.setForTests());

/** The time is looked at once a second. */
const at = async (time: string) => {
  clock.setForTests(time);
  // Real timers run here, so 1100 ms leaves room for at least one look at the new time.
  await act(async () => new Promise(resolve => setTimeout(resolve, 1100)));
};

it('a member’s basket ends with its day, wherever they are then', async () => {
  clock.setForTests('2026-12-17T23:59:00+01:00');
  // The deletion fails on purpose: the store must drop the basket all the same, and not ask again
  // a second later.
  const deleteBasket = jest.fn().mockRejectedValue(new Error('unreachable'));
  const { store } = renderHookIn(() => useBasketEnd(false), {
    member: ana,
    state: openBasket('b1', { onCreate: '2026-12-17T23:50:00+01:00' }),
    services: { baskets: { deleteBasket } },
  });
  expect(store.getState().shoppingCart.data.basketId).toBe('b1');
  await at('2026-12-18T00:00:00+01:00');
  await waitFor(() => expect(deleteBasket).toHaveBeenCalledWith(expect.anything(), 'b1'));
  await at('2026-12-18T00:00:01+01:00');
  expect(store.getState().shoppingCart.data.basketId).toBeUndefined();
  expect(deleteBasket).toHaveBeenCalledTimes(1);
});

it('a guest’s basket outlasts midnight, and ends after half an hour, at home', async () => {
  clock.setForTests('2026-12-18T00:10:00+01:00');
  const { store, rerender } = renderHookIn(useBasketEndAt, {
    state: openBasket('b1', {
      onCreate: '2026-12-17T23:50:00+01:00',
      productList: [{ item_id: 'i1', product_id: 'p1', quantity: 1 }],
    }),
  });
  await at('2026-12-18T00:18:59+01:00');
  place.isHome = false;
  rerender({});
  // Created at 23:50, the basket is 29 minutes old now, and stays only because `isHome` is false.
  await at('2026-12-18T00:19:00+01:00');
  expect(store.getState().shoppingCart.data.basketId).toBe('b1');
  place.isHome = true;
  rerender({});
  await waitFor(() =>
    expect(store.getState().shoppingCart).toMatchObject({
      data: { basketId: undefined },
      modal: { title: 'Tu carrito ya no está disponible' },
    }),
  );
});
/**
 * Test bodies run after the module has loaded, so they can use what stands below them.
 */
const place = { isHome: true };
const useBasketEndAt = () => useBasketEnd(place.isHome);
