/*
 * Runs the menu slice in a real store against a made-up menu service, and follows a menu from
 * being asked for to being kept, refreshed, outdated or cleared. Menus that were put together are
 * remembered per store, so a test that needs the copy on the device first fills it with one store
 * and then opens a second. The clock is set by hand, because hours of sale and the age of kept
 * lists both depend on it. The last tests check needsMenu and the filter hook on states written
 * out by hand.
 */
import { act, waitFor } from '@testing-library/react-native';

import { clock } from '@/core/clock';
import { navigationRef } from '@/core/navigation';
import { storage } from '@/platform/storage';
import { renderHookIn, storeIn } from '@/testing/renderScreen';

import { clearMenuData } from './kept';
import type { MenuGroupRow } from './lists';
import type { MenuData, MenuRequest } from './model';
import { needsMenu } from './refresh';
import { categoriesSelector } from './selectors';
import type { MenusService } from './service';
import { clearMenu, getServicesMenuThunk, setFilterByQuery, setSelectedId } from './slice';
import { useMenuOfTheMoment } from './useMenuOfTheMoment';
import { useMenuFiltersNew } from './useMenuFiltersNew';

const channels = [0, 2];
/**
 * The brandId is '10' whatever the brand. Lists of a restaurant are read when both restaurant and
 * brandId are there, so leaving out the restaurant gives the brand's menu, without prices.
 */
const ask = (brand: string, restaurant?: string): MenuRequest => ({
  brand,
  restaurant,
  brandId: '10',
  groupsChannel: channels,
  productsChannel: channels,
  menuChannel: channels,
});

/**
 * Article and group share one id, so the category names tell which dishes are on show. The row
 * holds on each day of the week and for decades; HastaHora alone takes a dish off during the day.
 */
const row = (IdArticulo: string, HastaHora = '23:59:59'): MenuGroupRow => ({
  IdArticulo,
  IdGrupo: IdArticulo,
  GTipoPed: 0,
  Visible: '1',
  DiasSemana: '1111111',
  DeHora: '00:00:00',
  HastaHora,
  DeFecha: '01/01/2020',
  AFecha: '31/12/2099',
});

/** A menu service whose dishes each have a category of their own. */
const serving = (...groups: MenuGroupRow[]): Partial<MenusService> => ({
  getCategories: async () => groups.map(({ IdGrupo }) => ({ id: IdGrupo, name: IdGrupo })),
  getGroups: async () => groups,
  getProducts: async () => groups.map(({ IdArticulo }) => ({ IdProducto: IdArticulo, Canal: 0 })),
  getMenus: async () => [],
  findStores: async () => [{ centroCostosSap: '1', lineaDeNegocio: 'KR' }],
  // 'UNI0101' without its 'UNI0' is '101', which finds this row; its TarifaVenta 'T' then finds
  // the tariff below. 'UNI0102' becomes '102' and finds nothing.
  getRestaurants: async () => [{ IdTienda: '101', TarifaVenta: 'T' }],
  getPrices: async () => [{ IdTarifa: 'T', Articulos: [{ IdArticulo: 'soup', PVP: 6 }] }],
  // These fields are laid over the restaurant's row, so the unit has IdTienda from the one and
  // nombre from the other.
  getStore: async () => ({ codigoPos: 'UNI0101', nombre: 'Kiro Centro' }),
});
const down = async () => Promise.reject(new Error('down'));

/**
 * Each call makes a new store with no menu in memory. Passing {} gives a service that can't
 * answer, so whatever shows then comes from the device.
 */
const opened = (menus: Partial<MenusService>) => {
  const store = storeIn({ services: { menus } });
  const names = () =>
    categoriesSelector(store.getState())
      .flatMap(entry => Object.keys(entry))
      .join();
  return { store, names, state: () => store.getState().menus };
};

// 13:00 in Madrid, which is two hours ahead of UTC in April. The hours in the rows are Madrid
// time.
beforeEach(() => clock.setForTests('2024-04-03T11:00:00Z'));
afterEach(async () => {
  clock.setForTests();
  // The device's storage, and the record of what it holds, outlive a store and would leak into the
  // next test. Clearing waits its turn behind writes already queued, so a late one can't fill the
  // storage again.
  await clearMenuData();
});

