import type { MenuProduct } from '../model';
import type { MenuPriceMap } from './prices';

/** Work that can rest wherever it yields. */
export type Steps<Result> = Generator<void, Result>;

export interface Ingredients {
  channels: number[];
  /** Absent in a brand's own menu. */
  prices?: MenuPriceMap;
  /** Every dish of the brand. */
  products: MenuProduct[];
  /** Those that the restaurant offers. */
  offered: MenuProduct[];
}

/** Rows of the lists may lack what they should hold. */
export const listOf = <Item>(value?: Item[]): Item[] => (Array.isArray(value) ? value : []);

export const firstById = (products: MenuProduct[]) => {
  const byId = new Map<string, MenuProduct>();
  for (const product of products) {
    if (!byId.has(product.IdProducto)) byId.set(product.IdProducto, product);
  }
  return byId;
};

/** `{ ...record, ...fields }`, which some engines take thirty times as long for. */
export const extend = <Item extends object, Fields extends object>(record: Item, fields: Fields) =>
  Object.assign({}, record, fields);
