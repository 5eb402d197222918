/*
 * Takes guests through joining the club: a form of two pages, a code sent to their address, the
 * member's registration and the choice of a brand. `signUp`, `enterCode` and `chooseBrand` are the
 * steps in their required order, and the tests look in between at what the member pool and the
 * register have received. The variations are a wrong code, an address left unconfirmed earlier and
 * an order under way. Typed personal data has to be gone from storage at the end.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { type Page } from 'playwright-core';

import { atLunchtime, order, orderFrom } from './orderSteps';
import { appForJourneys, eventually, field, openSheet, stored } from './support';

const app = appForJourneys();

/** What the app has asked the member pool to do, in order. */
const poolRequests = async (operation: string) =>
  (await app.sent('POST', '/pool'))
    .filter(({ headers }) => headers['x-amz-target']?.endsWith(`.${operation}`))
    .map(({ body }) => body as Record<string, unknown>);

/**
 * The bodies come in the order they were sent; an empty list means that nobody has been registered
 * yet.
 */
const registrations = async () =>
  (await app.sent('POST', '/register/apexrest/memberRegistration')).map(
    ({ body }) => body as Record<string, unknown>,
  );

/** Fills both pages by keyboard, as far as it goes, and asks for the code. */
async function signUp(page: Page, email: string, password: string) {
  await page.getByRole('button', { name: 'Darme de alta' }).click();
  await page.getByLabel('Email', { exact: true }).focus();
  // Enter leads from field to field, so the order of the texts is that of the form. The address
  // comes twice because it has to be confirmed, and the Enter after the password opens the second
  // page.
  for (const text of [email, email, 'Nuria', 'Ruiz Gil Mora', '612345678', password]) {
    await page.keyboard.type(text);
    await page.keyboard.press('Enter');
  }
  // Typed as day, month, year: 30041990 is registered as 1990-04-30.
  await page.getByLabel('Fecha de nacimiento').fill('30041990');
  await page.getByLabel('Código postal').fill('28013');
  await page.getByRole('checkbox', { name: /^Acepto los Términos/ }).click();
  await page.getByRole('button', { name: 'Registrar' }).click();
  await page.getByText('¡Gracias por darte de alta!').waitFor();
}

async function enterCode(page: Page, code: string) {
  await field(page, 'Código').fill(code);
  await page.getByRole('button', { name: 'Confirmar' }).click();
}

async function chooseBrand(page: Page) {
  // A hidden copy of the greeting doesn't count.
  await page.getByText('¡Hola, Nuria!').filter({ visible: true }).waitFor();
  await page.getByRole('button', { name: 'Pellini' }).click();
  await page.getByRole('tab', { name: 'Inicio' }).waitFor();
  assert.match(page.url(), /\/VELARI\/HOME$/);
}

/**
 * What the register should get from the typed form. “Ruiz Gil Mora” is split at its first space,
 * and the one phone number fills two fields. The brand is 10 at this stage, since the guest has
 * not chosen yet.
 */
const person = {
  nombre: 'Nuria',
  apellido1: 'Ruiz',
  apellido2: 'Gil Mora',
  telefono: '612345678',
  movil: '612345678',
  codigoPostal: '28013',
  marcaPreferida: '10',
  fechaNacimiento: '1990-04-30',
  pais: 'ES',
  canalAlta: 'APP',
  BBLLVelari: true,
};

