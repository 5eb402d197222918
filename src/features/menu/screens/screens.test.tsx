/*
 * Renders both menu screens on a prepared store and drives them as people would, by labels, roles
 * and texts. The fixtures at the top build one small menu, a burger and a dessert in two
 * categories, held either for the brand or for a restaurant. Service calls mostly never answer, so
 * what is on screen comes from the prepared state; the tests that need answers bring their own
 * services.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';

import { registerNeighbours } from '@/Components/neighbours';
import { navigate, navigationRef } from '@/core/navigation';
import { renderScreen } from '@/testing/renderScreen';

import { menuRequest } from '../channels';
import type { MenuData, MenuModifier, MenuProduct, MenuUnit } from '../model';
import { getServicesMenuThunk, refreshMenuThunk } from '../slice';
import { useMenuFiltersNew } from '../useMenuFiltersNew';
import { Menu } from './Menu';
import { MenuSubcategorie } from './MenuSubcategorie';

registerNeighbours({ useMenuFiltersNew });
// Searching and other delayed steps move on only when a test advances the clock.
beforeEach(() => jest.useFakeTimers());

const es = (text: string) => ({ es: text });
const dish = (name: string, more: Partial<MenuProduct> = {}): MenuProduct => ({
  IdProducto: name,
  DesProducto: es(name),
  DesCorta: es(name),
  ...more,
});
const option = (name: string, more: Partial<MenuModifier> = {}): MenuModifier => ({
  IdCalificativo: name,
  IdGrupo: '1',
  DesCalificativo: es(name),
  DesGrupo: es('Salsas'),
  ...more,
});

/**
 * Nivel 1 makes this a component, and its Calificadores are the options one step further down.
 */
const chips = option('Patatas', {
  Nivel: 1,
  TipoCalificativo: 'C',
  PrecioVigente: '0.50',
  Calificadores: [option('Mostaza', { Canal: 0, TipoCalificativo: 'E', PrecioVigente: '0.50' })],
});
/**
 * Three cases in one group: a component to show, a component for channel 1 only, and an option
 * without Nivel.
 */
const burger = dish('Hamburguesa', {
  PrecioVigente: '12.50',
  productModifiers: {
    1: [chips, option('A domicilio', { Nivel: 1, Canal: 1 }), option('Kétchup')],
  },
});

const menuOf = (restaurant?: MenuUnit): MenuData => ({
  brand: 'KR',
  restaurant,
  menus: [],
  categories: [
    { 1: { category: 'Principales', products: [burger], subgroups: [] } },
    { 2: { category: 'Postres', products: [dish('Piña asada')], subgroups: [] } },
  ],
});

/**
 * The two codes belong together: codigoPos is IdTienda "101" with "UNI0" in front.
 */
const centro: MenuUnit = { nombre: 'Kiro Centro', IdTienda: '101', codigoPos: 'UNI0101' };
const requestFor = (restaurant?: MenuUnit) =>
  menuRequest({ brand: 'KR', brandId: '10', restaurant: restaurant?.codigoPos });
/**
 * Never settles, so a request that a screen sends stays under way and cannot replace the prepared
 * menu.
 */
const awaited = () => new Promise<never>(() => undefined);
const unanswered = {
  getCategories: awaited,
  getGroups: awaited,
  getProducts: awaited,
  getMenus: awaited,
  findStores: awaited,
};
/**
 * Params given by a test win over those derived from the held restaurant, so the address and the
 * held menu can differ. With neither, the screen shows the brand's carta.
 */
const openMenu = (restaurant?: MenuUnit, params?: { line: string; restaurant: string }) =>
  renderScreen(<Menu />, {
    route: 'MENU',
    params: params ?? (restaurant && { line: 'KR', restaurant: restaurant.codigoPos }),
    state: {
      menus: { data: menuOf(restaurant), request: requestFor(restaurant), selectedId: '1' },
    },
    services: { menus: unanswered },
  });
const button = (name: string | RegExp) => screen.getByRole('button', { name });
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

it('shows the picked category, and searches all of them', async () => {
  await openMenu();
  expect(button('Hamburguesa, 12,50 €')).toBeOnTheScreen();
  expect(screen.queryByText('Piña asada')).toBeNull();

  const box = screen.getByLabelText('¿Qué te apetece hoy?');
  // Typed without the tilde, and for a dish outside the picked category 1, yet it has to be found.
  fireEvent.changeText(box, 'pina');
  expect(screen.queryByText('Piña asada')).toBeNull();
  wait(800);
  expect(button('Piña asada')).toBeOnTheScreen();
  expect(screen.queryByText('Hamburguesa')).toBeNull();

  fireEvent.changeText(box, 'sushi');
  wait(800);
  // A second act instead of one longer wait: React renders in between, so timers started by that
  // render can run out here.
  wait(600);
  expect(screen.getByText(/No hemos encontrado ese plato/)).toBeOnTheScreen();

  // A category that is picked while people still type wins.
  fireEvent.changeText(box, 'pina');
  // Pressed before the 800 ms are over; the wait that follows would reveal a search for "pina"
  // that still took effect.
  fireEvent.press(button('Principales'));
  wait(800);
  expect(box.props.value).toBe('');
  expect(button(/^Hamburguesa/)).toBeOnTheScreen();
});

