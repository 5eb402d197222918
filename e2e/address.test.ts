/*
 * Journeys through ordering for delivery, from the choice of an address to the restaurant's menu.
 * They share one app, sign somebody in, open the sheet at a fixed hour and confirm an address by
 * way of the helpers. What counts in the end is the requests recorded by the app: which menu was
 * asked for, or that none was.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { type Page } from 'playwright-core';

import { day } from '../local-backend/days';
import { appForJourneys, eventually, field, openSheet } from './support';

const app = appForJourneys();

/**
 * Playwright otherwise matches part of a name, whatever its case; exact keeps one address or label
 * from finding a longer one.
 */
const button = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });

/** At lunchtime, when every restaurant that delivers is open. */
async function orderForDelivery() {
  // The clock is set after the bar has appeared but before the sheet opens, so that the sheet
  // already sees half past twelve UTC. A fixed time stops what Date tells and lets timers run, so
  // delayed searches still go out.
  const page = await app.open('/VELARI/HOME');
  await page.getByRole('tab', { name: 'Pedidos y reservas' }).waitFor();
  await page.clock.setFixedTime(`${day(0)}T12:30:00Z`);
  await openSheet(page, 'Pedidos y reservas');
  await page.getByRole('dialog').getByRole('button', { name: 'A domicilio' }).click();
  return page;
}

const searchField = (page: Page) => page.getByPlaceholder('Indica una nueva dirección');

/**
 * inputValue() reads once and doesn't wait for a certain value, hence the repeated comparison.
 */
async function shows(page: Page, address: string) {
  await eventually(async () => assert.equal(await searchField(page).inputValue(), address));
}

/**
 * Types like a person, 40 ms between keys, so that the search sees the text grow. The field is
 * emptied first because pressSequentially adds to what is there. The suggestion's full text must
 * end up in the field.
 */
async function choose(page: Page, typed: string, suggestion: string) {
  await searchField(page).fill('');
  await searchField(page).pressSequentially(typed, { delay: 40 });
  // The suggestions have to be there before the map is counted: count() answers at once, without
  // waiting.
  await button(page, suggestion).waitFor();
  // Nobody's keyboard should get lost on the map behind the suggestions.
  assert.equal(await page.getByRole('region', { name: 'Mapa' }).count(), 0);
  await button(page, suggestion).click();
  await shows(page, suggestion);
}

/**
 * Paths in the order they were asked for; an empty list means that no menu was loaded.
 */
const menus = async () => (await app.sent('GET', '/store-menu/')).map(({ path }) => path);
const KIRO_CENTRO = '/store-menu/menu/store/1001/channel/Delivery';

// The position is granted and put near Calle de Fuencarral, which the field offers first. The
// typed address then has to win over it, right down to the coordinates of the restaurant search.
test('a guest has an order sent to an address that they type, not to where they are', async () => {
  await app.rememberGuest('Kiro');
  await app.phone().grantPermissions(['geolocation']);
  await app.phone().setGeolocation({ latitude: 40.4385, longitude: -3.7035 });
  const page = await orderForDelivery();
  await shows(page, 'Calle de Fuencarral, 148, 28010 Madrid, España');

  const luna = 'Calle Luna, 8, 28013 Madrid, España';
  await choose(page, 'Calle Luna 8', luna);
  const typed = (await app.sent('GET', '/places/maps/api/place/autocomplete')).map(
    ({ query }) => (query as { input: string }).input,
  );
  // Twelve keys were pressed, yet fewer than six searches may go out, and the last must carry the
  // whole text. So keys are gathered rather than each sent on. On failure the message lists what
  // was searched.
  assert.equal(typed.at(-1), 'Calle Luna 8');
  assert.ok(typed.length < 6, typed.join());

  await button(page, 'Confirmar dirección').click();
  await field(page, 'Dirección').waitFor();
  // Going back from the form for the details must find the chosen address again, not the phone's
  // position.
  await button(page, 'Elegir otra dirección').click();
  await shows(page, luna);
  await button(page, 'Confirmar dirección').click();
  await field(page, 'Detalle').fill('Piso 1, puerta A');
  await button(page, 'Continuar').click();
  await page.waitForURL('**/ORDER_SCREEN');
  assert.deepEqual(await menus(), [KIRO_CENTRO]);
  // Just the searches with a deliveryarea count here. The first must carry latitude 40.4168, the
  // typed address's, and not the phone's 40.4385. Without such a search the value is undefined and
  // the comparison fails as well.
  const [search] = (await app.sent('GET', '/cms/stores')).filter(
    ({ query }) => (query as { deliveryarea?: string }).deliveryarea,
  );
  assert.equal((search?.query as { latitud: string }).latitud, '40.4168');
});

// The address comes from the account, flat included, so nothing is typed.
test('a member has an order sent home', async () => {
  await app.rememberMember('ana@example.com', 'Kiro');
  const page = await orderForDelivery();
  await page.getByText('Calle Mayor, 1, 28013 Madrid, España').waitFor();
  await page.getByText('2º B').waitFor();
  // Set once the address is shown, so that the failure meets the confirmation. That has to end in
  // a message, after which the same button leads on to the order.
  await app.answer({ method: 'GET', path: '/cms/stores*', status: 500 });
  await button(page, 'Confirmar dirección').click();
  await button(page, 'Entendido').click();
  await button(page, 'Confirmar dirección').click();
  await page.waitForURL('**/ORDER_SCREEN');
  assert.deepEqual(await menus(), [KIRO_CENTRO]);
});

// No position is granted, so the app's own question is declined first. The suggestion lies in
// Teruel, where no restaurant delivers: the journey ends at home with no menu asked for.
test('who keeps their position to themselves types an address, and hears that nobody delivers there', async () => {
  await app.rememberGuest('Kiro');
  const page = await orderForDelivery();
  await button(page, 'No, gracias').click();
  await choose(page, 'calle luna 8 ter', 'Calle luna, 8, 44001 Teruel, España');
  await button(page, 'Confirmar dirección').click();
  await field(page, 'Detalle').fill('Bajo');
  await button(page, 'Continuar').click();
  await page.getByRole('dialog', { name: 'Hay un problema con tu ubicación' }).waitFor();
  await button(page, 'Entendido').click();
  await page.waitForURL('**/HOME*');
  assert.deepEqual(await menus(), []);
});
