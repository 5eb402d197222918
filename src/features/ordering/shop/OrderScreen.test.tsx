import { act, screen, userEvent } from '@testing-library/react-native';

import { navigate, SCREEN_NAMES } from '@/core/navigation';
import { FlowType } from '@/core/ordering/flowType';
import { renderScreen } from '@/testing/renderScreen';

import { openStore, setAddress, setFlowType } from '../store/slice';
import { OrderScreen } from './OrderScreen';

jest.mock('@/platform/network', () => ({ isConnected: async () => true }));

it('says that a restaurant sells nothing, not that a search found nothing', async () => {
  await renderScreen(<OrderScreen />, {
    route: 'ORDER_SCREEN',
    state: { deliveryTakeaway: { flowType: FlowType.TAKE_AWAY, menu: { items: {} } } },
  });
  expect(screen.getByText(/no tiene productos disponibles/)).toBeOnTheScreen();
  expect(screen.queryByPlaceholderText('Buscar un plato')).toBeNull();
});

it('sells what it was opened for to people who have looked at another service meanwhile', async () => {
  const { store } = await renderScreen(<OrderScreen />, {
    route: 'ORDER_SCREEN',
    state: { deliveryTakeaway: { menuService: FlowType.TAKE_AWAY, menu: { items: {} } } },
  });
  await act(async () => navigate('DELIVERY_ADDRESS'));
  const geometry = { lat: 40, lng: -3 };
  act(() => {
    store.dispatch(setFlowType(FlowType.DELIVERY));
    store.dispatch(setAddress({ formatted_address: 'Sol, 1', address_components: [], geometry }));
  });
  await act(async () => navigate(SCREEN_NAMES.GO_BACK));
  expect(screen.getByText('Revisa el restaurante que has escogido')).toBeOnTheScreen();
});

it('a dish that is open goes with its restaurant, and so does what was chosen of it', async () => {
  const title = { translations: { es: 'Alitas' } };
  const root = { id: 'root', root: true, entities: { 0: { id: '100', type: 'ITEM' } } };
  const menu = {
    items: { 100: { id: '100', title, price: 500 } },
    menus: { carta: { categories: { root } } },
  };
  const shop = { flowType: FlowType.TAKE_AWAY, menu };
  const { store } = await renderScreen(<OrderScreen />, {
    route: 'ORDER_SCREEN',
    state: { deliveryTakeaway: { restaurantId: '1001', menuService: FlowType.TAKE_AWAY, menu } },
  });
  const openDish = () => userEvent.press(screen.getByRole('button', { name: /Alitas/ }));
  await openDish();
  await userEvent.press(screen.getByRole('button', { name: 'Añadir uno' }));
  act(() => void store.dispatch(openStore({ ...shop, restaurantGU: { centroCostosSap: '1003' } })));
  expect(screen.queryByRole('button', { name: 'Añadir uno' })).toBeNull();
  await openDish();
  expect(store.getState().preOrder).toMatchObject({ product_id: '100', quantity: 1 });
});
