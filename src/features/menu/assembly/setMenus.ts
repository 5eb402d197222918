/*
 * Assembles the set menus. The definitions are first filled with the dishes of their parts, one
 * definition for each id; then each valid set menu row is joined with its offered product, its
 * filled definition and its price. Later spreads win, so the definition overrides the product, and
 * the price overrides both.
 */
import type { MenuDefinitionRow, MenuGroupRow } from '../lists';
import {
  Check,
  EProductStaticValues,
  type MenuComponent,
  type MenuProduct,
  type ShownPrice,
} from '../model';
import { groupBy } from './groupBy';
import { extend, type Ingredients, once, type Steps } from './ingredients';
import { type MenuPriceMap, shownPrice } from './prices';

export const isSetMenu = ({ EsMenu }: MenuGroupRow) => EsMenu === Check.enable;

/** Puts this week's parts into the set menus: those of every week first. */
function fillSetMenus(
  definitions: MenuDefinitionRow[],
  { products, optionsOf, prices }: Ingredients,
  validRows: MenuGroupRow[],
  week: 'A' | 'B',
) {
  // A dish can be part of several menus, so its record is made once and shared.
  const dishOf = once((id: string) => {
    const product = products.get(id);
    return product && extend(product, { Calificadores: optionsOf(product) });
  });
  const valid = new Set(validRows.map(({ IdArticulo }) => IdArticulo));

  const productOf = ({ IdProducto, Suplemento }: MenuComponent) => {
    const product = valid.has(IdProducto) ? dishOf(IdProducto) : undefined;
    if (!product) return undefined;
    // Only a part marked with a supplement gets a price here. It goes on a copy, since the shared
    // record would carry it into other menus. An article without a price row shows 0.
    if (!prices || Number(Suplemento) !== 1) return product;
    const row = prices.get(IdProducto);
    const PrecioVigente: ShownPrice = row ? shownPrice(row.SuplementoMenu) : 0;
    return { ...product, Suplemento: 1, PrecioVigente };
  };

  const filled = new Map<string, MenuDefinitionRow>();
  for (const definition of definitions) {
    // The first definition of an id wins; later ones are ignored.
    if (filled.has(definition.IdProducto)) continue;
    const parts = definition.Componentes ?? [];
    // Parts of the other week are left out. A part whose dish has no valid row stays in the list,
    // with Producto undefined.
    filled.set(definition.IdProducto, {
      ...definition,
      Componentes: ['', week]
        .flatMap(sequence => parts.filter(({ Secuencia = '' }) => Secuencia === sequence))
        .map(part => ({ ...part, Producto: productOf(part) })),
    });
  }
  return filled;
}

/** A set menu costs its supplement where it has one. */
function setMenuPrice(id: string, prices?: MenuPriceMap): { PrecioVigente?: ShownPrice } {
  const row = prices?.get(id);
  const price = Math.abs(Number(row?.PVP ?? 0));
  // Up to the first limit no price is set, so the record keeps the one it already had; between the
  // two limits it becomes 0. A missing row counts as a price of 0.
  if (price <= EProductStaticValues.NEAR_ZERO) return {};
  if (price < EProductStaticValues.NON_ZERO) return { PrecioVigente: 0 };
  // Past both limits, a supplement of 2 on a price of 10 shows "2.00", and one of 0 shows "10.00".
  return {
    PrecioVigente: shownPrice(Number(row?.SuplementoMenu) > 0 ? row?.SuplementoMenu : row?.PVP),
  };
}

/** The set menus on offer, one record for each place. */
export function* listSetMenus(
  definitions: MenuDefinitionRow[],
  ingredients: Ingredients,
  validRows: MenuGroupRow[],
  week: 'A' | 'B',
): Steps<MenuProduct[]> {
  // Without definitions there are no set menus at all, whatever the rows say.
  if (!definitions.length) return [];
  const filled = fillSetMenus(definitions, ingredients, validRows, week);
  const offered = groupBy(ingredients.offered, ({ IdProducto }) => IdProducto);
  const records: MenuProduct[] = [];
  // An article with rows in two groups gives two records, which differ in IdGrupo.
  for (const { IdArticulo, IdGrupo, EsMenu } of validRows.filter(isSetMenu)) {
    for (const product of offered.get(IdArticulo) ?? []) {
      records.push({
        ...product,
        IdGrupo,
        EsMenu,
        ...filled.get(IdArticulo),
        ...setMenuPrice(IdArticulo, ingredients.prices),
      });
    }
    yield;
  }
  return records;
}
