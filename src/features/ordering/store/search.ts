import { wordsOf } from '@/core/text';

import { EntityType, TypeItem } from './enums';
import type { MenuSection } from './lists';
import type { StoreMenuItem } from './service';

/** Products of their own, rather than what is chosen with others. */
const isOffered = (key: string, { id, price = 0, ...item }: StoreMenuItem) =>
  (!item.modifier_type && !!item.modifier_group_ids?.length) ||
  (item.modifier_type !== TypeItem.E && price > 0 && key === id);

/** The products whose descriptions have every word of the query, as one part without a title. */
export function filterProducts(
  query: string,
  items: Record<string, StoreMenuItem> = {},
): MenuSection[] {
  const wanted = wordsOf(query);
  const data = Object.entries(items).flatMap(([key, item]) => {
    const texts = [item.description, item.short_description].map(text => text?.translations?.es);
    const words = new Set(wordsOf(texts.filter(Boolean).join(' ')));
    const isFound = isOffered(key, item) && wanted.every(word => words.has(word));
    return isFound ? { id: item.id, type: EntityType.Item } : [];
  });
  return data.length ? [{ title: '', data }] : [];
}
