/*
 * Checks how the price of the products is told apart from discount and bags.
 */
import { orderSums } from './sums';

const discounted = (price: number) => [{ price_adjustment_id: 'a', price }];

// A discount is negative, so subtracting it adds it back: 20 + 5 − 0.1 = 24.9. In floats, 0.3 −
// 0.1 isn't exactly 0.2.
it.each([
  ['adds the discount back', { product_total: 20, order_price_adjustments: discounted(-5) }, 24.9],
  ['takes the bags out', { product_total: 20, order_price_adjustments: [] }, 19.9],
  ['counts in cents', { product_total: 0.3 }, 0.2],
])('%s', (_what, order, products) => {
  expect(orderSums(order, 0.1)).toMatchObject({ products, bags: 0.1 });
});

it('is all zero without an order', () => {
  expect(orderSums(undefined, 0)).toEqual({
    products: 0,
    discount: 0,
    shipping: 0,
    bags: 0,
    total: 0,
  });
});
