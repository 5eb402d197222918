/*
 * Checks how the app starts and keeps going: the first tour, the size of the first scripts,
 * restarts, brands, functions switched off, updates, lost connections and links. Replies of the
 * server are replaced with `answer`, while `route` on the phone catches the app's own files, so
 * data and code can fail independently. Both have to be set before the request they are meant for.
 * Several tests then lift the obstacle without reloading, because the app should recover by
 * itself. Colours of the tab “Marcas” tell which brand is in force.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { gzipSync } from 'node:zlib';

import { eventually, appForJourneys, openSheet } from './support';

const app = appForJourneys();
/**
 * Written the way `getComputedStyle` returns a colour, since it is compared as text.
 */
const KIRO_RED = 'rgb(218, 0, 45)';

test('a first start tells what the app offers, then leads to a brand and home', async () => {
  // Reassigned for the second start below. `slide` reads the variable whenever it is called,
  // whereas `next` stays with the first page.
  let page = await app.open();
  const slide = (name: string) => page.getByRole('heading', { name });
  const next = page.getByRole('button', { name: 'Continuar' });
  await slide('Un nuevo concepto').waitFor();
  // `count` doesn't wait: without an image in place, the next check would pass on an empty page.
  await page.locator('img').first().waitFor({ state: 'attached' });
  assert.equal(await page.locator('img:not([alt])').count(), 0);
  await next.click();
  await slide('Más sabores').waitFor();
  // Escape goes back one slide, which is why the swipe arrives at “Más sabores” a second time.
  await page.keyboard.press('Escape');
  // A swipe made while the slides still move is lost: the browser settles on the nearest one.
  const first = await slide('Un nuevo concepto').elementHandle();
  await first?.waitForElementState('stable');
  await page.mouse.move(200, 300);
  // 390 pixels sideways move on by one slide.
  await page.mouse.wheel(390, 0);
  await slide('Más sabores').waitFor();
  await next.click();
  await slide('Más opciones').waitFor();
  await next.click();
  await slide('Más promos').waitFor();
  // The last slide has nothing left to skip.
  await page.getByRole('button', { name: 'Omitir' }).waitFor({ state: 'detached' });
  await page.getByRole('button', { name: 'Comenzar' }).click();
  await page.getByText('¡Te damos la bienvenida!').waitFor();

  // The same phone starts again: the finished tour must not return, and the welcome screen comes
  // at once.
  page = await app.open();
  await page.getByText('Versión 1.0.0 (1) - LOCAL').waitFor();
  await page.getByText('Continuar como invitado/a').click();
  await page.getByText('¡Hola!').waitFor();
  await page.getByRole('button', { name: 'Pellini' }).click();
  await page.getByRole('tab', { name: 'Inicio' }).waitFor();
  assert.match(page.url(), /\/VELARI\/HOME$/);

  // Spreading turns the storage into a plain object, which can be handed out of the browser.
  const stored = await page.evaluate(() => ({ ...localStorage }));
  assert.equal(stored.ONBOARDING, 'true');
  assert.equal(stored.FAVORITE_BRAND, 'Pellini');
  // This value is kept as JSON, so its quotes belong to it; the brand above is kept as bare text.
  assert.equal(stored.CMS_IMAGES_URL, JSON.stringify(`${app.url()}/images`));
  const [token] = await app.sent('POST', '/auth/token');
  assert.deepEqual(token?.body, { username: 'velari-app', password: 'local-only' });
  // Choosing Pellini should fetch its menu once, not once per screen that shows it.
  await eventually(async () => {
    assert.equal((await app.sent('GET', '/menu/getrestaurantgroups/PL')).length, 1);
  });
});

test('the first screen shows with no more than 400 KB of script', async () => {
  await app.rememberGuest();
  // Read outside the browser, to learn which scripts the page itself names before any of them
  // runs.
  const page = await (await fetch(app.url())).text();
  const ofPage = [...page.matchAll(/<script src="([^"]+)"/g)].map(([, path]) => path!);
  let size = 0;
  // Each script goes through this handler. The ones named in the page are fetched, counted and
  // passed on; the others are neither answered nor aborted and simply stay pending, which must not
  // keep the welcome screen from showing.
  await app.phone().route(/\.js$/, async route => {
    // What the page loads by itself afterwards never comes.
    if (!ofPage.includes(new URL(route.request().url()).pathname)) return;
    const answer = await route.fetch();
    // Files are compressed one by one, as they would be sent, so the sum stands for what is
    // transferred and not for the unpacked code.
    size += gzipSync(await answer.body()).length;
    await route.fulfill({ response: answer });
  });
  await (await app.open()).getByText('¡Te damos la bienvenida!').waitFor();
  // The lower limit catches a count that has missed most of the scripts and would otherwise pass
  // easily.
  assert.ok(size > 100_000 && size <= 400_000, `${size} bytes`);
});