/** Opens a menu once, so that it is kept. */
async function seen(request: MenuRequest, ...groups: MenuGroupRow[]) {
  const { store } = opened(serving(...groups));
  await store.dispatch(getServicesMenuThunk(request));
  // The thunk doesn't wait for the lists to be stored. The index of moments is saved after the
  // parts it names, so once it mentions KR the lists are there too.
  await waitFor(async () => expect(await storage.getItem('menu_data_update')).toMatch(/KR/));
}

it('follows the hours while it stays open, without a connection', async () => {
  const groups = [row('soup'), row('lunch', '16:59:59')];
  const { result, store, rerender } = renderHookIn(useMenuOfTheMoment, {
    services: { menus: serving(...groups) },
  });
  const names = () => categoriesSelector(store.getState()).flatMap(entry => Object.keys(entry));
  await act(() => store.dispatch(getServicesMenuThunk(ask('KR'))));
  expect(names()).toEqual(['soup', 'lunch']);
  await waitFor(async () => expect(await storage.getItem('menu_data_update')).toMatch(/KR/));

  // 17:00:01 in Madrid, two seconds after lunch ends; soup runs until midnight.
  clock.setForTests('2024-04-03T15:00:01Z');
  rerender({});
  await waitFor(() => expect(names()).toEqual(['soup']));
  expect(result.current).toBeUndefined();
});

it('shows a menu that was seen before at once, as it is at this hour, and refreshes it behind', async () => {
  await seen(ask('KR'), row('soup'), row('lunch', '16:00:00'), row('cake'));
  // 17:00 in Madrid. Lunch was kept but ended at 16:00, so it must be missing from the kept menu,
  // which shows that hours are worked out on opening and not when storing.
  clock.setForTests('2024-04-03T15:00:00Z');

  // Does nothing until the service is asked for groups, and from then on releases them. The
  // refresh hangs until the test calls it, so the first checks see the kept menu alone.
  let answer = () => undefined as void;
  const groups = [row('soup'), row('fish')];
  const { store, names, state } = opened({
    ...serving(...groups),
    // Has to come after the spread, which brings a getGroups that answers at once.
    getGroups: () => new Promise(resolve => (answer = () => resolve(groups))),
  });
  await store.dispatch(getServicesMenuThunk(ask('KR')));
  expect(names()).toBe('soup,cake');
  expect(state()).toMatchObject({ loading: false, selectedId: 'soup' });

  // Cake isn't in the fresh menu, so the choice must fall back to the first category, soup, while
  // the typed keyword survives the refresh.
  store.dispatch(setSelectedId('cake'));
  store.dispatch(setFilterByQuery({ keyword: 'sopa', loading: false }));
  answer();
  await waitFor(() => expect(names()).toBe('soup,fish'));
  expect(state()).toMatchObject({ selectedId: 'soup', queryFilter: { keyword: 'sopa' } });
});

it('puts a menu together, and stores its lists, only when they have changed', async () => {
  let groups = [row('soup')];
  const { store, names, state } = opened({
    ...serving(row('soup'), row('fish')),
    // Reads the variable at each call, so giving groups a new value further down changes what the
    // service answers.
    getGroups: async () => groups,
  });
  const open = () => store.dispatch(getServicesMenuThunk(ask('KR', 'UNI0101'))).unwrap();
  const first = await open();
  // The first write has to be over before the spy starts, or its calls would be counted with those
  // of the second opening.
  await waitFor(async () => expect(await storage.getItem('menu_data_update')).toMatch(/KR/));

  const write = jest.spyOn(storage, 'setItem').mockClear();
  clock.setForTests('2024-04-03T11:10:00Z');
  const second = await open();
  // Storing runs on unawaited, and a write that should not happen can't be waited for; the pause
  // gives it time to show up.
  await act(() => new Promise(resolve => setTimeout(resolve, 50)));
  // The second answer equals the first in content, so the earlier lists are used again and the
  // menu is copied with a new consultinOn. The categories are therefore the same object, not
  // merely equal.
  expect(second.categories).toBe(first.categories);
  expect(second.restaurant?.consultinOn).toBe('2024-04-03T11:10:00.000Z');
  expect(state().data).toBe(second);
  // The lists are known to be on the device and are skipped; the index is written regardless, to
  // renew their moment.
  expect(write.mock.calls.map(([name]) => name)).toEqual(['menu_data_update']);

  groups = [row('fish')];
  await open();
  await waitFor(() => expect(names()).toBe('fish'));
});

