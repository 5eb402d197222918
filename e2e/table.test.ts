import { test } from 'node:test';

import { type Page } from 'playwright-core';

import { appForJourneys } from './support';

const app = appForJourneys();

const press = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).click();

const TABLE = 'https://mesa.velari.test/?A#KR1001&u=101&s=890';

async function scan(code: string) {
  app.holdCode(code);
  const page = await app.open('/VELARI/HOME');
  await page.getByRole('tab', { name: 'Código QR' }).click();
  await press(page, 'Escanear código');
  return page;
}

test('a code that the app does not know says so, and another one can be read', async () => {
  await app.rememberGuest('Kiro');
  const page = await scan('https://example.com/hola');
  await page.getByText('No pudimos leer el QR').waitFor();
  app.holdCode('https://carta.kiro.test/?restaurant=UNI0101');
  await press(page, 'Volver a escanear');
  await page.waitForURL(/MENU/);
});

test('a guest reads a table’s code and sees its bill', async () => {
  await app.rememberGuest('Kiro');
  const page = await scan(TABLE);
  await page.getByText('Mi pedido (5)').waitFor();
});
