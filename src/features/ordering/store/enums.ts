/** What kind of option an item is; plain products have none. */
export enum TypeItem {
  C = 'C',
  E = 'E',
  /** Stands in for the product that it is chosen with. */
  P = 'P',
  S = 'S',
  M = 'M',
}

/** What a category holds. */
export enum EntityType {
  Category = 'CATEGORY',
  Item = 'ITEM',
}
