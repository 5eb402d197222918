/*
 * Turns a dish's options into modifiers grouped by their group id. The lookups by product and by
 * group are built once, when optionsFrom is called, and the function it returns uses them for each
 * dish. Without prices a modifier carries no price of its own; in a sub-product the prices of the
 * nested options are worked out too.
 */
import type { MenuGroupRow } from '../lists';
import {
  ETipoCalificativo,
  type MenuModifier,
  type MenuProduct,
  type MenuQualifier,
} from '../model';
import { groupBy } from './groupBy';
import { extend, firstById, type Ingredients, once } from './ingredients';
import { type MenuPriceMap, optionPrice, priceOf, shownPrice } from './prices';

/** Gives dishes their options, each with its own options and, in a restaurant, its price. */
export function optionsFrom({ offered, optionsOf, prices }: Ingredients, rows: MenuGroupRow[]) {
  const byId = firstById(offered);
  const rowsOf = groupBy(rows, ({ IdGrupo }) => IdGrupo);
  // An option's own options are computed once per dish and the list is then shared, so it must not
  // be changed in place. Options whose dish isn't offered all share one empty list.
  const ownOptions = once(optionsOf);

  /** In a sub-product, what an option's own options cost counts. */
  function priceInSubProduct(option: MenuModifier, own: MenuQualifier[], all: MenuPriceMap) {
    if (option.TipoProducto !== 'O') return priceOf(all, option.IdCalificativo);
    const costs = own
      .filter(({ TipoCalificativo }) => TipoCalificativo === ETipoCalificativo.PRICE_FROM_PVP)
      .map(({ IdCalificativo }) => priceOf(all, IdCalificativo));
    // Costs of 1.5 and 2 give 2. If there are none, or one is unknown, the result is undefined and
    // the price set by optionPrice stays.
    return costs.length && costs.every(cost => cost !== undefined) ? Math.max(...costs) : undefined;
  }

  function modifierOf(option: MenuQualifier, isSubProduct: boolean): MenuModifier {
    const product = byId.get(option.IdCalificativo);
    const own = ownOptions(product);
    const modifier: MenuModifier = extend(option, {
      DesProducto: product?.DesProducto,
      Observaciones: product?.Observaciones,
      TipoProducto: product?.TipoProducto,
      Nivel: rowsOf
        .get(option.IdGrupo)
        ?.find(({ IdArticulo }) => IdArticulo === option.IdCalificativo)?.Nivel,
      Calificadores: own,
    });
    if (!prices) return modifier;
    modifier.PrecioVigente = optionPrice(option, prices);
    if (!isSubProduct) return modifier;
    const price = priceInSubProduct(modifier, own, prices);
    if (price !== undefined) modifier.PrecioVigente = shownPrice(price);
    // Builds new records, as writing prices into the shared list would show them in other dishes
    // as well.
    modifier.Calificadores = own.map(nested => {
      const cost = optionPrice(nested, prices);
      return extend(nested, { PrecioVigente: cost === 0 ? shownPrice() : cost });
    });
    return modifier;
  }

  return (product: MenuProduct, isSubProduct: boolean): Pick<MenuProduct, 'productModifiers'> => {
    const options = optionsOf(product).map(option => modifierOf(option, isSubProduct));
    if (!options.length) return {};
    return { productModifiers: Object.fromEntries(groupBy(options, ({ IdGrupo }) => IdGrupo)) };
  };
}
