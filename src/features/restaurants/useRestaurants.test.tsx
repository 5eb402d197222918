/*
 * Follows the list mode of `useRestaurants` through typing, overlapping searches, failure and
 * erasing. The store and the hook are real, while the service is a mock whose searches stay open
 * until a test answers them. Time is faked, so the pause after typing can be measured exactly.
 */
import { act } from '@testing-library/react-native';

import { renderHookIn } from '@/testing/renderScreen';

import type { RestaurantRecord } from './record';
import type { RestaurantFilters } from './service';
import { useRestaurants } from './useRestaurants';

const centro = { centroCostosSap: '1001', nombre: 'Kiro Centro', app: true };
const norte = { centroCostosSap: '1002', nombre: 'Kiro Norte', app: true };

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
/**
 * Even with 0 it runs the timers that are due and lets promises settle, inside `act` so that the
 * hook renders again.
 */
const pass = (time = 0) => act(() => jest.advanceTimersByTimeAsync(time));

describe('while a list is open', () => {
  type Answer = { data: RestaurantRecord[]; total: number };
  const setUp = (brand?: 'Duduv') => {
    // One entry for each search, in the order they were started. A test settles them when and in
    // what order it likes, and an Error makes the search fail.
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
    // A single call is expected: the filters found at opening start no search, and setting the
    // brand does. Even an empty brand makes a new filters object, so the second theme searches
    // too.
    const { getRestaurants } = setUp(brand);
    await pass();
    expect(getRestaurants.mock.calls.map(([filters]) => filters.marca)).toEqual([marca]);
  });

  it('searches once people stop typing, and keeps what it shows until then', async () => {
    const { result, answers, getRestaurants } = setUp();
    await pass();
    // Norte lacks `app: true` and is left out of the list, but the total stays 2.
    answers[0]!({ data: [centro, { ...norte, app: undefined }], total: 2 });
    await pass();
    expect(result.current).toMatchObject({ list: [centro], totalData: 2, loading: false });

    for (const keyword of ['n', 'no', 'nor']) {
      act(() => result.current.addFilters({ keyword }));
      // Shorter than the pause of 200, so each letter cancels the search that the one before had
      // planned.
      await pass(150);
    }
    expect(getRestaurants).toHaveBeenCalledTimes(1);
    // 150 and 50 make the full 200 since the last letter, so just 'nor' is searched for.
    await pass(50);
    expect(getRestaurants.mock.calls.map(([filters]) => filters.keyword)).toEqual(['', 'nor']);
    expect(result.current.list).toEqual([centro]);
  });

  it('drops the answer to an older search, and goes on waiting for the newest', async () => {
    const { result, answers } = setUp();
    await pass();
    // No keyword is set, so the second search starts without a pause while the first is still
    // open.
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
    // Changes no value, but the reducer still makes a new filters object, and that is what starts
    // a search.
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
