/*
 * Tests the sheet for orders and bookings with position, network, geocoder and basket deletion
 * replaced by fakes. `open` renders it over a take-away basket, `press` taps a text and `route`
 * tells where navigation has ended. The cases cover a change of service, a deletion that fails, a
 * booking, a stored bill and choices made while the position is still unknown.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { ModalShoppingCart } from '@/Components/Organisms/Modal';
import { navigate, navigationRef, SCREEN_NAMES } from '@/core/navigation';
import { FlowType } from '@/core/ordering/flowType';
import { save } from '@/core/storage';
import { useShoppingCart } from '@/features/ordering';
import { GeocodingService, restaurantsSlice } from '@/features/restaurants';
import { isConnected } from '@/platform/network';
import { openBasket } from '@/testing/basket';
import { renderScreen } from '@/testing/renderScreen';

import { RestaurantMenu } from './RestaurantMenu';

// Jest lifts this call above the imports and lets the factory refer to mockPosition only because
// of the 'mock' prefix. The arrow function around it puts off the read until a position is asked
// for, by which time the constant below exists.
jest.mock('@/platform/location', () => ({
  location: {
    isAllowed: async () => true,
    requestPermission: async () => true,
    position: () => mockPosition(),
  },
}));
// A jest.fn, so that a single test can go offline for one call.
jest.mock('@/platform/network', () => ({ isConnected: jest.fn(async () => true) }));

/**
 * Positions in the app spell the longitude `lon`, the geocoder's answers `lng`; both fakes mean
 * the same point.
 */
const here = { lat: 40.4, lon: -3.7 };
const mockPosition = jest.fn(async () => here);

const mayor = {
  formatted_address: 'Calle Mayor, 1',
  address_components: [],
  geometry: { location: { lat: 40.4, lng: -3.7 } },
};
// Set again before each test, so whatever is looked up gives this one address.
beforeEach(() => void jest.spyOn(GeocodingService, 'get').mockResolvedValue([mayor]));

/**
 * The slice's own starting values, so that `open` has to name only the services that it changes.
 */
const noFilters = restaurantsSlice.getInitialState().filters;
const dismiss = jest.fn();

/**
 * The dialog stands beside the sheet because the tests have to press its confirmation.
 */
function Sheet() {
  const { modalShoppingCart, isOpenModal, onCloseModal } = useShoppingCart(
    'modalShoppingCart',
    'isOpenModal',
  );
  return (
    <>
      <RestaurantMenu visible dismiss={dismiss} footerHeight={70} isLoggedIn={false} />
      {modalShoppingCart && (
        <ModalShoppingCart {...{ modalShoppingCart, isOpenModal, onCloseModal }} />
      )}
    </>
  );
}

/** The sheet over a pending take-away basket. */
const open = (deleteBasket: () => Promise<void> = async () => undefined) =>
  renderScreen(<Sheet />, {
    state: {
      deliveryTakeaway: { flowType: FlowType.TAKE_AWAY },
      ...openBasket('b1'),
      restaurants: { filters: { ...noFilters, servicios: ['7', '3'] } },
    },
    services: { baskets: { deleteBasket } },
  });

const press = (name: string) => fireEvent.press(screen.getByText(name));
const route = () => navigationRef.getCurrentRoute();