test('a phone that can store nothing still opens', async () => {
  // Replaced on the prototype before the app's code runs, so each `setItem` throws, for the local
  // and the session storage alike. Reading still works and finds nothing.
  await app.phone().addInitScript(() => {
    Storage.prototype.setItem = () => {
      throw new Error('full');
    };
  });
  const page = await app.open();
  // Nothing was remembered beforehand, so the tour and the choice of a brand both come. They have
  // to work from memory alone.
  await page.getByRole('button', { name: 'Omitir' }).click();
  await page.getByText('¡Te damos la bienvenida!').waitFor();
  await page.getByText('Continuar como invitado/a').click();
  await page.getByRole('button', { name: 'Kiro' }).click();
  await page.getByRole('tab', { name: 'Inicio' }).waitFor();
});

test('a restart remembers the guest’s brand and shows no onboarding', async () => {
  await app.rememberGuest('Kiro');
  const page = await app.open();
  await page.getByText('Continuar como invitado/a').click();
  await page.getByText('¿Qué te apetece hacer hoy?').waitFor();
  assert.match(page.url(), /\/VELARI\/HOME$/);
  const [notice] = await app.sent('GET', '/cms/statics/v2/notification');
  // Three parts with dots between them are the shape of a signed token. The fallback to an empty
  // text makes a missing request fail the match instead of throwing.
  assert.match(notice?.headers.authorization ?? '', /^Bearer \S+\.\S+\.\S+$/);
});

test('changing the brand changes colours, menu and functions', async () => {
  await app.rememberGuest('Kiro');
  const page = await app.open('/VELARI/HOME');
  const brands = page.getByRole('tab', { name: 'Marcas' });
  // Polled, because the tab may be there before its colour is.
  await eventually(async () =>
    assert.equal(await brands.evaluate(tab => getComputedStyle(tab).backgroundColor), KIRO_RED),
  );
  await openSheet(page, 'Marcas');
  await page.getByText('Selecciona una marca').waitFor();
  await page.getByRole('button', { name: 'Dorrel' }).click();
  // Choosing a brand closes the sheet by itself.
  await page.getByText('Selecciona una marca').waitFor({ state: 'detached' });
  await eventually(async () =>
    assert.equal(
      await brands.evaluate(tab => getComputedStyle(tab).backgroundColor),
      'rgb(23, 24, 71)',
    ),
  );
  // The new brand brings its own menu and its own list of functions. Kiro's list was asked for
  // earlier, so only the last request counts.
  await eventually(async () => {
    assert.equal((await app.sent('GET', '/menu/getrestaurantgroups/DS')).length, 1);
    const asked = (await app.sent('GET', '/cms/statics/control-buttons')).map(({ query }) => query);
    assert.deepEqual(asked.at(-1), { brand_id: '6' });
  });
});

test('a function that is switched off says so and leads nowhere', async () => {
  await app.rememberGuest('Kiro');
  // Only Kiro's list is replaced, as the query is part of the path. `times` keeps the answer for
  // repeated requests; without it, one request would use it up.
  await app.answer({
    method: 'GET',
    path: '/cms/statics/control-buttons?brand_id=8',
    times: 9,
    body: [
      {
        id: '13',
        boton: 'a-domicilio',
        title: 'Pronto &amp; cerca',
        brand: 'KIRO',
        body: '<p>Estamos preparando el reparto en tu zona</p>',
        url: '<a href="https://kiro.test/pedidos">Ir a kiro.test</a>',
        button_text: 'Continuar aquí',
      },
    ],
  });
  const page = await app.open('/VELARI/HOME');
  // The sheet may be opened only after this list has come. Before that, the app can't know that
  // delivery is switched off.
  await eventually(async () =>
    assert.equal((await app.sent('GET', '/cms/statics/control-buttons')).at(-1)?.status, 200),
  );
  await openSheet(page, 'Pedidos y reservas');
  const sheet = page.getByRole('dialog', { name: '¿Qué quieres hacer hoy?' });
  await sheet.getByText('A domicilio').click();
  // The texts arrive as HTML and are shown as plain text: `&amp;` becomes “&”, the paragraph loses
  // its tags, and the words inside the link name a button.
  await page.getByText('Pronto & cerca').waitFor();
  await page.getByText('Estamos preparando el reparto en tu zona').waitFor();
  await page.getByRole('button', { name: 'Ir a kiro.test' }).waitFor();
  await page.getByRole('button', { name: 'Continuar aquí' }).click();
  await page.getByText('Pronto & cerca').waitFor({ state: 'detached' });

  // Closing the notice leaves the sheet open, and a function that isn't on the list still leads to
  // its screen.
  await page.getByText('Reservar').click();
  await eventually(() => assert.match(page.url(), /\/VELARI\/RESTAURANTS/));
});

