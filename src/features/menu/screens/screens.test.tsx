import { act, fireEvent, screen, within } from '@testing-library/react-native';

import { registerNeighbours } from '@/Components/neighbours';
import { renderScreen } from '@/testing/renderScreen';

import type { MenuData, MenuModifier, MenuProduct, MenuUnit } from '../model';
import { useMenuFiltersNew } from '../useMenuFiltersNew';
import { Menu } from './Menu';
import { MenuSubcategorie } from './MenuSubcategorie';

registerNeighbours({ useMenuFiltersNew });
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

const chips = option('Patatas', {
  Nivel: 1,
  TipoCalificativo: 'C',
  PrecioVigente: '0.50',
  Calificadores: [option('Mostaza', { Canal: 0, TipoCalificativo: 'E', PrecioVigente: '0.50' })],
});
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

const openMenu = (restaurant?: MenuUnit) =>
  renderScreen(<Menu />, {
    route: 'MENU',
    state: { menus: { data: menuOf(restaurant), selectedId: '1' } },
  });
const button = (name: string | RegExp) => screen.getByRole('button', { name });
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

it('shows the picked category, and searches all of them', async () => {
  await openMenu();
  expect(button('Hamburguesa, 12,50 €')).toBeOnTheScreen();
  expect(screen.queryByText('Piña asada')).toBeNull();

  const box = screen.getByLabelText('¿Qué te apetece hoy?');
  fireEvent.changeText(box, 'pina');
  expect(screen.queryByText('Piña asada')).toBeNull();
  wait(800);
  expect(button('Piña asada')).toBeOnTheScreen();
  expect(screen.queryByText('Hamburguesa')).toBeNull();

  fireEvent.changeText(box, 'sushi');
  wait(800);
  wait(600);
  expect(screen.getByText(/No hemos encontrado ese plato/)).toBeOnTheScreen();

  // A category that is picked while people still type wins.
  fireEvent.changeText(box, 'pina');
  fireEvent.press(button('Principales'));
  wait(800);
  expect(box.props.value).toBe('');
  expect(button(/^Hamburguesa/)).toBeOnTheScreen();
});

it('opens a dish, what it is made of, and the options of that', async () => {
  await openMenu({ nombre: 'Kiro Centro', IdTienda: '101' });
  expect(screen.getByText('Kiro Centro')).toBeOnTheScreen();
  expect(screen.queryByText('Leer QR de la carta')).toBeNull();

  fireEvent.press(button(/^Hamburguesa/));
  expect(screen.getByRole('heading', { name: 'Hamburguesa' })).toBeOnTheScreen();
  // Parts that are only delivered, and options beside parts, are left out.
  expect(screen.queryByText('A domicilio')).toBeNull();
  expect(screen.queryByText('Kétchup')).toBeNull();

  fireEvent.press(button('Patatas'));
  expect(screen.getByText('+0,50 €')).toBeOnTheScreen();
  expect(screen.queryByTestId('disclaimer')).toBeNull();
});

it('says of a brand’s own menu that restaurants differ', async () => {
  await openMenu();
  fireEvent.press(button(/^Hamburguesa/));
  expect(within(screen.getByTestId('disclaimer')).getByText(/puede variar/)).toBeOnTheScreen();
});

it('offers another try when there is no menu', async () => {
  const getGroups = jest.fn(() => new Promise<never>(() => undefined));
  await renderScreen(<Menu />, {
    route: 'MENU',
    state: {
      menus: { error: { code: 'ERROR', message: '' }, request: { brand: 'KR' } as never },
    },
    services: { menus: { getGroups } },
  });
  expect(screen.getByText(/Parece que algo salió mal/)).toBeOnTheScreen();
  fireEvent.press(button('Volver a intentar'));
  expect(screen.getByRole('progressbar')).toBeOnTheScreen();
});

it('lists what a dish is offered as', async () => {
  const data = { upLevelGroup: [chips], downLevelGroup: [], menuItems: [] };
  await renderScreen(<MenuSubcategorie />, {
    route: 'SUBCATEGORIE',
    params: {
      subComponents: [{ id: '1', name: 'Para picar', prev: 'Platos combinad', data }],
      showQRReader: true,
    },
  });
  expect(screen.getByText('Platos combinad')).toBeOnTheScreen();
  fireEvent.press(button(/^Patatas/));
  expect(screen.getAllByText('0,50 €')).toHaveLength(2);
  // Without a description its name stands in: in the list, as the heading, and below it.
  expect(screen.getAllByText('Patatas')).toHaveLength(3);
});
