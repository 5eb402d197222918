import assert from 'node:assert/strict';
import { test } from 'node:test';

import { AuthenticationDetails, CognitoUser, CognitoUserPool } from 'amazon-cognito-identity-js';

import { eventually, appForJourneys } from './support';

const app = appForJourneys();

/** Signs in over the pool's own protocol; gives what the client keeps on the phone. */
async function signIn(email: string, password: string) {
  const kept: Record<string, string> = {};
  const Storage = {
    getItem: (key: string) => kept[key] ?? null,
    setItem: (key: string, value: string) => void (kept[key] = value),
    removeItem: (key: string) => void delete kept[key],
    clear: () => undefined,
  };
  const Pool = new CognitoUserPool({
    UserPoolId: 'eu-west-1_velari',
    ClientId: 'velari-app',
    endpoint: `${app.url()}/pool`,
    Storage,
  });
  await new Promise((onSuccess, onFailure) =>
    new CognitoUser({ Username: email, Pool, Storage }).authenticateUser(
      new AuthenticationDetails({ Username: email, Password: password }),
      { onSuccess, onFailure },
    ),
  );
  return kept;
}

/** Puts Ana's session on the phone. */
async function rememberAna() {
  const kept = await signIn('ana@example.com', 'Velari1!');
  await app.rememberGuest('Pellini');
  await app.phone().addInitScript(tokens => {
    for (const [key, value] of Object.entries(tokens))
      localStorage.setItem(`protected:${key}`, value);
  }, kept);
}

test('a member comes back signed in, in the colours of the favourite brand', async () => {
  await rememberAna();
  const page = await app.open();
  const brands = page.getByRole('tab', { name: 'Marcas' });
  await brands.waitFor();
  assert.match(page.url(), /\/VELARI\/HOME$/);
  await eventually(async () =>
    assert.equal(
      await brands.evaluate(tab => getComputedStyle(tab).backgroundColor),
      'rgb(218, 0, 45)',
    ),
  );
  const [asked] = await app.sent('POST', '/register/apexrest/findMember');
  assert.deepEqual(asked?.body, { email: 'ana@example.com' });
  assert.equal(asked?.headers.scope, 'socio');

  await page.getByRole('tab', { name: 'Menú' }).click();
  await page.getByText('1.234 puntos').waitFor();
  await page.getByText('Nivel PLATA').waitFor();
  await page.getByRole('button', { name: 'Velari' }).click();
  await eventually(() => assert.match(page.url(), /\/VELARI\/EL_CLUB$/));
});

test('a member who has to update is told so once', async () => {
  await rememberAna();
  await app.answer({
    method: 'GET',
    path: '/cms/statics/v2/notification',
    times: 2,
    body: [{ version: '2.0', enable: '1', required: '1', title: 'Nueva versión', message: '' }],
  });
  const page = await app.open();
  await page.getByRole('alertdialog').waitFor();
  await page.waitForLoadState('networkidle');
  assert.equal(await page.getByRole('alertdialog').count(), 1);
});
