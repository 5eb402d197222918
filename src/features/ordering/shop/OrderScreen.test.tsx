import { act, screen } from '@testing-library/react-native';

import { navigate, SCREEN_NAMES } from '@/core/navigation';
import { FlowType } from '@/core/ordering/flowType';
import { renderScreen } from '@/testing/renderScreen';

import { setAddress, setFlowType } from '../store/slice';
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
