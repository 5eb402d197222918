import { screen } from '@testing-library/react-native';

import { FlowType } from '@/core/ordering/flowType';
import { renderScreen } from '@/testing/renderScreen';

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
