import { act } from '@testing-library/react-native';

import { neighbours, registerNeighbours } from '@/Components/neighbours';
import { FlowType } from '@/core/ordering/flowType';
import { load } from '@/core/storage';
import { renderHookIn } from '@/testing/renderScreen';

import type { RestaurantRecord } from './record';
import type { RestaurantFilters } from './service';
import { useRestaurants } from './useRestaurants';

const centro = { centroCostosSap: '1001', nombre: 'Kiro Centro', app: true };
const norte = { centroCostosSap: '1002', nombre: 'Kiro Norte', app: true };

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
const pass = (time = 0) => act(() => jest.advanceTimersByTimeAsync(time));

describe('while a list is open', () => {
  type Answer = { data: RestaurantRecord[]; total: number };
  const setUp = (brand?: 'Duduv') => {
    const answers: ((answer: Answer | Error) => void)[] = [];
    const getRestaurants = jest.fn(
      (_filters: RestaurantFilters) =>
        new Promise<Answer>((resolve, reject) =>
          answers.push(answer => (answer instanceof Error ? reject(answer) : resolve(answer))),
        ),
    );
    const { result } = renderHookIn(() => useRestaurants('list'), {
      brand,
      services: { restaurants: { getRestaurants, getServices: async () => [] } },
    });
    return { result, answers, getRestaurants };
  };

  it.each([
    [undefined, '10'],
    ['Duduv' as const, ''],
  ])('searches at once, with the theme %s too', async (brand, marca) => {
    const { getRestaurants } = setUp(brand);
    await pass();
    expect(getRestaurants.mock.calls.map(([filters]) => filters.marca)).toEqual([marca]);
  });

  it('searches once people stop typing, and keeps what it shows until then', async () => {
    const { result, answers, getRestaurants } = setUp();
    await pass();
    answers[0]!({ data: [centro, { ...norte, app: undefined }], total: 2 });
    await pass();
    expect(result.current).toMatchObject({ list: [centro], totalData: 2, loading: false });

    for (const keyword of ['n', 'no', 'nor']) {
      act(() => result.current.addFilters({ keyword }));
      await pass(150);
    }
    expect(getRestaurants).toHaveBeenCalledTimes(1);
    await pass(50);
    expect(getRestaurants.mock.calls.map(([filters]) => filters.keyword)).toEqual(['', 'nor']);
    expect(result.current.list).toEqual([centro]);
  });

  it('drops the answer to an older search, and goes on waiting for the newest', async () => {
    const { result, answers } = setUp();
    await pass();
    act(() => result.current.addFilters({ distance: ['4'] }));
    await pass();
    answers[0]!({ data: [centro], total: 1 });
    await pass();
    expect(result.current).toMatchObject({ list: [], loading: true, error: null });
    answers[1]!({ data: [norte], total: 1 });
    await pass();
    expect(result.current).toMatchObject({ list: [norte], loading: false });
  });

  it('says that a search failed, and searches again for the same', async () => {
    const { result, answers, getRestaurants } = setUp();
    await pass();
    answers[0]!(new Error('down'));
    await pass();
    expect(result.current).toMatchObject({ loading: false, error: { message: 'down' } });
    act(() => result.current.addFilters({}));
    await pass();
    expect(getRestaurants).toHaveBeenCalledTimes(2);
    expect(result.current).toMatchObject({ loading: true, error: null });
  });

  it('erases all filters but position and brand', async () => {
    const { result } = setUp();
    const position = { latitud: 40.4, longitud: -3.7 };
    act(() => result.current.addFilters({ ...position, keyword: 'sol', distance: ['4'] }));
    act(() => result.current.eraseFilters());
    expect(result.current.filters).toMatchObject({
      ...position,
      keyword: '',
      distance: [],
      marca: '10',
    });
    await pass();
  });
});

describe('a restaurant', () => {
  const entry = (Id: string, Name: string) => ({ Id, Name, OMN_ServiceId__c: Id });
  const catalogue = [entry('1', 'Terraza'), entry('7', 'Para llevar'), entry('9', 'A domicilio')];
  const offers = (...ids: string[]) =>
    ids.map(servicio => ({ servicio, idTipoServicio: 'Informacionales', urlImagen: servicio }));
  const detail = {
    ...centro,
    // Delivery isn't in operation.
    serviciosPorUnidad: [...offers('1', '7', '9'), { servicio: '8' }, { servicio: '3' }],
  };

  it.each([
    ['restaurant', 0, 100],
    ['catalogue', 100, 0],
  ])('names its services when the %s comes first', async (_first, restaurantIn, catalogueIn) => {
    const after = <Value,>(time: number, value: Value) =>
      new Promise<Value>(resolve => setTimeout(() => resolve(value), time));
    const { result } = renderHookIn(() => useRestaurants('detail', '1001'), {
      services: {
        restaurants: {
          getRestaurantById: () => after(restaurantIn, detail),
          getServices: () => after(catalogueIn, catalogue),
        },
      },
    });
    expect(result.current.loadingDetails).toBe(true);
    await pass(200);
    expect(result.current.formatServices).toEqual([
      { name: 'Terraza', icon: '1' },
      { name: 'Para llevar', icon: '7' },
    ]);
    expect(await load('restaurantName')).toBe('Kiro Centro');
  });

  it('that can not be loaded leaves no other one in its place', async () => {
    const { result } = renderHookIn(() => useRestaurants('detail', '1002'), {
      state: { restaurants: { detail: centro } },
    });
    await pass();
    expect(result.current).toMatchObject({ loadingDetails: false, detail: {} });
    expect(result.current.detail.nombre).toBeUndefined();
    expect(result.current.errorDetail).not.toBeNull();
  });

  it('is open by its take-away hours while people order to take away', () => {
    const { useTAD } = neighbours;
    registerNeighbours({ useTAD: () => ({ flowType: FlowType.TAKE_AWAY }) });
    const everyDay = [...'LMXJVSD'].map(diaSemana => ({
      tipoDia: '5',
      diaSemana,
      horaInicio: '00:00',
      horaFin: '23:59',
    }));
    jest.setSystemTime(new Date('2024-05-10T12:00:00Z'));
    const open = () =>
      renderHookIn(() => useRestaurants(), {
        state: { restaurants: { detail: { horarioSf: everyDay } } },
      }).result.current.checkAvailabilityRestaurant.open;
    expect(open()).toBe(true);
    registerNeighbours({ useTAD });
    expect(open()).toBe(false);
  });
});
