/*
 * These tests follow the home screen from the first start to a member's daily use: the guided
 * tour, the slides, the messages, and the data kept between visits. They act on the page as people
 * would and then compare what is drawn with the requests the local back end has recorded. Where
 * something must not happen, they wait a while first, since absence can't be waited for.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { type Page } from 'playwright-core';

import { atLunchtime, order, orderFrom } from './orderSteps';
import { appForJourneys, eventually, stored } from './support';

const app = appForJourneys();

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

/** The middle of what is drawn under a tour's light. */
const isLit = (page: Page, name: string) =>
  page.getByRole('tab', { name }).evaluate(tab => {
    // Compares centres, not edges, because a light may be larger than its tab. A tab at left 100
    // with width 60 has its centre at 130; a light at left 90 with width 80 has it there too, so
    // the difference is 0 and within the 2 pixels allowed.
    const { left, top, width, height } = tab.getBoundingClientRect();
    // Lights are told from other boxes by a computed shadow with zero offsets and zero blur. A
    // tour drawn in another way would leave this list empty, and isLit would return false.
    const lights = [...document.querySelectorAll('div')]
      .filter(div => getComputedStyle(div).boxShadow.includes('0px 0px 0px'))
      .map(div => div.getBoundingClientRect());
    return lights.some(
      light =>
        Math.abs(light.left + light.width / 2 - left - width / 2) < 2 &&
        Math.abs(light.top + light.height / 2 - top - height / 2) < 2,
    );
  });

test('a first start leads around the home screen, once, on a small phone too', async () => {
  let page = await app.open('/VELARI/HOME');
  await page.setViewportSize({ width: 320, height: 568 });
  // Whoever has no brand yet chooses one first.
  await button(page, 'Omitir').click();
  await page.getByText('Continuar como invitado/a').click();
  await button(page, 'Kiro').click();

  await page.getByText('Accede a tu Velari desde aquí').waitFor();
  await button(page, 'Siguiente').click();
  await page.getByText('Puedes hacer pedidos y reservas desde aquí').waitFor();
  // The text can be there before the light has reached its tab, so the measurement is repeated
  // until it fits.
  await eventually(async () => assert.ok(await isLit(page, 'Pedidos y reservas')));
  await button(page, 'Siguiente').click();
  await page.getByText('Encuentra todas tus marcas aquí').waitFor();
  await eventually(async () => assert.ok(await isLit(page, 'Marcas')));
  await button(page, '¡Listo!').click();
  await button(page, 'Reservas').click();
  await eventually(() => assert.match(page.url(), /\/VELARI\/RESTAURANTS/));

  // The second start uses the same phone, so the tour has to be remembered as done. The pause
  // gives it time to appear wrongly before its text is counted.
  page = await app.open('/VELARI/HOME');
  await page.getByText('¿Qué te apetece hacer hoy?').waitFor();
  await page.waitForTimeout(1500);
  assert.equal(await page.getByText('Accede a tu Velari desde aquí').count(), 0);
});

