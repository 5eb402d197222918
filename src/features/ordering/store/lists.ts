import { capitalizeFirstLetter } from '@/core/text';

import type { EntityType } from './enums';
import type { StoreCategory, StoreMenu, StoreMenuItem } from './service';

/** An entry of a category: a product, or a category below it. */
export interface MenuEntityRef {
  id: string;
  type: EntityType | string;
}

/** A part of the list, under its title if it has one. */
export interface MenuSection {
  title: string;
  data: MenuEntityRef[];
}

/** Of several menus only the first is sold from. */
export const menuSelectedOf = (menu?: StoreMenu) => Object.values(menu?.menus ?? {})[0];

/** The categories that the menu opens with. */
export const categoriesOf = (menu?: StoreMenu): StoreCategory[] =>
  Object.values(menuSelectedOf(menu)?.categories ?? {}).filter(({ root }) => root);

export const sectionOf = ({ title, entities = {} }: StoreCategory): MenuSection => ({
  title: title?.translations?.es ?? '',
  data: Object.values(entities),
});

/** Names come in capitals, too, which would shout in a list. */
export function nameOf({ short_description, title }: Partial<StoreMenuItem>): string {
  const name =
    short_description?.translations?.es?.trim() || (title?.translations?.es?.trim() ?? '');
  return name === name.toUpperCase() ? capitalizeFirstLetter(name) : name;
}
