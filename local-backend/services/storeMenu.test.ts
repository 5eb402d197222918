/** @jest-environment node */
import { readSettings } from '../../scripts/settings';
import { seedState } from '../state';
import { storeMenuOf } from './storeMenu';

/**
 * Shared by the tests here, which only read it.
 */
const state = seedState(readSettings());
const storeWith = (id: string) =>
  state.stores.find(({ centroCostosSap }) => centroCostosSap === id)!;
const menuOf = (id: string) => storeMenuOf(state, storeWith(id));

it.each(['1001', '1006', '2001', '2006', '3001', '4001'])(
  'everything that the menu of %s refers to is there, and costs something',
  id => {
    const { items, menus, modifier_groups: groups } = menuOf(id);
    const { categories } = menus['1'];
    const listed = Object.values(categories).flatMap(({ entities }) => Object.values(entities));
    // The lowest price in cents among a group's options. Above zero, it counts as a price for a
    // dish that has none of its own.
    const cheapest = (group: string) =>
      Math.min(...groups[group]!.modifier_options.map(option => items[option.id]!.price));
    // Collects the offenders by kind instead of stopping at the first, so a failure shows the
    // entries that are wrong. An entry is looked up among the items or the categories, depending
    // on its type.
    const lost = {
      entries: listed.filter(entry => !(entry.type === 'ITEM' ? items : categories)[entry.id]),
      groups: Object.values(items).filter(item => item.modifier_group_ids.some(it => !groups[it])),
      options: Object.values(groups).filter(group =>
        group.modifier_options.some(option => !items[option.id]),
      ),
      unfillable: Object.values(groups).filter(
        group => group.modifier_options.length < group.quantity.min_permitted,
      ),
      free: listed
        .flatMap(entry => (entry.type === 'ITEM' ? items[entry.id]! : []))
        .filter(item => !item.price && !item.modifier_group_ids.some(cheapest)),
    };
    expect(lost).toEqual({ entries: [], groups: [], options: [], unfillable: [], free: [] });
    // Guards against a menu that passes because it is empty.
    expect(listed.length).toBeGreaterThan(60);
  },
);

it('dishes cost what they cost at the table, also where a station makes them dearer', () => {
  // Prices are in cents: the same dish costs 12.50 euros in one store and 13.75 in the other, a
  // tenth more.
  expect([menuOf('1001').items['100']?.price, menuOf('1006').items['100']?.price]).toEqual([
    1250, 1375,
  ]);
  expect(menuOf('1001').items['900']?.price).toBe(350);
});
