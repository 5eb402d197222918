/*
 * Takes baskets through bad connections, restarts, changes of brand and midnight, then looks
 * through a member's past orders. Dishes are ordered with the shared steps; the journeys then
 * compare the totals on screen with the quantities that the basket service was sent. Answers are
 * slowed or made to fail just before the tap they are meant for. The last journey signs out and
 * makes sure that stepping back shows nothing of the member's.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { type Page } from 'playwright-core';

import { atLunchtime, order, orderFrom } from './orderSteps';
import { appForJourneys, eventually, openSheet, press } from './support';

const app = appForJourneys();

/**
 * A basket's line is a group named after its dish; exact keeps apart dishes whose names contain
 * one another.
 */
const line = (page: Page, name: string) => page.getByRole('group', { name, exact: true });
/**
 * Waits for the very amount, so it also serves to wait until a change has reached the screen.
 */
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
  // One of each dish: 7,60 € for the Jalapeños and 9,30 € for the wings.
  await costs(page, '16,90 €');

  // Quick taps count before the basket answers.
  await app.answer({ method: 'PATCH', path: '/commerce/*', delayMs: 1500 });
  // Four taps take the Jalapeños from 1 to 5: 16,90 € and four times 7,60 € make 47,30 €.
  for (let taps = 0; taps < 4; taps += 1) await plus(page, 'Jalapeños').click();
  await costs(page, '47,30 €');
  // The first tap is sent at once as 2. The other three fall into its delay and go out together as
  // 5, the quantity wanted in the end and not a difference.
  await eventually(async () => assert.deepEqual(await quantities(), [2, 5]));

  // What the connection has swallowed is taken back, and said.
  await app.answer({ method: 'PATCH', path: '/commerce/*', status: 0 });
  // The wings go from 1 to 2 and the request, though lost, is recorded. The total has to return to
  // what it was before the tap.
  await plus(page, 'Alitas barbacoa').click();
  await page.getByRole('button', { name: 'Entendido' }).click();
  await costs(page, '47,30 €');
  assert.deepEqual(await quantities(), [2, 5, 2]);

  // Opening the app anew plays the restart. With a basket left over, 'A recoger' must lead
  // straight to it and not to the choice of a restaurant.
  const restarted = await app.open('/VELARI/HOME');
  await openSheet(restarted, 'Pedidos y reservas');
  await restarted.getByRole('dialog').getByRole('button', { name: 'A recoger' }).click();
  await restarted.waitForURL('**/SHOPPING_CART');
  // Pieces are counted, not lines: five Jalapeños and one portion of wings.
  await restarted.getByRole('heading', { name: 'Mis productos (6)' }).waitFor();
  await costs(restarted, '47,30 €');

  await restarted.getByRole('button', { name: 'Vaciar carrito' }).click();
  await restarted.getByRole('button', { name: 'Si, confirmar' }).click();
  await restarted.waitForURL('**/HOME');
  // Emptying must delete the basket at the service, and do so once.
  assert.equal((await app.sent('DELETE', '/commerce/delete/KR/')).length, 1);
});

test('a change of brand asks about a left basket, wherever the app starts', async () => {
  await app.rememberGuest('Kiro');
  await atLunchtime(app);
  // Leaves a Kiro basket behind; the app is then opened on a screen other than home, where the
  // basket must be known as well.
  await order(await orderFrom(app, 'Kiro Centro'), 'Jalapeños');

  const page = await app.open('/VELARI/ORDERS_RESERVATIONS');
  // The brand may be changed only after the app has asked for its baskets, or there might be none
  // yet to ask about.
  await eventually(async () =>
    assert.ok((await app.sent('GET', '/commerce/details/KR/baskets')).length),
  );
  await openSheet(page, 'Marcas');
  await page.getByRole('dialog').getByRole('button', { name: 'Pellini' }).click();
  // Set before the basket is discarded, so that the deletion fails and the basket lives on.
  await app.answer({ method: 'DELETE', path: '/commerce/delete/*', status: 500 });
  await page.getByRole('button', { name: 'Si, descartar mi carrito' }).click();
  await page.getByRole('button', { name: 'Entendido' }).click();

  // It couldn't be deleted: it is asked about again, as the other brand's that it is.
  const back = page.getByRole('button', { name: 'Volver' }).filter({ visible: true }).first();
  await back.click();
  await page.waitForURL('**/ORDERS_RESERVATIONS');
  await back.click();
  await page.getByRole('button', { name: 'Si, continuar mi compra' }).click();
  await page.getByRole('button', { name: 'Ver carrito' }).click();
  // One portion of Jalapeños, as ordered: the failed deletion has cost the basket nothing.
  await costs(page, '7,60 €');
});

