/*
 * Feeds small lists to `buildMenu` and checks the menu that comes out: which categories and dishes
 * show, in what order, and with which pictures, prices, options and set-menu parts. Each test goes
 * through `menuOf`, which fills in the lists a test leaves out and runs the build to its end;
 * `outline` then shortens the result to one line per category. Prices appear only when a test
 * gives a `restaurant`, so the expectations without one name dishes alone.
 */
import { menuRow as row } from '@/testing/menuRow';

import type { MenuGroupRow, MenuLists } from '../lists';
import type { MenuProduct, MenuQualifier } from '../model';
import { buildMenu } from '.';

/**
 * 13:00 by the menu's clock, which is two hours ahead of UTC on this date, and so within `LUNCH`.
 */
const NOON = '2024-04-03T11:00:00Z';
const SITES = { Imagen: 'site/productos/detalle', PreviewImagen: 'site/productos' };

const dish = (IdProducto: string, more: Partial<MenuProduct> = {}): MenuProduct => ({
  IdProducto,
  DesProducto: { es: IdProducto },
  Canal: 0,
  Calificadores: [],
  ...more,
});
const option = (IdCalificativo: string, more: Partial<MenuQualifier> = {}): MenuQualifier => ({
  IdCalificativo,
  IdGrupo: 'extras',
  TipoCalificativo: 'P',
  ...more,
});
const price = (IdArticulo: string, PVP: number, SuplementoMenu = 0) => ({
  IdArticulo,
  PVP,
  SuplementoMenu,
  FechaVigor: '01/01/2020',
});

/**
 * The restaurant's code is passed only when its list is given, so leaving out `restaurant` builds
 * the menu of the brand alone.
 */
function menuOf(
  lists: Partial<MenuLists>,
  { now = NOON, restaurant = lists.restaurant && 'UNI01' } = {},
) {
  // Categories are derived from the group rows, so a test needn't list them. 'extras' is kept out
  // because it is the group of the options, not a category.
  const ids = new Set((lists.groups ?? []).map(({ IdGrupo }) => IdGrupo));
  const work = buildMenu(
    {
      brand: 'KR',
      restaurant,
      groupsChannel: [0, 2],
      productsChannel: [0, 2],
      menuChannel: [0, 2],
    },
    {
      categories: [...ids].filter(id => id !== 'extras').map(id => ({ id, name: `Name ${id}` })),
      groups: [],
      products: [],
      definitions: [],
      ...lists,
    },
    new Date(now),
    SITES,
  );
  // The menu is the generator's return value, which a `for...of` loop would throw away, so the
  // steps are taken by hand until `done`.
  for (;;) {
    const step = work.next();
    if (step.done) return step.value;
  }
}

/** "category: products / sub-products", with prices. */
const outline = (...menu: Parameters<typeof menuOf>) =>
  menuOf(...menu).categories.flatMap(entry =>
    Object.entries(entry).map(([id, { products, subgroups }]) => {
      // Only undefined is dropped, so that a price of 0 still shows: "a 0" differs from "a", which
      // has no price at all.
      const named = (list: MenuProduct[]) =>
        list.map(({ IdProducto, PrecioVigente: cost }) =>
          [IdProducto, cost].filter(part => part !== undefined).join(' '),
        );
      // The slash stays when a side is empty: "1: a / " has no sub-products, and "2:  / a" has
      // nothing else.
      return `${id}: ${[named(products), named(subgroups)].map(list => list.join(', ')).join(' / ')}`;
    }),
  );

const LUNCH = { EsMenu: '1', DeHora: '12:00:00', HastaHora: '16:00:00' };

