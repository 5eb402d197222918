/*
 * Follows members through their account: personal data, contact details, consents, saved cards,
 * photo, signing out and deletion. Most journeys sign in and open the account through one helper,
 * then act on the last visible match of a name. Some saves are made to fail or are held back, to
 * show that entries survive and that nobody can leave half way. The later tests write traces into
 * the browser's storage and check which of them are gone, which depends on how the session ended.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { appForJourneys, eventually, field, openSheet, stored } from './support';

const app = appForJourneys();

/**
 * Gives a locator, not an element: it is looked up again at each use. That is why one can be kept
 * and used again after the page has changed.
 */
const button = (page: Page, name: string) =>
  page.getByRole('button', { name }).filter({ visible: true }).last();
const text = (page: Page, shown: string) => page.getByText(shown).filter({ visible: true }).last();

async function openAccount(email = 'ana@example.com') {
  await app.rememberMember(email, 'Kiro');
  const page = await app.open();
  await openSheet(page, 'Menú');
  await button(page, 'Mi cuenta').click();
  // The member's number shows that the account has loaded; the steps after this rely on it.
  await text(page, 'Número de socio:').waitFor();
  return page;
}

test('a member corrects a name and a document, and adds a child', async () => {
  const page = await openAccount();
  await button(page, 'Información personal').click();
  await button(page, 'Modificar datos').click();
  await field(page, 'Nombre').fill('Ana');
  // The new kind of document is checked against the number that is already there, which doesn't
  // fit it.
  await button(page, 'NIE').click();
  await text(page, 'Indica un número válido').waitFor();
  // A correct NIE: X counts as 0, 01234567 divided by 23 leaves 19, and that stands for L. It is
  // typed in small letters and must be shown in capitals after saving.
  await field(page, 'Número de documento').fill('x1234567l');

  await button(page, 'Añadir hijo o hija').click();
  // The member's own form has a field of this name too; the child's comes last.
  await field(page, 'Nombre').last().fill('Eva');
  await field(page, 'Primer apellido').last().fill('Martín');
  await button(page, 'Elegir en el calendario').click();
  await page.getByRole('alertdialog').waitFor();
  // Closes the calendar alone.
  await page.keyboard.press('Escape');
  // Eight digits are read as day, month and year. 31022020 would be 31 February, which doesn't
  // exist; 01022020 becomes 01/02/2020.
  await field(page, 'Fecha de nacimiento').last().fill('31022020');
  await text(page, 'Indica una fecha válida.').waitFor();
  await field(page, 'Fecha de nacimiento').last().fill('01022020');
  await button(page, 'Añadir').click();
  await text(page, 'Eva Martín').waitFor();

  await app.answer({ method: 'POST', path: '/register/apexrest/editMember', status: 500 });
  await button(page, 'Guardar').click();
  await text(page, 'Ha ocurrido un error').waitFor();
  await button(page, 'Entendido').click();
  // Nothing is typed again after the failure, so the form must have kept the corrections and the
  // child.
  await button(page, 'Guardar').click();
  await text(page, 'Has cambiado tus datos').waitFor();
  await button(page, 'Entendido').click();

  await text(page, 'X1234567L').waitFor();
  await button(page, 'Hijos').click();
  await text(page, '01/02/2020').waitFor();
});

