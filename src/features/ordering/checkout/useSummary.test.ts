import { waitFor } from '@testing-library/react-native';

import { FlowType } from '@/core/ordering/flowType';
import { openBasket } from '@/testing/basket';
import { renderHookIn } from '@/testing/renderScreen';

import type { StoreMenu } from '../store/service';
import { useSummary } from './useSummary';

jest.mock('@/platform/network', () => ({ isConnected: async () => true }));

const later = <T>(value: T) => new Promise<T>(resolve => setTimeout(resolve, 50, value));

it.each([
  ['of another restaurant', 'past', true],
  ['that has not been read yet', 'past', false],
  ['of the same restaurant for the other service', 'now', true],
])('who leaves an order %s finds the menu of their basket', async (_, place, isRead) => {
  const getMenuByStoreId = jest.fn(async (id: string): Promise<StoreMenu> => ({
    restaurant: { id },
  }));
  const order = {
    order_no: '1',
    c_ard_idStore: place,
    shipments: [{ shipping_method: { id: '001' } }],
  };
  const { store, unmount } = renderHookIn(() => useSummary(order), {
    state: {
      ...openBasket('b1', { orderEcommerce: { basket_id: 'b1', c_ard_idStore: 'now' } }),
      deliveryTakeaway: { flowType: FlowType.TAKE_AWAY },
    },
    services: {
      restaurants: {
        getRestaurantById: async (id, signal) => {
          if (id === place && !isRead) await later(undefined);
          if (signal?.aborted) throw new Error('canceled');
          return { centroCostosSap: id };
        },
      },
      storeMenus: { getMenuByStoreId },
    },
  });
  const held = () => store.getState().deliveryTakeaway;
  if (isRead) await waitFor(() => expect(held().menu?.restaurant?.id).toBe(place));
  unmount();
  await later(undefined);
  await waitFor(() => expect(held().menu?.restaurant?.id).toBe('now'));
  expect(held().restaurantGU?.centroCostosSap).toBe('now');
  expect(getMenuByStoreId.mock.lastCall?.slice(0, 2)).toEqual(['now', FlowType.TAKE_AWAY]);
});

it('shows what was asked for, whatever ids the answers name', async () => {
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
