/*
 * Drives the take-away ordering flow in a real browser, from picking a dish to the basket that the
 * back end receives. Each test starts from chooseRestaurant, which leaves a remembered guest on
 * the menu of Kiro Centro, and then goes on by roles and visible Spanish texts. What the screen
 * shows is checked first; where it matters what was really sent, app.sent reads the requests that
 * the back end recorded. The phone and the back end's state are made new before each test, so
 * counts of requests start at zero and no test leans on another.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { day } from '../local-backend/days';
import { appForJourneys, eventually, openSheet } from './support';

const app = appForJourneys();
const MENU = '/store-menu/menu/store/1001/channel/Take_Away';

/** Goes to Kiro Centro at lunchtime, to take something away. */
async function chooseRestaurant() {
  // Works through an init script, which only reaches pages loaded later, so it has to come before
  // app.open.
  await app.rememberGuest('Kiro');
  await app.phone().grantPermissions(['geolocation']);
  await app.phone().setGeolocation({ latitude: 40.4168, longitude: -3.7038 });
  const page = await app.open('/VELARI/HOME');
  await page.getByRole('tab', { name: 'Pedidos y reservas' }).waitFor();
  // The clock belongs to the page's context, so it is set once the app is up and before the sheet
  // is opened; from then on the app reckons with 13:30 UTC of the current day.
  await page.clock.setSystemTime(`${day(0)}T13:30:00Z`);
  await openSheet(page, 'Pedidos y reservas');
  // Looked up inside the dialog, so that a button of the same name on the screen behind cannot
  // make the match ambiguous.
  await page.getByRole('dialog').getByRole('button', { name: 'A recoger' }).click();
  await page.getByRole('button', { name: 'Ver la lista' }).click();
  await page.getByRole('button', { name: /^Kiro Centro,/ }).click();
  await page.getByText('Elige los productos para tu pedido').waitFor();
  return page;
}

/**
 * A string matches any part of the name, in any case; a RegExp can pin its start. A click fails if
 * two buttons match, so a loose name needs last() or a longer text.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

test('a guest finds a dish, chooses what comes with it, and sees what it costs', async () => {
  const page = await chooseRestaurant();
  await page.getByPlaceholder('Buscar un plato').fill('bacon ahumado cheddar');
  await button(page, /^Doble con bacon,/).click();
  // At the bare price of 15,00 € the dish cannot be added yet, since its side is still to be
  // chosen.
  assert.ok(await button(page, 'Agregar (15,00 €)').isDisabled());
  await page.getByRole('radio', { name: /^Patatas con bacon y queso/ }).click();
  await page.getByRole('checkbox', { name: /^Huevo a la plancha/ }).click();
  await button(page, 'Añadir uno').click();
  // Side and egg bring one dish from 15,00 € to 19,00 €, and two of them cost 38,00 €.
  await button(page, 'Agregar (38,00 €)').click();

  await page.getByText('2 productos').waitFor();
  // The exact match keeps out longer texts that merely contain the sum, such as the label of the
  // add button.
  await page.getByText('38,00 €', { exact: true }).waitFor();
  await button(page, /^Doble con bacon, 2 en el carrito/).waitFor();
  const [added] = await app.sent('POST', '/commerce/products/KR/baskets');
  const [line] = added?.body as { product_id: string; quantity: number }[];
  assert.deepEqual([line?.product_id, line?.quantity], ['101', 2]);

  await button(page, 'Ver pedido').click();
  await button(page, /^Ver más: Doble con bacon/).click();
  assert.ok(await page.getByRole('checkbox', { name: /^Huevo a la plancha/ }).isChecked());
  await page.getByRole('checkbox', { name: /^Aguacate/ }).click();
  // Down from two to one: 19,00 € plus 1,90 € for the avocado gives the 20,90 € on the next
  // button.
  await button(page, 'Quitar uno').last().click();
  await button(page, 'Actualizar (20,90 €)').click();
  await button(page, 'Seguir pidiendo').click();
  await page.getByText('20,90 €', { exact: true }).filter({ visible: true }).waitFor();
});

test('dishes to share are put together one by one; an unfinished one is left out', async () => {
  const page = await chooseRestaurant();
  await button(page, /^Combinado para compartir,/).click();
  // The name becomes part of a pattern that is tied to the start only, so whatever follows it in
  // the label does not matter; characters special to a RegExp would need escaping.
  const pick = (name: string) => page.getByRole('checkbox', { name: new RegExp(`^${name}`) });
  await pick('Alitas').click();
  await page.getByRole('radio', { name: 'Medio' }).click();
  await button(page, /^Continuar/).click();
  await pick('Tiras de pollo').click();
  await page.getByRole('radio', { name: 'Medio' }).waitFor();
  await button(page, 'Cerrar').last().click();
  // isChecked reads the state once without retrying, so the inner choice must be gone before the
  // boxes are compared.
  await page.getByRole('radio', { name: 'Medio' }).waitFor({ state: 'detached' });
  assert.deepEqual(
    [await pick('Alitas').isChecked(), await pick('Tiras de pollo').isChecked()],
    [true, false],
  );
  await pick('Aros').click();
  await pick('Jalapeños').click();
  await button(page, 'Agregar (18,00 €)').click();
  // The three dishes make up one combination, which counts as a single product.
  await page.getByText('1 productos').waitFor();
});

test('wine is sold to adults', async () => {
  const page = await chooseRestaurant();
  await button(page, 'Bebidas').click();
  await button(page, 'Vinos').click();
  await button(page, /^Rioja crianza/).click();
  await button(page, 'Agregar (3,60 €)').click();
  await button(page, 'Soy menor').click();
  await button(page, /^Rioja crianza/).click();
  await button(page, 'Agregar (3,60 €)').click();
  await button(page, 'Confirmo que soy mayor de edad').click();
  await button(page, /^Rioja crianza, copa, 1 en el carrito/).waitFor();
  // One request after two attempts shows that the refusal sent nothing. It is polled because the
  // cart on screen may change before the request is on record.
  await eventually(async () =>
    assert.equal((await app.sent('POST', '/commerce/products/KR/baskets')).length, 1),
  );
});

test('who loses the connection keeps their choice, and adds it later', async () => {
  const page = await chooseRestaurant();
  // This must be in place before the first press and be used up by it, because the same press has
  // to succeed later on.
  await app.answer({ method: 'POST', path: '/commerce/*', status: 500 });
  await button(page, /^Alitas barbacoa,/).click();
  await page.getByRole('checkbox', { name: /^Queso azul/ }).click();
  await button(page, /^Agregar/).click();
  await page.getByText('Ha ocurrido un error').waitFor();
  await button(page, 'Entendido').click();
  assert.ok(await page.getByRole('checkbox', { name: /^Queso azul/ }).isChecked());
  await button(page, /^Agregar/).click();
  await page.getByText('1 productos').waitFor();
  // The menu was fetched once in the whole journey, so neither the error nor the second attempt
  // loaded it again.
  assert.equal((await app.sent('GET', MENU)).length, 1);
});
