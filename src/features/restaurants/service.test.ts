/*
 * Checks the address that each search asks for and how its answer is read. One service serves all
 * cases, with its transport replaced: requests are noted in `sent` and answered with whatever
 * `answer` holds at that moment.
 */
import { restaurantsSlice } from '.';
import { type RestaurantFilters, RestaurantsService } from './service';

const { filters } = restaurantsSlice.getInitialState();
const service = new RestaurantsService();
const sent: string[] = [];
let answer: unknown = { data: [], total: 0 };
service.client.interceptors.request.clear();
// Stands in for the network. `getUri` adds the parameters to the address, and the replacement cuts
// all up to `/cms`.
service.client.defaults.adapter = async config => {
  sent.push(service.client.getUri(config).replace(/^.*\/cms/, ''));
  return { data: answer, status: 200, statusText: '', headers: {}, config };
};

// Null and undefined parameters are left out, as with size 0, but an empty `marca` stays. The
// operational id goes before the service's own, 8 before 7, and 'a&b' is encoded lest it split the
// query.
it.each<[string, Partial<RestaurantFilters> & { deliveryarea?: boolean }, string]>([
  ['everything', {}, '/stores?&distance=2500&units=km&marca=&size=200&app=true&estado=A'],
  [
    'a place nearby',
    { latitud: 40.4, longitud: -3.7, distance: ['2'], keyword: 'sol', marca: '10' },
    '/stores?&distance=2&latitud=40.4&longitud=-3.7&all=sol&units=km&marca=10+OR+20&size=200&app=true&estado=A',
  ],
  [
    'one letter, of a line of Kiro',
    { keyword: 's', marca: '20' },
    '/stores?&distance=2500&units=km&marca=20&size=200&app=true&estado=A',
  ],
  [
    'take-away and a service with an odd id',
    { servicios: ['7', 'a&b'] },
    '/stores?serviciosPorUnidad=8&serviciosPorUnidad=7&serviciosPorUnidad=a%26b&distance=2500&units=km&marca=&size=200&app=true&estado=A',
  ],
  [
    'who delivers',
    { servicios: ['9'], size: 0, deliveryarea: true },
    '/stores?serviciosPorUnidad=10&serviciosPorUnidad=9&distance=2500&units=km&marca=&deliveryarea=true&app=true&estado=A',
  ],
])('searches for %s', async (_what, asked, address) => {
  await service.getRestaurants({ ...filters, ...asked });
  expect(sent.at(-1)).toBe(address);
});

it('takes an answer that names an error as a failure, and one without a list as empty', async () => {
  answer = { error: { code: '5', message: 'busy' }, data: [] };
  await expect(service.getRestaurants(filters)).rejects.toMatchObject({ code: '5' });
  answer = { data: null };
  expect(await service.getRestaurants(filters)).toEqual({ data: [], total: 0 });
  // Without a total, the length of the list counts: one restaurant, so 1.
  answer = { data: [{ centroCostosSap: '1001' }], total: null };
  expect(await service.getRestaurants(filters)).toMatchObject({ total: 1 });
});
