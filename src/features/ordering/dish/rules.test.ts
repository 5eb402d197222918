/*
 * Checks how taps on options change an order, when the order is complete, what it costs and how it
 * turns into a basket line. A small menu is built by hand, and taps and results are written as
 * short strings, so that each case fits in a row. The helpers run the taps through the real rules
 * one after another, starting from the defaults of the groups named, and the tests compare the
 * order's written form, its price or the finished line.
 */
import { chosenModifiers } from '@/core/basket';

import type { StoreMenu, StoreMenuItem } from '../store/service';
import {
  buildBasketLine,
  buildModifierGroups,
  defaultQualifiers,
  isChosen,
  isSelectedModifier,
  type PreOrder,
  requiredGroupsMet,
  runningPrice,
  startPreOrder,
  withOption,
  withoutOption,
} from './rules';

/**
 * Without a type given, an item is of type "C", which a tap does not take off again unless its
 * group is optional with a maximum of one or the option belongs to another option.
 */
const item = (id: string, price = 0, modifier_type = 'C', modifier_group_ids: string[] = []) =>
  ({ id, price, modifier_type, modifier_group_ids }) as StoreMenuItem;
/**
 * Only the id "suggested" is marked as selected, so it alone counts as a default of the menu.
 */
const group = (min_permitted: number, max_permitted: number, ...ids: string[]) => ({
  quantity: { min_permitted, max_permitted },
  modifier_options: ids.map(id => ({ id, selected: id === 'suggested' })),
});
const byId = (...items: StoreMenuItem[]) => Object.fromEntries(items.map(it => [it.id, it]));

/**
 * The id "gone" stands in two groups but has no item, which makes it an option that can't be
 * offered. "large", "wings" and "strips" share the groups "heat" and "dips", so the cases can show
 * that nested choices are kept apart by parent.
 */
const menu: StoreMenu = {
  items: byId(
    item('plain', 0, 'C'),
    item('dear', 250, 'C'),
    item('bacon', 100, 'E'),
    item('cheese', 200, 'E'),
    item('egg', 150, 'E'),
    item('bag', 10, 'C'),
    item('suggested', 0, 'C'),
    item('small', 220, 'P'),
    item('large', 560, 'P', ['heat', 'dips']),
    item('wings', 300, 'M', ['heat', 'dips']),
    item('strips', 0, 'M', ['heat', 'dips']),
    item('mild', 0, 'C'),
    item('hot', 50, 'C'),
    item('mayo', 0, 'M'),
    item('garlic', 70, 'M'),
  ),
  modifier_groups: {
    side: group(1, 1, 'plain', 'dear', 'gone'),
    extras: group(0, 2, 'bacon', 'cheese', 'egg'),
    one: group(0, 1, 'plain', 'dear'),
    bags: group(1, 1, 'bag', 'suggested'),
    size: group(1, 1, 'small', 'large'),
    share: group(2, 2, 'wings', 'strips'),
    heat: group(1, 1, 'mild', 'hot'),
    dips: group(0, 1, 'mayo', 'garlic'),
    scarce: group(3, 3, 'plain', 'gone'),
  },
};

/**
 * A path names an option as "group.option", and one inside it as "group.option/group.option":
 * "share.wings/heat.hot" is "hot" from the group "heat" of "wings". A nested option is built with
 * its parent, since that is how the rules find where its choice belongs.
 */
const sheetOf = (...groups: string[]) => {
  const product = item('dish', 1000, '', groups);
  const offered = buildModifierGroups(product, menu);
  const optionOf = (path: string) => {
    const [top = '', nested] = path.split('/');
    const [groupId = '', id = ''] = top.split('.');
    const found = offered.find(it => it.id === groupId)!.data.find(it => it.id === id)!;
    if (!nested) return found;
    const [subGroup = '', subId = ''] = nested.split('.');
    return buildModifierGroups(found, menu, { groupId, id })
      .find(it => it.id === subGroup)!
      .data.find(it => it.id === subId)!;
  };
  // The "bag" comes in through the list of bag ids and "suggested" through its mark in the menu;
  // both ways are covered by the group "bags".
  const start = startPreOrder({}, product, defaultQualifiers(offered, ['bag']));
  // Empty pieces are dropped, so an empty string of taps gives the starting order. A nested option
  // can only be tapped after its parent, or there is no entry to hold the choice.
  const after = (taps: string) =>
    taps
      .split(' ')
      .filter(Boolean)
      .reduce<PreOrder>((order, tap) => withOption(order, optionOf(tap)), start);
  return { product, offered, optionOf, after };
};

/**
 * Writes groups as "group:id,id", with nested choices in brackets after their option. The order of
 * groups and items is kept, so the cases check that as well.
 */
const written = (groups: PreOrder['c_ard_qualifiers'] = []): string =>
  groups
    .map(({ groupId, items }) => {
      const ids = items.map(
        ({ id, subModifiers }) => id + (subModifiers?.length ? `(${written(subModifiers)})` : ''),
      );
      return `${groupId}:${ids}`;
    })
    .join(' ');