it('opens a dish, what it is made of, and the options of that', async () => {
  await openMenu(centro);
  expect(screen.getByText('Kiro Centro')).toBeOnTheScreen();
  // The panel for reading a code belongs to the brand's menu only.
  expect(screen.queryByText('Leer QR de la carta')).toBeNull();

  fireEvent.press(button(/^Hamburguesa/));
  expect(screen.getByRole('heading', { name: 'Hamburguesa' })).toBeOnTheScreen();
  // Parts that are only delivered, and options beside parts, are left out.
  expect(screen.queryByText('A domicilio')).toBeNull();
  expect(screen.queryByText('Kétchup')).toBeNull();

  fireEvent.press(button('Patatas'));
  expect(screen.getByText('+0,50 €')).toBeOnTheScreen();
  // This restaurant has an IdTienda, so detailOf is told that the menu is a restaurant's.
  expect(screen.queryByTestId('disclaimer')).toBeNull();
});

it('says of a brand’s own menu that restaurants differ', async () => {
  await openMenu();
  fireEvent.press(button(/^Hamburguesa/));
  expect(within(screen.getByTestId('disclaimer')).getByText(/puede variar/)).toBeOnTheScreen();
});

it('offers another try when there is no menu', async () => {
  await renderScreen(<Menu />, {
    route: 'MENU',
    state: {
      menus: { error: { code: 'ERROR', message: '' }, request: { brand: 'KR' } as never },
    },
    services: { menus: unanswered },
  });
  // There is an error and no data, so the list is empty and shows the failure card.
  expect(screen.getByText(/Parece que algo salió mal/)).toBeOnTheScreen();
  fireEvent.press(button('Volver a intentar'));
  // The repeated request gets no answer, which keeps the loader on screen.
  expect(screen.getByRole('progressbar')).toBeOnTheScreen();
});

it('says of a kept menu that it could not be read anew, until another try gets through', async () => {
  const request = requestFor();
  const none = async () => [];
  // Only the first call fails; the later ones answer with an empty list. So the refresh breaks and
  // the retry succeeds.
  const getGroups = jest.fn(none).mockRejectedValueOnce(new Error('down'));
  const { store } = await renderScreen(<Menu />, {
    route: 'MENU',
    state: { menus: { data: menuOf(), request } },
    services: { menus: { getCategories: none, getGroups, getProducts: none, getMenus: none } },
  });
  const notice = () => screen.queryByText(/No hemos podido actualizar la carta/);
  expect(notice()).toBeNull();
  // The thunk's promise is returned to act, so the failure has reached the store before the
  // checks.
  await act(() => store.dispatch(refreshMenuThunk({ request, readOn: '' })));
  expect(notice()).toBeOnTheScreen();
  expect(button(/^Hamburguesa/)).toBeOnTheScreen();

  fireEvent.press(button('Volver a intentar'));
  // The async variant also lets promises settle between timers, which the chain of service answers
  // needs.
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(notice()).toBeNull();
  // The new answer holds no dishes, so the burger's absence shows that the kept menu was really
  // replaced.
  expect(screen.queryByText('Hamburguesa')).toBeNull();
});

it('lists what a dish is offered as', async () => {
  // The same shape that filterByProductLevel returns, with a single component.
  const data = { upLevelGroup: [chips], downLevelGroup: [], menuItems: [] };
  await renderScreen(<MenuSubcategorie />, {
    route: 'SUBCATEGORIE',
    params: {
      subComponents: [{ id: '1', name: 'Para picar', prev: 'Platos combinad', data }],
      showQRReader: true,
    },
  });
  // Exactly 15 characters, the longest title that is not cut.
  expect(screen.getByText('Platos combinad')).toBeOnTheScreen();
  fireEvent.press(button(/^Patatas/));
  // Once in the list and once in the opened details.
  expect(screen.getAllByText('0,50 €')).toHaveLength(2);
  // Without a description its name stands in: in the list, as the heading, and below it.
  expect(screen.getAllByText('Patatas')).toHaveLength(3);
});

it.each([
  ['the brand’s', undefined],
  ['another restaurant’s', centro],
])('shows no menu but its own restaurant’s: %s is held', async (_whose, held) => {
  // The address names line PL, while the held menu is KR's in both cases.
  const page = await openMenu(held, { line: 'PL', restaurant: 'UNI0301' });
  const asked = () => page.store.getState().menus.request;
  expect(screen.queryByText('Hamburguesa')).toBeNull();
  expect(screen.queryByText('Kiro Centro')).toBeNull();
  // The params hold no brandId; 70 has to be derived from the line.
  expect(asked()).toMatchObject({ brand: 'PL', brandId: '70', restaurant: 'UNI0301' });
  // Nor once another one's is asked for beside it.
  await act(async () => void page.store.dispatch(getServicesMenuThunk(requestFor(centro))));
  // The request for the other restaurant must not be the one that remains.
  expect(asked()).toMatchObject({ brand: 'PL', restaurant: 'UNI0301' });
});

it('shows the brand’s menu again after a restaurant’s that was seen on the way', async () => {
  const page = await openMenu();
  await act(async () => navigate('RESTAURANTS'));
  // Here void keeps act from waiting for the thunk, whose services never answer.
  await act(async () => void page.store.dispatch(getServicesMenuThunk(requestFor(centro))));
  // Coming back gives the carta focus again, and that is when it leaves the restaurant's menu.
  await act(async () => navigationRef.goBack());
  expect(page.store.getState().menus.request).toMatchObject({ brand: 'KR', restaurant: undefined });
});
