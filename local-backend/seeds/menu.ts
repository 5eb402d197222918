/*
 * Flattens the brands' nested categories into the rows that the menu service lists. rowsOf walks a
 * menu twice: first for each dish's place in its category, then through add, which registers every
 * dish and, recursively, its options. Both passes fill the same two maps, keyed so that repeats
 * collapse, and their insertion order becomes the order of the rows. Products, set menus and both
 * tariffs are then derived from the finished product map, so a set menu can name a dish of
 * whichever category.
 */
import { day } from '../days';
import { ALLERGENS, type Category, type Channel, type Dish, type OptionKind } from './menus/dishes';
import { dorrelsMenu, marevalMenu } from './menus/dorrels';
import { kiroMenu } from './menus/kiro';
import { pelliniMenu } from './menus/pellini';
import { quentasMenu } from './menus/quentas';

type Text = { es: string };

/** An article's place in a category, or in a group of options. */
export type MenuGroupRow = {
  IdArticulo: string;
  IdGrupo: string;
  GTipoPed: Channel;
  Visible: '0' | '1';
  EsMenu: '0' | '1';
  Subgrupo?: string;
  Nivel?: number;
  DiasSemana: string;
  DeHora: string;
  HastaHora: string;
  DeFecha: string;
  AFecha: string;
  /**
   * Counts down, so the first of three dishes gets 3 and the last 1.
   */
  Orden: number;
};

export type MenuProductRow = {
  IdProducto: string;
  DesProducto: Text;
  DesCorta: Text;
  Observaciones: Text;
  DesFamilia: string;
  TipoProducto: 'P' | 'O';
  Canal: Channel;
  Imagen: string;
  PreviewImagen: string;
  Calificadores: {
    IdCalificativo: string;
    IdGrupo: string;
    DesCalificativo: Text;
    DesGrupo: Text;
    TipoCalificativo: OptionKind;
    PVPIncremento: number;
    Suplemento: number;
    Canal: Channel;
  }[];
  TiendasExcluidas: string[];
  subProducts?: { IdProducto: string }[];
};

export type SetMenuRow = {
  IdProducto: string;
  Componentes: {
    IdProducto: string;
    Secuencia: '' | 'A' | 'B';
    Suplemento: 0 | 1;
    GuiaMenu: Text;
  }[];
};

export type Tariff = {
  IdTarifa: string;
  Articulos: { IdArticulo: string; PVP: number; SuplementoMenu: number; FechaVigor: string }[];
};

export type BrandMenu = ReturnType<typeof rowsOf>;

const text = (es: string): Text => ({ es });
/**
 * Turns "2020-01-01" into "01/01/2020".
 */
const slashed = (date: string) => date.split('-').reverse().join('/');

const rowOf = (
  IdGrupo: string,
  { id, when = {}, courses, channel = 0, isHidden }: Dish,
  Orden: number,
): MenuGroupRow => ({
  IdArticulo: id,
  IdGrupo,
  GTipoPed: channel,
  Visible: isHidden ? '0' : '1',
  EsMenu: courses ? '1' : '0',
  DiasSemana: when.days ?? '1111111',
  DeHora: when.from ?? '00:00:00',
  HastaHora: when.to ?? '23:59:59',
  DeFecha: slashed(when.since ?? '2020-01-01'),
  AFecha: slashed(when.until ?? '2099-12-31'),
  Orden,
});

const productOf = (dish: Dish, family: string): MenuProductRow => {
  const { id, name, description, picture, options = [], channel = 0, allergens } = dish;
  // Without allergens this is an empty string, which the filter below drops together with the
  // "Contiene" sentence; "leche gluten" gives "Contiene leche, gluten."
  const named = allergens.map(allergen => ALLERGENS[allergen].toLowerCase()).join(', ');
  return {
    IdProducto: id,
    DesProducto: text(name),
    DesCorta: text(name),
    Observaciones: text([description, named && `Contiene ${named}.`].filter(Boolean).join('\n')),
    DesFamilia: family,
    TipoProducto: options.some(({ kind }) => kind === 'P') ? 'O' : 'P',
    Canal: channel,
    Imagen: picture && `${picture}.jpg`,
    PreviewImagen: picture && `${picture}.jpg`,
    Calificadores: options.flatMap(group =>
      group.options.map(({ dish: option, supplement }) => ({
        IdCalificativo: option.id,
        IdGrupo: group.id,
        DesCalificativo: text(option.name),
        DesGrupo: text(group.name),
        TipoCalificativo: group.kind,
        PVPIncremento: supplement,
        Suplemento: 0,
        Canal: option.channel ?? 0,
      })),
    ),
    TiendasExcluidas: dish.notAt ?? [],
    ...(dish.isFamily && {
      subProducts: options.flatMap(group =>
        group.options.map(option => ({ IdProducto: option.dish.id })),
      ),
    }),
  };
};

