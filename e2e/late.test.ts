/*
 * These tests let answers arrive after people have moved on, and check that the late answer
 * neither takes over the newer choice nor gets lost. Delays are set on the local back end, and its
 * list of requests tells when one has gone out and when it has been answered. Each delayed step
 * therefore has an order to keep: wait for the request, turn elsewhere, prove that the answer is
 * still out, then look at the outcome.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { atLunchtime, order, orderFrom } from './orderSteps';
import { appForJourneys, eventually, openSheet, press } from './support';

const app = appForJourneys();

test('who gives a delivery up while it is searched for orders where the page says', async () => {
  await app.rememberMember('ana@example.com', 'Kiro');
  await atLunchtime(app);
  await app.phone().grantPermissions(['geolocation']);
  await app.phone().setGeolocation({ latitude: 40.42, longitude: -3.7 });
  const page = await app.open('/VELARI/HOME');
  const choose = async (service: string) => {
    await openSheet(page, 'Pedidos y reservas');
    await page.getByRole('dialog').getByRole('button', { name: service }).click();
  };
  await choose('A domicilio');
  const confirm = page.getByRole('button', { name: 'Confirmar dirección' });
  await confirm.waitFor();
  const LATE_MS = 15_000;
  await app.answer({ method: 'GET', path: '/cms/stores*', delayMs: LATE_MS });
  // Taken before the click, so the answer can't come earlier than 15 seconds after this moment.
  // That is what makes the later comparison with LATE_MS a valid proof that the new choice was
  // made first.
  const asked = Date.now();
  await confirm.click();
  // The search must be under way before going back; otherwise there would be no late answer to
  // test.
  await eventually(async () => assert.ok((await searches()).some(isForDelivery)));
  await page.goBack();

  await choose('A recoger');
  await press(page, 'Ver la lista');
  await press(page, /^Kiro Ruzafa,/);
  await page.waitForURL('**/ORDER_SCREEN');
  assert.ok(Date.now() < asked + LATE_MS, 'The answer was to come later');
  // Status 200 shows that the delayed search has been answered in the meantime.
  await eventually(async () => assert.equal((await searches()).find(isForDelivery)?.status, 200));
  // What the app did with it would be under way by then.
  await page.waitForTimeout(1000);

  await order(page, 'Jalapeños');
  await press(page, /aquí$/);
  await page.getByRole('dialog').getByText('Kiro Ruzafa').waitFor();
  const [basket] = await app.sent('POST', '/commerce/KR/baskets');
  // The basket belongs to the restaurant picked from the list, not to one that the delivery search
  // found.
  assert.equal((basket?.body as { c_ard_idStore: string }).c_ard_idStore, '1005');
  const menus = (await app.sent('GET', '/store-menu/')).map(({ path }) => path);
  // A single menu for take-away: had the late answer been acted on, a menu for another restaurant
  // or channel could stand beside it.
  assert.deepEqual(menus, ['/store-menu/menu/store/1005/channel/Take_Away']);
});

test('a first dish that is still on its way stays, and is asked about, when people turn elsewhere', async () => {
  await app.rememberGuest('Kiro');
  await atLunchtime(app);
  const page = await orderFrom(app, 'Kiro Centro');
  await app.answer({ method: 'POST', path: '/commerce/KR/baskets', delayMs: 10_000 });
  await page.getByText('Jalapeños', { exact: true }).filter({ visible: true }).first().click();
  await press(page, /^Agregar/);
  // The request is listed before it is answered, so the dish is closed while its basket is still
  // being created.
  await eventually(async () => assert.equal((await created()).length, 1));
  await page.keyboard.press('Escape');
  const choose = async (service: string) => {
    await openSheet(page, 'Pedidos y reservas');
    await page.getByRole('dialog').getByRole('button', { name: service }).click();
  };
  await choose('A domicilio');
  // Declining keeps the order. The booking chosen next leads on to the restaurants without giving
  // the basket up.
  await press(page, 'No, cancelar');
  await choose('Reservar');
  await page.waitForURL('**/RESTAURANTS');
  assert.ok(!(await created())[0]?.status, 'The answer was to come later');
  // The dish goes out in a request of its own once the basket exists. Exactly one shows that it
  // was neither dropped nor sent twice.
  await eventually(async () =>
    assert.equal((await app.sent('POST', '/commerce/products/KR/baskets')).length, 1),
  );
});

test('the way back leads whoever comes after a member past their order', async () => {
  await app.rememberMember('ana@example.com', 'Kiro');
  await atLunchtime(app);
  const page = await orderFrom(app, 'Kiro Centro');
  await order(page, 'Jalapeños');
  await openSheet(page, 'Menú');
  for (const name of ['Mi cuenta', 'Cerrar sesión', 'Sí, cerrar sesión']) await press(page, name);
  await page.getByRole('button', { name: 'Soy Socio/a' }).waitFor();
  // The history still holds the order screen of the member who left. Going back has to end at the
  // restaurants instead.
  await page.goBack();
  await page.waitForURL('**/RESTAURANTS/**');
  await page.getByRole('heading', { name: 'Restaurantes' }).waitFor();
});

/**
 * These helpers stand below the tests that use them. That works because they are first called
 * after an await, when the whole module has been evaluated.
 */
const created = () => app.sent('POST', '/commerce/KR/baskets');
const searches = () => app.sent('GET', '/cms/stores');
/**
 * A search without an area, or with an empty one, counts as not being for delivery.
 */
const isForDelivery = ({ query }: { query: unknown }) =>
  !!(query as { deliveryarea?: string }).deliveryarea;
