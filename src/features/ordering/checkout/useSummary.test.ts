/*
 * Runs `useSummary` with a prepared store and services. The first test checks that a past order's
 * restaurant and menu reach the hook's result without replacing those of the open basket. The
 * second checks that answers are shown even if they carry another id than the one asked for.
 */
import { waitFor } from '@testing-library/react-native';

import { FlowType } from '@/core/ordering/flowType';
import { openBasket } from '@/testing/basket';
import { renderHookIn } from '@/testing/renderScreen';

import type { StoreMenu } from '../store/service';
import { useSummary } from './useSummary';

jest.mock('@/platform/network', () => ({ isConnected: async () => true }));

it('who looks at an order keeps the restaurant and the menu of their basket', async () => {
  const deliveryTakeaway = {
    flowType: FlowType.TAKE_AWAY,
    restaurantId: 'now',
    restaurantGU: { centroCostosSap: 'now' },
    menu: { restaurant: { id: 'now' } },
  };
  // Without `shipments` the order counts as take-away, just like the basket, so only the ids
  // 'past' and 'now' tell the two apart.
  const order = { order_no: '1', c_ard_idStore: 'past' };
  const { store, result } = renderHookIn(() => useSummary(order), {
    state: { ...openBasket('b1'), deliveryTakeaway },
    services: {
      restaurants: { getRestaurantById: async id => ({ centroCostosSap: id }) },
      storeMenus: { getMenuByStoreId: async (id): Promise<StoreMenu> => ({ restaurant: { id } }) },
    },
  });
  const menu = { status: 'ok', data: { restaurant: { id: 'past' } } };
  await waitFor(() =>
    expect(result.current).toMatchObject({ restaurant: { centroCostosSap: 'past' }, menu }),
  );
  // Compared after both answers have come, since before that nothing could have overwritten the
  // basket's data.
  expect(store.getState().deliveryTakeaway).toMatchObject(deliveryTakeaway);
});

it('shows what was asked for, whatever ids the answers name', async () => {
  // The order asks for 'past' and the answer says '3021'; a check of one id against the other
  // would drop this menu.
  const menu: StoreMenu = { restaurant: { id: '3021' } };
  const { result } = renderHookIn(() => useSummary({ order_no: '1', c_ard_idStore: 'past' }), {
    services: {
      restaurants: { getRestaurantById: async id => ({ centroCostosSap: id }) },
      storeMenus: { getMenuByStoreId: async () => menu },
      payments: { getOrderDetails: async () => ({ Telefono: '600000000' }) },
    },
  });
  await waitFor(() => expect(result.current.menu).toEqual({ status: 'ok', data: menu }));
  expect(result.current.record?.Telefono).toBe('600000000');
});
