/*
 * Turns the seeds of a restaurant's dishes and tariffs into the menu for taking away or delivery.
 * storeMenuOf first looks up this year's prices, then walks the categories and fills two shared
 * tables, items and groups, to which the entries refer by id. itemOf and addGroup call each other:
 * making an item registers its option groups, and these register their own dishes as items. What
 * is not sold today is left out, so the result depends on the day. The route hands the menu out
 * only if the store offers the channel.
 */
import { type Service } from '../backend';
import { day } from '../days';
import { Refusal } from '../refusal';
import { type Tariff, tariffOf } from '../seeds/menu';
import { type Category, type Dish, type OptionGroup } from '../seeds/menus/dishes';
import { type Store } from '../seeds/stores';
import { type Shops } from '../state';

/** The service that a restaurant must offer for each channel. */
const CHANNELS: Record<string, string> = { Take_Away: '7', Delivery: '9' };

/** Article of each line's carrier bag, as the content parameters name it. */
const BAGS: Record<string, string> = {
  KR: '32',
  XN: '32',
  DS: '64-00005',
  DM: '64-00005',
  PL: '33',
  QT: '31',
};
const BAG_CENTS = 10;

/** Categories with such an id are listed below a common one. */
const isOfDrinks = ({ id }: Category) => id.startsWith('B');

/**
 * Three lists decide together: a dish counts as alcoholic if it is named itself, or if its
 * category is and the dish is not among the exceptions.
 */
const ALCOHOLIC_CATEGORIES = ['B2', 'B3'];
const ALCOHOLIC_DISHES = ['246', '670', '671', '673', '674', '852', '853'];
const WITHOUT_ALCOHOL = ['222'];

const text = (es: string) => ({ translations: { es } });
/**
 * A dish without a picture keeps an empty text instead of getting a bare ".jpg".
 */
const picture = (name: string) => (name ? `${name.toLowerCase()}.jpg` : '');

type Item = {
  id: string;
  title: ReturnType<typeof text>;
  description?: ReturnType<typeof text>;
  short_description?: ReturnType<typeof text>;
  /** Cents. */
  price: number;
  image_url: string;
  modifier_type?: 'C' | 'E' | 'P' | 'S' | 'M';
  modifier_group_ids: string[];
  dish_info: { alcoholic: boolean };
  visibility_info?: { start_time: string; end_time: string };
  type: 'O' | 'T';
  tax_1: 'A' | 'B';
};

/**
 * Options refer to entries of items by id; min_permitted and max_permitted bound how many may be
 * chosen.
 */
type Group = {
  title: ReturnType<typeof text>;
  quantity: { min_permitted: number; max_permitted: number };
  modifier_options: { id: string; selected: boolean; type_item: Item['modifier_type'] }[];
};

/**
 * A category with root false is reached through another category's entities.
 */
type MenuCategory = {
  id: string;
  root: boolean;
  title: ReturnType<typeof text>;
  entities: Record<string, { id: string; type: 'ITEM' | 'CATEGORY' }>;
};

/** What restaurants charge this year, in cents. */
function pricesAt(store: Store, tariffs: Tariff[] = []) {
  // Only rows whose FechaVigor ends with the current year count, so dates there must have the year
  // last. An article without such a row is missing from the map, and callers then use 0.
  const year = day(0).slice(0, 4);
  const rows = tariffs
    .filter(({ IdTarifa }) => IdTarifa === tariffOf(store.codigoPos))
    .flatMap(({ Articulos }) => Articulos)
    .filter(({ FechaVigor }) => FechaVigor.endsWith(year));
  // Rounding is needed because 2.3 * 100 gives 229.99999999999997.
  const cents = (euros: number) => Math.round(euros * 100);
  return new Map(
    rows.map(row => [
      row.IdArticulo,
      { price: cents(row.PVP), supplement: cents(row.SuplementoMenu) },
    ]),
  );
}