describe('categories', () => {
  it('come with whole numbers first, and only with something in them', () => {
    // 12 is given before 3 but must follow it, which sorting as text would get wrong. Category 4
    // vanishes, as its only row names a product that isn't in the list.
    const products = ['a', 'b', 'c'].map(id => dish(id));
    const groups = [row('12', 'a'), row('3', 'b'), row('B7', 'c'), row('4', 'unknown')];
    expect(outline({ products, groups })).toEqual(['3: b / ', '12: a / ', 'B7: c / ']);
  });

  it.each<[string, MenuGroupRow[], string[]]>([
    [
      'a dish in the order of the products',
      [row('1', 'b'), row('1', 'a', { Orden: 9 })],
      ['1: a, b / '],
    ],
    ['a dish with two places once', [row('1', 'a'), row('1', 'a', { Orden: 2 })], ['1: a / ']],
    [
      'a dish that is a part of another category',
      [row('1', 'a'), row('2', 'a', { Subgrupo: 1 })],
      ['1: a / ', '2:  / a'],
    ],
    ['nothing hidden', [row('1', 'a', { Visible: '0' })], []],
    ['nothing that is only for taking away', [row('1', 'a', { GTipoPed: 1 })], []],
    ['no set menu beside a dish', [row('1', 'a'), row('1', 'm', { EsMenu: '1' })], ['1: a / ']],
    ['set menus alone', [row('1', 'm', { EsMenu: '1' })], ['1: m / ']],
    ['no set menu of a part of the day', [row('1', 'm', LUNCH)], []],
  ])('hold %s', (_what, groups, shown) => {
    // 'm' is a known product with a definition in each case, so where it is missing the reason
    // lies in its row or its neighbours. The products' order a, b, m also decides the first case,
    // whose rows come the other way round.
    const products = ['a', 'b', 'm'].map(id => dish(id));
    expect(outline({ products, groups, definitions: [{ IdProducto: 'm' }] })).toEqual(shown);
  });

  // Both ends of lunch belong to it: 10:00:00Z is 12:00:00 and 14:00:00Z is 16:00:00 by the menu's
  // clock, while one second outside either hides the menu.
  it.each([
    ['2024-04-03T09:59:59Z', []],
    ['2024-04-03T10:00:00Z', ['1: m 12.00 / ']],
    ['2024-04-03T14:00:00Z', ['1: m 12.00 / ']],
    ['2024-04-03T14:00:01Z', []],
  ])('of a restaurant at %s hold its lunch menu: %s', (now, shown) => {
    const lists = {
      products: [dish('m')],
      groups: [row('1', 'm', LUNCH)],
      definitions: [{ IdProducto: 'm' }],
      restaurant: { prices: [price('m', 12)] },
    };
    expect(outline(lists, { now })).toEqual(shown);
  });

  // 'UNI011' begins with the restaurant's code 'UNI01', so a plain search within the text would
  // wrongly leave the dish out.
  it.each([
    ['a list', ['UNI01', 'UNI02'], []],
    ['a text', 'UNI02;UNI01', []],
    ['others', 'UNI011', ['1: a 0 / ']],
    ['missing', undefined, ['1: a 0 / ']],
  ])('leave out what the restaurant lacks: %s', (_how, TiendasExcluidas, shown) => {
    const lists = { products: [dish('a', { TiendasExcluidas })], groups: [row('1', 'a')] };
    // With a restaurant whose price list is empty, a dish that stays costs 0. Without a restaurant
    // the exclusions don't count, and the dish shows in each case.
    expect(outline({ ...lists, restaurant: { prices: [] } })).toEqual(shown);
    expect(outline(lists)).toEqual(['1: a / ']);
  });
});

