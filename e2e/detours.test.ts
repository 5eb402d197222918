/*
 * These tests drive the app through changes of mind: another restaurant after a restart, a table
 * search in the middle of a delivery, a booking beside a take-away basket. In two of them the
 * order is paid, and what reached the till service is then read back from the recorded requests,
 * so the screen alone is not taken as proof. The clock is set to lunchtime before a page opens,
 * because ordering depends on it.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { type Page } from 'playwright-core';

import { atLunchtime, order, orderFrom } from './orderSteps';
import { confirmOrder } from './paySteps';
import { appForJourneys, openSheet, press } from './support';

const app = appForJourneys();

/** What the restaurant was asked to prepare. */
async function checked() {
  // Takes the first request whose path ends in validar. With none, check is undefined and the
  // destructuring below throws, so a missing request fails the test too.
  const [check] = (await app.sent('POST', '/pos/')).filter(({ path }) => /validar$/.test(path));
  const { Ceco, Pedido } = check?.body as { Ceco: string; Pedido: { TipoPedido: string } };
  return { restaurant: Ceco, service: Pedido.TipoPedido };
}

/**
 * The comma closes the name, so a label that merely begins with the same words doesn't match. The
 * name goes into the pattern unescaped: a dot or a bracket in it would count as pattern syntax.
 */
const card = (page: Page, restaurant: string) =>
  page.getByRole('button', { name: new RegExp(`^${restaurant},`) });

async function backToBasket(page: Page) {
  await page.getByRole('tab', { name: 'Inicio' }).click();
  await press(page, 'Ver carrito');
  await page.waitForURL('**/SHOPPING_CART');
}

/**
 * Starts from an open checkout. Either of the two headings counts as success.
 */
const pay = async (page: Page, amount: string) => {
  await press(page, 'Ver más opciones de pago');
  await page.getByRole('radio', { name: 'MASTERCARD' }).click();
  await confirmOrder(page, amount);
  await page.getByText(/¡Pedido confirmado!|¡Enhorabuena!/).waitFor();
};

const service = async (page: Page, name: string) => {
  await openSheet(page, 'Pedidos y reservas');
  await page.getByRole('dialog').getByRole('button', { name }).click();
};

test('an order goes to the restaurant that people have turned to after a restart', async () => {
  await app.rememberMember('ana@example.com', 'Kiro');
  await atLunchtime(app);
  await order(await orderFrom(app, 'Kiro Centro'), 'Jalapeños');

  // Opening the app anew stands for the restart, so the basket seen next has to come from what was
  // kept.
  const page = await app.open('/VELARI/HOME');
  await press(page, 'Ver carrito');
  await page.getByText('Kiro Centro').filter({ visible: true }).waitFor();
  await press(page, /^Modificar/);
  await press(page, /^Si/);
  await press(page, 'Ver la lista');
  await card(page, 'Kiro Norte').click();
  await order(page, 'Alitas barbacoa');
  await order(page, 'Alitas barbacoa');
  await backToBasket(page);
  // The basket has to have moved to the new restaurant before paying, or the check at the end
  // would meet the old one.
  await page.getByText('Kiro Norte').filter({ visible: true }).waitFor();
  await press(page, 'Pagar');
  await pay(page, '18,60 €');
  assert.deepEqual(await checked(), { restaurant: '1002', service: 'T' });
});

test('a delivery stays one while people look for a table and for take-away', async () => {
  await app.rememberMember('ana@example.com', 'Kiro');
  await atLunchtime(app);
  await app.phone().grantPermissions(['geolocation']);
  await app.phone().setGeolocation({ latitude: 40.42, longitude: -3.7 });
  const page = await app.open('/VELARI/HOME');
  await service(page, 'A domicilio');
  await press(page, 'Confirmar dirección');
  await page.waitForURL('**/ORDER_SCREEN');
  await order(page, 'Jalapeños');
  await order(page, 'Alitas barbacoa');

  // From here to the filters the steps concern tables and take-away. They must leave the delivery
  // basket as it is, which the D and 1001 at the end confirm.
  await service(page, 'Reservar');
  await press(page, 'Ver la lista');
  await press(page, 'Filtros');
  await press(page, 'Para Llevar');
  await press(page, 'Aplicar');
  await card(page, 'Kiro Centro').waitFor();
  await backToBasket(page);
  await press(page, 'Pagar');
  await page.getByText('Pedido a domicilio').filter({ visible: true }).waitFor();
  await pay(page, '19,40 €');
  assert.deepEqual(await checked(), { restaurant: '1001', service: 'D' });
});

test('a table can be booked with a take-away order in the basket', async () => {
  await app.rememberGuest('Kiro');
  await atLunchtime(app);
  const page = await orderFrom(app, 'Kiro Centro');
  await order(page, 'Jalapeños');
  await service(page, 'Reservar');
  await card(page, 'Kiro Chamberí').click();
  await page.waitForURL('**/RESTAURANT_DETAIL/**');
  await press(page, 'Reservar');
  await page.getByRole('dialog', { name: 'Reservar' }).getByText('Kiro Chamberí').waitFor();
  // Leaving the booking unfinished brings up a question, and the basket can be reached once that
  // is answered.
  await page.goBack();
  await press(page, 'Sí, salir');
  await backToBasket(page);
  await page.getByText('Kiro Centro').filter({ visible: true }).waitFor();
});
