/*
 * Runs queries against a small menu and compares the ids found, in order.
 */
import { filterProducts } from './search';
import type { StoreMenuItem } from './service';

const item = (id: string, description: string, more: Partial<StoreMenuItem> = {}) => ({
  id,
  price: 500,
  description: { translations: { es: description } },
  ...more,
});
const es = (text: string) => ({ translations: { es: text } });

const items = {
  b: item('b', 'Patata asada,\ncon alioli'),
  2: item('2', 'Pizza', { short_description: es('Café y patatas') }),
  1: item('1', 'Pan', { title: es('Patatas') }),
  free: item('free', 'Patatas de regalo', { price: 0 }),
  chosen: item('chosen', 'A tu gusto, con patatas', { price: 0, modifier_group_ids: ['g'] }),
  extra: item('extra', 'Patatas', { modifier_type: 'E' }),
  other: item('another', 'Patatas'),
};

// Integer-like keys come first in `Object.entries`, hence "1 2 b". "pizz" shows that only whole
// words match, and "de la" finds all that is offered.
it.each([
  ['patata', '2 b chosen'],
  ['PATATAS con alioli', 'b'],
  ['cafe', '2'],
  ['pizz', ''],
  ['de la', '1 2 b chosen'],
])('"%s" finds %s', (query, ids) => {
  const [section] = filterProducts(query, items);
  expect(section?.data.map(({ id }) => id).join(' ') ?? '').toBe(ids);
});
