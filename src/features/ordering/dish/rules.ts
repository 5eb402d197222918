import { type BasketModifier, type BasketModifierGroup, chosenModifiers } from '@/core/basket';
import { centsToEuros } from '@/core/money';

import type { NewBasketItem } from '../commerce';
import { TypeItem } from '../store/enums';
import type { StoreMenu, StoreMenuItem } from '../store/service';

/** The product that is being put together. Its options' prices are in cents. */
export interface PreOrder {
  product_id?: string;
  quantity?: number;
  c_ard_qualifiers?: BasketModifierGroup[];
  /** The basket's line that is being changed. */
  item_id?: string;
}

/** A chosen option that has options of its own, and the group it was chosen from. */
export interface ParentOption {
  groupId: string;
  id: string;
}

export interface SheetModifierGroup {
  id: string;
  title: string;
  min: number;
  max: number;
  data: SheetModifierOption[];
}

/** An option as the product sheet offers it. */
export interface SheetModifierOption extends StoreMenuItem {
  group: Pick<SheetModifierGroup, 'id' | 'min' | 'max'>;
  /** Absent for the options of the product itself. */
  parent?: ParentOption;
  isDefault: boolean;
}

/** What can be chosen with a product, or with an option of one. */
export const buildModifierGroups = (
  { modifier_group_ids = [] }: StoreMenuItem,
  { modifier_groups = {}, items = {} }: StoreMenu = {},
  parent?: ParentOption,
): SheetModifierGroup[] =>
  modifier_group_ids.flatMap(id => {
    const found = modifier_groups[id];
    if (!found) return [];
    const offered = (found.modifier_options ?? []).flatMap(option => {
      const item = items[option.id];
      return item ? { item, isDefault: !!option.selected } : [];
    });
    const max = found.quantity?.max_permitted || offered.length;
    // Nobody can choose more than there is.
    const min = Math.min(found.quantity?.min_permitted ?? 0, max, offered.length);
    const group = { id, min, max };
    const data = offered.map(({ item, isDefault }) => ({ ...item, group, parent, isDefault }));
    return { ...group, title: found.title?.translations?.es ?? '', data };
  });

const entryOf = ({ id, price = 0, modifier_type }: SheetModifierOption): BasketModifier => ({
  id,
  price,
  type: modifier_type,
  quantity: 1,
});

/** What is chosen from the start: bags, and what the menu suggests. */
export const defaultQualifiers = (
  groups: SheetModifierGroup[],
  bagIds: string[],
): BasketModifierGroup[] =>
  groups.flatMap(({ id: groupId, data }) => {
    const items = data.filter(({ id, isDefault }) => isDefault || bagIds.includes(id)).map(entryOf);
    return items.length ? { groupId, items } : [];
  });

const itemsIn = (groups: BasketModifierGroup[] = [], groupId: string) =>
  groups.find(group => group.groupId === groupId)?.items ?? [];

const optionIn = ({ c_ard_qualifiers }: PreOrder, { groupId, id }: ParentOption) =>
  itemsIn(c_ard_qualifiers, groupId).find(item => item.id === id);

/** The choices made for the product, or for one of its options. */
const choicesOf = (order: PreOrder, parent?: ParentOption) =>
  (parent ? optionIn(order, parent)?.subModifiers : order.c_ard_qualifiers) ?? [];

function withChoices(
  order: PreOrder,
  choices: BasketModifierGroup[],
  parent?: ParentOption,
): PreOrder {
  if (!parent) return { ...order, c_ard_qualifiers: choices };
  const changed = (item: BasketModifier) =>
    item.id === parent.id ? { ...item, subModifiers: choices } : item;
  return {
    ...order,
    c_ard_qualifiers: order.c_ard_qualifiers?.map(group =>
      group.groupId === parent.groupId ? { ...group, items: group.items.map(changed) } : group,
    ),
  };
}

/** The order once a product's sheet, or that of one of its options, has opened. */
export function startPreOrder(
  order: PreOrder,
  product: StoreMenuItem,
  defaults: BasketModifierGroup[],
  parent?: ParentOption,
): PreOrder {
  if (parent) return choicesOf(order, parent).length ? order : withChoices(order, defaults, parent);
  if (order.product_id === product.id) return order;
  return { product_id: product.id, quantity: 1, c_ard_qualifiers: defaults };
}

