/*
 * Follows one coupon of ten per cent from the basket to the charge, changing the dish after the
 * coupon was applied. The same total has to appear in the basket, in the confirmation, in the
 * charge and in the recorded discount.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { atLunchtime, orderFrom } from './orderSteps';
import { confirmOrder } from './paySteps';
import { appForJourneys, press } from './support';

const app = appForJourneys();

test('a coupon takes its tenth off the options that are chosen after it, too', async () => {
  await app.rememberMember('ana@example.com', 'Kiro');
  await atLunchtime(app);
  const page = await orderFrom(app, 'Kiro Norte');
  // The same amount may stand in several places, some hidden, so the first visible match is
  // enough.
  const shows = (text: string) =>
    page.getByText(text, { exact: true }).filter({ visible: true }).first().waitFor();
  await press(page, /^Hamburguesas$/);
  await press(page, /^Hamburguesa de queso/);
  await page.getByRole('radio', { name: /^Patatas fritas/ }).click();
  await press(page, /^Agregar/);
  await press(page, 'Ver pedido');
  await press(page, 'Añadir uno');
  await press(page, /^Aplicar promoción/);
  await page.getByRole('radio', { name: /10% en todo/ }).click();
  await press(page, 'Aplicar promoción');
  // Ten per cent off 25,20 € is 2,52 €, which leaves 22,68 €.
  await shows('22,68 €');

  await press(page, /^Ver más: Hamburguesa/);
  for (const name of [/^Otra carne/, /^Bacon/]) await page.getByRole('checkbox', { name }).click();
  await press(page, /^Actualizar/);
  // With the new options the full price is 36,60 €. A tenth of that is 3,66 €, so 32,94 € remain;
  // keeping the old discount of 2,52 € would show 34,08 €.
  await shows('32,94 €');
  await shows('Promoción aplicada');

  await press(page, 'Pagar');
  await press(page, 'Ver más opciones de pago');
  await page.getByRole('radio', { name: 'MASTERCARD' }).click();
  // While the point of sale doesn't tell, nothing is ordered.
  await app.answer({
    method: 'POST',
    path: '/pos/api/v1/payment/pedido/validar/cupon',
    status: 500,
  });
  await confirmOrder(page, '32,94 €');
  await shows('No hemos podido comprobar tu promoción');
  await press(page, 'Entendido');
  assert.deepEqual(await app.sent('POST', '/commerce/KR/order'), []);

  // The failed check is used up, so the same total can be confirmed again and is now ordered.
  await confirmOrder(page, '32,94 €');
  await shows('¡Enhorabuena!');
  assert.deepEqual(await app.charged(), [3294]);
  const [record] = await app.sent('POST', '/loyalty/orderTicket');
  const { Pedido } = record?.body as { Pedido: { PedidoDetalle: { Precio: unknown }[] } };
  // The discount is the last line of the recorded order, as a negative price: 36.60 - 3.66 =
  // 32.94, the amount charged.
  assert.equal(Pedido.PedidoDetalle.at(-1)?.Precio, -3.66);
});
