/*
 * Walks through the club as a silver member, a gold member and a guest, and checks the levels, the
 * card and the points history. Who is using the phone is stored before the app opens, because the
 * screens depend on it. Requests are inspected as well as texts, to show when the card's code is
 * fetched and how often the benefits are.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { appForJourneys, openSheet } from './support';

const app = appForJourneys();

test('a silver member sees what the club gives, and has the card ready in one tap', async () => {
  await app.rememberMember('ana@example.com');
  const page = await app.open('/VELARI/EL_CLUB');
  // Silver ends at 2.000 points, so gold begins at 2.001: with 1.234 points, 2001 - 1234 = 767 are
  // missing.
  await page.getByText('Te faltan 767 puntos para ser ORO').waitFor();
  await page.getByText('¡Estas a 7 comidas o cenas de lograrlo!').waitFor();
  await page.getByText('1.234', { exact: true }).waitFor();
  // The expiry date is matched by its form alone, so the test does not depend on a certain day.
  await page.getByText(/^150 puntos expiran el \d\d\/\d\d\/\d{4}$/).waitFor();

  const general = page.getByText('Promociones Plata cada mes');
  await general.waitFor();
  await page.getByText('801 a 2.000 puntos').waitFor();
  await page.getByRole('button', { name: 'Nivel anterior' }).click();
  // The silver benefits must leave the page when the level before is shown, not just be joined by
  // those of the lower level.
  await general.waitFor({ state: 'detached' });
  await page
    .getByText('Ya has superado este nivel. Aprovecha los beneficios de tu nivel actual.')
    .waitFor();

  // The code is not fetched with the page. Asking here, before the tap, is what tells the two
  // apart.
  assert.deepEqual(await app.sent('POST', '/qr/'), []);
  await page.getByRole('button', { name: 'Tarjeta Velari', exact: true }).click();
  const code = page.getByRole('img', { name: 'Código QR de socio/a' });
  await code.waitFor();
  // An image without a box gives undefined, which fails the comparison instead of throwing.
  assert.equal((await code.boundingBox())?.width, 144);
  await page.getByText('Nº de socio/a: 1001').waitFor();
  const asked = await app.sent('POST', '/qr/');
  // Comparing the whole list also proves that one tap asks for the code once, with the member's
  // number as id.
  assert.deepEqual(
    asked.map(({ path, body }) => [path, body]),
    [['/qr/qr/crm/socio', { id: 1001 }]],
  );
});

test('a gold member is at the top: the benefits of gold, and no points missing', async () => {
  await app.rememberMember('gema@example.com');
  const page = await app.open('/VELARI/EL_CLUB');
  await page.getByText('¡Sigue sumando puntos y mantente en este nivel!').waitFor();
  await page.getByRole('img', { name: 'Paso 3 de 3' }).waitFor();
  // count() does not wait, so it comes after texts that show the level has loaded; on an empty
  // page it would pass too soon.
  assert.equal(await page.getByText(/^Te faltan? /).count(), 0);
  assert.equal(await page.getByRole('button', { name: 'Nivel siguiente' }).count(), 0);
});

test('a guest sees what each level gives and how the club works, and can join', async () => {
  await app.rememberGuest('Kiro');
  const page = await app.open('/VELARI/HOME');
  await openSheet(page, 'Menú');
  await page.getByRole('dialog').getByRole('button', { name: 'Velari', exact: true }).click();
  await page.getByRole('heading', { name: '¡Comienza a disfrutar Velari!' }).waitFor();
  await page.getByText('Promociones solo para socios').waitFor();
  await page.getByText('0 a 800 puntos').waitFor();
  await page.getByRole('button', { name: 'Nivel siguiente' }).click();
  await page.getByText('Promociones Plata cada mes').waitFor();
  assert.equal(await page.getByRole('img', { name: /bloqueado|Tu nivel/i }).count(), 0);
  // Two levels have been looked at by now, yet the benefits were fetched once, so changing level
  // needs no new request.
  assert.equal((await app.sent('GET', '/cms/catalogs/beneficios')).length, 1);

  // A locator is looked up anew at each use, so this one still works after the page has been left
  // and reopened.
  const howItWorks = page.getByText('¿Cómo funciona Velari?').last();
  await howItWorks.click();
  await page.getByText('Sube de nivel', { exact: true }).waitFor();
  await page.getByRole('button', { name: '¿Cómo subo de nivel?' }).click();
  await page.getByText('El cambio es inmediato.').waitFor();
  await page.getByText('¿Aún te quedan dudas?').waitFor();
  // The first step back leaves the answer, the second the explanation, which returns to the club
  // page.
  await page.goBack();
  await page.goBack();
  // The delay keeps the progress bar up long enough to be seen; a quick answer could replace it
  // before the check.
  await app.answer({ method: 'GET', path: '/cms/statics/como_funciona_velari*', delayMs: 1500 });
  await howItWorks.click();
  await page.getByRole('progressbar').waitFor();
  await page.getByText('Sube de nivel', { exact: true }).waitFor();
  await page.goBack();

  await page.getByRole('button', { name: 'Darme de alta' }).click();
  await page.getByLabel('Confirma nuevamente tu email').waitFor();
});

test('the points history recovers from a failure, and opens the tickets that exist', async () => {
  await app.rememberMember('ana@example.com');
  const page = await app.open('/VELARI/EL_CLUB');
  const path = '/loyalty/loyaltyheroku/transactions/*';
  // Fails once, so the retry below gets the real history.
  await app.answer({ method: 'GET', path, status: 500, times: 1 });
  await page.getByRole('button', { name: 'Historial' }).click();
  await page.getByRole('button', { name: 'Volver a intentar' }).click();
  await page.getByText('Has alcanzado el nivel Plata').waitFor();
  await page.getByLabel('1 Comidas o cenas').waitFor();

  const tickets = page.getByRole('button', { name: 'Descargar ticket' });
  // The first ticket in the list does not exist and the last one does, which covers both outcomes.
  await tickets.first().click();
  await page.getByText('Ticket no disponible').waitFor();
  await page.getByRole('button', { name: 'Entendido' }).click();
  // Listening starts before the click, because a page that opened earlier would be missed. The
  // promise is awaited after the click.
  const opened = app.phone().waitForEvent('page');
  await tickets.last().click();
  await (await opened).getByText('Ticket 1001-1').waitFor();

  await page.goBack();
  // Coming back has to put the focus on the button that opened the history, so keyboard users keep
  // their place.
  await page.locator('[aria-label="Historial"]:focus').waitFor();
});
