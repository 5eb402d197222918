import { createSelector, weakMapMemoize } from '@reduxjs/toolkit';

import { type BasketModifierGroup, chosenModifiers, getTotalCostPlastic } from '@/core/basket';
import { centsToEuros, eurosToCents } from '@/core/money';
import type { RootState } from '@/core/store';
import { urlByBrand } from '@/features/menu';

import type { EcommerceBasketItem, NewBasketItem } from '../commerce';
import type { StoreMenuItem } from '../store/service';
import { extractDM } from '../store/slice';
import { plasticBagIds } from '../store/useCms';
import { basketCaller } from './changeBasket';
import { repriced, withChanges } from './changes';
import { basketShop } from './shop';

type Items = Record<string, StoreMenuItem>;

/** A line with what the menu says of its product. `price` stays the line's, in euros. */
export type CartLine = Omit<StoreMenuItem, 'id' | 'price'> &
  EcommerceBasketItem & {
    /** The picture's whole address. */
    image_url?: string;
  };

const optionsIn = (groups: BasketModifierGroup[]): BasketModifierGroup['items'] =>
  groups.flatMap(({ items = [] }) =>
    items.flatMap(item => [item, ...optionsIn(item.subModifiers ?? [])]),
  );

/** A new line as the basket will have it, unless the service prices it otherwise. */
export function previewOf(line: NewBasketItem, items: Items = {}): EcommerceBasketItem {
  const units = (cents: number) => centsToEuros(Math.round(cents) * line.quantity);
  const base = items[line.product_id]?.price ?? 0;
  return {
    ...line,
    item_id: '',
    price: units(base),
    base_price: centsToEuros(base),
    price_adjustments: optionsIn(chosenModifiers(line))
      .filter(({ price }) => price)
      .map(({ id, price, quantity = 1 }) => ({
        item_text: `Opción ${id}`,
        price: units(eurosToCents(price) * quantity),
      })),
  };
}

const dataOf = ({ shoppingCart }: RootState) => shoppingCart.data;
const confirmed = (state: RootState) => dataOf(state).productList;

const shownLines = createSelector(
  [confirmed, (state: RootState) => dataOf(state).changes],
  withChanges,
);

/** What back ends call the business that the open basket is ordered from. */
export const businessLine = (state: RootState) =>
  extractDM(basketShop(state).restaurantGU, basketCaller(state).brand);

/** The same record for as long as the line and the menu stay the same. */
const cartLine = weakMapMemoize(
  (line: EcommerceBasketItem, items: Items, site?: string): CartLine => {
    const picture = items[line.c_ard_masterID ?? line.product_id]?.image_url;
    const image_url = site && picture ? `${site}/${picture}` : undefined;
    return { ...items[line.product_id], ...line, image_url };
  },
);
const noItems: Items = {};

/** The basket's lines as people left them, with names and pictures. */
export const basketLinesSelector = createSelector(
  [shownLines, (state: RootState) => basketShop(state).menu?.items, businessLine],
  (lines, items = noItems, brand) => {
    const site = urlByBrand(brand)?.PreviewImagen;
    return lines.map(line => cartLine(line, items, site));
  },
);

/** What they cost. */
export const basketPriceSelector = createSelector(
  [(state: RootState) => dataOf(state).price, confirmed, shownLines],
  repriced,
);

/** What the plastic bags among them cost. */
export const plasticCostSelector = createSelector(
  [shownLines, ({ cms }: RootState) => cms],
  (lines, cms) => getTotalCostPlastic(lines, plasticBagIds({ cms })),
);
