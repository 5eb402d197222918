/*
 * Tests the search screen as people use it: by its texts and buttons, with location, network and
 * services replaced by fakes. The first tests follow the search itself, through failures,
 * permission for the position and a change of purpose. The last group follows an order to take
 * away and records the calls to the services, to prove what happens to an existing basket and in
 * which order.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { AppState, Linking } from 'react-native';

import { ModalShoppingCart } from '@/Components/Organisms/Modal';
import { config } from '@/core/config';
import { navigate } from '@/core/navigation';
import { FlowType } from '@/core/ordering/flowType';
import { useShoppingCart } from '@/features/ordering';
import type { Position } from '@/platform/location';
import { openBasket } from '@/testing/basket';
import { renderScreen } from '@/testing/renderScreen';

import type { RestaurantRecord } from '../record';
import { SearchScreen } from '.';

// Jest lifts these calls above the imports and lets their factories use outer variables only if
// the names begin with "mock". The functions read them when called, so a test can change the
// answer midway.
jest.mock('@/platform/location', () => ({
  location: {
    isAllowed: async () => mockAllowed,
    requestPermission: async () => mockAllowed,
    position: async () => mockPlace,
  },
}));
jest.mock('@/platform/network', () => ({ isConnected: async () => true }));
/**
 * Shared by all the tests here: one that changes these values sets them back at its end.
 */
let mockAllowed = true;
let mockPlace: Position | undefined;
// Screen views of a development build.
beforeEach(() => jest.spyOn(console, 'log').mockImplementation());

/**
 * One entry for each of the seven letters, from 00:00 to 23:59, so the clock needs no fake for a
 * restaurant to be open.
 */
const allDay = [...'LMXJVSD'].map(diaSemana => ({
  tipoDia: '5',
  diaSemana,
  horaInicio: '00:00',
  horaFin: '23:59',
}));
const centro: RestaurantRecord = {
  centroCostosSap: '1001',
  nombre: 'Kiro Centro',
  app: true,
  horarioSf: allDay,
};
/**
 * Without hours it counts as closed to those who order, which makes its card the disabled one.
 */
const norte = { ...centro, centroCostosSap: '1002', nombre: 'Kiro Norte', horarioSf: undefined };
const found = async () => ({ data: [centro, norte], total: 2 });

/**
 * Cards are found by a pattern, because their accessible name holds more than the restaurant's
 * name.
 */
const press = (name: string | RegExp) => userEvent.press(screen.getByRole('button', { name }));

/**
 * Draws the basket's modal next to the screen, so that tests can answer the question it asks.
 */
function Finder() {
  const { modalShoppingCart, isOpenModal, onCloseModal } = useShoppingCart(
    'modalShoppingCart',
    'isOpenModal',
  );
  return (
    <>
      <SearchScreen />
      {modalShoppingCart && (
        <ModalShoppingCart {...{ modalShoppingCart, isOpenModal, onCloseModal }} />
      )}
    </>
  );
}

it('offers another try after a failed search', async () => {
  // Only the first search fails; the retry and whatever follows it succeed.
  const getRestaurants = jest
    .fn()
    .mockRejectedValueOnce(new Error('down'))
    .mockImplementation(found);
  await renderScreen(<Finder />, {
    route: 'RESTAURANTS',
    params: { mapList: 'list' },
    services: { restaurants: { getRestaurants } },
  });
  expect(screen.getByText('No hemos podido buscar restaurantes.')).toBeOnTheScreen();
  await press('Volver a intentar');
  expect(await screen.findByText('Encontramos 2 restaurantes')).toBeOnTheScreen();
});

it('asks once for a refused position, unless that has been asked already', async () => {
  // Refuses both the check and the request for permission.
  mockAllowed = false;
  const services = { restaurants: { getRestaurants: found } };
  await renderScreen(<Finder />, { route: 'RESTAURANTS', services });
  expect(screen.getByText('Encontramos 2 restaurantes')).toBeOnTheScreen();
  await press('No, gracias');
  expect(screen.queryByText('Compartir ubicación')).toBeNull();
  // The second half needs a screen that has not asked yet, so the first one has to go.
  screen.unmount();

  const params = { validatedPermissions: true };
  await renderScreen(<Finder />, { route: 'RESTAURANTS', params, services });
  expect(screen.queryByText('Compartir ubicación')).toBeNull();
  mockAllowed = true;
});

it('looks around once people have allowed it in the settings', async () => {
  mockAllowed = false;
  // Replaced so that the test opens no real settings.
  jest.spyOn(Linking, 'openSettings').mockResolvedValue();
  // Keeps the listener that the screen registers, for the test to call later.
  const returned = jest.spyOn(AppState, 'addEventListener');
  const getRestaurants = jest.fn(found);
  const services = { restaurants: { getRestaurants } };
  await renderScreen(<Finder />, { route: 'RESTAURANTS', services });
  await press('Compartir ubicación');
  mockAllowed = true;
  mockPlace = { lat: 40.4, lon: -3.7 };
  // Stands for the return from the settings: the listener last registered hears that the app is
  // active. Permission and place are changed before, since the screen reads them in answer to
  // this.
  await act(async () => returned.mock.lastCall![1]('active'));
  expect(getRestaurants).toHaveBeenLastCalledWith(
    expect.objectContaining({ latitud: 40.4, longitud: -3.7 }),
    expect.anything(),
  );
  mockPlace = undefined;
});

