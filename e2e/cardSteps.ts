import { type Page } from 'playwright-core';

export const AT_ONCE = '5555 5555 5555 4444';
export const CHALLENGED = '4111 1111 1111 1111';
export const REFUSED = '4000 0000 0000 0002';

/** Enters a card on the gateway's form, which the link opens, and comes back with it chosen. */
export async function enterCard(page: Page, number: string, link: string) {
  await page.getByRole('button', { name: link }).filter({ visible: true }).first().click();
  const form = page.frameLocator('iframe');
  await form.getByLabel('Número de tarjeta').fill(number);
  await form.getByLabel('Caducidad').fill('12/40');
  await form.getByLabel('CVV').fill('123');
  await form.getByRole('button').click();
  const chosen = page.getByRole('radio', { name: number.slice(-4), checked: true });
  await chosen.filter({ visible: true }).first().waitFor();
}