it("takes pictures from the brand's site, for options those of their dish", () => {
  // 'sauce' is both an option and a dish, so the option takes over Salsa.PNG, in lower case and
  // under both folders. 'none' has no dish, and 'odd' lacks the fields themselves; both must end
  // with empty texts rather than fail.
  const products = [
    dish('burger', { Imagen: 'Burger.PNG', Calificadores: [option('sauce'), option('none')] }),
    dish('sauce', { Imagen: 'Salsa.PNG' }),
    dish('odd', { Imagen: undefined, Calificadores: undefined }),
  ];
  const [entry] = menuOf({
    products,
    groups: products.map(({ IdProducto }) => row('1', IdProducto)),
  }).categories;
  const [burger, , odd] = entry?.['1']?.products ?? [];
  const pictures = (of?: { Imagen?: string; PreviewImagen?: string }) => [
    of?.Imagen,
    of?.PreviewImagen,
  ];
  expect(pictures(burger)).toEqual([
    'site/productos/detalle/burger.png',
    'site/productos/burger.png',
  ]);
  expect(burger?.productModifiers?.extras?.map(pictures)).toEqual([
    ['site/productos/detalle/salsa.png', 'site/productos/salsa.png'],
    ['', ''],
  ]);
  expect(pictures(odd)).toEqual(['', '']);
});

describe('options', () => {
  // 'unpriced' is left out on purpose: the cases below use it as an option without a price of its
  // own.
  const prices = [
    price('two', 2),
    price('free', 0),
    price('a', 9.9),
    price('half', 4.5),
    price('low', 3),
  ];
  // Returns the options of dish 'a', wherever it lands: with `Subgrupo` it is among the
  // sub-products, otherwise among the products. The row in 'extras' is what gives option 'two' its
  // level.
  const optionsOf = (products: MenuProduct[], more: Partial<MenuGroupRow> = {}) => {
    const groups = [row('1', 'a', more), row('extras', 'two', { Nivel: 1 })];
    const [entry] = menuOf({ products, groups, restaurant: { prices } }).categories;
    const { products: [dishes] = [], subgroups: [parts] = [] } = entry?.['1'] ?? {};
    return (dishes ?? parts)?.productModifiers?.extras ?? [];
  };

  // 'E' adds the increment to the option's own price, 2 + 1.5 = 3.50, or counts from nothing when
  // there is none. 'G' takes the increment alone, 'P' the own price alone, and an unknown kind
  // gets no price. A free option costs the number 0, not the text '0.00'.
  it.each<[string, Partial<MenuQualifier>, unknown]>([
    ['two', { TipoCalificativo: 'E', PVPIncremento: 1.5 }, '3.50'],
    ['unpriced', { TipoCalificativo: 'E', PVPIncremento: 1.5 }, '1.50'],
    ['two', { TipoCalificativo: 'G', PVPIncremento: 1.5 }, '1.50'],
    ['two', { TipoCalificativo: 'P' }, '2.00'],
    ['free', { TipoCalificativo: 'P' }, 0],
    ['two', { TipoCalificativo: 'X' }, undefined],
  ])('%s, %j cost %s', (id, kind, cost) => {
    expect(optionsOf([dish('a', { Calificadores: [option(id, kind)] })])).toMatchObject([
      { IdCalificativo: id, PrecioVigente: cost },
    ]);
  });

  it('carry the texts of their dish, their level, and their own options of the channels', () => {
    // The build is given channels 0 and 2, so 'free' with channel 1 drops out, 'low' stays, and
    // 'half' stays because it names no channel. The same rule removes 'free' from dish 'a', which
    // leaves one option to expect.
    const own = [option('free', { Canal: 1 }), option('low', { Canal: 2 }), option('half')];
    const products = [
      dish('a', { Calificadores: [option('two'), option('free', { Canal: 1 })] }),
      dish('two', { Observaciones: { es: 'Más' }, TipoProducto: 'P', Calificadores: own }),
    ];
    expect(optionsOf(products)).toEqual([
      expect.objectContaining({
        DesProducto: { es: 'two' },
        Observaciones: { es: 'Más' },
        Nivel: 1,
        Calificadores: [
          expect.objectContaining({ IdCalificativo: 'low' }),
          expect.objectContaining({ IdCalificativo: 'half' }),
        ],
      }),
    ]);
  });

  it.each([
    ['the dearest choice', ['low', 'half'], '4.50', ['3.00', '4.50']],
    ['itself when a choice has no price', ['low', 'unpriced'], '2.00', ['3.00', '0.00']],
  ])('of a sub-product cost %s', (_what, choices, cost, own) => {
    // 'two' costs 2.00 itself. Choices at 3.00 and 4.50 raise it to 4.50, but a single choice
    // without a price makes it keep its 2.00, and that choice is shown at 0.00.
    const products = [
      dish('a', { Calificadores: [option('two')] }),
      dish('two', { TipoProducto: 'O', Calificadores: choices.map(id => option(id)) }),
    ];
    const [choice] = optionsOf(products, { Subgrupo: 1 });
    expect(choice?.PrecioVigente).toBe(cost);
    expect(choice?.Calificadores?.map(({ PrecioVigente }) => PrecioVigente)).toEqual(own);
  });
});

