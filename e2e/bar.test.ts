/*
 * Follows the bar at the foot of the app: where its tabs and sheets lead, what lies behind each
 * step, how it answers finger and keyboard, and what a slow position or a reload does to it. The
 * journeys judge by the address, by open dialogs and by the colour of the brand's disc. Positions
 * are granted or replaced before the app is opened, so that its first request already finds them.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { type Page } from 'playwright-core';

import { appForJourneys, eventually, openSheet } from './support';

const app = appForJourneys();

/** The screen is there, and no sheet over it. */
async function opened(page: Page, screen: string) {
  // The name is read as a pattern and has to end the address: 'HOME' fits /VELARI/HOME but not
  // /VELARI/HOME/x, and 'RESTAURANTS/.*' takes what follows.
  await eventually(() => assert.match(page.url(), new RegExp(`/${screen}$`)));
  await page.getByRole('dialog').waitFor({ state: 'detached' });
}
const tab = (page: Page, name: string) => page.getByRole('tab', { name });
/**
 * The disc's colour tells the current brand without relying on any text.
 */
const brandColour = (page: Page) =>
  tab(page, 'Marcas').evaluate(disc => getComputedStyle(disc).backgroundColor);
/**
 * Written as browsers report computed colours: #00553E reads rgb(0, 85, 62).
 */
const PELLINI_GREEN = 'rgb(0, 85, 62)';
const DORREL_BLUE = 'rgb(23, 24, 71)';

/** So that no question about it stands over the restaurants. */
const sharePosition = async () => {
  await app.phone().grantPermissions(['geolocation']);
  await app.phone().setGeolocation({ latitude: 40.42, longitude: -3.7 });
};

test('the bar leads on from the member’s own account', async () => {
  await app.rememberMember('ana@example.com');
  await sharePosition();
  const page = await app.open('/VELARI/HOME');
  // Starts from the account each time, whatever screen is open, then goes on by the bar. An empty
  // choice means that the tab leads there itself, without a sheet.
  const leads = async (from: string, choice: string, screen: string) => {
    await openSheet(page, 'Menú');
    await page.getByRole('button', { name: 'Mi cuenta' }).click();
    await opened(page, 'MY_ACCOUNT_SCREEN');
    if (choice) {
      await openSheet(page, from);
      await page.getByRole('button', { name: choice }).click();
    } else await tab(page, from).click();
    await opened(page, screen);
  };
  await leads('Menú', 'Velari', 'EL_CLUB');
  await leads('Menú', 'Mis promociones', 'Promos');
  await leads('Menú', 'Contáctanos', 'CONTACT_US');
  await leads('Pedidos y reservas', 'Reservar', 'RESTAURANTS');
  await leads('Inicio', '', 'HOME');
  await leads('Código QR', 'Escanear código', 'QR_READER');

  // Back from there lies what lay under the account.
  await page.goBack();
  // 'Inicio' had brought HOME, the account was opened over it and the reader took the account's
  // place. One step back therefore skips the account.
  await opened(page, 'HOME');
  await leads('Menú', 'Contáctanos', 'CONTACT_US');
  await openSheet(page, 'Menú');
  await page.getByRole('button', { name: 'Mi cuenta' }).click();
  await opened(page, 'MY_ACCOUNT_SCREEN');
  // Here nothing has taken the account's place, so the steps undo themselves one at a time:
  // account, CONTACT_US, HOME.
  await page.goBack();
  await opened(page, 'CONTACT_US');
  await page.goBack();
  await opened(page, 'HOME');
});

test('a row of the menu is pressed when the finger leaves it, and no other with it', async () => {
  await app.rememberGuest('Kiro');
  const page = await app.open('/VELARI/HOME');
  await openSheet(page, 'Menú');
  const row = page.getByRole('button', { name: 'Quiénes somos' });
  // The button is held for 300 ms and the address must not change meanwhile; just the release may
  // lead on. A row that acted on touch would fail here.
  await row.hover();
  await page.mouse.down();
  await page.waitForTimeout(300);
  assert.match(page.url(), /HOME$/);
  await page.mouse.up();
  await opened(page, 'ABOUT');

  // By keyboard alone: the left arrow has to reach 'Menú' from 'Inicio', and Enter has to open it.
  await tab(page, 'Inicio').focus();
  await page.keyboard.press('ArrowLeft');
  await page.keyboard.press('Enter');
  await page.getByRole('dialog', { name: 'Menú' }).waitFor();
  for (let i = 0; i < 12; i++) {
    await page.keyboard.press('Tab');
    // The screen behind can be neither reached nor read.
    assert.equal(await page.locator('[aria-hidden=true] :focus').count(), 0);
  }
  // Escape must close the sheet and give the focus back to the tab that opened it, or keyboard
  // users would lose their place.
  await page.keyboard.press('Escape');
  await eventually(async () => {
    // Gives false without focus and the outline's style with it, so one comparison checks both.
    // 'auto' is the style of the browser's own focus ring.
    const outline = await tab(page, 'Menú').evaluate(
      button => button.matches(':focus') && getComputedStyle(button).outlineStyle,
    );
    assert.equal(outline, 'auto');
  });
});

test('a slow position keeps nobody waiting in one place', async () => {
  await app.rememberGuest('Kiro');
  // An init script runs before the page's own, so the app already finds the replaced function. It
  // answers after a second and a half, long enough to walk away meanwhile.
  await app.phone().addInitScript(() => {
    navigator.geolocation.getCurrentPosition = found => {
      const coords = { latitude: 40.4, longitude: -3.7 };
      setTimeout(() => found({ coords } as GeolocationPosition), 1500);
    };
  });
  const page = await app.open('/VELARI/HOME');
  const working = page.getByRole('progressbar', { name: 'Cargando' });
  const takeAway = async () => {
    await openSheet(page, 'Pedidos y reservas');
    await page.getByRole('dialog').getByRole('button', { name: 'A recoger' }).click();
    await working.waitFor();
  };
  await takeAway();
  await openSheet(page, 'Menú');
  await page.getByRole('button', { name: 'Quiénes somos' }).click();
  // Whoever leaves for another screen must lose the progress bar and stay on ABOUT.
  await eventually(async () => assert.equal(await working.count(), 0));
  await opened(page, 'ABOUT');
  // The same wait again, this time with nobody leaving: now the position may lead to the
  // restaurants.
  await takeAway();
  await opened(page, 'RESTAURANTS/.*');
});

test('a reload keeps the view and the brand of a link, or the brand chosen since', async () => {
  await app.rememberGuest('Kiro');
  await sharePosition();
  // The guest is remembered with Kiro, so green can come from the link alone.
  const page = await app.open('/VELARI/RESTAURANTS/pellini/list');
  const shows = async (colour: string, address: string) => {
    await eventually(async () => assert.equal(await brandColour(page), colour));
    await opened(page, address);
  };
  await shows(PELLINI_GREEN, 'RESTAURANTS/pellini/list');
  await page.reload();
  await shows(PELLINI_GREEN, 'RESTAURANTS/pellini/list');

  // The choice has to change colour and address together while the list stays; the reload then
  // must not fall back to the link's pellini.
  await openSheet(page, 'Marcas');
  await page.getByRole('button', { name: 'Dorrel' }).click();
  await shows(DORREL_BLUE, 'RESTAURANTS/dorrels/list');
  await page.reload();
  await shows(DORREL_BLUE, 'RESTAURANTS/dorrels/list');
});
