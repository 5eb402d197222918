/*
 * Plays one long journey of a member: joining, booking, ordering, paying at the table, looking at
 * points, changing the phone number and leaving. Each step is a function that starts on the screen
 * where the one before it ended, so their order cannot be changed freely. They also share what the
 * back end and the phone have stored: the account, the saved card, the points and the coupon.
 * Opening the app again closes the old page but keeps the phone's storage, which stands for a
 * fresh start on the same phone.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { type Page } from 'playwright-core';

import { AT_ONCE, enterCard } from './cardSteps';
import { atLunchtime, order } from './orderSteps';
import { appForJourneys, eventually, field, openSheet, press, stored } from './support';
import { chooseTable, chooseZone } from './tableSteps';

const app = appForJourneys();

const EMAIL = 'nuria@example.com';
const PASSWORD = 'Nueva12!';

/**
 * Matches any part of a text unless given a stricter RegExp, and is content with the first visible
 * place.
 */
const shows = (page: Page, text: string | RegExp) =>
  page.getByText(text).filter({ visible: true }).first().waitFor();
/**
 * Polls the address, tied to its end, so a screen with further segments behind the name does not
 * pass.
 */
const isAt = (page: Page, screen: string) =>
  eventually(() => assert.match(page.url(), new RegExp(`/${screen}$`)));

async function joinTheClub(page: Page) {
  await press(page, 'Omitir');
  await press(page, 'Darme de alta');
  // The field helper matches labels exactly; a loose "Email" would find the confirmation field
  // too.
  for (const [name, text] of [
    ['Email', EMAIL],
    ['Confirma nuevamente tu email', EMAIL],
    ['Nombre', 'Nuria'],
    ['Apellidos', 'Ruiz Gil'],
  ] as const)
    await field(page, name).fill(text);
  await field(page, 'Teléfono').fill('612345678');
  await field(page, 'Contraseña').fill(PASSWORD);
  await press(page, 'Continuar');
  await field(page, 'Fecha de nacimiento').fill('30041990');
  await field(page, 'Código postal').fill('28013');
  await page.getByRole('checkbox', { name: /^Acepto los Términos/ }).click();
  await press(page, 'Registrar');
  await shows(page, '¡Gracias por darte de alta!');
  // The code is asked of the back end only after the thank-you screen is up, when the registration
  // has gone through.
  await field(page, 'Código').fill(await app.codeFor(EMAIL));
  await press(page, 'Confirmar');
  await press(page, 'Comenzar');
  // Pellini becomes the favourite here, which is why the journey has to change to Kiro before it
  // uses that restaurant.
  await press(page, 'Pellini');
  await press(page, 'Siguiente');
  await press(page, 'Siguiente');
  await press(page, '¡Listo!');
  await shows(page, '¡Hola, Nuria!');
}

async function changeToKiro(page: Page) {
  await openSheet(page, 'Marcas');
  await press(page, 'Kiro');
  // The brand sheet must be gone first, so that the next steps do not meet it while it slides out.
  await page.getByText('Selecciona una marca').waitFor({ state: 'detached' });
  // Its menu has come.
  await shows(page, 'Jalapeños');
}

async function findRestaurantAndReadMenu(page: Page) {
  await openSheet(page, 'Pedidos y reservas');
  await press(page, 'Reservar');
  await press(page, 'Ver la lista');
  await press(page, /^Kiro Centro,/);
  await press(page, 'Consultar la carta');
  await press(page, /^Jalapeños, 7,50 €/);
  await page.getByRole('dialog', { name: 'Jalapeños' }).waitFor();
  await page.keyboard.press('Escape');
  // Going back is held until the dish has closed, so that it leaves the menu and not the dialog.
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await page.goBack();
  await isAt(page, 'RESTAURANT_DETAIL/1001/0');
}

/**
 * Expects the restaurant's page in front, where findRestaurantAndReadMenu ends.
 */
async function bookTable(page: Page) {
  await press(page, 'Reservar');
  await chooseTable(page);
  // The number given on joining must be filled in already, as nothing in this journey typed it
  // into the booking.
  assert.equal(await field(page, 'Tu teléfono').inputValue(), '612345678');
  await chooseZone(page, 'Terraza');
  await press(page, 'CONFIRMAR');
  await shows(page, 'Código de reserva');
}

async function takeFoodAway(page: Page) {
  await openSheet(page, 'Pedidos y reservas');
  // Kept to the dialog, because press would take the first visible button of that name anywhere on
  // the page.
  await page.getByRole('dialog').getByRole('button', { name: 'A recoger' }).click();
  await press(page, 'Ver la lista');
  await press(page, /^Kiro Centro,/);
  await page.waitForURL('**/ORDER_SCREEN');
  await order(page, 'Jalapeños');
  await order(page, 'Alitas barbacoa');
  await press(page, 'Ver pedido');
  await press(page, 'Pagar');
  await enterCard(page, AT_ONCE, 'Agregar método de pago');
  // payAtTheTable enters no card of its own, so it depends on this one being saved.
  await press(page, 'Sí, quiero guardarla');
  await press(page, 'Ir a pagar');
  await press(page, 'Sí, continuar');
  await press(page, 'Entendido');
  await shows(page, 'Pedido en curso');
  await press(page, 'Volver');
  await isAt(page, 'HOME');
}