it('keeps a menu on show when its refresh fails', async () => {
  await seen(ask('KR'), row('soup'));
  const { store, names, state } = opened({});
  await store.dispatch(getServicesMenuThunk(ask('KR')));
  // Lets the refresh behind the kept menu run and fail before the state is checked.
  await act(async () => undefined);
  expect(names()).toBe('soup');
  expect(state()).toMatchObject({ loading: false, error: null });
});

// Lists are dropped at seven days of age, and the last case makes them eight days old. A broken
// text fails to parse, which reading turns into no lists at all.
it.each([
  ['unreadable', async () => storage.setItem('menu_data_KR0', '{"gro')],
  ['of no use', async () => storage.setItem('menu_data_KR0', '{"groups":7}')],
  ['too old', async () => clock.setForTests('2024-04-11T11:00:00Z')],
])('a kept menu that is %s counts as none', async (_how, spoil) => {
  await seen(ask('KR'), row('soup'));
  await spoil();
  // A new store, because the one inside seen still has the menu in memory and would not need the
  // spoilt copy.
  const { store, names } = opened(serving(row('fish')));
  await store.dispatch(getServicesMenuThunk(ask('KR')));
  expect(names()).toBe('fish');
});

it('keeps the prices of each restaurant apart', async () => {
  await seen(ask('KR', 'UNI0101'), row('soup'));
  const { store, state } = opened({});
  const priceOf = () =>
    Object.values(state().data?.categories[0] ?? {})[0]?.products[0]?.PrecioVigente;
  await store.dispatch(getServicesMenuThunk(ask('KR', 'UNI0101')));
  // The price comes from the tariff, where soup has a PVP of 6. It was kept with the restaurant's
  // lists, apart from the brand's.
  expect(priceOf()).toBe('6.00');
  expect(state().data?.restaurant).toMatchObject({
    IdTienda: '101',
    nombre: 'Kiro Centro',
    consultinOn: '2024-04-03T11:00:00.000Z',
  });
  await store.dispatch(getServicesMenuThunk(ask('KR')));
  // The same brand lists serve this request, but without a restaurant there is no unit and no
  // price.
  expect([state().data?.restaurant, priceOf()]).toEqual([undefined, undefined]);
  // The brand's lists are on the device, yet they don't stand in for a restaurant whose own lists
  // aren't. The service can't help either, so the request ends in an error.
  await store.dispatch(getServicesMenuThunk(ask('KR', 'UNI0102')));
  expect(state()).toMatchObject({ data: undefined, error: { message: expect.any(String) } });
});

it.each<[string, Partial<MenusService>]>([
  ['one list can not be had', { getProducts: down }],
  ['the app has no such restaurant', { findStores: async () => [] }],
  ['the menu service has no such restaurant', { getRestaurants: async () => [{ IdTienda: '1' }] }],
  [
    'the restaurant has no tariff',
    { getRestaurants: async () => [{ IdTienda: '101', TarifaVenta: '' }] },
  ],
])('has no menu when %s', async (_why, fault) => {
  // The fault is spread last to replace one answer of a working service. Nothing was kept before,
  // so there is no older menu to fall back on.
  const { store, state } = opened({ ...serving(row('soup')), ...fault });
  await store.dispatch(getServicesMenuThunk(ask('KR', 'UNI0101')));
  expect(state()).toMatchObject({
    loading: false,
    data: undefined,
    isQrReader: false,
    unitSelected: {},
  });
  expect(state().error).not.toBeNull();
});

