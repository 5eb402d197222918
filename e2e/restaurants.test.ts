/*
 * Covers finding a restaurant: by text, by distance, by a brand's link, without a position, after
 * a failure, and as the place to pick up an order. The tests act on the list and the map, then
 * read the recorded requests to see what was really asked of the server. `searches` narrows these
 * to the ones with a distance, so its last entry is the latest search and its length tells whether
 * a step searched again. Permissions and position are set before the app opens.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { day } from '../local-backend/days';
import { appForJourneys, openSheet } from './support';

const app = appForJourneys();

const madrid = { latitude: 40.4168, longitude: -3.7038 };
const SEARCHES = '/cms/stores';
/** A restaurant's menu reads the same records, without a distance. */
const searches = async () =>
  (await app.sent('GET', SEARCHES))
    .map(({ query }) => query as Record<string, string>)
    .filter(({ distance }) => distance);

test('a guest finds a restaurant by its street or around here, and comes back to the list', async () => {
  await app.rememberGuest('Kiro');
  await app.phone().grantPermissions(['geolocation']);
  await app.phone().setGeolocation(madrid);
  const page = await app.open('/VELARI/RESTAURANTS');
  await page.getByRole('button', { name: 'Kiro Centro' }).waitFor();
  await page.getByRole('button', { name: 'Ver la lista' }).click();
  // A card's name goes on after a comma, which keeps it apart from a map marker that bears the
  // bare name.
  const card = (name: string) => page.getByRole('button', { name: new RegExp(`^${name},`) });
  await card('Kiro Ruzafa').waitFor();

  const field = page.getByPlaceholder('Busca nombre');
  // The letters arrive one by one, 50 ms apart, as from a person typing. `fill` would set the text
  // in one go and could not show whether each letter starts a search.
  await field.pressSequentially('fuencarral', { delay: 50 });
  await page.getByText('Encontramos 1 restaurante', { exact: true }).waitFor();
  await card('Kiro Chamberí').waitFor();
  // Searches without a text have no `all` and drop out here. Ten letters may lead to four requests
  // at most, and the last one must carry the whole word.
  const typed = (await searches()).flatMap(({ all }) => all ?? []);
  assert.equal(typed.at(-1), 'fuencarral');
  // A busy machine may pause between two letters, never after each.
  assert.ok(typed.length < 5, typed.join());

  await page.getByRole('button', { name: 'Borrar la búsqueda' }).click();
  await card('Kiro Ruzafa').waitFor();
  await page.getByRole('button', { name: 'Filtros' }).click();
  await page.getByRole('button', { name: '4 Km' }).click();
  await page.getByRole('button', { name: 'Aplicar' }).click();
  // With the phone in Madrid this restaurant lies beyond 4 km, so its card going away shows that
  // the filter took effect.
  await card('Kiro Ruzafa').waitFor({ state: 'detached' });
  assert.equal((await searches()).at(-1)?.distance, '4');

  // Counted before leaving: coming back must show the old list and its filter without a new
  // search. Reads that carry no distance don't disturb the count.
  const before = (await searches()).length;
  await card('Kiro Chamberí').click();
  await page.waitForURL('**/RESTAURANT_DETAIL/**');
  await page.goBack();
  await card('Kiro Chamberí').waitFor();
  await page.getByRole('button', { name: 'Quitar el filtro 4 Km' }).waitFor();
  assert.equal((await searches()).length, before);
});

test('who keeps their position to themselves still finds restaurants', async () => {
  await app.rememberGuest('Pellini');
  const page = await app.open('/VELARI/RESTAURANTS');
  await page.getByRole('button', { name: 'No, gracias' }).click();
  await page.getByRole('button', { name: /^Pellini Plaza,/ }).waitFor();
  // `count` doesn't wait, so it means something only after the card above has appeared. Without a
  // position there is no distance to show, nor one to filter by.
  assert.equal(await page.getByText(/\d km/).count(), 0);
  await page.getByRole('button', { name: 'Filtros' }).click();
  assert.ok(await page.getByRole('button', { name: '4 Km' }).isDisabled());
});

test('a link leads to the list of a brand, also after a reload', async () => {
  await app.rememberGuest('Kiro');
  await app.phone().grantPermissions(['geolocation']);
  await app.phone().setGeolocation(madrid);
  // The guest's own brand is Kiro, so Pellini can only come from the link. It has to survive the
  // reload, too.
  const page = await app.open('/VELARI/RESTAURANTS/pellini/list');
  const plaza = page.getByRole('button', { name: /^Pellini Plaza,/ });
  await plaza.waitFor();
  await page.reload();
  await plaza.waitFor();
  assert.equal(await page.getByText('Kiro Centro').count(), 0);
});

test('a failed search offers another try', async () => {
  await app.rememberGuest('Kiro');
  // One search fails; the second try gets the real list.
  await app.answer({ method: 'GET', path: `${SEARCHES}*`, status: 500 });
  const page = await app.open('/VELARI/RESTAURANTS');
  await page.getByRole('button', { name: 'No, gracias' }).click();
  await page.getByText('No hemos podido buscar restaurantes.').waitFor();
  await page.getByRole('button', { name: 'Volver a intentar' }).click();
  // Whoever declined to give a position gets cards here without asking for the list.
  await page.getByRole('button', { name: /^Kiro Centro,/ }).waitFor();
});

test('a guest chooses where to pick up an order', async () => {
  await app.rememberGuest('Kiro');
  await app.phone().grantPermissions(['geolocation']);
  await app.phone().setGeolocation(madrid);
  const page = await app.open('/VELARI/HOME');
  // The app has to be up before its clock is stopped below.
  await page.getByRole('tab', { name: 'Pedidos y reservas' }).waitFor();
  const today = day(0);
  // `setFixedTime` freezes what the page reads as now, while its timers go on running. The hour
  // falls at lunchtime in Madrid.
  await page.clock.setFixedTime(`${today}T13:30:00Z`);
  await openSheet(page, 'Pedidos y reservas');
  await page.getByRole('dialog').getByRole('button', { name: 'A recoger' }).click();
  await page.getByRole('button', { name: 'Ver la lista' }).click();
  await page.getByRole('button', { name: /^Kiro Centro,/ }).click();
  await page.waitForURL('**/ORDER_SCREEN*');
  const menus = await app.sent('GET', '/store-menu/');
  // The whole list is compared, so a second menu request or another channel fails the test.
  // `Take_Away` comes from the choice “A recoger”, 1001 from the card.
  assert.deepEqual(
    menus.map(({ path, status }) => [path, status]),
    [['/store-menu/menu/store/1001/channel/Take_Away', 200]],
  );
});
