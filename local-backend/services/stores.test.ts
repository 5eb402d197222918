/** @jest-environment node */
import { existsSync } from 'fs';
import { join } from 'path';

import { type BrandMenu } from '../seeds/menu';
import { startForTests } from '../testing';

let server: Awaited<ReturnType<typeof startForTests>>;
let authorization: string;

// The token is fetched once for the whole file, and ask then sends it as the authorization header
// with no prefix before it.
beforeAll(async () => {
  server = await startForTests();
  const login = { username: 'velari-app', password: 'local-only' };
  authorization = (await (await server.call('/auth/token', 'POST', login)).json()).token;
});
afterAll(() => server.close());

const ask = async (path: string) =>
  (await server.call(path, 'GET', undefined, { authorization })).json();
const atSol = 'latitud=40.4165&longitud=-3.70256';

// A row holds a title, a raw query string and the expected store numbers, nearest first where a
// position is given. The queries are percent-encoded, so 10%20OR%2020 arrives as "10 OR 20".
it.each([
  ['a distance', `&distance=4&${atSol}&marca=10%20OR%2020`, '1001 1006 1003'],
  ['a town without accents', '&distance=2500&marca=&all=POZUELO%20de%20alarcon', '2003'],
  ['a postal code', '&all=46006', '1005'],
  ['words of name and address', '&all=pez%20quenta', '4002'],
  ['services, all of them', `serviciosPorUnidad=10&serviciosPorUnidad=5&marca=66`, '2001'],
  [
    'what delivers to an address',
    `serviciosPorUnidad=9&deliveryarea=true&${atSol}&marca=60`,
    '4002 4001',
  ],
  ['a code of the point of sale', '&marca=10&codigoPos=UNI0101', '1001'],
  [
    'a place without a position, after all others',
    `&distance=2500&${atSol}&all=sevilla`,
    '3005 4005',
  ],
  ['nothing', '&all=helsinki', ''],
])('finds restaurants by %s', async (_, query, ids) => {
  const { data, total } = await ask(`/cms/stores?${query}`);
  const found = data.map((store: { centroCostosSap: string }) => store.centroCostosSap);
  // Joining the numbers checks their order as well as which ones were found. These queries set no
  // size, so total must equal the length of the list; for no match that means an empty string and
  // 0.
  expect([found.join(' '), total]).toEqual([ids, found.length]);
});

it('tells how far each is, and the whole number when fewer are asked for', async () => {
  const { data, total } = await ask(`/cms/stores?&distance=2500&${atSol}&size=2`);
  expect(data.map(({ distance }: { distance: number }) => distance)).toEqual([0.09, 0.24]);
  // Only two stores come back, but total is counted before the list is cut to size.
  expect(total).toBeGreaterThan(20);
  // The distance is worked out during a search, so a store read by its number carries none.
  expect((await ask('/cms/stores/1001')).distance).toBeUndefined();
});

it.each(['KR', 'DS', 'DM', 'PL', 'QT'])("the lists of %s's menu fit together", async line => {
  const list = (name: string) => ask(`/menu/${name}/${line}`);
  const products: BrandMenu['products'] = await list('getrestaurantproducts');
  const groups: BrandMenu['groups'] = await list('getrestaurantgroups');
  const setMenus: BrandMenu['setMenus'] = await list('getrestaurantmenus');
  const tariffs: BrandMenu['tariffs'] = await list('getrestaurantprices');
  const restaurants: { TarifaVenta: string }[] = await list('getrestaurants');

  const ids = new Set(products.map(({ IdProducto }) => IdProducto));
  // Group and article are joined into one string because a Set compares objects by identity and
  // would not find an equal pair.
  const placed = new Set(groups.map(({ IdGrupo, IdArticulo }) => `${IdGrupo} ${IdArticulo}`));
  const options = products.flatMap(({ Calificadores }) => Calificadores);
  const parts = setMenus.flatMap(({ Componentes }) => Componentes);
  // Products without a picture are dropped, and names are lowered because the files are looked up
  // under lower-case names.
  const pictures = new Set(products.map(({ Imagen }) => Imagen.toLowerCase()).filter(Boolean));
  // Each list gathers the entries that point at nothing, so a failing test shows which ones they
  // are. An option must be a product and also be placed in the group that it names.
  const missing = {
    options: options.filter(
      option =>
        !ids.has(option.IdCalificativo) ||
        !placed.has(`${option.IdGrupo} ${option.IdCalificativo}`),
    ),
    parts: parts.filter(({ IdProducto }) => !ids.has(IdProducto)),
    tariffs: restaurants.filter(
      ({ TarifaVenta }) => !tariffs.some(({ IdTarifa }) => IdTarifa === TarifaVenta),
    ),
    pictures: [...pictures].flatMap(name =>
      [`dishes/${name}`, `dishes/detalle/${name}`].filter(
        path => !existsSync(join(__dirname, '..', 'images', path)),
      ),
    ),
  };
  expect(missing).toEqual({ options: [], parts: [], tariffs: [], pictures: [] });
  // With no restaurants or no set menus, the checks above would pass without having compared
  // anything.
  expect([restaurants.length > 0, parts.length > 0]).toEqual([true, true]);
});