test('a member finds an order, a basket and new messages, and reads them', async () => {
  await app.rememberMember('ana@example.com', 'Kiro');
  await atLunchtime(app);
  let page = await orderFrom(app, 'Kiro Centro');
  await order(page, 'Jalapeños');

  // The clock was moved to lunchtime for ordering. It goes back to the real time before the home
  // screen is opened again.
  await app.phone().clock.setSystemTime(new Date());
  page = await app.open('/VELARI/HOME');
  await page.getByText('¡Hola, Ana María!').waitFor();
  // The basket comes first, also when the order was there before it.
  const left = page.getByText('Dejaste productos en el carrito');
  // A slide that is further along lies at 390 pixels or beyond. A missing box also counts as 390,
  // which fails the comparison, so the check goes on until the slide is really in view.
  await eventually(async () => assert.ok(((await left.boundingBox())?.x ?? 390) < 390));
  await button(page, 'ID del pedido: #0001200').click();
  await eventually(() => assert.match(page.url(), /\/FINAL_SUMMARY$/));
  await page.goBack();
  await button(page, 'Ver carrito').click();
  await eventually(() => assert.match(page.url(), /\/SHOPPING_CART$/));
  await page.goBack();

  await button(page, 'Notificaciones, 3 sin leer').click();
  await page.getByRole('heading', { name: 'Notificaciones (3)' }).waitFor();
  const [asked] = await app.sent('GET', '/loyalty/notifications/1001');
  // Both ends of the period go out as six digits, without separators.
  assert.match(JSON.stringify(asked?.query), /"from":"\d{6}","to":"\d{6}"/);
  await button(page, 'Ver mis promociones').click();
  await eventually(() => assert.match(page.url(), /\/PROMOTIONS/));
  await page.goBack();
  // Following one message to its promotion marks it as read: the heading goes from 3 to 2.
  await page.getByRole('heading', { name: 'Notificaciones (2)' }).waitFor();

  const markAll = async () => {
    await button(page, 'Marcar todas como leídas').click();
    await button(page, 'Sí, Confirmar').click();
  };
  // The prepared failure is used up by the first attempt. The second attempt runs the same steps
  // and gets through, so the failed one must have left the button usable.
  await app.answer({ method: 'POST', path: '/loyalty/notifications/markread', status: 500 });
  await markAll();
  await page.getByText('No hemos podido marcarlas como leídas. Inténtalo de nuevo.').waitFor();
  await markAll();
  await page.getByRole('heading', { name: 'Notificaciones', exact: true }).waitFor();
  await page.goBack();
  // The pattern is closed at both ends, so a label that still carries a number of unread messages
  // doesn't match.
  await button(page, /^Notificaciones$/).waitFor();
});

test('slides tell more, in a sheet that goes with the back key', async () => {
  await app.rememberGuest('Pellini');
  const page = await app.open('/VELARI/HOME');
  await button(page, 'Promoción 1 de 3').click();
  const sheet = page.getByRole('dialog', { name: 'Promoción' });
  await sheet.getByText('Tu primer café, invitado').waitFor();
  await page.keyboard.press('Escape');
  await sheet.waitFor({ state: 'detached' });
  const asked = (await app.sent('GET', '/cms/statics/v2/slider')).map(({ query }) => query);
  // Comparing the whole list also proves that the slides were asked for once; a second request
  // would add an entry.
  assert.deepEqual(asked, [{ brand_id: '9', user_type: 'Zorvo' }]);
  assert.doesNotMatch(await stored(page), /undefined/);
});

test('a restaurant seen again and the way home ask for nothing that was read a moment ago', async () => {
  await app.rememberMember('ana@example.com', 'Kiro');
  await app.phone().grantPermissions(['geolocation']);
  await app.phone().setGeolocation({ latitude: 40.42, longitude: -3.7 });
  // However long the steps take, a moment has passed.
  await app.phone().clock.setFixedTime(new Date());
  const page = await app.open('/VELARI/HOME');
  // Gives one number per path, in the order of the paths, so two results can be compared place by
  // place.
  const count = async () => {
    const paths = ['/menu', '/cms/stores/', '/commerce'];
    const sent = await Promise.all(paths.map(path => app.sent('GET', path)));
    return sent.map(({ length }) => length);
  };
  /** How often, once nothing more comes: a busy machine takes its time. */
  const asked = async (): Promise<number[]> => {
    const counts = await count();
    await page.waitForTimeout(1500);
    // Arrays are compared as text: [2,3,1] becomes "2,3,1". If a request came in during the pause,
    // the counting starts over from the new numbers. There is no limit of its own, so an app that
    // kept asking would keep this going.
    return `${await count()}` === `${counts}` ? counts : asked();
  };
  const visit = async () => {
    await button(page, /^Kiro Centro,/).click();
    await page.getByText('Horarios').waitFor();
    // Going back before the requests have settled could let some of the first visit's arrive later
    // and be counted against the second.
    await asked();
    await page.goBack();
  };

  await page.getByText('ID del pedido').first().waitFor();
  await button(page, 'Reservas').click();
  await button(page, 'Ver la lista').click();
  await visit();
  const before = await asked();
  // Without this, a path that matched nothing would give 0 before and after, and the comparison at
  // the end would prove nothing.
  assert.ok(before.every(times => times > 0));
  await visit();
  await page.goBack();
  await page.waitForURL(/HOME/);
  assert.deepEqual(await asked(), before);
});
