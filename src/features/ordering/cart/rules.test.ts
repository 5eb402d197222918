/*
 * Checks the cart's calculations as plain functions, without rendering: how a line reads, how it
 * goes back to the product sheet, how pending changes alter the sums, and which parameter holds a
 * brand's minimum. The cases share one small menu and one line of two burgers.
 */
import { repriced, withChanges } from '../basket/changes';
import type { StoreMenu } from '../store/service';
import { editedLine } from './editedLine';
import { minimumParameter } from './minimum';
import { shownLine } from './shownLine';

const titled = (id: string, es: string, more = {}) => ({
  id,
  title: { translations: { es } },
  ...more,
});
/**
 * The spaces around the first title show that names are trimmed. 'large' is an option of 'size'
 * and a product as well, which lets it take the burger's place.
 */
const menu: StoreMenu = {
  items: {
    burger: titled('burger', ' Hamburguesa ', {
      price: 1250,
      modifier_group_ids: ['size', 'extras'],
    }),
    large: titled('large', 'Hamburguesa grande', { price: 1500 }),
    bacon: titled('bacon', 'Bacon'),
  },
  modifier_groups: { size: { modifier_options: [{ id: 'large', type_item: 'P' }] } },
};
/**
 * The basket keeps choices as a JSON string with prices in euros, while the menu above counts in
 * cents.
 */
const chosen = (...ids: string[]) =>
  JSON.stringify([{ groupId: 'extras', items: ids.map(id => ({ id, price: 1.1, quantity: 1 })) }]);
const line = { item_id: '1', product_id: 'burger', quantity: 2, price: 10.5 };

it('reads a line with its options, the bag apart', () => {
  // Only the bacon euro is added: 10.5 + 1 = 11.5. Article '32' is passed as a bag, and 'Regalo'
  // has no second word to name an article. 'gone' has no title, so it drops out of the options.
  const price_adjustments = [
    { item_text: 'Opción bacon', price: 1 },
    { item_text: 'Opción 32', price: 0.1 },
    { item_text: 'Regalo', price: -5 },
  ];
  const c_ard_qualifiers = chosen('bacon', '32', 'gone');
  expect(shownLine({ ...line, price_adjustments, c_ard_qualifiers }, menu.items, ['32'])).toEqual({
    name: 'Hamburguesa',
    options: 'Bacon',
    price: 11.5,
  });
  // Choices that aren't valid JSON read as none, and an unknown product has an empty name; neither
  // throws.
  expect(shownLine({ ...line, product_id: 'gone', c_ard_qualifiers: '{' }, menu.items)).toEqual({
    name: '',
    options: '',
    price: 10.5,
  });
});

describe('a line in the product sheet', () => {
  it('has its options in whole cents', () => {
    const edited = editedLine({ ...line, c_ard_qualifiers: chosen('bacon') }, menu);
    expect(edited?.order).toEqual({
      product_id: 'burger',
      quantity: 2,
      item_id: '1',
      c_ard_qualifiers: [{ groupId: 'extras', items: [{ id: 'bacon', price: 110, quantity: 1 }] }],
    });
  });
  it('is the product that people chose, with the option that took its place', () => {
    const edited = editedLine({ ...line, product_id: 'large', c_ard_masterID: 'burger' }, menu);
    expect(edited?.product.id).toBe('burger');
    expect(edited?.order.c_ard_qualifiers).toEqual([
      { groupId: 'size', items: [{ id: 'large', price: 1500, type: 'P', quantity: 1 }] },
    ]);
  });
  it('is none once its product has left the menu', () => {
    expect(editedLine({ ...line, product_id: 'gone' }, menu)).toBeUndefined();
  });
});

it('shows changes and their price before the basket answers', () => {
  const other = { item_id: '2', product_id: 'bacon', quantity: 1, price: 3 };
  const price_adjustments = [{ item_text: 'Opción bacon', price: 0.3 }];
  const lines = [{ ...line, price_adjustments }, other];
  // Prices cover the whole line, so going from 2 to 3 units gives 10.5 / 2 × 3 = 15.75, and 0.3
  // becomes 0.45. Quantity 0 removes a line.
  const shown = withChanges(lines, [
    { id: 'a', item_id: '1', quantity: 3 },
    { id: 'b', item_id: '2', quantity: 0 },
    { id: 'c', added: [{ item_id: '', product_id: 'large', quantity: 1, price: 15 }] },
  ]);
  expect(shown).toMatchObject([
    { item_id: '1', quantity: 3, price: 15.75, price_adjustments: [{ price: 0.45 }] },
    { product_id: 'large' },
  ]);
  // The lines go from 13.8 to 15.75 + 0.45 + 15 = 31.2. That difference of 17.4 is added to each
  // sum, so the 2.5 by which the order total exceeds the products stays.
  const price = { order_total: 16.3, product_sub_total: 13.8, product_total: 13.8 };
  expect(repriced(price, lines, shown)).toEqual({
    order_total: 33.7,
    product_sub_total: 31.2,
    product_total: 31.2,
  });
});

it.each([
  ['Kiro', 'pedido_minimo_kiro'],
  ['Dorrels', 'pedido_minimo_dorrels'],
  ['Duduv', 'pedido_minimo_dorrels'],
])('%s reads its smallest order from %s', (theme, parameter) =>
  expect(minimumParameter(theme)).toBe(parameter),
);
