import assert from 'node:assert/strict';
import { test } from 'node:test';

import { appForJourneys } from './support';

const app = appForJourneys();

test('a silver member sees what the club gives, and has the card ready in one tap', async () => {
  await app.rememberMember('ana@example.com');
  const page = await app.open('/VELARI/EL_CLUB');
  await page.getByText('Te faltan 767 puntos para ser ORO').waitFor();
  await page.getByText('¡Estas a 7 comidas o cenas de lograrlo!').waitFor();
  await page.getByText('1.234', { exact: true }).waitFor();
  await page.getByText(/^150 puntos expiran el \d\d\/\d\d\/\d{4}$/).waitFor();

  const general = page.getByText('Promociones Plata cada mes');
  await general.waitFor();
  await page.getByText('801 a 2.000 puntos').waitFor();
  await page.getByRole('button', { name: 'Nivel anterior' }).click();
  await general.waitFor({ state: 'detached' });
  await page
    .getByText('Ya has superado este nivel. Aprovecha los beneficios de tu nivel actual.')
    .waitFor();

  assert.deepEqual(await app.sent('POST', '/qr/'), []);
  await page.getByRole('button', { name: 'Tarjeta Velari', exact: true }).click();
  const code = page.getByRole('img', { name: 'Código QR de socio/a' });
  await code.waitFor();
  assert.equal((await code.boundingBox())?.width, 144);
  await page.getByText('Nº de socio/a: 1001').waitFor();
  const asked = await app.sent('POST', '/qr/');
  assert.deepEqual(
    asked.map(({ path, body }) => [path, body]),
    [['/qr/qr/crm/socio', { id: 1001 }]],
  );
});

test('a gold member is at the top: the benefits of gold, and no points missing', async () => {
  await app.rememberMember('gema@example.com');
  const page = await app.open('/VELARI/EL_CLUB');
  await page.getByText('¡Sigue sumando puntos y mantente en este nivel!').waitFor();
  await page.getByRole('img', { name: 'Paso 3 de 3' }).waitFor();
  assert.equal(await page.getByText(/^Te faltan? /).count(), 0);
  assert.equal(await page.getByRole('button', { name: 'Nivel siguiente' }).count(), 0);
});
