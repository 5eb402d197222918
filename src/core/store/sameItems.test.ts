/*
 * Checks that a list read again takes over a held record only if nothing in it differs, nested
 * values included.
 */
import { withSameItems } from './sameItems';

it('keeps the records of which nothing has changed', () => {
  const held = [
    { id: 1, days: [{ from: '9:00' }] },
    { id: 2, days: [] },
    { id: 3, days: [{ from: '9:00' }] },
  ];
  const list = [
    { id: 3, days: [{ from: '10:00' }] },
    { id: 4, days: [] },
    { id: 1, days: [{ from: '9:00' }] },
  ];
  const found = withSameItems(held, list, ({ id }) => id);
  expect(found).toEqual(list);
  // `includes` goes by identity: 3 has another hour, 4 is new, and 1 is the held object.
  expect(found.map(item => held.includes(item))).toEqual([false, false, true]);
  expect(withSameItems(undefined, list, ({ id }) => id)).toEqual(list);
});