describe('a set menu', () => {
  const part = (IdProducto: string, Secuencia = '', Suplemento = 0) => ({
    IdProducto,
    Secuencia,
    Suplemento,
  });
  // 'fish' costs 18 as a dish and 3 on top of a menu; 'soup' costs 6 and nothing on top. 'gone' is
  // a product without a group row or a price.
  const lists = (Componentes?: ReturnType<typeof part>[]) => ({
    products: ['m', 'soup', 'fish', 'gone'].map(id => dish(id)),
    groups: [row('1', 'm', { EsMenu: '1' }), row('2', 'soup'), row('2', 'fish')],
    definitions: [{ IdProducto: 'm', Componentes }],
    restaurant: { prices: [price('m', 12), price('fish', 18, 3), price('soup', 6)] },
  });
  // Gives each part's price if it has one, otherwise whether its dish was found at all: true
  // without a price, false without a dish.
  const partsOf = (Componentes?: ReturnType<typeof part>[], now = NOON) =>
    menuOf(lists(Componentes), { now }).categories[0]?.['1']?.products[0]?.Componentes?.map(
      ({ IdProducto, Producto }) => [IdProducto, Producto?.PrecioVigente ?? !!Producto],
    );

  it('has the parts of this week behind those of every week', () => {
    // An empty `Secuencia` holds in every week, so that soup leads although it is given last. The
    // week of 3 April adds the 'A' part, the following week the 'B' part.
    const parts = [part('fish', 'B'), part('soup', 'A'), part('soup')];
    expect(partsOf(parts)).toEqual([
      ['soup', true],
      ['soup', true],
    ]);
    expect(partsOf(parts, '2024-04-10T11:00:00Z')).toEqual([
      ['soup', true],
      ['fish', true],
    ]);
    expect(partsOf()).toEqual([]);
  });

  it('shows what a part costs on top, which leaves the dish as it is', () => {
    // Only a part marked with `Suplemento` shows a price, and that is the restaurant's extra: 3.00
    // for the fish, 0.00 for the soup.
    const parts = [part('fish', '', 1), part('fish'), part('soup', '', 1), part('gone')];
    expect(partsOf(parts)).toEqual([
      ['fish', '3.00'],
      ['fish', true],
      ['soup', '0.00'],
      ['gone', false],
    ]);
    // The part and the listed dish share a product. Were the extra written onto that product, the
    // fish would be listed at 3.00 instead of 18.00.
    expect(outline(lists(parts))).toEqual(['1: m 12.00 / ', '2: soup 6.00, fish 18.00 / ']);
  });

  // An extra wins over the menu's own price: 8 with 2 on top is listed at 2.00, and at 8.00
  // without it. A price of 0 gives none at all, while 0.5 gives the number 0.
  it.each([
    [0, 0, undefined],
    [0.5, 0, 0],
    [8, 2, '2.00'],
    [8, 0, '8.00'],
  ])('for %s with %s on top is listed at %s', (PVP, extra, cost) => {
    const { menus } = menuOf({ ...lists(), restaurant: { prices: [price('m', PVP, extra)] } });
    expect(menus).toMatchObject([{ IdProducto: 'm', IdGrupo: '1', EsMenu: '1' }]);
    expect(menus[0]?.PrecioVigente).toBe(cost);
  });
});
