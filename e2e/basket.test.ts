import assert from 'node:assert/strict';
import { test } from 'node:test';

import { type Page } from 'playwright-core';

import { atLunchtime, order, orderFrom } from './orderSteps';
import { appForJourneys, eventually, openSheet } from './support';

const app = appForJourneys();

const line = (page: Page, name: string) => page.getByRole('group', { name, exact: true });
const costs = (page: Page, amount: string) =>
  page.getByText(amount, { exact: true }).filter({ visible: true }).waitFor();
const plus = (page: Page, name: string) =>
  line(page, name).getByRole('button', { name: 'Añadir uno' });

/** As the basket service was told them and has answered. */
const quantities = async () =>
  (await app.sent('PATCH', '/commerce/'))
    .filter(({ status }) => status !== null)
    .map(({ body }) => (body as { quantity: number }).quantity);

test('a guest fills a basket over a bad connection, and finds it after a restart', async () => {
  await app.rememberGuest('Kiro');
  await atLunchtime(app);
  const page = await orderFrom(app, 'Kiro Centro');
  await order(page, 'Jalapeños');
  await order(page, 'Alitas barbacoa');
  await page.getByRole('button', { name: 'Ver pedido' }).click();
  await costs(page, '16,90 €');

  // Quick taps count before the basket answers.
  await app.answer({ method: 'PATCH', path: '/commerce/*', delayMs: 1500 });
  for (let taps = 0; taps < 4; taps += 1) await plus(page, 'Jalapeños').click();
  await costs(page, '47,30 €');
  await eventually(async () => assert.deepEqual(await quantities(), [2, 5]));

  // What the connection has swallowed is taken back, and said.
  await app.answer({ method: 'PATCH', path: '/commerce/*', status: 0 });
  await plus(page, 'Alitas barbacoa').click();
  await page.getByRole('button', { name: 'Entendido' }).click();
  await costs(page, '47,30 €');
  assert.deepEqual(await quantities(), [2, 5, 2]);

  const restarted = await app.open('/VELARI/HOME');
  await openSheet(restarted, 'Pedidos y reservas');
  await restarted.getByRole('dialog').getByRole('button', { name: 'A recoger' }).click();
  await restarted.waitForURL('**/SHOPPING_CART');
  await restarted.getByRole('heading', { name: 'Mis productos (6)' }).waitFor();
  await costs(restarted, '47,30 €');

  await restarted.getByRole('button', { name: 'Vaciar carrito' }).click();
  await restarted.getByRole('button', { name: 'Si, confirmar' }).click();
  await restarted.waitForURL('**/HOME');
  assert.equal((await app.sent('DELETE', '/commerce/delete/KR/')).length, 1);
});

test('a member looks through their orders', async () => {
  await app.rememberMember('ana@example.com', 'Kiro');
  const page = await app.open('/VELARI/ORDERS_RESERVATIONS');
  await page.getByRole('button', { name: /^Mis pedidos/ }).click();
  await page.getByRole('heading', { name: 'Pedidos finalizados' }).waitFor();
  await page.getByRole('button', { name: 'Dorrel Norte, A recoger, Entregado' }).waitFor();
  await page.getByRole('button', { name: 'Kiro', exact: true }).click();
  await page.getByRole('heading', { name: 'Mis pedidos (1)' }).waitFor();
  await page.getByRole('button', { name: 'Kiro Centro, A domicilio, En curso' }).click();
  await page.getByText('#0001200', { exact: true }).waitFor();
});
