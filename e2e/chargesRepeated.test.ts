/*
 * Puts two tries for one purchase in conflict, for bills and for orders, and returns the page
 * where people end up. The first charge is caught and kept, a second is refused at the bank, and
 * the first is then delivered before or after that refusal. A last story goes forward in the
 * browser to a refused charge.
 */
import assert from 'node:assert/strict';

import { type Page, type Route } from 'playwright-core';

import { CHALLENGED, enterCard } from './cardSteps';
import { app, CHARGE, chargedOnce, type Purchase, refuseCard, unsure } from './chargeSteps';
import { press } from './support';

/** The first try is held up on its way, the bank refuses the second one, and people give it up. */
async function payTwice(
  page: Page,
  { pay, otherCard, giveUp }: Purchase,
  { isFirstInTime = false },
) {
  // Does nothing until the route has caught a charge and stored its sending here.
  let letThrough = async () => {};
  const hold = async (route: Route) => {
    const request = route.request();
    const given = { headers: await request.allHeaders(), data: request.postData() ?? '' };
    letThrough = async () => void (await app.phone().request.post(request.url(), given));
    await route.abort();
  };
  // Limited to one request, so the second try reaches the bank; otherwise it would be aborted too
  // and would replace the stored first one.
  await app.phone().route(CHARGE, hold, { times: 1 });
  await pay(page);
  await unsure(page);
  await press(page, 'Ver más opciones de pago');
  await enterCard(page, CHALLENGED, otherCard);
  await pay(page);
  const refuse = page.frameLocator('iframe').getByRole('button', { name: 'Rechazar' });
  await refuse.waitFor();
  // The refusal is still open here, so the first charge arrives ahead of it. The other order waits
  // until people have given up.
  if (isFirstInTime) await letThrough();
  await refuse.click();
  await page.getByRole('button', { name: 'Entendido' }).waitFor();
  const home = await giveUp(page);
  if (!isFirstInTime) await letThrough();
  return home;
}

chargedOnce(['bill', 'order'], {
  'a try gets through after the bank has refused a later one': (page, purchase) =>
    payTwice(page, purchase, { isFirstInTime: false }),
  'a try gets through before the bank refuses a later one': (page, purchase) =>
    payTwice(page, purchase, { isFirstInTime: true }),
  'a refused charge is opened again by the forward key': async (page, purchase) => {
    await refuseCard(page, purchase);
    await page.goForward();
    // Leaves time for a charge to start by itself; checking at once could pass before it was sent.
    await page.waitForTimeout(2000);
    assert.deepEqual(await app.charged(), []);
    await purchase.pay(page);
    return page;
  },
});
