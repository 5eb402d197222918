import { chosenModifiers } from '@/core/basket';
import { centsToEuros } from '@/core/money';

import { centsOf } from '../basket/changes';
import type { EcommerceBasketItem } from '../commerce';
import type { StoreMenuItem } from '../store/service';

const titleOf = (item?: StoreMenuItem) => item?.title?.translations?.es?.trim() ?? '';

/** How a line reads in a list. Plastic bags have a place of their own, and so has their price. */
export function shownLine(
  line: EcommerceBasketItem,
  items: Record<string, StoreMenuItem> = {},
  bagIds: string[] = [],
) {
  const isBag = (id: string | number) => bagIds.includes(String(id));
  // "Opción 900": the article is the second word.
  const counted = line.price_adjustments?.filter(({ item_text = '' }) => {
    const [, article] = item_text.split(' ');
    return article !== undefined && !isBag(article);
  });
  return {
    name: titleOf(items[line.product_id]),
    options: chosenModifiers(line)
      .flatMap(({ items: chosen = [] }) => chosen)
      .filter(({ id }) => !isBag(id))
      .map(({ id }) => titleOf(items[id]))
      .filter(Boolean)
      .join(', '),
    /** In euros. */
    price: centsToEuros(centsOf({ ...line, price_adjustments: counted })),
  };
}
