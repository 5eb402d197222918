/*
 * These tests read menus: the brand's own without prices, and a restaurant's with them, reached
 * from its page or by its address. Beside the plain path they cover failures, a stored copy,
 * keyboard use, and the browser's history. The delays make one answer arrive well after another,
 * so that a menu that is being read can be shown to stay. Several helpers leave the page as they
 * found it, so that they can be run again after a reload or a step back.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { appForJourneys, eventually, openSheet, press, stored } from './support';

const app = appForJourneys();
/**
 * The permission is granted along with the position, since a page can't read a position it has no
 * permission for.
 */
const sharePosition = async () => {
  await app.phone().grantPermissions(['geolocation']);
  await app.phone().setGeolocation({ latitude: 40.421, longitude: -3.703 });
};
const search = '¿Qué te apetece hoy?';

test('a guest reads the brand’s menu: picks a category, searches a dish, opens its options', async () => {
  await app.rememberGuest('Kiro');
  const page = await app.open('/VELARI/MENU');
  await page.getByRole('button', { name: /^Jalapeños/ }).waitFor();

  await page.getByRole('button', { name: 'Hamburguesas', exact: true }).click();
  await page.getByRole('button', { name: /^Trufada/ }).waitFor();
  // Waiting for the new category's dish alone wouldn't show that the old one has gone.
  await page.getByRole('button', { name: /^Jalapeños/ }).waitFor({ state: 'detached' });

  // Found in another category, however it is written.
  await page.getByLabel(search).fill('JALAPENO');
  await page.getByRole('button', { name: /^Jalapeños/ }).waitFor();
  // Emptying the box ends the search across categories; the category is then picked again for the
  // next dish.
  await page.getByLabel(search).fill('');
  await page.getByRole('button', { name: 'Hamburguesas', exact: true }).click();
  await page.getByRole('button', { name: /^Hamburguesa de queso/ }).click();
  const sheet = page.getByRole('dialog', { name: 'Hamburguesa de queso' });
  await sheet.getByRole('heading', { level: 2 }).first().waitFor();
  await sheet.getByText(/puede variar entre restaurantes/).waitFor();
  // Prices differ between restaurants, so the brand's menu must show none, not even inside a
  // dish's options.
  assert.equal(await sheet.getByText('€').count(), 0);

  // The browser's back button closes the dish, not the menu.
  await page.goBack();
  await sheet.waitFor({ state: 'detached' });
  await page.getByText('Leer QR de la carta').waitFor();
});

test('a menu that can’t be had says so, and comes with another try', async () => {
  await app.rememberGuest('Kiro');
  // Limited to one failure, so the same request succeeds when it is tried again.
  await app.answer({ method: 'GET', path: '/menu/getrestaurantproducts/*', status: 500, times: 1 });
  const page = await app.open('/VELARI/MENU');
  await page.getByText(/Parece que algo salió mal al intentar obtener la carta/).waitFor();
  await page.getByText('Volver a intentar').click();
  await page.getByRole('button', { name: /^Jalapeños/ }).waitFor();
});

test('a guest opens a restaurant’s menu, with its prices', async () => {
  await app.rememberGuest('Kiro');
  const page = await app.open('/VELARI/RESTAURANT_DETAIL/1001');
  await page.getByRole('button', { name: 'Consultar la carta' }).click();
  await page.getByRole('heading', { name: 'Kiro Centro' }).waitFor();
  await page.getByRole('button', { name: 'Hamburguesas', exact: true }).click();
  // The price is part of the button's accessible name, so this also checks what a screen reader
  // says.
  await page.getByRole('button', { name: /^Hamburguesa de queso, 12,50 €/ }).click();
  const sheet = page.getByRole('dialog', { name: 'Hamburguesa de queso' });
  await sheet.getByText('12,50 €', { exact: true }).waitFor();
  assert.equal(await sheet.getByText(/puede variar entre restaurantes/).count(), 0);
  await sheet.locator('img').first().waitFor();
  // A screen reader would read the addresses of pictures without a text.
  assert.equal(await page.locator('img:not([alt])').count(), 0);

  await sheet.getByRole('button', { name: 'Cerrar' }).click();
  await sheet.waitFor({ state: 'detached' });
  // After a reload nothing is left in memory, so restaurant and prices have to be found again from
  // what the address and the storage hold.
  await page.reload();
  await page.getByRole('heading', { name: 'Kiro Centro' }).waitFor();
  await page.getByRole('button', { name: /^Jalapeños, 7,50 €/ }).waitFor();
  await page.goBack();

  // Who changes brand has done with the restaurant.
  await page.getByRole('button', { name: 'Consultar la carta' }).click();
  await page.getByRole('heading', { name: 'Kiro Centro' }).waitFor();
  await openSheet(page, 'Marcas');
  await page.getByRole('button', { name: 'Pellini' }).click();
  // The brand's menu has to take the place of the restaurant's, although the restaurant was open a
  // moment ago.
  await page.getByRole('heading', { name: 'Especiales de la carta' }).waitFor();
});

