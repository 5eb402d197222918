/*
 * Drives the app in a browser through a restaurant's page: directions, hours, menu, sharing, the
 * map that leads there and the closing hour. Each test first stores a guest's brand and arranges
 * what has to be in place before the load, such as a failing reply, a permission or a clock. Then
 * it opens a path and waits for texts a guest would see. Replies are replaced and requests read
 * back through the same helpers, so a check can look at both ends.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { day } from '../local-backend/days';
import { appForJourneys, eventually } from './support';

const { open, rememberGuest, answer, sent, phone } = appForJourneys();

test('a guest follows a link to a restaurant and finds the way there', async () => {
  await rememberGuest('Kiro');
  // This has to be registered before the page opens. It spoils one reply, so the first load fails
  // and “Volver a intentar” gets the real record.
  await answer({ method: 'GET', path: '/cms/stores/1001*', status: 500 });
  // The last segment is the distance: 2.5 in the link is shown below as “2,50 km”.
  const page = await open('/VELARI/RESTAURANT_DETAIL/1001/2.5');
  await page.getByRole('button', { name: 'Volver a intentar' }).click();
  await page.getByRole('heading', { name: 'Kiro Centro' }).waitFor();
  await page.getByText('Calle Mayor 1, 28013 - Madrid').waitFor();
  await page.getByText('2,50 km').waitFor();
  await page.getByRole('button', { name: 'Llamar al 910 00 00 01' }).waitFor();

  // The map's page lies outside.
  await page.evaluate(() => void (window.open = () => null));
  await page.getByRole('button', { name: '¿Cómo llegar?' }).click();
  // The click leaves its trace as the last recorded call, and its arguments hold the address.
  // `%2C` is an encoded comma, so the pattern asks for the point 40.42,-3.7.
  const calls = await page.evaluate(() => globalThis.VELARI_CALLS);
  assert.match(String(calls?.at(-1)?.args), /\/maps\/search\/\?api=1&query=40\.42%2C-3\.7$/);

  await page.getByRole('button', { name: 'Horarios' }).click();
  await page.getByText('Miércoles').waitFor();
  // Several days can share these hours, and a locator that matches more than one element throws
  // without `first()`.
  await page.getByText('12:30 a 23:30').first().waitFor();
  await page.getByRole('button', { name: 'Volver' }).click();
  await eventually(() => assert.match(page.url(), /HOME/));
});

test('a guest reads a restaurant’s menu, which fails at first', async () => {
  await rememberGuest('Kiro');
  await answer({ method: 'GET', path: '/menu/getrestaurantprices/KR*', status: 500 });
  const page = await open('/VELARI/RESTAURANT_DETAIL/1001');
  const menu = page.getByRole('button', { name: 'Consultar la carta' });
  await menu.click();
  await page.getByRole('button', { name: 'Carta no disponible' }).click();
  // The same locator works again because it is looked up at each click. This second request is no
  // longer answered with the 500.
  await menu.click();
  await page.getByText('7,50 €').first().waitFor();
});

test('a browser without a share sheet copies what it should share', async () => {
  await rememberGuest('Kiro');
  // The app needs the right to write; reading is for the check at the end.
  await phone().grantPermissions(['clipboard-read', 'clipboard-write']);
  // An init script runs before the page's own code, so the app finds no `share` from its first
  // moment on.
  await phone().addInitScript(() => Object.assign(Navigator.prototype, { share: undefined }));
  const page = await open('/VELARI/RESTAURANT_DETAIL/1001');
  await page.getByRole('button', { name: 'Compartir' }).click();
  await page.getByText('Texto copiado').waitFor();
  assert.match(await page.evaluate(() => navigator.clipboard.readText()), /Kiro Centro/);
  await page.getByRole('button', { name: 'Entendido' }).click();
  await page.getByText('Texto copiado').waitFor({ state: 'detached' });
});

test('a guest picks a restaurant on the map', async () => {
  await rememberGuest('Kiro');
  await phone().grantPermissions(['geolocation']);
  await phone().setGeolocation({ latitude: 40.421, longitude: -3.703 });
  const page = await open('/VELARI/RESTAURANTS');
  // Names match by substring unless `exact` is set.
  const marker = page.getByRole('button', { name: 'Kiro Centro', exact: true });
  // Focus and Enter, not a click: a marker has to work from the keyboard.
  await marker.focus();
  await page.keyboard.press('Enter');
  await page.getByText('Calle Mayor 1, 28013 - Madrid').click();
  await page.getByRole('button', { name: 'Reservar' }).waitFor();
  assert.match(page.url(), /RESTAURANT_DETAIL\/1001/);
  assert.ok((await sent('GET', '/tiles/')).length > 0);
});

test('a restaurant that stays on screen closes at its hour', async () => {
  await rememberGuest('Kiro');
  // 13:30 UTC is 14:30 or 15:30 in Madrid, depending on the season, so the restaurant is still
  // open. Two and a half hours later it is 17:00 or 18:00: past 16:30 and before 20:00 either way.
  await phone().clock.install({ time: `${day(0)}T13:30:00Z` });
  const page = await open('/VELARI/RESTAURANT_DETAIL/1002');
  await page.getByText('Abierto hasta las 16:30 h').waitFor();
  // The page is not reloaded, so the new text has to come from the app's own timers.
  await page.clock.fastForward('02:30:00');
  await page.getByText('CERRADO - Abre a las 20:00 h').waitFor();
});
