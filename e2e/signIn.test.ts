/*
 * Takes members through signing in, replacing a password, calling a check off and being turned
 * back at the terms. Each journey is judged from three sides: what the screen says, which
 * operations reached the member pool and in what order, and what is left in the phone's storage. A
 * sign-in needs the address check, the pool and then the member's record, so tests delay or fail
 * one of these to see what happens to the others. Opening the app again stands for a restart on
 * the same phone.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { type Page } from 'playwright-core';

import { atLunchtime, order, orderFrom } from './orderSteps';
import { appForJourneys, eventually, field, openSheet, press, stored } from './support';

const app = appForJourneys();

/** What the app has asked the member pool to do, in order. */
const poolOperations = async () =>
  (await app.sent('POST', '/pool')).map(({ headers }) => headers['x-amz-target']?.split('.')[1]);

/** Goes from the welcome screen to the code, by keyboard, and enters it. */
async function resetPassword(page: Page, email: string, password: string) {
  await page.getByRole('button', { name: 'Soy Socio/a' }).click();
  await field(page, 'Email').fill(email);
  await page.keyboard.press('Enter');
  await page.getByText('Olvidé mi contraseña').click();
  await page.getByText('Te enviaremos a tu email').waitFor();
  await field(page, 'Email').fill(email);
  await page.keyboard.press('Enter');
  await page.getByText('Ingresa una nueva contraseña').waitFor();
  // The new password is asked for before the code. Both are sent off together by the last Enter.
  await field(page, 'Contraseña').fill(password);
  await page.keyboard.press('Enter');
  await page.getByText('para restablecer tu contraseña').waitFor();
  // The code is looked up only here, when the screen asks for it.
  await field(page, 'Código').fill(await app.codeFor(email));
  await page.keyboard.press('Enter');
}

test('a member signs in by keyboard, after two mistakes, and stays signed in', async () => {
  await app.rememberGuest('Kiro');
  const page = await app.open();
  await page.getByRole('button', { name: 'Soy Socio/a' }).click();
  await field(page, 'Email').click();
  // This address has an extra “n” and no account, so the journey stops before any password is
  // asked for.
  await page.keyboard.type('anna@example.com');
  await page.keyboard.press('Enter');
  await page.getByText('No tenemos registrado ese email.').waitFor();

  await field(page, 'Email').fill('ana@example.com');
  await page.keyboard.press('Enter');
  // The password takes the focus by itself.
  await field(page, 'Contraseña').waitFor();
  await page.keyboard.type('Velari2!');
  await page.keyboard.press('Enter');
  await page.getByText('Los datos ingresados no son correctos').waitFor();
  // Two keys take “2!” away from “Velari2!”, and “1!” then makes it “Velari1!”. This works only if
  // the refusal leaves both the text and the focus in the field, since `keyboard` types into
  // whatever has the focus.
  await page.keyboard.press('Backspace');
  await page.keyboard.press('Backspace');
  await page.keyboard.type('1!');
  await page.keyboard.press('Enter');
  await eventually(() => assert.match(page.url(), /\/VELARI\/HOME$/));

  const checks = await app.sent('GET', '/accounts/api/users/validate/mail');
  assert.deepEqual(
    checks.map(({ query }) => query),
    [{ email: 'anna@example.com' }, { email: 'ana@example.com' }],
  );
  // Each password takes two steps, so the refused one and the right one make four. The unknown
  // address adds none.
  assert.deepEqual(await poolOperations(), [
    'InitiateAuth',
    'RespondToAuthChallenge',
    'InitiateAuth',
    'RespondToAuthChallenge',
  ]);
  // The member's record is fetched once, after the right password; the refused one never gets that
  // far.
  const records = await app.sent('POST', '/register/apexrest/findMember');
  assert.deepEqual(
    records.map(({ body }) => body),
    [{ email: 'ana@example.com' }],
  );
  assert.ok(!(await stored(page)).includes('Velari1!'));

  // Opened anew, without signing in: the points can only show if the session was kept.
  const restarted = await app.open();
  await openSheet(restarted, 'Menú');
  await restarted.getByText('1.234 puntos').waitFor();
});

