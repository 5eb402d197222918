/*
 * Checks how readers built from `record`, `list` and `table` turn loosely typed answers into
 * usable values, and where `readAs` throws instead.
 */
import { flag, list, number, readAs, record, table, text } from '.';

const dish = record({ id: text, name: text, price: number, tags: list(text), on: flag }, 'id');

it.each<[string, object, object | undefined]>([
  ['a code as it stands', { id: '0012' }, { id: '0012' }],
  ['numbers and texts in each other’s place', { id: 12, price: '9.50' }, { id: '12', price: 9.5 }],
  ['a price of 0', { id: '1', price: 0 }, { id: '1', price: 0 }],
  ['no amount in what names none', { id: '1', price: '', on: 'yes' }, { id: '1' }],
  ['no amount in words', { id: '1', price: '9 €', tags: 'new' }, { id: '1' }],
  ['no empty or unknown fields', { id: '1', name: null, colour: 'red' }, { id: '1' }],
  [
    'the usable part of a list',
    { id: '1', tags: ['a', null, {}, 3] },
    { id: '1', tags: ['a', '3'] },
  ],
  ['nothing without its id', { name: 'Sopa' }, undefined],
])('reads %s', (_what, sent, read) => {
  expect(dish(sent)).toEqual(read);
});

it('leaves out the records that can’t be used, and fails where there is no list', () => {
  const sent = [{ id: '1' }, {}, null, 'x', { id: 2 }];
  // `{}` lacks its id, null and 'x' are no records, and the id 2 becomes '2', so two of five items
  // stay.
  expect(readAs(list(dish), sent)).toEqual([{ id: '1' }, { id: '2' }]);
  expect(readAs(table(dish), { a: { id: 1 }, b: {} })).toEqual({ a: { id: '1' } });
  // `{}` is no empty list and, below, `[]` is no empty record: `list` wants an array, and `record`
  // an object whose prototype is Object.prototype.
  for (const body of [undefined, null, '', {}]) expect(() => readAs(list(dish), body)).toThrow();
  for (const body of [undefined, null, '', []]) expect(() => readAs(dish, body)).toThrow();
});
