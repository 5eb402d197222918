/*
 * Sorts the offered dishes into categories, as products, sub-products or both. The rows are
 * indexed by article once; each dish is then looked up there, turned into a record with its
 * options and price, and appended to the lists of its categories. A yield follows each dish, so
 * the caller must run the generator to its end to get the full map.
 */
import type { MenuGroupRow } from '../lists';
import { Check, type MenuProduct } from '../model';
import { groupBy } from './groupBy';
import { extend, type Ingredients, type Steps } from './ingredients';
import { optionsFrom } from './options';
import { priceOf, shownPrice } from './prices';

export type Contents = { products: MenuProduct[]; subgroups: MenuProduct[] };

/** What the rows put into each category, in the order of the product list. */
export function* fillCategories(
  categories: ReadonlySet<string>,
  rows: MenuGroupRow[],
  ingredients: Ingredients,
  setMenus: Map<string, MenuProduct>,
): Steps<Map<string, Contents>> {
  const { offered, prices } = ingredients;
  const withOptions = optionsFrom(ingredients, rows);
  const rowsOf = groupBy(rows, ({ IdArticulo }) => IdArticulo);
  const priceIn = (id: string) => {
    const price = prices && priceOf(prices, id);
    return price === undefined ? undefined : shownPrice(price);
  };

  function asProduct(product: MenuProduct, { IdGrupo, EsMenu }: MenuGroupRow) {
    // Without prices the field is left out altogether; with them, an article that has none gets
    // the number 0.
    const price = prices && { PrecioVigente: priceIn(product.IdProducto) ?? (0 as const) };
    if (EsMenu !== Check.enable) {
      return extend(product, { ...withOptions(product, false), IdGrupo, EsMenu, ...price });
    }
    const setMenu = setMenus.get(product.IdProducto);
    return setMenu && extend(setMenu, { ...price });
  }

  function asSubProduct(product: MenuProduct) {
    const PrecioVigente = priceIn(product.IdProducto);
    // Number() of "0.00" is 0 and of undefined is NaN, and spreading either adds nothing. So
    // "3.50" sets the field, while a zero or unknown price leaves the product's own value as it
    // was.
    return extend(product, {
      ...withOptions(product, true),
      ...(Number(PrecioVigente) && { PrecioVigente }),
    });
  }

  const filled = new Map<string, Contents>();
  for (const product of offered) {
    const places = rowsOf.get(product.IdProducto) ?? [];
    const inCategories = places.filter(({ IdGrupo }) => categories.has(IdGrupo));
    const add = (kind: keyof Contents, shown: MenuProduct | undefined, of: MenuGroupRow[]) => {
      if (!shown) return;
      // The Set keeps a dish with several rows in one category from being listed there twice: rows
      // in 5, 5 and 7 add it once to 5 and once to 7.
      for (const id of new Set(of.map(({ IdGrupo }) => IdGrupo))) {
        const contents = filled.get(id) ?? { products: [], subgroups: [] };
        contents[kind].push(shown);
        filled.set(id, contents);
      }
    };
    const asOwn = inCategories.filter(({ Subgrupo }) => !Subgrupo);
    const asPart = inCategories.filter(({ Subgrupo }) => Subgrupo);
    if (asOwn.length && places[0]) add('products', asProduct(product, places[0]), asOwn);
    if (asPart.length) add('subgroups', asSubProduct(product), asPart);
    yield;
  }
  return filled;
}