test('a sign-in outlives a lost connection, and lets go of whoever turns back', async () => {
  await app.rememberGuest('Kiro');
  const page = await app.open();
  // The button bears the same name for the email and for the password. The locator is looked up at
  // each click, so one is enough for both.
  const enter = page.getByRole('button', { name: 'Ingresar' });
  await page.getByRole('button', { name: 'Soy Socio/a' }).click();
  await field(page, 'Email').fill('ana@example.com');
  await enter.click();
  await field(page, 'Contraseña').fill('Velari1!');
  // The connection goes after the email has been accepted, so it is the password step that fails.
  // The password stays in its field, and the same button sends it again below.
  await app.phone().setOffline(true);
  await enter.click();
  await page.getByRole('button', { name: 'Entendido' }).click();
  await app.phone().setOffline(false);

  // The delay keeps the sign-in pending, with the password already accepted, long enough for the
  // guest to turn back.
  await app.answer({ method: 'POST', path: '/register/apexrest/findMember', delayMs: 500 });
  await enter.click();
  // Going back any sooner might call the sign-in off before there are tokens to revoke.
  await eventually(async () =>
    assert.equal((await app.sent('POST', '/register/apexrest/findMember')).length, 1),
  );
  await page.goBack();
  // The pool takes the tokens back once the late answer has come.
  await eventually(async () => assert.ok((await poolOperations()).includes('RevokeToken')));
  // The late answer must not store the member after all.
  assert.ok(!(await stored(page)).includes('ana@example.com'));
  assert.match(page.url(), /\/WELCOME$/);
});

test('a forgotten password is replaced, and the new one signs in', async () => {
  await app.rememberGuest();
  const page = await app.open();
  // The code is spent by then: only the sign-in may be tried again.
  await app.answer({ method: 'POST', path: '/register/apexrest/findMember', status: 500 });
  await resetPassword(page, 'carla@example.com', 'Nueva123!');
  // Closes the message about the failed record, and “Confirmar” then tries again from the same
  // screen.
  await page.getByRole('button', { name: 'Entendido' }).click();
  await page.getByRole('button', { name: 'Confirmar' }).click();
  await page.getByText('Has cambiado tu contraseña').waitFor();
  const signIn = ['InitiateAuth', 'RespondToAuthChallenge'];
  // `RevokeToken` is left out, so its place in the order doesn't matter here.
  const operations = (await poolOperations()).filter(name => name !== 'RevokeToken');
  // The sign-in appears twice, because the first one failed at the member's record.
  // `ConfirmForgotPassword` appears once: a spent code would be refused a second time.
  assert.deepEqual(operations, ['ForgotPassword', 'ConfirmForgotPassword', ...signIn, ...signIn]);
  await page.getByRole('button', { name: 'Acceder' }).click();
  await page.getByText('¡Hola, Carla!').waitFor();
  // No brand was remembered for this guest, so one has to be chosen before home.
  await page.getByRole('button', { name: 'Pellini' }).click();
  await eventually(() => assert.match(page.url(), /\/VELARI\/HOME$/));
});

