import type { MenuProduct, MenuQualifier } from '../model';
import type { MenuPriceMap } from './prices';

/** Work that can rest wherever it yields. */
export type Steps<Result> = Generator<void, Result>;

export interface Ingredients {
  /** Absent in a brand's own menu. */
  prices?: MenuPriceMap;
  /** Every dish of the brand, by its id. */
  products: Map<string, MenuProduct>;
  /** Those that the restaurant offers. */
  offered: MenuProduct[];
  optionsOf: (product?: MenuProduct) => MenuQualifier[];
}

export const firstById = (products: MenuProduct[]) => {
  const byId = new Map<string, MenuProduct>();
  for (const product of products) {
    if (!byId.has(product.IdProducto)) byId.set(product.IdProducto, product);
  }
  return byId;
};

/** Makes each thing once. */
export function once<Key, Made>(make: (key: Key) => Made) {
  const made = new Map<Key, Made>();
  return (key: Key): Made => {
    if (!made.has(key)) made.set(key, make(key));
    return made.get(key) as Made;
  };
}

/** `{ ...record, ...fields }`, which some engines take thirty times as long for. */
export const extend = <Item extends object, Fields extends object>(record: Item, fields: Fields) =>
  Object.assign({}, record, fields);
