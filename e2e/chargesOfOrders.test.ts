/*
 * Follows orders from the checkout to their end and compares what people are told with what was
 * charged, in cents. The tests cover a forgotten first order, a price that rises midway, a refused
 * card, a promotion that leaves nothing to pay, and an order whose record fails. They steer the
 * service or block its answers between two steps of the page, so moving such a call changes what
 * is tested.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { AT_ONCE, enterCard, REFUSED } from './cardSteps';
import {
  app,
  CHARGE,
  DETAILS,
  down,
  isCharged,
  loseAnswers,
  purchases,
  steer,
  up,
} from './chargeSteps';
import { orderFrom } from './orderSteps';
import { confirmOrder, fillBasket, fillCheckout, memberAtCheckout } from './paySteps';
import { openSheet, press } from './support';

test('two orders at once: people hear of the first before they pay the second', async () => {
  const { open, pay, told } = purchases.order;
  const first = await open();
  // The charge must go through while its answer is lost. isCharged then waits for it, so that the
  // first order is really paid before the second begins.
  await loseAnswers();
  await pay(first);
  await isCharged();
  await up(CHARGE);
  // While the details are down the app can't learn that the first order is paid, which lets the
  // second basket get as far as the checkout.
  await down(DETAILS);
  const page = await orderFrom(app, 'Kiro Centro');
  await fillBasket(page);
  await press(page, 'Pagar');
  // The details come back just before the second payment, so the app can find out about the first
  // order in time.
  await up(DETAILS);
  await fillCheckout(page);
  await pay(page);
  await page.getByText('Ya has pagado otro pedido').waitFor();
  await press(page, 'Ver el pedido');
  await page.getByText(told).waitFor();
  // One amount means that the second order was stopped before its charge.
  assert.deepEqual(await app.charged(), [1690]);

  // The second basket is still there.
  await press(page, 'Entendido');
  await press(page, 'Volver');
  await page.getByRole('button', { name: 'Ver carrito' }).waitFor();
});

test('an order that gets dearer while it is made is recorded and charged as it is confirmed then', async () => {
  const { open, pay, told } = purchases.order;
  const page = await open();
  await app.phone().route(
    '**/commerce/KR/order',
    async route => {
      // The price changes after people have confirmed 16,90 € and before the service makes the
      // order, which raises the total to 17,90 €. Steering it earlier would simply show the new
      // price at the checkout.
      await steer('dishes/302', { price: 10.2 });
      await route.continue();
    },
    { times: 1 },
  );
  await pay(page);
  await page.getByText('El total de tu pedido es ahora de 17,90 €').waitFor();
  await press(page, 'Entendido');
  // Nothing may be charged at either price until people have confirmed the new total.
  assert.deepEqual(await app.charged(), []);
  await confirmOrder(page, '17,90 €');
  await page.getByText(told).waitFor();
  assert.deepEqual(await app.charged(), [1790]);
});

test('an order names the card that has paid it, not one that was refused', async () => {
  const { open, pay, told, otherCard } = purchases.order;
  const page = await open();
  await press(page, 'Ver más opciones de pago');
  await enterCard(page, REFUSED, otherCard);
  await pay(page);
  await press(page, 'Entendido');
  // The list of ways to pay was opened for the refused card, so the second card is entered without
  // opening it again.
  await enterCard(page, AT_ONCE, otherCard);
  await pay(page);
  await page.getByText(told).waitFor();
  await press(page, 'Entendido');
  await page.getByText('MASTER CARD ****4444', { exact: true }).waitFor();
});

test('an order that a promotion covers whole says what people can do', async () => {
  const page = await memberAtCheckout(app, 'MASTERCARD');
  await page.goBack();
  // The discount equals the basket's 16,90 €, so exactly nothing is left: 16.90 - 16.90 = 0.
  const discount = { IdArticulo: '400', Unidades: 1, Precio: -16.9 };
  await app.answer({
    method: 'POST',
    path: '/pos/api/v1/payment/pedido/validar/cupon',
    body: { Pedido: { PedidoDetalle: [discount] } },
  });
  await press(page, /^Aplicar promoción/);
  await page.getByRole('radio').first().click();
  await press(page, 'Aplicar promoción');
  await page.getByText('No queda nada por pagar').waitFor();
  assert.ok(await page.getByRole('button', { name: 'Pagar', exact: true }).isDisabled());
  // With the promotion removed the full 16,90 € is due again, and the button that was disabled
  // works.
  await press(page, 'Eliminar promoción');
  await press(page, 'Sí, eliminar');
  await press(page, 'Pagar');
  await press(page, 'Ver más opciones de pago');
  await page.getByRole('radio', { name: 'MASTERCARD' }).click();
  await confirmOrder(page, '16,90 €');
  await page.getByText('¡Enhorabuena!').waitFor();
  assert.deepEqual(await app.charged(), [1690]);
});

test('an order that the app closed on before its charge is offered again', async () => {
  const page = await purchases.order.open();
  // Repeated so that further tries at recording the order fail as well. The charge comes after the
  // record, so none is made, as the last check confirms.
  await app.answer({ method: 'POST', path: '/loyalty/orderTicket', status: 500, times: 9 });
  await confirmOrder(page, '16,90 €');
  await page.getByText('Ha habido un error').waitFor();
  const again = await app.open('/VELARI/HOME');
  await again.getByText('Tu pedido no se ha pagado').waitFor();
  await press(again, 'Sí, recuperar');
  await openSheet(again, 'Pedidos y reservas');
  await again.getByRole('dialog').getByRole('button', { name: 'A recoger' }).click();
  // Both products and the full total have to return with the recovered order, not just an empty
  // cart.
  await again.getByRole('heading', { name: 'Mis productos (2)' }).waitFor();
  await again.getByText('16,90 €', { exact: true }).filter({ visible: true }).waitFor();
  assert.deepEqual(await app.charged(), []);
});
