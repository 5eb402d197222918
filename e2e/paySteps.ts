import { type Page } from 'playwright-core';

import { enterCard } from './cardSteps';
import { order } from './orderSteps';
import { type appForJourneys, field } from './support';

type App = ReturnType<typeof appForJourneys>;

export const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).first().click();

export async function fillBasket(page: Page) {
  await order(page, 'Jalapeños');
  await order(page, 'Alitas barbacoa');
  await press(page, 'Ver pedido');
}

export async function goToCheckout(page: Page) {
  await fillBasket(page);
  await press(page, 'Pagar');
}

export async function fillContact(page: Page) {
  await field(page, 'Nombre').fill('Lola Flores');
  await field(page, 'Tu email').fill('lola@example.com');
  await field(page, 'Número de teléfono').fill('612 345 678');
}

export const confirmOrder = async (page: Page, amount: string) => {
  await press(page, 'Ir a pagar');
  await page.getByText(`Se realizará el pago de ${amount}`).waitFor();
  await press(page, 'Sí, continuar');
};

/** Reads a table's code and goes on to paying its bill. */
export async function openBill(app: App) {
  const page = await app.open('/VELARI/HOME');
  await app.scan(page, 'https://mesa.velari.test/?A#KR1001&u=101&s=890');
  await page.getByText('Mi pedido (').waitFor();
  await press(page, 'Continuar');
  return page;
}

/** A guest with a card, before the bill. */
export async function openBillWith(app: App, card: string) {
  await app.rememberGuest('Kiro');
  const page = await openBill(app);
  await press(page, 'Pago total');
  await enterCard(page, card, 'Agregar tarjeta');
  await page.getByRole('checkbox').filter({ visible: true }).click();
  return page;
}

export async function confirm(page: Page, amount: string) {
  await page.getByText(`Se realizará el pago de ${amount}`).waitFor();
  await press(page, 'Sí, continuar');
}

export async function payAll(page: Page, amount: string) {
  await press(page, 'Continuar');
  await confirm(page, amount);
}
