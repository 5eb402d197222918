/*
 * Tests the store through its service, thunks and hooks, with the clock held at one moment. Back
 * ends are replaced by stubs, either on the service's own `get` or as services handed to
 * `renderHookIn`. Hook tests act on the store or the hook and then read `result.current` again,
 * since each render replaces it.
 */
import { act } from '@testing-library/react-native';

import { clock } from '@/core/clock';
import { FlowType } from '@/core/ordering/flowType';
import type { RestaurantRecord } from '@/features/restaurants';
import { renderHookIn } from '@/testing/renderScreen';

import { useRestaurant, useTAD } from './accessors';
import type { StoreMenu } from './service';
import { MenuTADService } from './service';
import { getMenuByStoreIdThunk, getStoreThunk } from './slice';

/**
 * In May Madrid is two hours ahead of UTC, so this is 12:00 there.
 */
const noon = new Date('2024-05-15T10:00:00Z');
beforeEach(() => void jest.spyOn(clock, 'now').mockReturnValue(noon));
afterEach(() => jest.restoreAllMocks());

const title = (es: string) => ({ translations: { es } });
/**
 * `vinos` isn't marked as root and menu 9 has no categories, so neither adds a section to the
 * lists expected below.
 */
const menu: StoreMenu = {
  items: { pan: { id: 'pan' }, vino: { id: 'vino' } },
  menus: {
    7: {
      categories: {
        comida: { id: 'comida', root: true, title: title('Comida'), entities: {} },
        bebida: { id: 'bebida', root: true, title: title('Bebida'), entities: {} },
        vinos: { id: 'vinos', title: title('Vinos'), entities: {} },
      },
    },
    9: { categories: {} },
  },
};

it('leaves out what isn’t sold at this hour', async () => {
  const service = new MenuTADService();
  const at = (start_time?: string, end_time?: string) => ({
    id: 'x',
    visibility_info: { start_time, end_time },
  });
  // At 12:00:00 breakfast ended a second ago and lunch starts exactly now, which tests both edges.
  // `fromNow` has a start but no end, and is expected although 13:00 is still to come.
  const items = {
    breakfast: at('08:00:00', '11:59:59'),
    lunch: at('12:00:00', '16:00:00'),
    fromNow: at('13:00:00'),
    always: { id: 'x' },
  };
  // Only the request is stubbed, so the reply still passes through `readAs` and the filter by
  // hour.
  jest.spyOn(service, 'get').mockResolvedValue({ data: { items } } as never);
  const found = await service.getMenuByStoreId('1', FlowType.DELIVERY);
  expect(Object.keys(found.items ?? {})).toEqual(['lunch', 'fromNow', 'always']);
});

const open = { tipoDia: '4', diaSemana: 'X', horaInicio: '11:00', horaFin: '16:00' };
/**
 * Opens at 20:00, eight hours after the fixed clock, which is the `nextHourOpen` expected below.
 */
const closed = { ...open, horaInicio: '20:00', horaFin: '23:00' };
const place = { latitud: 40, longitud: -3, marca: '10' };

// Only the first restaurant of the reply counts: an open second one doesn't help when the first is
// closed. Without hours the first is refused as well.
it.each<[string, Partial<RestaurantRecord>[], object]>([
  ['an open one', [{ centroCostosSap: '1', horarioSf: [open] }], { centroCostosSap: '1' }],
  [
    'a closed one, whatever comes after it',
    [
      { centroCostosSap: '1', horarioSf: [closed] },
      { centroCostosSap: '2', horarioSf: [open] },
    ],
    { code: '204', nextHourOpen: '20:00' },
  ],
  ['one without hours', [{ centroCostosSap: '1' }], { code: '204' }],
  ['none', [], { code: '204', message: 'No content' }],
])('the restaurant that delivers to an address: %s', async (_, data, answer) => {
  const { store } = renderHookIn(useRestaurant, {
    services: {
      restaurants: { getRestaurants: async () => ({ data, total: data.length }) },
    },
  });
  // A thunk's dispatch resolves even when it is rejected, so `payload` holds either the restaurant
  // or the reason for refusing.
  const outcome = await act(() => store.dispatch(getStoreThunk(place)));
  expect(outcome.payload).toMatchObject(answer);
  // Loading has to end after a refusal too.
  expect(store.getState().deliveryTakeaway.isLoading).toBe(false);
});

it('a menu opens with its first category, and narrows down to one or shows all', async () => {
  const { store, result } = renderHookIn(useRestaurant, {
    services: {
      storeMenus: { getMenuByStoreId: async () => menu },
    },
  });
  // A function, so that it reads the sections of the latest render.
  const shown = () => result.current.dataFiltered.map(section => section.title);
  await act(() =>
    store.dispatch(getMenuByStoreIdThunk({ storeId: '1', channel: FlowType.TAKE_AWAY })),
  );
  expect(shown()).toEqual(['Comida']);
  act(() => result.current.onSetSelectedCategory('bebida'));
  expect(shown()).toEqual(['Bebida']);
  act(() => result.current.clearSelectedCategory());
  expect(shown()).toEqual(['Comida', 'Bebida']);
  // Sections from a search take the place of the menu's own, even one without products, until the
  // full list is asked for again.
  act(() => result.current.setDataFiltered([{ title: 'Encontrado', data: [] }]));
  expect(shown()).toEqual(['Encontrado']);
  act(() => result.current.getProductsList());
  expect(shown()).toEqual(['Comida', 'Bebida']);
});

it('counts the payments that have been tried', () => {
  const { result } = renderHookIn(useTAD);
  act(() => result.current.addPaymentAttemps());
  act(() => result.current.addPaymentAttemps(3));
  // Without an argument one attempt is added: 0 + 1 + 3 = 4.
  expect(result.current.paymentAttemps).toBe(4);
  act(() => result.current.resetPaymentAttemps());
  expect(result.current.paymentAttemps).toBe(0);
});
