/*
 * Looks at coupons in a browser: filtering, opening one for its code, moving by keyboard, direct
 * links, and what a guest sees instead. Members start with a remembered session and open a page by
 * its address. Besides the screen, the tests check the recorded requests, to prove that codes and
 * lists are asked for when needed and no sooner.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { appForJourneys } from './support';

const app = appForJourneys();

test('a member filters the coupons, opens one and has its code to show', async () => {
  await app.rememberMember('ana@example.com');
  const page = await app.open('/VELARI/PROMOTIONS');
  const coffee = page.getByRole('button', { name: 'Café gratis' });
  await coffee.waitFor();
  await page.getByRole('button', { name: 'Filtros' }).first().click();
  await page.getByRole('button', { name: 'KIRO', exact: true }).click();
  await page.getByRole('button', { name: 'Aplicar' }).click();
  // This coupon doesn't belong to the chosen brand and has to leave the list; the one awaited next
  // stays.
  await coffee.waitFor({ state: 'detached' });
  await page.getByText('10% en todo').waitFor();

  // No code is asked for while the coupons are merely listed; the first request comes with opening
  // one.
  assert.deepEqual(await app.sent('POST', '/qr/'), []);
  await page.getByRole('button', { name: 'Postre gratis' }).click();
  await page.getByRole('button', { name: 'Ampliar QR' }).click();
  const code = page
    .getByRole('dialog', { name: 'Código QR ampliado' })
    .getByRole('img', { name: 'Código QR' });
  await code.waitFor();
  const asked = await app.sent('POST', '/qr/');
  // The comparison is strict about types: the member's id goes as a number, the coupon's as a
  // string.
  assert.deepEqual(
    asked.map(({ path, body }) => [path, body]),
    [['/qr/qr/crm/cupon', { idSocio: 1001, idCupon: '5001' }]],
  );

  // Each press closes what lies on top; the list is as it was left.
  await page.keyboard.press('Escape');
  await code.waitFor({ state: 'detached' });
  await page.keyboard.press('Escape');
  // The filter is still on after both dialogs have closed. Taking it off brings the coffee back.
  await page.getByRole('button', { name: 'Quitar el filtro KIRO' }).click();
  await coffee.waitFor();
  // One read of the coupons serves the whole visit; filtering, opening and closing must not ask
  // again.
  assert.equal((await app.sent('GET', '/loyalty/')).length, 1);
});

test('an open coupon keeps the keyboard to itself, and a reload shows it again over the list', async () => {
  await app.rememberMember('ana@example.com');
  const page = await app.open('/VELARI/PROMOTIONS');
  const dessert = page.getByRole('button', { name: 'Postre gratis' });
  await dessert.click();
  await page.getByRole('button', { name: 'Ampliar QR' }).waitFor();
  // 'Volver' belongs to the list under the coupon. Checking after each of eight presses catches
  // focus that slips out even for a moment.
  for (let i = 0; i < 8; i++) {
    await page.keyboard.press('Tab');
    assert.equal(await page.locator('[aria-label="Volver"]:focus').count(), 0);
  }

  await page.reload();
  await page.getByRole('img', { name: 'Código QR' }).waitFor();
  await page.getByRole('button', { name: 'Cerrar' }).click();
  await dessert.waitFor();
  // The list must lie under the coupon after the reload, and the home under the list, although the
  // coupon's address was loaded directly.
  await page.getByRole('button', { name: 'Volver' }).click();
  await page.waitForURL('**/VELARI/HOME');
  await page.getByRole('button', { name: 'Volver' }).waitFor({ state: 'detached' });
});

test('a link to a coupon that is gone leads to the list, whose tabs follow the arrow keys', async () => {
  await app.rememberMember('ana@example.com');
  const page = await app.open('/VELARI/PROMOTION_DETAIL/promos/999');
  await page.waitForURL(/\/VELARI\/PROMOTIONS/);
  // Focus is put on a tab once; the two presses then move through the tabs and must change what is
  // shown, not just the focus.
  await page.getByRole('tab', { name: 'Promos', exact: true }).focus();
  await page.keyboard.press('ArrowRight');
  await page.getByRole('button', { name: 'Cine 2x1' }).waitFor();
  await page.keyboard.press('ArrowRight');
  await page.getByText('Ya usada').waitFor();
});

test('a guest is invited to the club, and nothing is asked about coupons', async () => {
  await app.rememberGuest('Kiro');
  const page = await app.open('/VELARI/PROMOTIONS/Ocio');
  await page.getByText('Date de alta y accede a descuentos').filter({ visible: true }).waitFor();
  await page.getByText('Date de alta y obtén un 15% de descuento en tu visita.').waitFor();
  // Proving that nothing was asked needs a quiet network first, or a late request would go
  // unnoticed.
  await page.waitForLoadState('networkidle');
  for (const [method, path] of [
    ['GET', '/loyalty/'],
    ['GET', '/cms/statics/v2/promotions'],
    ['POST', '/qr/'],
  ] as const)
    assert.deepEqual(await app.sent(method, path), []);
  await page.getByRole('button', { name: 'Darme de alta' }).click();
  await page.getByText('Mis promociones').waitFor({ state: 'hidden' });
});
