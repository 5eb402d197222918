/*
 * Renders OrderScreen with a prepared store and checks what stays and what goes as the store
 * changes under it. The tests act through the buttons that people press, dispatch what other
 * screens would, and then read either the screen or preOrder in the store. The later tests share
 * one small menu with two dishes.
 */
import { act, screen, userEvent } from '@testing-library/react-native';

import { navigate, SCREEN_NAMES } from '@/core/navigation';
import { FlowType } from '@/core/ordering/flowType';
import { openBasket } from '@/testing/basket';
import { renderScreen } from '@/testing/renderScreen';

import { openStore, setAddress, setFlowType } from '../store/slice';
import { OrderScreen } from './OrderScreen';

// babel-jest lifts this call above the imports, so whatever they load already gets the stub that
// reports a connection.
jest.mock('@/platform/network', () => ({ isConnected: async () => true }));

// An empty items object makes Order pass nothingSold to the list and leave out the tools, which
// hold the search box.
it('says that a restaurant sells nothing, not that a search found nothing', async () => {
  await renderScreen(<OrderScreen />, {
    route: 'ORDER_SCREEN',
    state: { deliveryTakeaway: { flowType: FlowType.TAKE_AWAY, menu: { items: {} } } },
  });
  expect(screen.getByText(/no tiene productos disponibles/)).toBeOnTheScreen();
  expect(screen.queryByPlaceholderText('Buscar un plato')).toBeNull();
});

// The menu was opened for take-away, and the flow type turns to delivery while another screen is
// in front. The text about the restaurant, not the one about the address, has to be there on the
// way back.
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

const dish = (id: string, name: string) => ({
  id,
  title: { translations: { es: name } },
  price: 500,
});
/**
 * Entities are keyed by position and point by id into items. The category needs root: true, or
 * categoriesOf would leave it out of the opening list.
 */
const entities = { 0: { id: '100', type: 'ITEM' }, 1: { id: '101', type: 'ITEM' } };
const menu = {
  items: { 100: dish('100', 'Alitas'), 101: dish('101', 'Nachos') },
  menus: { carta: { categories: { root: { id: 'root', root: true, entities } } } },
};
const selling = { restaurantId: '1001', menuService: FlowType.TAKE_AWAY, menu };
/**
 * getByRole throws unless exactly one button matches, so each press also checks that its button is
 * there.
 */
const press = (name: string | RegExp) => userEvent.press(screen.getByRole('button', { name }));

// Opening store 1003 has to give Order another key and so mount it anew. The open dish disappears,
// and opening it again starts at 1, not at the 2 that 'Añadir uno' had reached.
it('a dish that is open goes with its restaurant, and so does what was chosen of it', async () => {
  const shop = { flowType: FlowType.TAKE_AWAY, menu };
  const { store } = await renderScreen(<OrderScreen />, {
    route: 'ORDER_SCREEN',
    state: { deliveryTakeaway: selling },
  });
  const openDish = () => press(/Alitas/);
  await openDish();
  await press('Añadir uno');
  act(() => void store.dispatch(openStore({ ...shop, restaurantGU: { centroCostosSap: '1003' } })));
  expect(screen.queryByRole('button', { name: 'Añadir uno' })).toBeNull();
  await openDish();
  expect(store.getState().preOrder).toMatchObject({ product_id: '100', quantity: 1 });
});

it('a dish stays open while the one before gets into the basket, or another is looked at', async () => {
  // A Promise runs its executor at once, so answer is the real resolver long before the test calls
  // it. Until then the basket request for Alitas stays pending.
  let answer = () => {};
  const added = new Promise<{ basket_id: string }>(
    resolve => (answer = () => resolve({ basket_id: 'b1' })),
  );
  const { store } = await renderScreen(<OrderScreen />, {
    route: 'ORDER_SCREEN',
    state: { deliveryTakeaway: selling, ...openBasket('b1') },
    services: { baskets: { addProductToBasket: () => added } },
  });
  await press(/Alitas/);
  await press(/^Agregar/);
  await press('Cerrar');
  await press(/Nachos/);
  await act(async () => answer());
  await press('Añadir uno');

  await act(async () => navigate('DELIVERY_ADDRESS'));
  act(() => void store.dispatch({ type: 'order/clearProduct' }));
  await act(async () => navigate(SCREEN_NAMES.GO_BACK));
  // Nachos starts at 1 and one press makes 2. That has to outlast both the late answer for Alitas
  // and the clearProduct sent while another screen was in front.
  expect(store.getState().preOrder).toMatchObject({ product_id: '101', quantity: 2 });
  expect(screen.getByRole('button', { name: /^Agregar/ })).toBeEnabled();
});
