/*
 * These tests cover a member's session from start to sign-out: coming back signed in, a refused
 * token, two windows, a profile that can't be read, and a required update. Most prepare an answer
 * of the back end before the app is opened, because the member is read during the start. The
 * recorded requests then show what was sent, and how often, behind what the page displays.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { appForJourneys, eventually, openSheet, press, signIn } from './support';

const app = appForJourneys();

test('a member comes back signed in, in the colours of the favourite brand', async () => {
  await app.rememberMember('ana@example.com', 'Pellini');
  const page = await app.open();
  const brands = page.getByRole('tab', { name: 'Marcas' });
  await brands.waitFor();
  assert.match(page.url(), /\/VELARI\/HOME$/);
  // The tab can be drawn before the brand's colour is applied, so the colour is read again until
  // it matches.
  await eventually(async () =>
    assert.equal(
      await brands.evaluate(tab => getComputedStyle(tab).backgroundColor),
      'rgb(218, 0, 45)',
    ),
  );
  const [asked] = await app.sent('POST', '/register/apexrest/findMember');
  assert.deepEqual(asked?.body, { email: 'ana@example.com' });
  assert.equal(asked?.headers.scope, 'socio');

  await openSheet(page, 'Menú');
  await page.getByText('1.234 puntos').waitFor();
  await page.getByText('Nivel PLATA').waitFor();
  await page.getByRole('dialog').getByRole('button', { name: 'Velari' }).click();
  await eventually(() => assert.match(page.url(), /\/VELARI\/EL_CLUB$/));
});

test('a token that a back end refuses once signs nobody out', async () => {
  await app.rememberMember('ana@example.com', 'Pellini');
  const unread = { method: 'POST', path: '/register/apexrest/findMember' };
  // One refusal is prepared, so the second request gets the ordinary answer.
  await app.answer({ ...unread, status: 401 });
  const page = await app.open();
  await openSheet(page, 'Menú');
  await page.getByText('1.234 puntos').waitFor();
  const [refused, taken] = await app.sent('POST', unread.path);
  // Different tokens prove that the app fetched a new one after the 401 and didn't just repeat the
  // request with the old one.
  assert.notEqual(refused?.headers.authorization, taken?.headers.authorization);
});

test('a member who signs out in one window is gone from the other one', async () => {
  await app.rememberGuest('Kiro');
  // Signs in outside the page and puts the tokens into its storage by hand, under the prefix the
  // app reads.
  const tokens = await signIn(app.url(), 'ana@example.com');
  const one = await app.open();
  // The function runs inside the browser and can't see the test's variables, so the tokens are
  // handed over as an argument.
  await one.evaluate(kept => {
    for (const [key, value] of Object.entries(kept))
      localStorage.setItem(`protected:${key}`, value);
  }, tokens);
  // A full load makes the app start again, now with the tokens in place.
  await one.goto(`${app.url()}/PROFILE/MY_ACCOUNT_SCREEN`);
  await one.getByText('ana@example.com').waitFor();

  // A page of the same browser context shares its storage, as two windows of one browser do.
  const two = await app.phone().newPage();
  await two.goto(`${app.url()}/PROFILE/MY_ACCOUNT_SCREEN`);
  await press(two, 'Cerrar sesión');
  await press(two, 'Sí, cerrar sesión');
  await two.getByRole('button', { name: 'Soy Socio/a' }).waitFor();
  // Nothing is done in the first window after the sign-out in the second; it has to notice by
  // itself.
  await one.waitForURL('**/VELARI/HOME');
  await one.getByText('¡Hola!').waitFor();
  assert.equal(await one.getByText('ana@example.com').count(), 0);
});

test('a start that can’t read the member says so, and succeeds on the next try', async () => {
  await app.rememberMember('ana@example.com', 'Pellini');
  const unread = { method: 'POST', path: '/register/apexrest/findMember' };
  await app.answer({ ...unread, status: 500 });
  let page = await app.open();
  const problem = page.getByRole('heading', { name: 'No hemos podido cargar tus datos' });
  const tryAgain = page.getByRole('button', { name: 'Volver a intentar' });
  await problem.waitFor();
  // A page of HTML with status 200, as a public network may put in place of an answer. Success by
  // status alone must not pass for a member.
  await app.answer({ ...unread, body: '<!doctype html><title>Wi-Fi gratis</title>' });
  await tryAgain.click();
  // Waits for the second request to be answered, so that the next click is a new attempt and not
  // part of this one.
  await eventually(async () =>
    assert.equal((await app.sent('POST', unread.path)).at(1)?.status, 200),
  );
  await tryAgain.click();
  await openSheet(page, 'Menú');
  await page.getByText('1.234 puntos').waitFor();

  // Nobody has to wait: the answer that comes later changes nothing, and the session is kept.
  await app.answer({ ...unread, delayMs: 8000 });
  page = await app.open();
  await page.getByText('Está tardando más de lo habitual.').waitFor();
  await page.getByText('Continuar sin iniciar sesión').click();
  await page.getByRole('button', { name: 'Soy Socio/a' }).waitFor();
  await page.waitForTimeout(3500);
  // Had the late answer been acted on, the app would have left this address.
  assert.match(page.url(), /\/WELCOME$/);
  // The start without signing in was for that time only: opened again, the app finds the kept
  // session.
  page = await app.open();
  await page.getByRole('tab', { name: 'Menú' }).waitFor();
});

test('a member who has to update is told so once', async () => {
  await app.rememberMember('ana@example.com', 'Pellini');
  await app.answer({
    method: 'GET',
    path: '/cms/statics/v2/notification',
    times: 2,
    body: [{ version: '2.0', enable: '1', required: '1', title: 'Nueva versión', message: '' }],
  });
  const page = await app.open();
  await page.getByRole('alertdialog').waitFor();
  // Two answers are prepared, so a second reading of the notice could bring a second dialog. Once
  // the network is quiet, such a dialog has had its chance to appear and can be counted.
  await page.waitForLoadState('networkidle');
  assert.equal(await page.getByRole('alertdialog').count(), 1);
});