test('a member moves house', async () => {
  const page = await openAccount();
  await button(page, 'Datos de contacto').click();
  await button(page, 'Modificar datos').click();
  await field(page, 'Número de teléfono').fill('+34 622 222 222');
  await field(page, 'Dirección').fill('Gran Vía 2');
  // Spanish postcodes begin with a province from 01 to 52, so 00999 can't be one, while 46002 can.
  await field(page, 'Código postal').fill('00999');
  await text(page, 'Indica un código postal válido.').waitFor();
  await field(page, 'Código postal').fill('46002');
  // Saved, though it can be read neither before nor after.
  await app.answer({
    method: 'POST',
    path: '/register/apexrest/findMember',
    status: 500,
    times: 2,
  });
  // The empty function is a placeholder. A promise runs its callback at once, so answer is the
  // real resolve before the next line.
  let answer = () => {};
  const isAnswered = new Promise<void>(resolve => (answer = resolve));
  // Holds the save in the browser until answer() is called, which gives the steps between a
  // request that is certainly unfinished.
  await page.route('**/editMember', async route => {
    await isAnswered;
    await route.continue();
  });
  const asked = page.waitForRequest('**/editMember');
  await button(page, 'Guardar').click();
  await asked;
  // Nothing more can be typed, and nobody leaves without having learnt how it ended.
  await field(page, 'Dirección').focus();
  // Typed on the keyboard because fill() would wait for a field that can be edited, and this one
  // must not be.
  await page.keyboard.type('9');
  assert.equal(await field(page, 'Dirección').inputValue(), 'Gran Vía 2');
  // Pressed while the save is held. The outcome must still be shown afterwards, so this must not
  // leave the form.
  await page.goBack();
  answer();
  await text(page, 'Has cambiado tus datos').waitFor();
  await button(page, 'Entendido').click();
  // Reading the member fails around the save, so these values can't depend on a fresh read. The
  // phone number is shown in groups, not as it was typed.
  for (const datum of ['+34 622 22 22 22', 'Gran Vía 2', '46002'])
    await text(page, datum).waitFor();

  // The failing reads are used up by now, so after the reload the address comes from the back end:
  // it really was saved.
  await page.reload();
  await text(page, 'Gran Vía 2').waitFor();
  await button(page, 'Volver').click();
  await text(page, 'Número de socio:').waitFor();
});

test('a member wants to hear of nothing any more', async () => {
  const page = await openAccount();
  await button(page, 'Seguridad y privacidad').click();
  await button(page, 'Comunicaciones').click();
  // Each click turns a box over; that none is ticked at the end shows that these were on.
  for (const name of ['Kiro', 'Dorrel Sandera', 'Velari'])
    await page.getByRole('checkbox', { name }).click();
  await button(page, 'Guardar').click();
  await button(page, 'Sí, darme de baja').click();
  await text(page, 'Has cambiado tus preferencias').waitFor();
  await button(page, 'Entendido').click();

  await button(page, 'Comunicaciones').click();
  const boxes = page.getByRole('checkbox');
  await boxes.last().waitFor();
  // count() doesn't wait, hence the wait for the last box. The total matters as well: on an empty
  // page, zero ticked boxes would prove nothing.
  assert.equal(await boxes.count(), 5);
  assert.equal(await page.getByRole('checkbox', { checked: true }).count(), 0);
});

test('a member replaces a saved card', async () => {
  const page = await openAccount();
  await button(page, 'Mis métodos de pago').click();
  const remove = button(page, 'Eliminar VISA **** 1111');
  const edit = { method: 'POST', path: '/loyalty/loyaltycrmsf/apexrest/editPaymentMethods' };
  // The answer refuses by its message. The delay leaves time to press back while the removal is
  // still running.
  await app.answer({ ...edit, body: { message: 'KO' }, delayMs: 1500 });
  await remove.click();
  const asked = page.waitForRequest('**/editPaymentMethods');
  await button(page, 'Sí, quitar').click();
  await asked;
  await page.goBack();
  await text(page, 'Ha ocurrido un error').waitFor();
  await button(page, 'Entendido').click();
  // The card must still be listed after the refusal, and this time the removal gets the ordinary
  // answer.
  await remove.click();
  await button(page, 'Sí, quitar').click();
  await remove.waitFor({ state: 'detached' });

  await button(page, 'Agregar otra tarjeta').click();
  const form = page.frameLocator('iframe');
  // Fifteen digits that start with 37 make an American Express card; its last four, 0005, name the
  // saved card below.
  await form.getByLabel('Número').fill('3782 822463 10005');
  await form.getByLabel('Caducidad').fill('11/40');
  await form.getByLabel('CVV').fill('123');
  // Has no name to go by, so the frame must hold a single button.
  await form.getByRole('button').click();
  await button(page, 'Eliminar AMERICAN EXPRESS **** 0005').waitFor();
});

test('a session closed leaves nothing of the member but the photo', async () => {
  const page = await openAccount();
  // Listens before the clicks, as the chooser opens during the second one, and is awaited after
  // it.
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Editar foto').click();
  await button(page, 'Elegir de la galería').click();
  await (await chooser).setFiles('src/catalogue/pictures/dish.jpg');
  await page.getByAltText('Tu foto de perfil').waitFor();

  await button(page, 'Cerrar sesión').click();
  await button(page, 'Sí, cerrar sesión').click();
  await button(page, 'Soy Socio/a').waitFor();
  const kept = await stored(page);
  // Both checks are needed: the photo stays on the phone, while the email and the session's keys
  // go.
  assert.match(kept, /PROFILE_IMAGE/);
  assert.doesNotMatch(kept, /ana@example|CognitoIdentity/);
});