test('a guest joins the club: both pages, a mistyped code, the brand, home', async () => {
  await app.rememberGuest();
  const page = await app.open();
  const email = 'nuria@example.com';
  await signUp(page, email, 'Nueva12!');

  // Taking the rest apart shows that there was exactly one request.
  const [account, ...others] = await poolRequests('SignUp');
  assert.deepEqual(others, []);
  assert.equal(account?.Username, email);
  assert.equal(account?.Password, 'Nueva12!');
  assert.deepEqual(account?.UserAttributes, [{ Name: 'email', Value: email }]);

  await enterCode(page, '999999');
  await page.getByText('El código es incorrecto').waitFor();
  // A wrong code must not register anybody.
  assert.deepEqual(await registrations(), []);
  await enterCode(page, await app.codeFor(email));
  await page.getByText('¡Enhorabuena!').waitFor();
  // The account exists: nothing leads back into its form.
  await page.goBack();
  // The two ids are only checked for being there, everything else for its exact value. The default
  // `{}` lets a missing request fail at an assertion instead of throwing here.
  const [{ idMovil, idApp, ...registered } = {}, ...more] = await registrations();
  assert.deepEqual(more, []);
  assert.ok(idMovil && idApp);
  assert.deepEqual(registered, { email, ...person });

  await page.getByRole('button', { name: 'Comenzar' }).click();
  await chooseBrand(page);
  // The choice reaches the register separately, as a change to the member just made: Pellini is
  // sent as 70.
  const [favourite] = await app.sent('PATCH', '/register/data/v57.0/sobjects/Account');
  assert.match(favourite?.path ?? '', /\/OMN_MemberNumber__c\/\d+\/$/);
  assert.deepEqual(favourite?.body, { OMN_FavoriteBrand__r: { OMN_ExternalId__c: '70' } });
  const left = await stored(page);
  assert.ok(!left.includes('Nueva12!') && !left.includes('Ruiz'));
});

test('an address that never confirmed its first sign-up joins with another password', async () => {
  await app.rememberGuest();
  const page = await app.open();
  const email = 'dani@example.com';
  await signUp(page, email, 'Segunda1!');
  // The pool already knows this address, so the app asks for another code instead of a second
  // account.
  assert.deepEqual(await poolRequests('SignUp'), []);
  assert.equal((await poolRequests('ResendConfirmationCode')).length, 1);

  // Going back loses nothing, and leads to the code a second time.
  await page.getByRole('button', { name: 'Cancelar' }).click();
  // The address is confirmed and the terms are accepted anew. The names, the phone number and the
  // birth date are not typed again.
  await page.getByLabel('Confirma nuevamente tu email').fill(email);
  await page.getByRole('button', { name: 'Continuar' }).click();
  await page.getByRole('checkbox').click();
  await page.getByRole('button', { name: 'Registrar' }).click();
  await page.getByText('¡Gracias por darte de alta!').waitFor();

  // This code confirms the address. The one further down belongs to the new password, so each has
  // to be looked up when its screen is there.
  await enterCode(page, await app.codeFor(email));
  // The account still has the password of the first sign-up, not the one just typed, so a new one
  // has to be set.
  await page.getByText('Crea una contraseña nueva').waitFor();
  await page.getByRole('button', { name: 'Continuar' }).click();
  await field(page, 'Contraseña').fill('Tercera1!');
  await page.getByRole('button', { name: 'Confirmar' }).click();
  await page.getByText('Por seguridad hemos enviado un código a').waitFor();
  await enterCode(page, await app.codeFor(email));
  await page.getByRole('button', { name: 'Acceder' }).click();
  await chooseBrand(page);

  const [registered, ...more] = await registrations();
  assert.deepEqual(more, []);
  assert.equal(registered?.email, email);
  // The second surname was typed before going back and has to arrive all the same.
  assert.equal(registered?.apellido2, 'Gil Mora');
  // Polled, as the data may be removed a moment after home shows.
  await eventually(async () => {
    const left = await stored(page);
    assert.ok(!left.includes('Ruiz') && !left.includes('Segunda1!'));
  });
});

test('a guest joins in the middle of an order, and is asked nothing but the brand', async () => {
  await app.rememberGuest('Kiro');
  await atLunchtime(app);
  const page = await orderFrom(app, 'Kiro Centro');
  await order(page, 'Jalapeños');
  // The form is reached from the menu here, not from the welcome screen.
  await openSheet(page, 'Menú');
  await signUp(page, 'nuria@example.com', 'Nueva12!');
  await enterCode(page, await app.codeFor('nuria@example.com'));
  await page.getByRole('button', { name: 'Comenzar' }).click();
  await chooseBrand(page);
  // Exactly one change, the chosen brand. The guest's basket doesn't pass to the new member.
  assert.equal((await app.sent('PATCH', '/register/data/')).length, 1);
  assert.doesNotMatch(await stored(page), /BASKET_ID/);
});