async function payAtTheTable(page: Page) {
  await app.scan(page, 'https://mesa.velari.test/?A#KR1001&u=101&s=890');
  await press(page, 'Continuar');
  // The welcome coupon takes a tenth off the bill: 38,00 € less 3,80 € leaves the 34,20 € of the
  // total payment.
  await page.getByRole('radio', { name: /^10% de bienvenida/ }).click();
  await press(page, 'Continuar');
  await press(page, 'Sí, Confirmar');
  // The card of the last order is chosen already.
  await press(page, 'Pago total 34,20 €');
  await press(page, 'Continuar');
  await press(page, 'Sí, continuar');
  await press(page, 'Entendido');
  await shows(page, '¡Felicidades! Este consumo te ha generado puntos');
  await press(page, 'Volver al inicio');
  await isAt(page, 'HOME');
}

/**
 * Needs both the take-away order and the table's bill to be paid, since the history must list the
 * two of them.
 */
async function seePointsAndUsedCoupon(page: Page) {
  await shows(page, 'Bronce • 160 puntos');
  await openSheet(page, 'Menú');
  await press(page, 'Velari, 160 puntos');
  await press(page, 'Historial');
  await shows(page, 'Comida en Kiro Centro');
  await shows(page, 'A recoger en Kiro Centro');
  // The same amount as the coupon took off at the table.
  await shows(page, '3,80 €');
  await page.goBack();
  await openSheet(page, 'Menú');
  await press(page, 'Mis promociones');
  // Having been used at the table, the coupon must now be listed among the redeemed ones.
  await page.getByRole('tab', { name: 'Canjeadas' }).click();
  await shows(page, '10% de bienvenida');
}

async function changePhoneNumber(page: Page) {
  await openSheet(page, 'Menú');
  await press(page, 'Mi cuenta');
  await press(page, 'Datos de contacto');
  await press(page, 'Modificar datos');
  await field(page, 'Número de teléfono').fill('622222222');
  await field(page, 'Dirección').fill('Mayor 1');
  await press(page, 'Guardar');
  await press(page, 'Entendido');
  // Typed as nine plain digits, the number is shown with its country prefix and in groups.
  await shows(page, '+34 622 22 22 22');
}

async function leaveTheClub(page: Page) {
  await openSheet(page, 'Menú');
  await press(page, 'Mi cuenta');
  await press(page, 'Seguridad y privacidad');
  await press(page, 'Eliminar cuenta');
  await press(page, 'Elige una opción');
  await page.getByRole('radio', { name: 'Otro motivo' }).click();
  await press(page, 'Eliminar cuenta');
  await press(page, 'Sí, eliminar cuenta');
  await press(page, 'Entendido');
  // The button for members to sign in is back, so the app has returned to its state before anyone
  // was known.
  await page.getByRole('button', { name: 'Soy Socio/a' }).waitFor();
}

test('a new member’s first week', async () => {
  // Permissions, position and clock are set on the phone before the app first opens, so that it
  // starts with them.
  await app.phone().grantPermissions(['geolocation', 'camera']);
  await app.phone().setGeolocation({ latitude: 40.42, longitude: -3.7 });
  await atLunchtime(app);
  // Reassigned at each fresh start, because app.open closes the earlier pages and a kept reference
  // would be dead.
  let page = await app.open();
  await joinTheClub(page);
  await changeToKiro(page);
  await findRestaurantAndReadMenu(page);
  await bookTable(page);

  // The next day, the app starts afresh.
  page = await app.open();
  // Greeted by name without signing in again: the session was kept in the phone's storage.
  await shows(page, '¡Hola, Nuria!');
  await changeToKiro(page);
  await takeFoodAway(page);
  await payAtTheTable(page);
  await seePointsAndUsedCoupon(page);
  await changePhoneNumber(page);

  // The next booking knows the new number.
  page = await app.open('/VELARI/RESTAURANT_DETAIL/1001');
  await press(page, 'Reservar');
  // Goes only as far as the contact form and confirms nothing, so no second booking is made.
  await chooseTable(page);
  assert.equal(await field(page, 'Tu teléfono').inputValue(), '622222222');

  // Leaving begins in the menu of the bar, so the home screen is opened in place of the
  // half-filled booking.
  page = await app.open('/VELARI/HOME');
  await leaveTheClub(page);
  // Looks for the name, the surname, both phone numbers and the prefix under which the Cognito
  // client stores its tokens. The e-mail address is covered by the name, as case is ignored.
  assert.doesNotMatch(await stored(page), /nuria|Ruiz|6[12]2345678|622222222|CognitoIdentity/i);
});