test('a session that the pool ends takes the open bill and the address with it', async () => {
  await app.rememberMember('ana@example.com', 'Kiro');
  const page = await app.open();
  await page.waitForURL('**/VELARI/HOME');
  await page.evaluate(() => {
    const createdOn = new Date().toISOString();
    const bill = { unit: '101', ticket: '1', brand: 'KR', ceco: '1001', isLinked: true, createdOn };
    localStorage.setItem('currentTicket', JSON.stringify(bill));
    // Stored values are JSON, so the text carries its own quotes inside the string.
    localStorage.setItem('DELIVERY_ADDRESS', '"Calle de Ana"');
  });
  // The app is already running and has to start again to pick up what was written behind its back.
  await page.reload();
  const notice = text(page, 'Te damos la bienvenida a Kiro Centro');
  await notice.waitFor();

  await page.evaluate(() => {
    // Takes away the three tokens and leaves the session's other keys, so the app finds a session
    // it can't go on with. Object.keys gives a list made beforehand, so removing entries doesn't
    // make the loop skip any.
    for (const key of Object.keys(localStorage))
      if (/(id|access|refresh)Token$/.test(key)) localStorage.removeItem(key);
  });
  await button(page, 'Notificaciones').click();
  // The clean-up runs on its own after the move to another screen, so the storage is read until it
  // is done.
  await eventually(async () =>
    assert.doesNotMatch(await stored(page), /currentTicket|DELIVERY_ADDRESS|ana@example/),
  );
  await page.goBack();
  // Makes sure that the home is back before the notice is looked for; otherwise it could count as
  // gone just because another screen is showing.
  await button(page, 'Notificaciones').waitFor();
  await notice.waitFor({ state: 'detached' });
});

/** A photo, and a table's bill that is open. */
const leaveTraces = (page: Page) =>
  page.evaluate(() => {
    const createdOn = new Date().toISOString();
    const bill = { unit: '101', ticket: '1', brand: 'KR', ceco: '1001', isLinked: true, createdOn };
    localStorage.setItem('currentTicket', JSON.stringify(bill));
    localStorage.setItem('PROFILE_IMAGE', 'data:image/webp,');
  });

test('an account that was deleted on another phone leaves nothing on this one', async () => {
  const page = await openAccount('gema@example.com');
  await leaveTraces(page);
  // The account's absence is told in the body, as code 404. The rule is in place before the
  // reload, which makes the app read the member again.
  await app.answer({
    method: 'POST',
    path: '/register/apexrest/findMember',
    body: { code: 404, message: 'Member not found' },
  });
  await page.reload();
  // Here the photo has to go too, unlike after signing out.
  await eventually(async () =>
    assert.doesNotMatch(
      await stored(page),
      /gema@example|CognitoIdentity|PARTNER_ID|PROFILE_IMAGE|currentTicket/,
    ),
  );
});

test('a member leaves the club', async () => {
  const page = await openAccount('gema@example.com');
  await leaveTraces(page);
  await button(page, 'Seguridad y privacidad').click();
  await button(page, 'Eliminar cuenta').click();
  await button(page, 'Elige una opción').click();
  await page.getByRole('radio', { name: 'Otro motivo' }).click();
  // The same words as two steps before, but now with a reason chosen, and a last question follows.
  await button(page, 'Eliminar cuenta').click();
  await button(page, 'Sí, eliminar cuenta').click();
  await text(page, 'Tu cuenta se ha eliminado').waitFor();
  const traces = /gema@example|CognitoIdentity|PARTNER_ID|PROFILE_IMAGE|currentTicket/;
  // Checked once and without retries, with the message still open: the storage must be empty of
  // these by the time the app says that the account is gone.
  assert.doesNotMatch(await stored(page), traces);
  await button(page, 'Entendido').click();
  await button(page, 'Soy Socio/a').waitFor();
  const [sent] = await app.sent('PATCH', '/register/data/');
  // Compares the whole body, so an extra field would fail as well.
  assert.deepEqual(sent?.body, {
    OMN_DischargeReason__pc: 'Otro motivo',
    OMN_LowChannel__pc: 'App',
  });
});