test('a member’s basket ends at midnight with a word, and the menu is there again', async () => {
  await app.rememberMember('ana@example.com', 'Kiro');
  await atLunchtime(app);
  const page = await orderFrom(app, 'Kiro Centro');
  await order(page, 'Jalapeños');
  await page.getByRole('button', { name: 'Ver pedido' }).click();
  await page.getByRole('heading', { name: 'Mis productos (1)' }).waitFor();
  // A full day from now lies past midnight at whatever hour the test runs. The clock is moved
  // without firing timers, so the app has to notice the new day by itself.
  await page.clock.setSystemTime(Date.now() + 24 * 60 * 60_000);
  await page.getByText('Tu carrito ya no está disponible').waitFor();
  await page.getByRole('button', { name: 'Entendido' }).click();
  // The end of the basket leads back to the restaurant's menu, not home, so that a new order can
  // begin there.
  await page.waitForURL('**/ORDER_SCREEN');
});

test('a member looks through their orders', async () => {
  await app.rememberMember('ana@example.com', 'Kiro');
  const page = await app.open('/VELARI/ORDERS_RESERVATIONS');
  await page.getByRole('button', { name: /^Mis pedidos/ }).click();
  await page.getByRole('heading', { name: 'Pedidos finalizados' }).waitFor();
  // The button's name puts together restaurant, way of delivery and state, so this one line checks
  // the three.
  await page.getByRole('button', { name: 'Dorrel Norte, A recoger, Entregado' }).click();
  await page.getByRole('button', { name: 'Detalle: Croquetas de jamón' }).click();
  // A dish is its own restaurant's, whichever brand the app shows.
  await page
    .getByRole('dialog')
    .getByRole('img', { name: /Dorrel/ })
    .waitFor();
  // The step back closes the dish alone; 'Volver' then leaves the order for the list.
  await page.goBack();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await page.getByRole('button', { name: 'Volver' }).filter({ visible: true }).click();
  // Exact, because the names of Kiro's own orders begin with the same word.
  await page.getByRole('button', { name: 'Kiro', exact: true }).click();
  await page.getByRole('heading', { name: 'Mis pedidos (1)' }).waitFor();
  await page.getByRole('button', { name: 'Kiro Centro, A domicilio, En curso' }).click();
  await page.getByText('#0001200', { exact: true }).waitFor();
});

test('what a member ordered and booked is not there for whoever steps back after them', async () => {
  await app.rememberMember('ana@example.com', 'Kiro');
  const signOut = async (page: Page) => {
    await openSheet(page, 'Menú');
    // The order is the path itself: each button appears through the one before. The wait that
    // follows makes sure that the session has ended before anybody steps back.
    for (const name of ['Mi cuenta', 'Cerrar sesión', 'Sí, cerrar sesión']) await press(page, name);
    await page.getByRole('button', { name: 'Soy Socio/a' }).waitFor();
  };
  const stepBack = async (page: Page) => {
    await page.goBack();
    // They are led on to what is anybody's.
    await page.getByRole('heading', { name: 'Pedidos y reservas' }).waitFor();
    // A check that something is absent would pass too early on a page still loading, so the
    // network has to be quiet first. The pattern holds the numbers of both the order and the
    // booking.
    await page.waitForLoadState('networkidle');
    assert.doesNotMatch(await page.locator('body').innerText(), /0001200|482913/);
  };

  let page = await app.open('/VELARI/ORDERS_RESERVATIONS');
  await press(page, /^Mis pedidos/);
  await page.getByRole('button', { name: 'Kiro', exact: true }).click();
  await press(page, 'Kiro Centro, A domicilio, En curso');
  await page.getByText('#0001200', { exact: true }).waitFor();
  await signOut(page);
  await stepBack(page);

  // Signing out has ended the session, so the member is remembered again for the second round, now
  // with a booking.
  await app.rememberMember('ana@example.com', 'Kiro');
  page = await app.open('/VELARI/ORDERS_RESERVATIONS');
  await press(page, /^Mis reservas/);
  await page.getByLabel('Código de reserva').fill('482913');
  await press(page, 'Continuar');
  await page.getByText('ha sido confirmada').waitFor();
  await signOut(page);
  await stepBack(page);
});