const REMOVABLE: (string | undefined)[] = [TypeItem.E, TypeItem.S, TypeItem.M];

/** Whether a tap takes a chosen option off again. */
const isRemovable = ({ group, parent, modifier_type }: SheetModifierOption) =>
  (group.max === 1 && group.min === 0) || !!parent || REMOVABLE.includes(modifier_type);

/** Whether people may go without it. */
export const isOptional = (option: SheetModifierOption) =>
  option.group.min === 0 && isRemovable(option);

/** The order after a tap on an option. */
export function withOption(order: PreOrder, option: SheetModifierOption): PreOrder {
  const { group, parent, id } = option;
  const choices = choicesOf(order, parent);
  const items = itemsIn(choices, group.id);
  const others = choices.filter(({ groupId }) => groupId !== group.id);
  const filled = (chosen: BasketModifier[]) => {
    const changed = { groupId: group.id, items: chosen };
    return items.length
      ? choices.map(choice => (choice.groupId === group.id ? changed : choice))
      : [...others, changed];
  };

  if (items.some(item => item.id === id)) {
    if (!isRemovable(option)) return order;
    const rest = items.filter(item => item.id !== id);
    const left = rest.length ? [...others, { groupId: group.id, items: rest }] : others;
    return withChoices(order, left, parent);
  }
  if (group.max === 1) return withChoices(order, filled([entryOf(option)]), parent);
  if (items.length >= group.max) return order;
  return withChoices(order, filled([...items, entryOf(option)]), parent);
}

/** The order without an option, which was left before its own choices were made. */
export const withoutOption = (order: PreOrder, { groupId, id }: ParentOption): PreOrder => ({
  ...order,
  c_ard_qualifiers: order.c_ard_qualifiers?.flatMap(group => {
    if (group.groupId !== groupId) return group;
    const items = group.items.filter(item => item.id !== id);
    return items.length ? { ...group, items } : [];
  }),
});

export const isChosen = (order: PreOrder, { group, parent, id }: SheetModifierOption): boolean =>
  itemsIn(choicesOf(order, parent), group.id).some(item => item.id === id);

/** Whether an ordered line has the option. */
export const isSelectedModifier = (
  line: Partial<NewBasketItem>,
  { id, modifier_type }: SheetModifierOption,
): boolean =>
  (!!line.c_ard_masterID && line.product_id === id && modifier_type === TypeItem.P) ||
  chosenModifiers(line).some(({ items = [] }) => items.some(item => item.id === id));

export const requiredGroupsMet = (
  order: PreOrder,
  groups: SheetModifierGroup[],
  parent?: ParentOption,
): boolean => groups.every(({ id, min }) => itemsIn(choicesOf(order, parent), id).length >= min);

/** One of the product as it is put together, in cents. */
export function runningPrice({ c_ard_qualifiers = [] }: PreOrder, { price = 0 }: StoreMenuItem) {
  const costOf = (groups: BasketModifierGroup[]): number =>
    groups
      .flatMap(({ items }) => items)
      .reduce((sum, item) => sum + item.price + costOf(item.subModifiers ?? []), 0);
  return price + costOf(c_ard_qualifiers);
}

const inEuros = (groups: BasketModifierGroup[]): BasketModifierGroup[] =>
  groups.map(({ groupId, items }) => ({
    groupId,
    items: items.map(({ id, price, type, quantity, subModifiers }) => ({
      id,
      price: centsToEuros(price),
      type,
      quantity,
      ...(subModifiers?.length && { subModifiers: inEuros(subModifiers) }),
    })),
  }));

/** The order as a line of the basket. The first option of type "P" takes the product's place there. */
export function buildBasketLine(order: PreOrder): NewBasketItem {
  const { product_id = '', quantity = 1, c_ard_qualifiers = [] } = order;
  const product = c_ard_qualifiers
    .flatMap(({ items }) => items)
    .find(({ type }) => type === TypeItem.P);
  const qualifiers = c_ard_qualifiers
    .filter(({ items }) => !product || items.some(item => item !== product))
    // What was chosen with it is chosen with the product now.
    .concat(product?.subModifiers ?? []);
  return {
    product_id: product ? String(product.id) : product_id,
    quantity,
    c_ard_qualifiers: JSON.stringify(inEuros(qualifiers)),
    ...(product && { c_ard_masterID: product_id }),
  };
}