test('a required update closes the app until it is installed', async () => {
  await app.rememberGuest('Kiro');
  // The app calls itself 1.0.0, so 1.0.10 is newer. Together with `required` it closes the app.
  await app.answer({
    method: 'GET',
    path: '/cms/statics/v2/notification',
    body: [
      {
        version: '1.0.10',
        enable: '1',
        required: '1',
        title: 'Nueva versión',
        message: 'Actualiza Velari para seguir.',
      },
    ],
  });
  const page = await app.open();
  const alert = page.getByRole('alertdialog', { name: 'Nueva versión' });
  await alert.getByText('Actualiza Velari para seguir.').waitFor();
  // One button means that there is no way to put the update off.
  assert.equal(await alert.getByRole('button').count(), 1);
  await page.getByText('¡Te damos la bienvenida!').waitFor({ state: 'detached' });

  // Escape must not close the alert either; the click below would find no button then.
  await page.keyboard.press('Escape');
  // The wait starts before the click, or the new window could open unnoticed.
  const store = page.waitForEvent('popup');
  await alert.getByRole('button', { name: 'Actualizar' }).click();
  await store;
  // A visit to the store installs nothing yet, so the alert stays.
  await alert.waitFor();
});

test('an optional update can be put off', async () => {
  await app.rememberGuest('Kiro');
  // A version of two parts, 1.1, also counts as newer than 1.0.0. With `required` at 0 there is a
  // “Cancelar”.
  await app.answer({
    method: 'GET',
    path: '/cms/statics/v2/notification',
    body: [
      {
        version: '1.1',
        enable: '1',
        required: '0',
        title: 'Novedades',
        message: 'Hay una versión nueva.',
      },
    ],
  });
  const page = await app.open();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Cancelar' }).click();
  await page.getByText('Continuar como invitado/a').click();
  await page.getByRole('tab', { name: 'Inicio' }).waitFor();
});

test('without a connection the app says so, and goes on afterwards', async () => {
  await app.rememberGuest('Kiro');
  // Keeps this one screen from loading in advance, so that it is truly missing once the phone is
  // offline.
  await app.phone().route(/ContactUsScreen/, route => route.abort());
  const page = await app.open('/VELARI/HOME');
  const brands = page.getByRole('tab', { name: 'Marcas' });
  await brands.waitFor();
  await page.getByText('Especiales de la carta').waitFor();
  // The rest has to be loaded before the connection goes. A request cut off halfway would add a
  // failure of its own.
  await page.waitForLoadState('networkidle');
  await app.phone().setOffline(true);
  await openSheet(page, 'Marcas');
  await page.getByRole('button', { name: 'Pellini' }).click();
  const dialog = page.getByText('No hemos podido conectar con el servicio en este momento.');
  await dialog.waitFor();
  await page.keyboard.press('Escape');
  // The message outlasts Escape and leaves only with its button.
  await dialog.waitFor();
  await page.getByRole('button', { name: 'Entendido' }).click();
  await dialog.waitFor({ state: 'detached' });

  // A screen that didn't load in advance can't be had now.
  await openSheet(page, 'Menú');
  await page.getByRole('button', { name: 'Contáctanos' }).click();
  await dialog.waitFor();
  await page.getByRole('button', { name: 'Entendido' }).click();
  // The screen that could not load is given up, and the guest is home again.
  await eventually(() => assert.match(page.url(), /\/VELARI\/HOME$/));

  // The route for the contact screen stays blocked; going online only brings back the data that a
  // brand needs.
  await app.phone().setOffline(false);
  await page.getByText('Selecciona una marca').waitFor({ state: 'detached' });
  await openSheet(page, 'Marcas');
  await page.getByRole('button', { name: 'Quenta' }).click();
  await eventually(async () =>
    assert.equal((await app.sent('GET', '/menu/getrestaurantgroups/QT')).length, 1),
  );
  // Changing the brand now works without the message coming up again.
  assert.equal(await dialog.count(), 0);
});

