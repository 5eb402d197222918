/*
 * Plays stories in which one order is open in two tabs, and hands them to chargedOnce, each giving
 * back the page on which its purchase ends. Both tabs belong to the same phone, so they share
 * stored data while each keeps its own screen, which can fall behind. The stories differ in what
 * the second tab has done by the time the first one pays: failed and closed, paid, waited at the
 * bank, or changed the basket.
 */
import assert from 'node:assert/strict';

import { type Page } from 'playwright-core';

import { CHALLENGED, enterCard } from './cardSteps';
import { app, chargedOnce, refuseCard } from './chargeSteps';
import { order } from './orderSteps';
import { fillCheckout } from './paySteps';
import { openSheet, press } from './support';

/** The basket that a guest left, in another tab. */
async function otherTab() {
  // A page of the same browser context shares its storage with the first tab, which is how the
  // basket gets here.
  const page = await app.phone().newPage();
  await page.goto(`${app.url()}/VELARI/HOME`);
  await openSheet(page, 'Pedidos y reservas');
  await page.getByRole('dialog').getByRole('button', { name: 'A recoger' }).click();
  await page.waitForURL('**/SHOPPING_CART');
  return page;
}

chargedOnce(['order'], {
  'it was made in another tab, which has closed': async (page, purchase) => {
    const other = await otherTab();
    await press(other, 'Pagar');
    await fillCheckout(other);
    await refuseCard(other, purchase);
    await other.close();
    await purchase.pay(page);
    return page;
  },
  'it could not be made, and was made and paid in another tab': async (page, { pay }) => {
    // This failure has to be used up by the first tab's try, because the second tab makes the same
    // request below and must succeed.
    await app.answer({ method: 'POST', path: '/commerce/KR/order', status: 500 });
    await pay(page);
    await press(page, 'Entendido');
    const other = await otherTab();
    await press(other, 'Pagar');
    await fillCheckout(other);
    await pay(other);
    await other.getByText('¡Pedido confirmado!').waitFor();

    // The first tab still stands at its old checkout. Paying there has to lead to the paid order,
    // not to a second charge.
    await pay(page);
    await page.getByText('Este pedido ya está pagado').waitFor();
    await press(page, 'Ver el pedido');
    await page.getByText('#0001201', { exact: true }).waitFor();
    // The confirmation appeared in the second tab; the first has moved on to the order's details.
    return other;
  },
  'two windows wait for the bank, and both tries are confirmed': async (
    page,
    { pay, otherCard },
  ) => {
    const other = await otherTab();
    await press(other, 'Pagar');
    await fillCheckout(other);
    const windows = [page, other];
    const authorise = (tab: Page) =>
      tab.frameLocator('iframe').getByRole('button', { name: 'Autorizar' });
    // Neither try is authorised inside this loop. Waiting for the button in the bank's frame makes
    // sure that both are pending together before the first is confirmed.
    for (const tab of windows) {
      await press(tab, 'Ver más opciones de pago');
      await enterCard(tab, CHALLENGED, otherCard);
      await pay(tab);
      await authorise(tab).waitFor();
    }
    await authorise(page).click();
    await page.getByText('¡Pedido confirmado!').waitFor();
    // The bank confirms this try too, but the order has been paid by then, so the tab must say so
    // instead of confirming again.
    await authorise(other).click();
    await other.getByText('Este pedido ya está pagado').waitFor();
    return page;
  },
  'dishes are taken out in another tab': async (page, { pay }) => {
    const other = await otherTab();
    const dish = other.getByRole('group', { name: 'Alitas barbacoa', exact: true });
    await dish.getByRole('button', { name: 'Eliminar producto' }).click();
    // The dish has to be gone before the first tab pays, or that tab's basket would not be out of
    // date yet.
    await dish.waitFor({ state: 'detached' });
    await pay(page);
    await page.getByText('Tu pedido no llega al mínimo').waitFor();
    await press(page, 'Volver al carrito');
    assert.ok(await page.getByRole('button', { name: 'Pagar', exact: true }).isDisabled());
    await press(page, 'Seguir pidiendo');
    // Puts back the dish that was taken out, which lifts the order over the minimum and makes
    // paying possible again.
    await order(page, 'Alitas barbacoa');
    await press(page, 'Ver pedido');
    await press(page, 'Pagar');
    await fillCheckout(page);
    await pay(page);
    return page;
  },
});
