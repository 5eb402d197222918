/*
 * These tests take members of the former clubs through the move to a single account, and hold back
 * a member who hasn't accepted the terms. A shared helper goes through the sign-in form; the tests
 * then fill in the remaining steps. The end is checked in the request sent to the register, in
 * what the browser has stored, and in where the history leads.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { appForJourneys, eventually } from './support';

const app = appForJourneys();

/** Signs in as far as the address lets one. */
async function enter(email: string, password?: string) {
  await app.rememberGuest('Kiro');
  const page = await app.open();
  await page.getByRole('button', { name: 'Soy Socio/a' }).click();
  await page.getByLabel('Email').fill(email);
  await page.getByRole('button', { name: 'Ingresar' }).click();
  // Without a password it stops after the address, and the caller goes on with whatever screen
  // that address leads to.
  if (password) {
    await page.getByLabel('Contraseña', { exact: true }).fill(password);
    await page.getByRole('button', { name: 'Ingresar' }).click();
  }
  return page;
}

test('a member of both former clubs moves over with one account', async () => {
  const page = await enter('beto@example.com');
  // Takes the last match in the document, because more than one button can carry the name while
  // the steps follow one another.
  const next = (name: string) => page.getByRole('button', { name }).last().click();

  await page.getByLabel('Contraseña', { exact: true }).fill('Nueva123!');
  await page.getByRole('checkbox').click();
  await next('Actualizar');
  await page.getByLabel('Código', { exact: true }).fill('123456');
  await next('Confirmar');

  await page.getByText('Ahora Club Kiro y Rorederivez se unen en Velari').waitFor();
  await next('Continuar');
  await page.getByText('beto@example.com').last().waitFor();
  await next('Continuar');
  // One field holds both surnames. The request splits them at the first space: "Ruiz de la Mora"
  // becomes "Ruiz" and "de la Mora".
  await page.getByLabel('Apellidos').fill('Ruiz de la Mora');
  await next('Continuar');
  await next('Comenzar');
  await next('Kiro');
  await eventually(() => assert.match(page.url(), /\/VELARI\/HOME$/));

  const [unification] = await app.sent('POST', '/register/apexrest/memberUnification');
  // Picks out the fields that matter here, so that others in the request can change without
  // breaking the test.
  const { apellido1, apellido2, movil, fechaNacimiento, marcaPreferida, BBLLVelari } =
    unification?.body as Record<string, unknown>;
  assert.deepEqual(
    { apellido1, apellido2, movil, fechaNacimiento, marcaPreferida, BBLLVelari },
    {
      apellido1: 'Ruiz',
      apellido2: 'de la Mora',
      movil: '612345678',
      fechaNacimiento: '1979-11-30',
      marcaPreferida: '10',
      BBLLVelari: true,
    },
  );
  // A fresh start that shows the tabs proves that the session outlasts the page.
  const again = await app.open();
  await again.getByRole('tab', { name: 'Marcas' }).waitFor();
});

test('nobody is let in before accepting the terms, and afterwards nothing leads back', async () => {
  let page = await enter('nora@example.com', 'Velari1!');
  await page.getByText('¡Hola, Nora!').waitFor();
  // Turning back at the terms has to undo the sign-in, not just change the screen.
  await page.goBack();
  await page.getByRole('button', { name: 'Soy Socio/a' }).waitFor();
  await eventually(async () => {
    // Looks at the names of the stored entries, not at their contents. Clearing them may take a
    // moment, hence the repeated check.
    const kept = await page.evaluate(() => Object.keys(localStorage).join());
    assert.doesNotMatch(kept, /nora/);
  });
  // The browser still remembers the screen that was left, but going forward must end at the
  // welcome again.
  await page.goForward();
  await page.getByRole('button', { name: 'Soy Socio/a' }).waitFor();

  // The register writes null where it knows nothing.
  await app.changeMember('nora@example.com', { movil: null, apellido2: null, origen: null });
  page = await enter('nora@example.com', 'Velari1!');
  // The locator is looked up anew at each use, so it serves the button of both screens, whichever
  // is visible.
  const next = page.getByRole('button', { name: 'Continuar' }).filter({ visible: true });
  await page.getByText('¡Hola, Nora!').waitFor();
  await next.click();
  await page.getByText('Nora, para finalizar').waitFor();
  await page.getByLabel('Número de teléfono').fill('612 345 678');
  // The phone number alone isn't enough: the button stays disabled until the terms are accepted.
  assert.ok(await next.isDisabled());
  await page.getByRole('checkbox', { name: /^Acepto los Términos/ }).click();
  await next.click();
  await page.getByRole('button', { name: 'Comenzar' }).click();
  await page.getByText('Selecciona tu marca favorita').waitFor();
  // With the terms accepted, going back must leave the choice of brand in place, as the next click
  // needs it.
  await page.goBack();
  await page.getByRole('button', { name: 'Kiro' }).click();
  await eventually(() => assert.match(page.url(), /\/VELARI\/HOME$/));
});
