/*
 * Turns a basket line back into the product and pre-order that the product sheet edits. The line's
 * own choices are converted from euros to cents, and an option that replaced the product is added
 * from the menu as one more choice.
 */
import { type BasketModifierGroup, chosenModifiers } from '@/core/basket';
import { eurosToCents } from '@/core/money';

import type { EcommerceBasketItem } from '../commerce';
import type { PreOrder } from '../dish/rules';
import type { StoreMenu, StoreMenuItem } from '../store/service';

/**
 * Calls itself for nested choices, so prices at every depth change unit: 1.1 becomes 110. A group
 * without items gets an empty list.
 */
const inCents = (groups: BasketModifierGroup[]): BasketModifierGroup[] =>
  groups.map(({ items = [], ...group }) => ({
    ...group,
    items: items.map(item => ({
      ...item,
      price: eurosToCents(item.price),
      ...(item.subModifiers && { subModifiers: inCents(item.subModifiers) }),
    })),
  }));

/** The option that took its product's place, as a choice like the others. */
function placeTaker(master: StoreMenuItem, productId: string, menu: StoreMenu) {
  const groupId = master.modifier_group_ids?.findLast(id =>
    menu.modifier_groups?.[id]?.modifier_options?.some(option => option.id === productId),
  );
  if (!groupId) return [];
  const option = menu.modifier_groups?.[groupId]?.modifier_options?.find(
    ({ id }) => id === productId,
  );
  // Menu prices are in cents already, so this one must not pass through `inCents`.
  const price = menu.items?.[productId]?.price ?? 0;
  return [{ groupId, items: [{ id: productId, price, type: option?.type_item, quantity: 1 }] }];
}

/** A line as the product sheet edits it. Nothing for a product that has left the menu. */
export function editedLine(
  line: EcommerceBasketItem,
  menu: StoreMenu,
): { product: StoreMenuItem; order: PreOrder } | undefined {
  const { product_id, c_ard_masterID, quantity, item_id } = line;
  // For product 'large' with master 'burger', the sheet opens 'burger' and shows 'large' as a
  // choice.
  const product = menu.items?.[c_ard_masterID ?? product_id];
  if (!product) return undefined;
  const taker = c_ard_masterID ? placeTaker(product, product_id, menu) : [];
  const c_ard_qualifiers = [...inCents(chosenModifiers(line)), ...taker];
  return { product, order: { product_id: product.id, quantity, item_id, c_ard_qualifiers } };
}