test('“Cancelar” calls a slow account check off', async () => {
  await app.rememberGuest();
  const page = await app.open();
  await page.getByRole('button', { name: 'Soy Socio/a' }).click();
  await field(page, 'Email').fill('ana@example.com');
  await page.getByRole('button', { name: 'Ingresar' }).click();
  await page.getByText('Olvidé mi contraseña').click();
  await page.getByText('Te enviaremos a tu email').waitFor();
  await field(page, 'Email').fill('carla@example.com');
  const check = { method: 'GET', path: '/accounts/api/users/validate/mail*', delayMs: 1500 };
  // Registered after Ana's address has been checked, so the delay hits Carla's check.
  await app.answer(check);
  await page.getByRole('button', { name: 'Enviar' }).click();
  await page.getByRole('button', { name: 'Cancelar' }).click();
  await page.getByText('Te enviaremos a tu email').waitFor({ state: 'detached' });
  // Longer than the delay of 1500 ms, so a late answer would have had its effect by now: moving on
  // to the password or to another screen.
  await page.waitForTimeout(2000);
  assert.match(page.url(), /\/SIGN_IN$/);
  assert.equal(await field(page, 'Contraseña').count(), 0);
  // The address still stands there, and can be sent again.
  await page.getByRole('button', { name: 'Ingresar' }).click();
  await field(page, 'Contraseña').waitFor();
});

test('whoever has not accepted the terms is led to them, and turning back signs out', async () => {
  await app.rememberGuest();
  const page = await app.open();
  await resetPassword(page, 'nora@example.com', 'Nueva123!');
  await page.getByText('Has cambiado tu contraseña').waitFor();
  // Her address is stored at this point, which gives its absence further down a meaning.
  assert.match(await stored(page), /nora@example\.com/);
  await page.getByRole('button', { name: 'Acceder' }).click();
  await page.getByText('¡Hola, Nora!').waitFor();

  await page.goBack();
  // Signing out takes a moment after the screen has gone, hence the polling. `left` serves as the
  // message, so a failure shows what stayed behind.
  await eventually(async () => {
    const left = await stored(page);
    assert.ok(!/nora|Cognito/i.test(left), left);
  });
  // A restart must offer the sign-in again and not pick up the old session.
  const restarted = await app.open();
  await restarted.getByRole('button', { name: 'Soy Socio/a' }).waitFor();
});

test('a guest’s basket stays until somebody is let in', async () => {
  await app.rememberGuest('Kiro');
  await atLunchtime(app);
  const page = await orderFrom(app, 'Kiro Centro');
  await order(page, 'Jalapeños');
  // This button shows as long as there is a basket, so waiting for it is how the test asks whether
  // the basket survived.
  const basket = page.getByRole('button', { name: 'Ver pedido' });
  const enter = async (email: string, password: string) => {
    await openSheet(page, 'Menú');
    await press(page, 'Iniciar sesión');
    await field(page, 'Email').fill(email);
    await page.keyboard.press('Enter');
    await field(page, 'Contraseña').fill(password);
    await page.keyboard.press('Enter');
  };

  // First attempt: the password is refused and nobody is let in, so the basket stays.
  await enter('ana@example.com', 'Velari2!');
  await page.getByText('Los datos ingresados no son correctos').waitFor();
  await page.goBack();
  await basket.waitFor();

  // Her brand is not the guest's Kiro: 70 is what the sign-up journey sees sent when Pellini is
  // chosen.
  await app.changeMember('nora@example.com', { marcaPreferida: '70' });
  await enter('nora@example.com', 'Velari1!');
  await page.getByText('¡Hola, Nora!').waitFor();
  // Second attempt: the password is right, but putting the terms off means she isn't let in. The
  // basket stays and her data goes.
  await press(page, 'Más tarde');
  await basket.waitFor();
  await eventually(async () => assert.doesNotMatch(await stored(page), /nora/));
  await order(page, 'Alitas barbacoa');
  await basket.click();
  // Two products, the one from before the attempts and the one added since: the basket is not just
  // shown but still in use.
  await page.getByRole('heading', { name: 'Mis productos (2)' }).waitFor();
  await page.goBack();

  // Third attempt: a member is let in, and now the guest's basket has to go.
  await enter('ana@example.com', 'Velari1!');
  await page.waitForURL('**/VELARI/HOME');
  assert.doesNotMatch(await stored(page), /BASKET_ID/);
});
