/*
 * Opens the restaurant's detail screen with faked services and checks what it shows, what its
 * buttons do and when it asks for a menu. Tests vary the answer of getRestaurantById: at once,
 * late, failed, empty or sparse. They then look at the screen, the route and the store. The last
 * group follows one menu slot in the store that several restaurants compete for.
 */
import { act, screen, userEvent } from '@testing-library/react-native';

import { registerNeighbours } from '@/Components/neighbours';
import { DayType } from '@/core/openingHours';
import { navigate, navigationRef } from '@/core/navigation';
import { getServicesMenuThunk, menuRequest } from '@/features/menu';
import { useTAD } from '@/features/ordering';
import { changeTheme } from '@/theme';
import { load } from '@/core/storage';
import { openBasket } from '@/testing/basket';
import { renderScreen } from '@/testing/renderScreen';

import type { RestaurantRecord } from '../record';
import { DetailsScreen } from './DetailsScreen';

// Has to happen before the first render, as shared components get useTAD through this
// registration.
beforeAll(() => registerNeighbours({ useTAD }));

/**
 * Has no business line and no codigoPos, so no menu belongs to it. The tests about menus add both.
 */
const centro: RestaurantRecord = {
  centroCostosSap: '1001',
  nombre: 'Kiro Centro',
  marca: '10',
  latitud: 40.42,
  longitud: -3.7,
  direccionUbicacion: 'Calle Mayor 1',
  codigoPostal: '28013',
  localidad: 'Madrid',
  telefono: '910000001',
  codReserva: 'kiro-centro',
  serviciosPorUnidad: [{ servicio: '20', idTipoServicio: 'Informacionales' }],
};
/**
 * Spreading the string gives one entry per letter, seven in all, so the restaurant is open on
 * whichever weekday the test runs.
 */
const allDay = [...'LMXJVSD'].map(diaSemana => ({
  diaSemana,
  tipoDia: DayType.takeAway,
  horaInicio: '00:00',
  horaFin: '23:59',
}));
/**
 * The id '20' matches the servicio in centro, which is how 'Reservas' gets its name on the screen.
 */
const getServices = async () => [
  { Id: 'a', Name: 'Reservas', OMN_ServiceId__c: '20', OMN_ServiceType__c: '0' },
];

const getProducts = jest.fn(async () => []);
// The mock is shared by the whole file; without this, calls from an earlier test would count in
// the one that expects none.
beforeEach(() => getProducts.mockClear());

type Params = { distance?: number; prevroute?: 'ORDER_SCREEN'; takesAway?: boolean };
/**
 * The route asks for id 1001 whatever record comes back. The result gives access to the current
 * route and the store.
 */
const open = (getRestaurantById: (id: string) => Promise<RestaurantRecord>, params?: Params) =>
  renderScreen(<DetailsScreen />, {
    route: 'RESTAURANT_DETAIL',
    params: { id: '1001', ...params },
    services: { restaurants: { getRestaurantById, getServices }, menus: { getProducts } },
  });
const button = (name: string) => screen.getByRole('button', { name });

it('tells all about a restaurant', async () => {
  // The distance comes from the route, as centro has none: 3.456 is rounded and written the
  // Spanish way, as 3,46 km.
  const page = await open(async () => centro, { distance: 3.456 });
  expect(screen.getByText('Calle Mayor 1, 28013 - Madrid')).toBeOnTheScreen();
  expect(screen.getByText('3,46 km')).toBeOnTheScreen();
  expect(screen.getByText('910 00 00 01')).toBeOnTheScreen();
  await userEvent.press(button('Servicios'));
  expect(screen.getByText('Reservas')).toBeOnTheScreen();
  expect(await load('restaurantName')).toBe('Kiro Centro');

  await userEvent.press(button('Reservar'));
  expect(page.route()?.name).toBe('RESERVATION_BOTTOM_SHEET');
  // The empty reservationCode marks a new booking with nothing to replace. The slug comes from
  // codReserva.
  expect(page.store.getState().reservation.restaurantData).toEqual({
    id: '1001',
    slug: 'kiro-centro',
    name: 'Kiro Centro',
    reservationCode: '',
    phone: '910 00 00 01',
    address: 'Calle Mayor 1',
    brandId: '10',
  });
});

it('says when the restaurant can’t be loaded, and tries again', async () => {
  // Fails once and then succeeds, so the restaurant can appear only through the second attempt.
  await open(jest.fn().mockRejectedValueOnce(new Error('down')).mockResolvedValue(centro));
  await userEvent.press(button('Volver a intentar'));
  expect(await screen.findByText('Kiro Centro')).toBeOnTheScreen();
});