function isSoldToday({ when = {}, notAt = [], isHidden }: Dish, { codigoPos }: Store) {
  const today = day(0);
  // getUTCDay starts with Sunday as 0. Shifted by 6, Monday is 0 and Sunday 6, so "0000011" in
  // when.days means the weekend.
  const weekday = (new Date(today).getUTCDay() + 6) % 7;
  // Dates are compared as text, year first, and both ends of the period count. A missing end is
  // replaced by today, which makes its comparison true.
  return (
    !isHidden &&
    !notAt.includes(codigoPos) &&
    (when.days ?? '1111111')[weekday] === '1' &&
    (when.since ?? today) <= today &&
    today <= (when.until ?? today)
  );
}

/**
 * What a restaurant sells to take away, or delivers. Its dishes cost what they cost at the table.
 * The commerce service prices baskets by it.
 */
export function storeMenuOf({ dishes, menus }: Shops, store: Store) {
  const line = store.lineaDeNegocio;
  const categories = dishes[line] ?? [];
  const prices = pricesAt(store, menus[line]?.tariffs);
  const items: Record<string, Item> = {};
  const groups: Record<string, Group> = {};

  // More than a conversion: mapping the options runs addGroup, which writes to groups and items.
  // The values for alcohol and tax are defaults that the loop over the categories replaces for
  // dishes on the menu.
  const itemOf = (dish: Dish, price: number): Item => ({
    id: dish.id,
    title: text(dish.name),
    price,
    image_url: picture(dish.picture),
    modifier_group_ids: (dish.options ?? []).map(addGroup),
    dish_info: { alcoholic: false },
    type: dish.options?.some(({ kind }) => kind === 'P') ? 'O' : 'T',
    tax_1: 'B',
  });

  function addGroup({ id, name, kind, min, max, options }: OptionGroup): string {
    groups[id] = {
      title: text(name),
      quantity: { min_permitted: min, max_permitted: max },
      modifier_options: options.map(({ dish, supplement }) => {
        // A dish without a price this year counts as 0 here.
        const own = prices.get(dish.id)?.price ?? 0;
        const more = Math.round(supplement * 100);
        // Of several, each can be given up again; a single one only gives way to another.
        const freely = max > 1 || items[dish.id]?.modifier_type === 'M';
        // Kinds P and E keep their letter. Of the rest, a dish that some earlier group made "M"
        // stays "M", because both groups share the one item.
        const type = kind === 'P' || kind === 'E' ? kind : freely ? 'M' : 'C';
        // With an own price of 450 cents and a supplement of 1.5 euros, kind P costs 450, kind E
        // 600, and any other kind just the 150 on top.
        const price = kind === 'P' ? own : kind === 'E' ? own + more : more;
        items[dish.id] = { ...itemOf(dish, price), modifier_type: type };
        return { id: dish.id, selected: false, type_item: type };
      }),
    };
    return id;
  }

  /** The parts of a set menu that are the same every week, each a choice. */
  function addCourses({ id: menu, courses = [] }: Dish): string[] {
    // place counts after the filter, so the first fixed course of menu 500 becomes group "500-0"
    // even if a weekly one stands before it.
    return courses
      .filter(({ week }) => !week)
      .map(({ name, dishes: ids, choose = 1 }, place) => {
        const group = `${menu}-${place}`;
        const type = choose > 1 ? 'M' : 'C';
        const options = ids.split(' ').map(dishId => {
          // Searches the whole line, not just what is sold today, so a course can hold a dish that
          // is not on the menu by itself.
          const dish = categories.flatMap(({ dishes: all }) => all).find(({ id }) => id === dishId);
          // A wrong id in the seeds stops the whole menu instead of leaving a choice out
          // unnoticed.
          if (!dish) throw new Error(`${name} of ${menu}: there is no dish ${dishId}`);
          // The part gets an id of its own because it costs only its supplement here. Under the
          // plain dishId it would overwrite the dish with its full price.
          const id = `${menu}-${dishId}`;
          const price = prices.get(dishId)?.supplement ?? 0;
          // The emptied options keep itemOf from adding the dish's own groups inside the set menu.
          items[id] = { ...itemOf({ ...dish, id, options: [] }, price), modifier_type: type };
          return { id, selected: false, type_item: type } as const;
        });
        // Equal bounds: exactly choose options have to be taken.
        groups[group] = {
          title: text(name),
          quantity: { min_permitted: choose, max_permitted: choose },
          modifier_options: options,
        };
        return group;
      });
  }

  const bag = BAGS[line] ?? '32';
  // Registered once and shared by id. With one option and a minimum of 1, each dish that refers to
  // it carries one bag at 0.10 euros, which addGroup turns back into 10 cents.
  const bags = addGroup({
    id: 'bolsa',
    name: 'Bolsa',
    kind: 'C',
    level: 2,
    min: 1,
    max: 1,
    options: [{ dish: bagDish(bag), supplement: BAG_CENTS / 100 }],
  });

  const entries = categories.map((category): MenuCategory => {
    const { id, name, dishes: all } = category;
    const sold = all.filter(dish => isSoldToday(dish, store));
    for (const dish of sold) {
      const item = itemOf(dish, prices.get(dish.id)?.price ?? 0);
      const { from, to } = dish.when ?? {};
      const alcoholic =
        ALCOHOLIC_DISHES.includes(dish.id) ||
        (ALCOHOLIC_CATEGORIES.includes(id) && !WITHOUT_ALCOHOL.includes(dish.id));
      // Replaces an item that an option group may have stored earlier under the same id, so the
      // dish has its full price and no modifier_type. Drinks go without a bag, and the hours are
      // set only if both from and to are given.
      items[dish.id] = {
        ...item,
        short_description: text(dish.name),
        description: text(dish.description),
        modifier_group_ids: [
          ...item.modifier_group_ids,
          ...addCourses(dish),
          ...(isOfDrinks(category) ? [] : [bags]),
        ],
        dish_info: { alcoholic },
        tax_1: alcoholic ? 'A' : 'B',
        ...(from && to && { visibility_info: { start_time: from, end_time: to } }),
      };
    }
    // Drinks categories are not roots; they are reached through the common entry added below.
    return {
      id,
      root: !isOfDrinks(category),
      title: text(name),
      entities: Object.fromEntries(sold.map(dish => [dish.id, { id: dish.id, type: 'ITEM' }])),
    };
  });
  const drinks = categories.filter(isOfDrinks).map(({ id }) => id);
  // Refers to the drinks categories by id, so these must be among the entries as well, which the
  // loop above has seen to.
  entries.push({
    id: 'B',
    root: true,
    title: text('Bebidas'),
    entities: Object.fromEntries(drinks.map(id => [id, { id, type: 'CATEGORY' }])),
  });

  const id = store.centroCostosSap;
  return {
    items,
    menus: { '1': { categories: Object.fromEntries(entries.map(entry => [entry.id, entry])) } },
    modifier_groups: groups,
    prices: {},
    restaurant: { id, delivery_price_id: `${line}-D`, takea_away_price_id: `${line}-T` },
    tables: { [id]: { id: `${id}-0` } },
  };
}

/**
 * Meets the Dish type for addGroup. Its price of 0 is not what the bag costs: that comes from the
 * supplement.
 */
const bagDish = (id: string): Dish => ({
  id,
  name: 'Bolsa para llevar',
  description: '',
  price: 0,
  picture: '',
  allergens: [],
});

export const storeMenu: Service = (app, { state, only }) => {
  app.get<{ Params: { id: string; channel: string } }>(
    '/menu/store/:id/channel/:channel',
    { preHandler: only.app },
    async ({ params: { id, channel } }) => {
      const store = state.stores.find(({ centroCostosSap }) => centroCostosSap === id);
      // A channel that CHANNELS does not list gives undefined, which equals no service code, so it
      // ends in the same refusal as an unknown store.
      const isOffered = store?.serviciosPorUnidad?.some(
        ({ servicio }) => servicio === CHANNELS[channel],
      );
      if (!store || !isOffered) throw new Refusal(404, `Store ${id} has no menu for ${channel}`);
      return storeMenuOf(state, store);
    },
  );
};