describe('with a basket for take-away', () => {
  it('changes to delivery once the basket is gone', async () => {
    const { store } = await open();
    press('A domicilio');
    // Only the question has come up so far; the service must not change before the answer.
    expect(store.getState().deliveryTakeaway.flowType).toBe(FlowType.TAKE_AWAY);
    press('Si, confirmar');
    await waitFor(() => expect(route()?.name).toBe('NEW_ADDRESS'));
    expect(store.getState()).toMatchObject({
      deliveryTakeaway: { flowType: FlowType.DELIVERY },
      shoppingCart: { data: { basketId: undefined } },
    });
  });

  // Online, the error dialog shows and modalConnection stays false; offline it is the other way
  // round. Flow, basket and route stay as they were in both cases.
  it.each([
    ['its own dialog', true],
    ['only the connection’s, while offline', false],
  ])('keeps service and basket when the deletion fails, with %s', async (_which, online) => {
    // Holds for the next check only; after that the mock is online again.
    jest.mocked(isConnected).mockResolvedValueOnce(online);
    const { store } = await open(() => Promise.reject(new Error('unreachable')));
    press('A domicilio');
    press('Si, confirmar');
    // An empty act lets the rejected deletion run its course before the store is read.
    await act(async () => undefined);
    expect(store.getState()).toMatchObject({
      utils: { modalConnection: !online },
    });
    expect(!!screen.queryByText('Ha ocurrido un error')).toBe(online);
    expect(store.getState()).toMatchObject({
      deliveryTakeaway: { flowType: FlowType.TAKE_AWAY },
      shoppingCart: { data: { basketId: 'b1' } },
    });
    expect(route()?.name).toBe('HOME');
  });

  // No confirmation is pressed here: a booking leads on without touching the basket.
  it('books a table all the same, and keeps the basket’s service', async () => {
    const { store } = await open();
    press('Reservar');
    await waitFor(() => expect(route()?.name).toBe('RESTAURANTS'));
    expect(route()?.params).toBeUndefined();
    expect(store.getState().shoppingCart.data.shop?.flowType).toBe(FlowType.TAKE_AWAY);
    // Of the services '7' and '3' that `open` sets, the booking drops '7' and leaves the other.
    expect(store.getState().restaurants.filters.servicios).toEqual(['3']);
  });
});

it('opens the stored bill of its own restaurant', async () => {
  const ticket = { unit: 'u', ticket: 't', brand: 'KR', ceco: '0042' };
  // Saved before the render and stamped with the present moment, so that a fresh bill is there
  // when the sheet opens.
  await save('currentTicket', { ...ticket, createdOn: new Date().toISOString() });
  await open();
  // Gives the stored bill time to be read, since its row is pressed right after.
  await act(async () => undefined);
  press('Ror & Ar');
  await waitFor(() => expect(route()?.name).toBe('INFO_ORDER'));
  expect(route()?.params).toEqual({
    source: 'pay&go',
    unit: 'u',
    ticket: 't',
    brand: 'KR',
    ceco: '0042',
  });
});

describe('while the position is on its way', () => {
  // Leaves the sheet waiting for a position and returns the function that delivers it, so each
  // test chooses what happens in between.
  const start = async () => {
    let find = (_position: typeof here) => undefined as void;
    // Only the next request hangs on this promise; later ones get `here` at once from the default
    // mock.
    mockPosition.mockReturnValueOnce(new Promise(resolve => (find = resolve)));
    await renderScreen(<Sheet />);
    press('A recoger');
    await screen.findByLabelText('Cargando');
    return () => act(async () => find(here));
  };

  it('shows that the app is working, then leads on', async () => {
    const find = await start();
    await find();
    expect(route()?.name).toBe('RESTAURANTS');
    expect(screen.queryByLabelText('Cargando')).toBeNull();
  });

  it('leaves people on the screen that they have opened meanwhile', async () => {
    const find = await start();
    act(() => navigate(SCREEN_NAMES.ABOUT));
    // The position comes after the person has moved on, so it must not navigate any more.
    await find();
    expect(route()?.name).toBe('ABOUT');
  });

  it('follows only the last choice', async () => {
    const find = await start();
    press('A domicilio');
    await waitFor(() => expect(route()?.name).toBe('NEW_ADDRESS'));
    // The first choice gets its position last here. It must not replace NEW_ADDRESS, which belongs
    // to the later choice, with RESTAURANTS.
    await find();
    expect(route()?.name).toBe('NEW_ADDRESS');
  });
});