// In "a changed group goes last", two taps give "extras:egg,bacon" and the third adds "side:plain"
// behind it. The second tap on "egg" takes it off and puts the remaining "extras:bacon" at the
// end. In the case before it, "cheese" is ignored because the group already holds its two.
it.each([
  ['one of a required group gives way to another', 'side', 'side.plain side.dear', 'side:dear'],
  ['and stays when it is tapped again', 'side', 'side.dear side.dear', 'side:dear'],
  ['one of an optional group can be given up', 'one', 'one.dear one.dear', ''],
  [
    'several, up to the most allowed',
    'extras',
    'extras.egg extras.bacon extras.cheese',
    'extras:egg,bacon',
  ],
  [
    'a changed group goes last',
    'extras side',
    'extras.egg extras.bacon side.plain extras.egg',
    'side:plain extras:bacon',
  ],
  ['an emptied one goes', 'extras', 'extras.egg extras.egg', ''],
  ['bags and suggestions are there from the start', 'bags', '', 'bags:bag,suggested'],
  [
    'two options have choices of their own',
    'share',
    'share.wings share.strips share.wings/heat.hot share.strips/heat.mild share.strips/dips.mayo',
    'share:wings(heat:hot),strips(heat:mild dips:mayo)',
  ],
  [
    'which can be changed and given up',
    'share',
    'share.wings share.wings/heat.hot share.wings/dips.mayo share.wings/heat.mild share.wings/dips.mayo',
    'share:wings(heat:mild)',
  ],
])('%s', (_, groups, taps, expected) => {
  expect(written(sheetOf(...groups.split(' ')).after(taps).c_ard_qualifiers)).toBe(expected);
});

// "scarce" asks for three, but only "plain" has an item, so its minimum becomes 1 and one choice
// completes it. "share" keeps its minimum of 2, and one choice is not enough.
it.each([
  ['no required group', 'extras', '', true],
  ['one that is empty', 'side extras', 'extras.egg', false],
  ['one that is filled', 'side extras', 'side.plain', true],
  ['two wanted, one chosen', 'share', 'share.wings', false],
  ['more wanted than the menu still has', 'scarce', 'scarce.plain', true],
])('whether a product is complete: %s', (_, groups, taps, expected) => {
  const { offered, after } = sheetOf(...groups.split(' '));
  expect(requiredGroupsMet(after(taps), offered)).toBe(expected);
});

it('options with choices of their own are completed and left one by one', () => {
  const { after, optionOf } = sheetOf('share');
  const order = after('share.wings share.strips share.wings/heat.hot');
  // The parent is passed twice: to build the option's groups, and to count the choices stored
  // under that option instead of those of the product.
  const isComplete = (id: string) => {
    const parent = { groupId: 'share', id };
    return requiredGroupsMet(
      order,
      buildModifierGroups(optionOf(`share.${id}`), menu, parent),
      parent,
    );
  };
  expect([isComplete('wings'), isComplete('strips')]).toEqual([true, false]);
  expect(isChosen(order, optionOf('share.wings/heat.hot'))).toBe(true);
  // "hot" has the same id under both options, so being chosen for "wings" must not make it look
  // chosen for "strips".
  expect(isChosen(order, optionOf('share.strips/heat.hot'))).toBe(false);
  const left = withoutOption(order, { groupId: 'share', id: 'strips' });
  expect(written(left.c_ard_qualifiers)).toBe('share:wings(heat:hot)');
});

// Prices add up over both levels: 1000 for the dish, 300 for "wings", 50 for "hot", 70 for
// "garlic", 100 for "bacon" and 200 for "cheese" make 1720. An option that takes the product's
// place is still added to the dish's price, so 1000 + 560 + 50 gives 1610.
it.each([
  ['nothing chosen', 'extras', '', 1000],
  ['extras', 'extras', 'extras.egg extras.bacon', 1250],
  ['an option', 'share', 'share.wings', 1300],
  ['the free choices that belong to it', 'share', 'share.wings share.wings/heat.mild', 1300],
  [
    'and those that cost something',
    'share extras',
    'share.wings share.wings/heat.hot share.wings/dips.garlic extras.bacon extras.cheese',
    1720,
  ],
  [
    'an option that becomes the product, and what is chosen with it',
    'size',
    'size.large size.large/heat.hot',
    1610,
  ],
])('the price with %s', (_, groups, taps, cents) => {
  const { product, after } = sheetOf(...groups.split(' '));
  expect(runningPrice(after(taps), product)).toBe(cents);
});

it('becomes a line of the basket in euros', () => {
  const order = sheetOf('extras', 'share').after(
    'extras.egg share.strips share.strips/heat.hot share.wings',
  );
  // The "item_id" is passed in to show that it does not reach the line. As the qualifiers are
  // compared as a JSON string, the order of their keys counts, and an option without nested
  // choices must have no "subModifiers" key.
  const line = buildBasketLine({ ...order, quantity: 2, item_id: 'old' });
  expect(line).toEqual({
    product_id: 'dish',
    quantity: 2,
    c_ard_qualifiers: JSON.stringify([
      { groupId: 'extras', items: [{ id: 'egg', price: 1.5, type: 'E', quantity: 1 }] },
      {
        groupId: 'share',
        items: [
          {
            id: 'strips',
            price: 0,
            type: 'M',
            quantity: 1,
            subModifiers: [
              { groupId: 'heat', items: [{ id: 'hot', price: 0.5, type: 'C', quantity: 1 }] },
            ],
          },
          { id: 'wings', price: 3, type: 'M', quantity: 1 },
        ],
      },
    ]),
  });
});

it('an option of the kind "P" takes the product’s place, with what was chosen for it', () => {
  const { after, optionOf } = sheetOf('size', 'extras');
  const line = buildBasketLine(after('size.large size.large/heat.hot extras.egg'));
  expect([line.product_id, line.c_ard_masterID]).toEqual(['large', 'dish']);
  // The group "size" held nothing but "large", so it is gone, and "heat" has moved up from inside
  // it to the end of the product's own groups.
  expect(written(chosenModifiers(line))).toBe('extras:egg heat:hot');

  // "large" is no longer among the modifiers; it is recognised by the line's product id together
  // with the master id.
  const shown = ['size.large', 'size.small', 'extras.egg', 'extras.bacon'].map(path =>
    isSelectedModifier(line, optionOf(path)),
  );
  expect(shown).toEqual([true, false, true, false]);
});