test('a menu that was seen before opens without waiting for the service', async () => {
  await app.rememberGuest('Kiro');
  const page = await app.open('/VELARI/MENU');
  await page.getByRole('button', { name: /^Jalapeños/ }).waitFor();
  // The copy is written some time after the dishes appear. Opening the second page earlier could
  // find nothing stored.
  await eventually(async () => assert.match(await stored(page), /menu_data_update/));

  // A minute is longer than Playwright waits by default, so dishes that appear in the second page
  // can't have come from this service.
  await app.answer({ method: 'GET', path: '/menu/*', delayMs: 60_000, times: 10 });
  const again = await app.open('/VELARI/MENU');
  await again.getByRole('button', { name: /^Jalapeños/ }).waitFor();
});

test('a keyboard reaches dishes that lie under the search box', async () => {
  await app.rememberGuest('Kiro');
  const page = await app.open('/VELARI/MENU');
  const dishes = page.getByTestId('card-menu');
  // Starts at the seventh dish and goes backwards through the other six, the direction in which a
  // focused dish can end up beneath the box at the top.
  await dishes.nth(6).focus();
  for (let place = 5; place >= 0; place--) {
    await page.keyboard.press('Shift+Tab');
    await eventually(async () =>
      assert.ok(
        await dishes.nth(place).evaluate(dish => {
          // Looks at what is drawn 9 pixels inside the dish's corner: for a dish at 16, 200 that
          // is the point 25, 209. If the search box covers it, the element found there isn't part
          // of the dish. A point outside the window gives null, which fails as well.
          const { x, y } = dish.getBoundingClientRect();
          return (
            dish === document.activeElement &&
            dish.contains(document.elementFromPoint(x + 9, y + 9))
          );
        }),
      ),
    );
  }
});

test('a restaurant’s own menu stands at its address, whichever brand is chosen', async () => {
  await app.rememberGuest('Kiro');
  // The brand's menu is there long before the restaurant's.
  await app.answer({ method: 'GET', path: '/menu/getrestaurantprices/PL*', delayMs: 2000 });
  await sharePosition();
  const page = await app.open('/VELARI/MENU/PL/UNI0301');
  // Opens a dish and closes it again, so the page is ready for the next call. The price in the
  // label shows that this is the restaurant's menu and not the brand's, which arrives first.
  const ownMenu = async () => {
    await page.getByRole('heading', { name: 'Pellini Plaza' }).filter({ visible: true }).waitFor();
    await press(page, 'Postres');
    await press(page, /^Affogato, 4,80 €/);
    await page.getByRole('button', { name: 'Cerrar' }).click();
    await page.getByRole('dialog').waitFor({ state: 'detached' });
  };
  await ownMenu();
  await page.reload();
  await ownMenu();

  // The bar leads to another restaurant, and the browser back and forward again.
  await openSheet(page, 'Pedidos y reservas');
  await press(page, 'Reservar');
  await press(page, 'Ver la lista');
  await press(page, /^Kiro Centro,/);
  // Matches the button once it is enabled; it can be drawn before the menu behind it can be
  // opened.
  const menuOfKiro = page.getByRole('button', { name: 'Consultar la carta', disabled: false });
  await menuOfKiro.waitFor();
  // One step back for the restaurant and one for the list lead to the menu, and two forward lead
  // to the restaurant again.
  for (let steps = 0; steps < 2; steps++) await page.goBack();
  await page.waitForURL('**/MENU/PL/UNI0301');
  await ownMenu();
  for (let steps = 0; steps < 2; steps++) await page.goForward();
  await menuOfKiro.click();
  await page.getByRole('heading', { name: 'Kiro Centro' }).filter({ visible: true }).waitFor();
  // The address has to follow the restaurant now chosen, or a reload would bring the earlier one
  // back.
  await page.waitForURL('**/MENU/KR/UNI0101');
  await page.getByRole('button', { name: /^Jalapeños, 7,50 €/ }).waitFor();
});

test('a restaurant that comes late doesn’t change the menu that is being read', async () => {
  await app.rememberGuest('Kiro');
  await sharePosition();
  const page = await app.open('/VELARI/HOME');
  await app.answer({ method: 'GET', path: '/cms/stores/1001*', delayMs: 8000 });
  await openSheet(page, 'Pedidos y reservas');
  await press(page, 'Reservar');
  await press(page, 'Ver la lista');
  await press(page, /^Kiro Centro,/);
  // The status is null as long as a request has no answer, so this tells both how many went out
  // and how far they are.
  const slow = async () => (await app.sent('GET', '/cms/stores/1001')).map(({ status }) => status);
  // Leaving earlier could mean that the restaurant was never asked for, and nothing would come
  // late.
  await eventually(async () => assert.deepEqual(await slow(), [null]));
  for (let steps = 0; steps < 2; steps++) await page.goBack();
  await page.waitForURL('**/HOME');
  await openSheet(page, 'Marcas');
  await press(page, 'Pellini');
  await press(page, 'Ver la carta');
  await press(page, 'Postres');
  const dish = page.getByRole('button', { name: /^Affogato/ }).filter({ visible: true });
  await dish.waitFor();
  // Proves that the other brand's menu was on the screen before the answer came. Without it, a
  // slow machine could pass the test with the order reversed.
  assert.deepEqual(await slow(), [null]);
  await eventually(async () => assert.equal((await slow())[0], 200));
  await page.waitForTimeout(1500);
  await dish.waitFor();
  assert.equal(await page.getByRole('heading', { name: 'Kiro Centro' }).count(), 0);
  // The late restaurant must not even cause its prices to be fetched, whether or not they would be
  // shown.
  assert.deepEqual(await app.sent('GET', '/menu/getrestaurantprices/KR'), []);
});
