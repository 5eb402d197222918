/*
 * Builds the whole menu as one generator that the caller advances step by step. Prices and
 * products come first, because the shared ingredients are made of them; then the rows are cut down
 * to those that hold now, and the set menus are assembled. The categories are filled in two
 * passes, one for ordinary dishes and one for set menus, and the results are merged by category
 * id.
 */
import type { MenuLists } from '../lists';
import { Check, type MenuData, type MenuProduct, type MenuRequest } from '../model';
import type { PictureSites } from '../pictures';
import { type Contents, fillCategories } from './categories';
import { firstById, type Ingredients, type Steps } from './ingredients';
import { optionsIn, prepareProducts } from './products';
import { isSetMenu, listSetMenus } from './setMenus';
import { filterValidGroupsByDate, isRotating, pricesOn, weekIsEvenOrOdd } from './validity';

export type { Steps } from './ingredients';

/** Joins the lists into the menu of this moment. */
export function* buildMenu(
  { brand, restaurant, groupsChannel, productsChannel }: MenuRequest,
  lists: MenuLists,
  now: Date,
  sites?: PictureSites,
): Steps<MenuData> {
  const prices = lists.restaurant && pricesOn(lists.restaurant.prices, now);
  yield;
  const products = yield* prepareProducts(lists.products, brand, productsChannel, sites);
  const byId = firstById(products);
  // The list is turned into text and split at anything that isn't a word character, so "12, 34"
  // excludes restaurants 12 and 34 but not 1. With no restaurant or no list, the dish counts as
  // offered.
  const isOffered = ({ TiendasExcluidas }: MenuProduct) =>
    !restaurant ||
    !TiendasExcluidas?.length ||
    !String(TiendasExcluidas).split(/\W+/).includes(restaurant);
  const ingredients: Ingredients = {
    prices,
    products: byId,
    offered: products.filter(isOffered),
    optionsOf: optionsIn(byId, brand, productsChannel),
  };

  yield;
  const validRows = filterValidGroupsByDate(lists.groups, now);
  yield;
  const week = weekIsEvenOrOdd(now);
  const menus = yield* listSetMenus(lists.definitions, ingredients, validRows, week);

  // Only the categories use these rows. The set menus were built from all the valid ones, so a
  // part of a set menu may be on a row that isn't visible itself.
  const shownRows = validRows.filter(
    ({ Visible, GTipoPed }) => Visible === Check.enable && groupsChannel.includes(Number(GTipoPed)),
  );
  const names = new Map<string, string>();
  for (const { id, name = '' } of lists.categories) if (!names.has(id)) names.set(id, name);
  const ids = new Set(names.keys());
  const ordinary = yield* fillCategories(
    ids,
    shownRows.filter(row => !isSetMenu(row)),
    ingredients,
    new Map(),
  );
  const withSetMenus = yield* fillCategories(
    ids,
    // When a menu of a part of the day is served differs between restaurants.
    shownRows.filter(row => isSetMenu(row) && (restaurant || !isRotating(row))),
    ingredients,
    new Map(menus.map(menu => [menu.IdProducto, menu])),
  );

  // An object's keys come in the menu's order: whole numbers first, ascending.
  const entries: Record<string, Contents & { category: string }> = {};
  for (const [id, category] of names) {
    // The passes aren't mixed: a category with ordinary dishes shows those alone, and one that
    // neither pass filled is left out.
    const contents = ordinary.get(id) ?? withSetMenus.get(id);
    if (contents) entries[id] = { category, ...contents };
  }
  return {
    brand,
    restaurant: lists.restaurant?.unit,
    menus,
    categories: Object.entries(entries).map(([id, entry]) => ({ [id]: entry })),
  };
}