test('code that could not be loaded comes as soon as there is a connection', async () => {
  await app.rememberGuest('Kiro');
  const phone = app.phone();
  // Three pieces of code fail in two ways. Two requests are aborted; the sheets get a web page
  // with status 200, as from a hotel's Wi-Fi, so the request succeeds and only its content is
  // useless.
  await phone.route(/NavigationFooter-/, route => route.abort());
  const signInPage = { contentType: 'text/html', body: '<!doctype html><p>Wi-Fi del hotel' };
  await phone.route(/\/Sheets-/, route => route.fulfill(signInPage));
  await phone.route(/ContactUsScreen-/, route => route.abort());
  const page = await app.open('/VELARI/HOME');
  await page.waitForEvent('requestfailed', request => request.url().includes('NavigationFooter-'));
  await page.getByRole('button', { name: 'Reservas' }).waitFor();
  // Home is usable while its footer is missing: no tabs, but its own buttons are there.
  assert.equal(await page.getByRole('tab').count(), 0);
  // From here on the footer can load. Nothing reloads the page, so the app itself has to try
  // again.
  await phone.unroute(/NavigationFooter-/);

  await openSheet(page, 'Menú');
  const sheet = page.getByRole('dialog');
  await sheet.getByText('Volver a intentar').waitFor();
  await sheet.getByRole('button', { name: 'Cerrar' }).click();
  await sheet.waitFor({ state: 'detached' });
  // Closing and reopening is no cure while the file is still blocked: the sheet offers another try
  // again.
  await openSheet(page, 'Menú');
  await sheet.getByText('Volver a intentar').waitFor();
  await phone.unroute(/\/Sheets-/);
  // “Volver a intentar” is never clicked. The click waits for this button, which shows that the
  // sheet filled itself once its code could load.
  await sheet.getByRole('button', { name: 'Contáctanos' }).click();

  // What told of the failure goes once the screen is there, and leads nobody away from it.
  const dialog = page.getByText('No hemos podido conectar con el servicio en este momento.');
  await dialog.waitFor();
  // Lifted while the message is on screen, so the contact screen has to arrive behind it.
  await phone.unroute(/ContactUsScreen-/);
  await page.getByRole('heading', { name: 'Contáctanos' }).waitFor();
  await dialog.waitFor({ state: 'detached' });
  assert.match(page.url(), /\/CONTACT_US$/);
});

test('a first screen that could not be loaded comes as soon as there is a connection', async () => {
  await app.rememberGuest('Kiro');
  // Here it is code for the first screen that fails, so there is no home yet that could carry on
  // without it.
  await app.phone().route(/__common-/, route => route.abort());
  const page = await app.open('/VELARI/HOME');
  // Waiting for a failed request makes sure that the obstacle was really met before it is lifted.
  await page.waitForEvent('requestfailed', request => request.url().includes('__common-'));
  await app.phone().unroute(/__common-/);
  await page.getByRole('button', { name: 'Reservas' }).waitFor();
  await page.getByRole('tab', { name: 'Menú' }).waitFor();
});

test('a map stands as it should once a Wi-Fi sign-in page no longer takes the place of its styles', async () => {
  await app.rememberGuest('Kiro');
  await app.phone().grantPermissions(['geolocation']);
  await app.phone().setGeolocation({ latitude: 40.42, longitude: -3.7 });
  const signInPage = { contentType: 'text/html', body: '<!doctype html><p>Wi-Fi del hotel' };
  // Only the first request for the styles gets the sign-in page; the next one reaches the real
  // file.
  await app.phone().route(/leaflet-.*css$/, route => route.fulfill(signInPage), { times: 1 });
  const page = await app.open('/VELARI/RESTAURANTS');
  const marker = page.getByRole('button', { name: 'Kiro Centro' });
  // Leaflet's styles give a marker this position; without them it would be `static`. The value is
  // read once, as soon as the marker is there, so the styles must not come later than the marker.
  assert.equal(await marker.evaluate(pin => getComputedStyle(pin).position), 'absolute');
});

test('a link opens its screen in its brand, with the checks of any start', async () => {
  await app.rememberGuest('Kiro');
  const page = await app.open('/VELARI/RESTAURANTS/pellini/list');
  await page.getByRole('button', { name: /^Pellini Plaza,/ }).waitFor();
  const brands = page.getByRole('tab', { name: 'Marcas' });
  await eventually(async () =>
    assert.equal(
      await brands.evaluate(tab => getComputedStyle(tab).backgroundColor),
      'rgb(0, 85, 62)',
    ),
  );
  // Starting from a link still asks for updates, and does so once.
  assert.equal((await app.sent('GET', '/cms/statics/v2/notification')).length, 1);

  // A word that names no theme leaves the guest's own brand.
  const other = await app.open('/VELARI/HOME/spacer');
  await eventually(async () =>
    assert.equal(
      await other
        .getByRole('tab', { name: 'Marcas' })
        .evaluate(tab => getComputedStyle(tab).backgroundColor),
      KIRO_RED,
    ),
  );

  // A guest has no account to show.
  const guest = await app.open('/PROFILE/MY_ACCOUNT_SCREEN');
  // The app sends a guest home from there instead of showing an empty account.
  await guest.waitForURL('**/VELARI/HOME');
});
