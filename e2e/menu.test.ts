import assert from 'node:assert/strict';
import { test } from 'node:test';

import { appForJourneys, eventually, openSheet, stored } from './support';

const app = appForJourneys();
const search = '¿Qué te apetece hoy?';

test('a guest reads the brand’s menu: picks a category, searches a dish, opens its options', async () => {
  await app.rememberGuest('Kiro');
  const page = await app.open('/VELARI/MENU');
  await page.getByRole('button', { name: /^Jalapeños/ }).waitFor();

  await page.getByRole('button', { name: 'Hamburguesas', exact: true }).click();
  await page.getByRole('button', { name: /^Trufada/ }).waitFor();
  await page.getByRole('button', { name: /^Jalapeños/ }).waitFor({ state: 'detached' });

  // Found in another category, however it is written.
  await page.getByLabel(search).fill('JALAPENO');
  await page.getByRole('button', { name: /^Jalapeños/ }).waitFor();
  await page.getByLabel(search).fill('');
  await page.getByRole('button', { name: 'Hamburguesas', exact: true }).click();
  await page.getByRole('button', { name: /^Hamburguesa de queso/ }).click();
  const sheet = page.getByRole('dialog', { name: 'Hamburguesa de queso' });
  await sheet.getByRole('heading', { level: 2 }).first().waitFor();
  await sheet.getByText(/puede variar entre restaurantes/).waitFor();
  assert.equal(await sheet.getByText('€').count(), 0);

  // The browser's back button closes the dish, not the menu.
  await page.goBack();
  await sheet.waitFor({ state: 'detached' });
  await page.getByText('Leer QR de la carta').waitFor();
});

test('a menu that can’t be had says so, and comes with another try', async () => {
  await app.rememberGuest('Kiro');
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
  await page.getByRole('button', { name: /^Hamburguesa de queso, 12,50 €/ }).click();
  const sheet = page.getByRole('dialog', { name: 'Hamburguesa de queso' });
  await sheet.getByText('12,50 €', { exact: true }).waitFor();
  assert.equal(await sheet.getByText(/puede variar entre restaurantes/).count(), 0);
  await sheet.locator('img').first().waitFor();
  // A screen reader would read the addresses of pictures without a text.
  assert.equal(await page.locator('img:not([alt])').count(), 0);

  await sheet.getByRole('button', { name: 'Cerrar' }).click();
  await sheet.waitFor({ state: 'detached' });
  await page.reload();
  await page.getByRole('heading', { name: 'Kiro Centro' }).waitFor();
  await page.getByRole('button', { name: /^Jalapeños, 7,50 €/ }).waitFor();
  await page.goBack();

  // Who changes brand has done with the restaurant.
  await page.getByRole('button', { name: 'Consultar la carta' }).click();
  await page.getByRole('heading', { name: 'Kiro Centro' }).waitFor();
  await openSheet(page, 'Marcas');
  await page.getByRole('button', { name: 'Pellini' }).click();
  await page.getByRole('heading', { name: 'Especiales de la carta' }).waitFor();
});

test('a menu that was seen before opens without waiting for the service', async () => {
  await app.rememberGuest('Kiro');
  const page = await app.open('/VELARI/MENU');
  await page.getByRole('button', { name: /^Jalapeños/ }).waitFor();
  await eventually(async () => assert.match(await stored(page), /menu_data_update/));

  await app.answer({ method: 'GET', path: '/menu/*', delayMs: 60_000, times: 10 });
  const again = await app.open('/VELARI/MENU');
  await again.getByRole('button', { name: /^Jalapeños/ }).waitFor();
});

test('a keyboard reaches dishes that lie under the search box', async () => {
  await app.rememberGuest('Kiro');
  const page = await app.open('/VELARI/MENU');
  const dishes = page.getByTestId('card-menu');
  await dishes.nth(6).focus();
  for (let place = 5; place >= 0; place--) {
    await page.keyboard.press('Shift+Tab');
    await eventually(async () =>
      assert.ok(
        await dishes.nth(place).evaluate(dish => {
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
