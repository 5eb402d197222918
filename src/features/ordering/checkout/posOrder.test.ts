/*
 * Sends one basket line of 3 units, with an option taken twice, from the same store state through
 * `couponOrder` and `middlewareOrder`. The two must agree on article, price and units, and differ
 * in `Linea` and in how they count the options.
 */
import { inMadrid } from '@/core/dates';
import { openBasket } from '@/testing/basket';
import { storeIn } from '@/testing/renderScreen';

import { couponOrder } from '../basket/posLines';
import { middlewareOrder } from './posOrder';

it('counts a line’s options for each unit when it checks a coupon, and for all in the order', () => {
  const options = [{ groupId: 'G1', items: [{ id: '901', price: 1.8, type: 'E', quantity: 2 }] }];
  const line = {
    item_id: 'i1',
    product_id: '100',
    quantity: 3,
    base_price: 12.5,
    c_ard_qualifiers: JSON.stringify(options),
  };
  // `middlewareOrder` throws unless the restaurant has both of these codes.
  const state = storeIn({
    state: openBasket('b1', {
      productList: [line],
      shop: { restaurantGU: { centroCostosSap: '1001', codigoPos: '101' } },
    }),
  }).getState();
  const buyer = { firstName: 'Lola', lastName: '', phone: '612345678', customerId: '1' };
  const now = inMadrid();
  const order = { ...buyer, comment: '', orderId: 'o1', deliveryTime: now };

  const [checked] = couponOrder(state, { numeroDeCupon: '77' }).Pedido.PedidoDetalle;
  const [ordered] = middlewareOrder(state, order, now).Pedido.PedidoDetalle;
  const option = { Id: '901', Precio: '1.8', Tipo: 'E' };
  const both = { IdArticulo: '100', Precio: '12.5', Unidades: 3 };
  expect(checked).toMatchObject({
    ...both,
    Linea: 0,
    ModificadoresArticulos: [{ ...option, Unidades: 2 }],
  });
  // `posLine` multiplies an option's units by those of its line, 2 × 3 = 6, while the coupon check
  // above keeps the 2 of a single unit.
  expect(ordered).toMatchObject({
    ...both,
    Linea: 3,
    ModificadoresArticulos: [{ ...option, Unidades: 6 }],
  });
});
