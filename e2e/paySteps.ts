import { type Page } from 'playwright-core';

import { AT_ONCE, enterCard } from './cardSteps';
import { atLunchtime, order, orderFrom } from './orderSteps';
import { type appForJourneys, field, press } from './support';

type App = ReturnType<typeof appForJourneys>;

export async function fillBasket(page: Page) {
  await order(page, 'Jalapeños');
  await order(page, 'Alitas barbacoa');
  await press(page, 'Ver pedido');
}

async function atCheckout(app: App) {
  await atLunchtime(app);
  const page = await orderFrom(app, 'Kiro Centro');
  await fillBasket(page);
  await press(page, 'Pagar');
  return page;
}

/** All that the checkout asks a guest for. */
export async function fillCheckout(page: Page) {
  await enterCard(page, AT_ONCE, 'Agregar método de pago');
  await field(page, 'Nombre').fill('Lola Flores');
  await field(page, 'Tu email').fill('lola@example.com');
  await field(page, 'Número de teléfono').fill('612 345 678');
  await page.getByRole('checkbox', { name: /^He leído y acepto/ }).click();
}

/** A guest who can pay what they take away. */
export async function guestAtCheckout(app: App) {
  await app.rememberGuest('Kiro');
  const page = await atCheckout(app);
  await fillCheckout(page);
  return page;
}

/** A member who can pay what they take away: with a card that pays at once, or asks first. */
export async function memberAtCheckout(app: App, card: 'MASTERCARD' | 'VISA') {
  await app.rememberMember('ana@example.com', 'Kiro');
  const page = await atCheckout(app);
  if (card === 'MASTERCARD') await press(page, 'Ver más opciones de pago');
  await page.getByRole('radio', { name: card }).click();
  return page;
}

export async function confirm(page: Page, amount: string) {
  await page.getByText(`Se realizará el pago de ${amount}`).waitFor();
  await press(page, 'Sí, continuar');
}

export const confirmOrder = async (page: Page, amount: string) => {
  await press(page, 'Ir a pagar');
  await confirm(page, amount);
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

export async function payAll(page: Page, amount: string) {
  await press(page, 'Continuar');
  await confirm(page, amount);
}