it('waits for its restaurant, and shows no empty answer', async () => {
  // Replaced by the real resolve when the screen asks. Until then the promise stays open, which
  // keeps the loading sign in view.
  let answer = (_: RestaurantRecord) => {};
  await open(() => new Promise(resolve => (answer = resolve)));
  expect(screen.getByLabelText('Cargando')).toBeOnTheScreen();
  // An answer without any fields is treated like a failure and offers another attempt, not a blank
  // page.
  await act(async () => answer({}));
  expect(button('Volver a intentar')).toBeOnTheScreen();
});

it('offers nothing that a sparse record can’t bear out', async () => {
  // Every gap has its effect: '-' rules out booking, the missing brand disables the menu, and
  // without coordinates there are no directions.
  await open(async () => ({ centroCostosSap: '1001', nombre: 'Kiro Norte', codReserva: '-' }));
  expect(button('Reservar')).toBeDisabled();
  expect(button('Consultar la carta')).toBeDisabled();
  expect(screen.queryByText('¿Cómo llegar?')).toBeNull();
  await userEvent.press(button('Horarios'));
  expect(screen.getByText('No conocemos su horario.')).toBeOnTheScreen();
});

it.each([
  [undefined, true],
  ['ORDER_SCREEN' as const, false],
])('to take away, coming from %s, it can be ordered from: %s', async (prevroute, canOrder) => {
  // The route alone makes the difference in the order button; booking is offered in neither case.
  const params = { prevroute, takesAway: !prevroute };
  await open(async () => ({ ...centro, horarioSf: allDay }), params);
  expect(screen.getByText('Abierto hasta las 23:59 h')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Reservar' })).toBeNull();
  expect(screen.queryAllByRole('button', { name: 'Realizar pedido' })).toHaveLength(
    canOrder ? 1 : 0,
  );
});

// The basket is already open, and the screen shows restaurant 1002. Ordering must not move on or
// drop the basket before people have agreed.
it('asks before an order here costs people their basket of another restaurant', async () => {
  const page = await renderScreen(<DetailsScreen />, {
    route: 'RESTAURANT_DETAIL',
    params: { id: '1002', takesAway: true },
    state: openBasket('b1'),
    services: {
      restaurants: {
        // Answers with the id it is asked for, so the record is that of 1002 and not of centro.
        getRestaurantById: async id => ({ ...centro, centroCostosSap: id, horarioSf: allDay }),
        getServices,
      },
    },
  });
  await userEvent.press(button('Realizar pedido'));
  expect(page.route()?.name).toBe('RESTAURANT_DETAIL');
  // The question is held in the cart's state, so the test looks for it there.
  expect(page.store.getState().shoppingCart.modal?.title).toBe('Cambiar restaurante');
});

it('closes when the brand changes', async () => {
  const page = await open(async () => centro);
  // The restaurant belongs to the former brand, so the screen gives way to HOME.
  await act(async () => void page.store.dispatch(changeTheme('Pellini')));
  expect(page.route()?.name).toBe('HOME');
});

describe('its menu', () => {
  // With a business line and a codigoPos the screen has a menu to ask for.
  const withMenu = { ...centro, lineaDeNegocio: 'KR', codigoPos: 'UNI0101' };
  // The request of another restaurant, UNI0301, which takes over the slot in the store.
  const request = menuRequest({ brand: 'PL', brandId: '70', restaurant: 'UNI0301' });

  it('isn’t asked for once people have gone on to another one’s', async () => {
    let answer = (_: RestaurantRecord) => {};
    const page = await open(() => new Promise(resolve => (answer = resolve)));
    // People leave before the restaurant has been answered. The late answer then reaches a screen
    // that is no longer in front, and must not start a request from there.
    await act(async () => navigate('MENU'));
    await act(async () => answer(withMenu));
    expect(getProducts).not.toHaveBeenCalled();
    expect(page.store.getState().menus.request).toBeUndefined();
  });

  it('is asked for again when another one’s has taken its place meanwhile', async () => {
    const page = await open(async () => withMenu);
    // Tells whose menu the store holds or awaits at the moment.
    const asked = () => page.store.getState().menus.request?.restaurant;
    expect(asked()).toBe('UNI0101');
    await act(async () => navigate('MENU'));
    await act(async () => void page.store.dispatch(getServicesMenuThunk(request)));
    expect(asked()).toBe('UNI0301');
    // Coming back is what triggers the new request: the slot holds UNI0301 by then, and has to
    // return to UNI0101.
    await act(async () => navigationRef.goBack());
    expect(asked()).toBe('UNI0101');
  });
});