/**
 * Splitting on one blank means that a doubled blank yields an empty id, which matches no dish and
 * throws.
 */
const setMenuOf = ({ id, courses = [] }: Dish, dishes: Dish[]): SetMenuRow => ({
  IdProducto: id,
  Componentes: courses.flatMap(course =>
    course.dishes.split(' ').map(IdProducto => {
      const found = dishes.find(dish => dish.id === IdProducto);
      if (!found) throw new Error(`${course.name} of ${id}: there is no dish ${IdProducto}`);
      // Only a flag: the amount is in the tariff. Dish 447 with 3.5 gives 1 here and 3.5 as
      // SuplementoMenu.
      return {
        IdProducto,
        Secuencia: course.week ?? '',
        Suplemento: found.supplement ? 1 : 0,
        GuiaMenu: text(course.name),
      };
    }),
  ),
});

const THIS_YEAR = Number(day(0).slice(0, 4));
/** Dishes from this price on cost a little more each year. */
const RISING_FROM = 10;

/**
 * The factor raises the price but neither the supplement nor the yearly step of 0.50. A dish at
 * 12.50 gets 12.00, 12.50 and 13.00 in T1, and 13.25, 13.75 and 14.25 in T2.
 */
const tariff = (IdTarifa: string, dishes: Dish[], factor = 1): Tariff => ({
  IdTarifa,
  Articulos: dishes.flatMap(({ id, price, supplement = 0 }) => {
    if (!price && !supplement) return [];
    // The base price decides, before the factor: 9.90 becomes 10.89 in T2 and still has a single
    // row.
    const years = price < RISING_FROM ? [0] : [-1, 0, 1];
    return years.map(year => ({
      IdArticulo: id,
      PVP: Number((price * factor + year / 2).toFixed(2)),
      SuplementoMenu: supplement,
      FechaVigor: `01/01/${THIS_YEAR + year}`,
    }));
  }),
});

/** Restaurants in stations charge more. */
const TRAVEL_STORES = ['UNI0106', 'UNI0205'];
export const tariffOf = (store: string) => (TRAVEL_STORES.includes(store) ? 'T2' : 'T1');

/** A menu as the menu service lists it. */
function rowsOf(categories: Category[]) {
  // Keyed by group and article, so an article keeps one row for each place it has, and a group
  // shared by several dishes is listed once.
  const groups = new Map<string, MenuGroupRow>();
  // An option follows every dish that it belongs to: readers look its picture up by the served name.
  const products = new Map<string, { dish: Dish; family: string }>();

  const add = (dish: Dish, family: string) => {
    // Setting a key that exists keeps its old position in a Map; deleting it first moves the dish
    // to the end.
    products.delete(dish.id);
    products.set(dish.id, { dish, family });
    for (const group of dish.options ?? []) {
      group.options.forEach(({ dish: option }, i) => {
        const row = { ...rowOf(group.id, option, group.options.length - i), Nivel: group.level };
        groups.set(`${group.id} ${option.id}`, row);
        // Options can have options of their own, so this recurses; a group that contained itself
        // would never end. The family is the name of the group that registered the option last.
        add(option, group.name);
      });
    }
  };
  for (const { id, dishes, isSubgroup } of categories) {
    dishes.forEach((dish, i) => {
      const row = rowOf(id, dish, dishes.length - i);
      groups.set(`${id} ${dish.id}`, isSubgroup ? { ...row, Subgrupo: id } : row);
    });
  }
  // A pass of its own, so that the rows of categories come before those of options.
  for (const { name, dishes } of categories) dishes.forEach(dish => add(dish, name));

  const all = [...products.values()];
  const dishes = all.map(({ dish }) => dish);
  return {
    categories: categories.map(({ id, name }) => ({ id, name })),
    groups: [...groups.values()],
    products: all.map(({ dish, family }) => productOf(dish, family)),
    setMenus: dishes.filter(({ courses }) => courses).map(dish => setMenuOf(dish, dishes)),
    tariffs: [tariff('T1', dishes), tariff('T2', dishes, 1.1)],
  };
}

type Dishes = Record<string, Category[]>;

/** What each business line serves. */
export const seedDishes = (): Dishes => ({
  KR: kiroMenu(),
  XN: kiroMenu(),
  DS: dorrelsMenu(),
  DM: marevalMenu(),
  PL: pelliniMenu(),
  QT: quentasMenu(),
});

/** The same as the menu service lists it. */
export const seedMenus = (): Record<string, BrandMenu> =>
  Object.fromEntries(
    Object.entries(seedDishes()).map(([line, categories]) => [line, rowsOf(categories)]),
  );