it('shows only what was asked for last, and nothing that was cleared', async () => {
  const answers: Record<string, () => void> = {};
  const { store, names, state } = opened({
    ...serving(row('soup')),
    // Holds back each brand's groups until the test releases them, which lets the answers arrive
    // in another order than the questions. An entry exists once the service has been asked, hence
    // the waits before each release.
    getGroups: brand => new Promise(resolve => (answers[brand] = () => resolve([row('soup')]))),
  });
  const first = store.dispatch(getServicesMenuThunk(ask('KR')));
  await waitFor(() => expect(answers.KR).toBeDefined());
  const second = store.dispatch(getServicesMenuThunk(ask('PL')));
  await waitFor(() => expect(answers.PL).toBeDefined());
  answers.PL?.();
  await second;
  // KR was asked for first and answers last; PL must stay on show.
  answers.KR?.();
  await first;
  expect([names(), state().data?.brand]).toEqual(['soup', 'PL']);

  const third = store.dispatch(getServicesMenuThunk(ask('DS')));
  await waitFor(() => expect(answers.DS).toBeDefined());
  // Clears while DS is still on its way, so the answer that follows must not bring a menu back.
  store.dispatch(clearMenu());
  answers.DS?.();
  await third;
  expect(state()).toMatchObject({ loading: false, data: undefined });
});

it('leads from the code reader home when the menu can not be had', async () => {
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  // Being on the code reader is the condition for going home; the navigator is mocked because none
  // is mounted here.
  jest.spyOn(navigationRef, 'getCurrentRoute').mockReturnValue({ key: 'a', name: 'QR_READER' });
  const dispatch = jest.spyOn(navigationRef, 'dispatch').mockReturnValue();
  await opened({}).store.dispatch(getServicesMenuThunk(ask('KR')));
  await waitFor(() =>
    expect(dispatch).toHaveBeenCalledWith(expect.objectContaining({ payload: { name: 'HOME' } })),
  );
  jest.restoreAllMocks();
});

describe("the brand's menu is asked for", () => {
  // Without a request there is no data either. The extra fields are spread last, so a case can
  // take the data away again or mark the menu as loading.
  const held = (request?: Partial<MenuRequest>, more = {}) => ({
    ...storeIn().getState().menus,
    request: request && { ...ask('KR'), ...request },
    data: request && { brand: 'KR', menus: [], categories: [] },
    ...more,
  });
  // The columns are the state held, updateMenu and whether a menu is needed. Loading outweighs
  // updateMenu in the third case, while a request left without data or loading, as after a
  // failure, is asked for again.
  it.each([
    ['without any', held(), false, true],
    ['while a code brings one', held(undefined, { isQrReader: true }), false, false],
    ['while it is on its way', held({}, { data: undefined, loading: true }), true, false],
    ['after a failure', held({}, { data: undefined }), false, true],
    ['with that of the brand', held({}), true, false],
    ['with that of another brand', held({ brand: 'PL', brandId: '70' }), true, true],
    [
      "with a restaurant's of another brand",
      held({ brand: 'PL', brandId: '70', restaurant: 'U' }),
      false,
      true,
    ],
    [
      "with a restaurant's of another line",
      held({ brand: 'XN', brandId: '20', restaurant: 'U' }),
      false,
      false,
    ],
  ])('%s: %#', (_when, menus, updateMenu, isNeeded) => {
    expect(needsMenu(menus, { brand: 'KR', brandId: '10', updateMenu })).toBe(isNeeded);
  });
});

it('gives the dishes of the chosen category, and the strip the first ten', async () => {
  const product = (IdProducto: string) => ({ IdProducto });
  const many = Array.from({ length: 25 }, (_, index) => product(`${index}`));
  const parts = ['x', 'y', 'z'].map(product);
  const data: MenuData = {
    brand: 'KR',
    menus: [],
    categories: [
      { '1': { category: 'Platos', products: many, subgroups: [] } },
      { '2': { category: 'Bebidas', products: [], subgroups: parts } },
    ],
  };
  // Both hooks share one store, so a category chosen through the first changes what the second
  // lists.
  const { result } = renderHookIn(
    () => [useMenuFiltersNew('slider'), useMenuFiltersNew('list')] as const,
    {
      state: { menus: { data } },
    },
  );
  const lengths = () => result.current.map(({ localData }) => localData.length);
  // The list has the 25 products and the 3 subgroups of 'Platos', 28 in all, and the strip stops
  // at 10. 'Bebidas' has just the 3 subgroups, which fit in both.
  expect(lengths()).toEqual([10, 28]);
  act(() => result.current[0].setCategoryId('2'));
  expect(lengths()).toEqual([3, 3]);
  expect(result.current[1].getFilterById()).toEqual([{ id: '2', name: 'Bebidas' }]);
});
