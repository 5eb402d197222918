import { type Page } from 'playwright-core';

import { day } from '../local-backend/days';
import { type appForJourneys, openSheet } from './support';

const NEAR_KIRO_CENTRO = { latitude: 40.42, longitude: -3.7 };

type App = ReturnType<typeof appForJourneys>;

/** Starts the phone's clock at lunchtime, when every restaurant takes orders. */
export const atLunchtime = (app: App) => app.phone().clock.install({ time: `${day(0)}T12:30:00Z` });

/** From home to what a restaurant sells to take away. */
export async function orderFrom(app: App, restaurant: string) {
  await app.phone().grantPermissions(['geolocation']);
  await app.phone().setGeolocation(NEAR_KIRO_CENTRO);
  const page = await app.open('/VELARI/HOME');
  await openSheet(page, 'Pedidos y reservas');
  await page.getByRole('dialog').getByRole('button', { name: 'A recoger' }).click();
  await page.getByRole('button', { name: 'Ver la lista' }).click();
  await page.getByRole('button', { name: new RegExp(`^${restaurant},`) }).click();
  await page.waitForURL('**/ORDER_SCREEN');
  return page;
}

/** A dish as it comes, into the basket. */
export async function order(page: Page, dish: string) {
  await page.getByText(dish, { exact: true }).filter({ visible: true }).first().click();
  await page.getByRole('button', { name: /^Agregar/ }).click();
  await page.getByRole('button', { name: /^Agregar/ }).waitFor({ state: 'detached' });
}