it('looks for what people turn to while it is open', async () => {
  const getRestaurants = jest.fn(found);
  const services = { restaurants: { getRestaurants } };
  await renderScreen(<Finder />, { route: 'RESTAURANTS', params: { mapList: 'list' }, services });
  // Take away comes first, so that the second round proves its service is removed again and not
  // merely absent.
  for (const [takesAway, servicios] of [
    [true, [config('TAKE_AWAY_SERVICE')]],
    [false, []],
  ] as const) {
    // The route is open already, so this changes its parameters and mounts no new screen.
    await act(async () => navigate('RESTAURANTS', { takesAway }));
    const asked = expect.objectContaining({ servicios });
    expect(getRestaurants).toHaveBeenLastCalledWith(asked, expect.anything());
  }
});

describe('to take away', () => {
  const shopOf = (restaurantGU: RestaurantRecord) => ({
    flowType: FlowType.TAKE_AWAY,
    restaurantId: restaurantGU.centroCostosSap,
    restaurantGU,
  });
  // Renders the list for take away, with basket "b1" from `basketOf` if one is given. `calls`
  // gathers menu requests and deletions in one array, so that their order can be compared.
  const setUp = async (basketOf?: RestaurantRecord) => {
    const calls: string[] = [];
    // Notes the call, then answers with an empty menu.
    const getMenuByStoreId = jest.fn(async (id: string) => (calls.push(`menu ${id}`), {}));
    const view = await renderScreen(<Finder />, {
      route: 'RESTAURANTS',
      params: { mapList: 'list', takesAway: true },
      state: openBasket(basketOf && 'b1', basketOf && { shop: shopOf(basketOf) }),
      services: {
        restaurants: { getRestaurants: found },
        storeMenus: { getMenuByStoreId },
        cms: { getCmsData: async () => [] },
        baskets: { deleteBasket: async (_caller, id) => void calls.push(`delete ${id}`) },
      },
    });
    return { ...view, calls, getMenuByStoreId };
  };

  it('opens the order with the restaurant that is open, and only the details of another', async () => {
    const { route, calls } = await setUp();
    expect(screen.getByRole('button', { name: /Kiro Norte, Fuera de horario/ })).toBeDisabled();
    await press(/Kiro Centro/);
    await waitFor(() => expect(route()?.name).toBe('ORDER_SCREEN'));
    expect(route()?.params).toEqual({ restaurant: centro });
    // A single menu request and no deletion, as there was no basket.
    expect(calls).toEqual(['menu 1001']);
  });

  it('asks before the basket of another restaurant goes', async () => {
    const { route, calls, store } = await setUp(norte);
    await press(/Kiro Centro/);
    fireEvent.press(screen.getByText('No, cancelar'));
    // Refusing must leave everything alone: not even the menu is asked for.
    expect(calls).toEqual([]);
    await press(/Kiro Centro/);
    fireEvent.press(screen.getByText('Si, confirmar'));
    await waitFor(() => expect(route()?.name).toBe('ORDER_SCREEN'));
    // The order matters: the old basket goes only after the new menu has been had.
    expect(calls).toEqual(['menu 1001', 'delete b1']);
    expect(store.getState().deliveryTakeaway.restaurantGU).toEqual(centro);
  });

  it('keeps a restaurant and its own menu when people turn away from another one', async () => {
    const { calls, store, getMenuByStoreId } = await setUp(norte);
    // A placeholder until the promise below puts its `resolve` here, which lets the test choose
    // when the menu arrives.
    let answer = (_: object) => undefined as void;
    // Takes the place of the noting function for one call, so "menu 1001" is not in `calls`, and
    // an empty array at the end means that no basket was deleted.
    getMenuByStoreId.mockReturnValueOnce(new Promise(resolve => (answer = resolve)));
    const before = store.getState().deliveryTakeaway;
    await press(/Kiro Centro/);
    await act(async () => fireEvent.press(screen.getByText('Si, confirmar')));
    // People leave while the menu is still on its way; its late arrival must change nothing.
    act(() => navigate('HOME'));
    await act(async () => answer({ items: {} }));
    expect(store.getState().deliveryTakeaway).toEqual(before);
    expect(calls).toEqual([]);
  });

  it('keeps the basket, and says so, when the new menu can not be had', async () => {
    const { route, calls, store, getMenuByStoreId } = await setUp(norte);
    // This answer also bypasses the noting function, so the empty `calls` below speaks of
    // deletions alone.
    getMenuByStoreId.mockRejectedValueOnce(new Error('down'));
    await press(/Kiro Centro/);
    await act(async () => fireEvent.press(screen.getByText('Si, confirmar')));
    expect(await screen.findByText('Ha ocurrido un error')).toBeOnTheScreen();
    expect([route()?.name, calls]).toEqual(['RESTAURANTS', []]);
    expect(store.getState().shoppingCart.data.basketId).toBe('b1');
  });
});
