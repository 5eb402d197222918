/*
 * Checks the cost of plastic bags in a basket and the hours in which a menu item is on offer.
 */
import { filterValidDate, getTotalCostPlastic } from '.';

const line = (quantity: number, groups?: object[]) => ({
  quantity,
  c_ard_qualifiers: groups && JSON.stringify(groups),
});

it('adds up the plastic bags, one of each chosen for every unit of a line', () => {
  const bag = { id: '32', price: 0.1, quantity: 2 };
  const drink = { id: '7', price: 2, subModifiers: [{ items: [{ id: '64-00005', price: 0.2 }] }] };
  const lines = [
    line(3, [{ items: [bag, drink] }]),
    line(5),
    { quantity: 1, c_ard_qualifiers: '{' },
  ];
  // Each unit carries 0.1 for the bag and 0.2 for the one nested under the drink, so 0.3 × 3 =
  // 0.9. The bag's own quantity of 2 is not counted, and unreadable options add nothing.
  expect(getTotalCostPlastic(lines, ['32', '64-00005'])).toBe(0.9);
  expect(getTotalCostPlastic([], ['32'])).toBe(0);
});

// Madrid is two hours ahead of UTC in May, so 11:00Z is 13:00 there. Both ends belong to the
// period.
it.each([
  ['2024-05-10T10:59:59Z', false],
  ['2024-05-10T11:00:00Z', true],
  ['2024-05-10T14:00:00Z', true],
  ['2024-05-10T14:00:01Z', false],
])('offers an item from 13:00 to 16:00 in Madrid: at %s %s', (now, shown) => {
  const item = { visibility_info: { start_time: '13:00:00', end_time: '16:00:00' } };
  expect(filterValidDate(item, new Date(now), '10/05/2024')).toBe(shown);
  expect(filterValidDate({ visibility_info: {} }, new Date(now), '10/05/2024')).toBe(true);
});
