/*
 * Interrupts the payment of an order at different points and then pays it to the end: after a
 * refused card, after a card request that got lost, after a walk through other screens, and after
 * the app was opened anew. Each story gets an open page and the purchase, and returns the page
 * where the last payment was made. Network behaviour is set up on the phone or the service before
 * the step that it should disturb, so the order of the calls matters.
 */
import assert from 'node:assert/strict';

import { CHALLENGED, enterCard } from './cardSteps';
import { app, chargedOnce, type Histories, refuseCard, steer } from './chargeSteps';
import { fillCheckout } from './paySteps';
import { field, openSheet, press } from './support';

/** What the service may say of a basket that has become an order, in place of the order. */
const refusals = [400, 404, 409].map((usedBasketStatus): [string, Histories[string]] => [
  `a card is refused, and the service answers ${usedBasketStatus} for the used-up basket`,
  async (page, purchase) => {
    // Set before the card is refused, so that it already holds when the second payment meets the
    // used-up basket.
    await steer('settings', { usedBasketStatus });
    await refuseCard(page, purchase);
    await purchase.pay(page);
    return page;
  },
]);

// The refusals become three stories, one for each status, beside those written out here.
chargedOnce(['order'], {
  ...Object.fromEntries(refusals),
  'a card reaches the service late': async (page, { pay }) => {
    // Shared by the two routes below: the first puts the real sending in here, the second calls
    // it.
    let arrive = async () => {};
    await app.phone().route(
      '**/payment/instrument',
      async route => {
        const request = route.request();
        const given = { headers: await request.allHeaders(), data: request.postData() ?? '' };
        // Requests from the context's own client do not pass through its routes, so this copy goes
        // straight to the service. The headers and body were read beforehand, while the page's
        // request was still at hand.
        arrive = async () => void (await app.phone().request.post(request.url(), given));
        // The page sees a network error, while the copy kept above can still arrive later.
        await route.abort();
      },
      { times: 1 },
    );
    await pay(page);
    await press(page, 'Entendido');
    await app.phone().route(
      '**/commerce/KR/order',
      async route => {
        // Awaited before the order goes on, so the card of the first try reaches the service just
        // ahead of the second try's order.
        await arrive();
        await route.continue();
      },
      { times: 1 },
    );
    await pay(page);
    return page;
  },
  'a card is refused, a link leads away, and the cart is opened from the home': async (
    _,
    purchase,
  ) => {
    // The page that was handed in is left unused: the legal text with the link has to be in place
    // before the app loads on the new phone.
    await app.takeNewPhone();
    const link = '<p><a href="velari://VELARI/RESTAURANTS">Restaurantes</a></p>';
    const body = [{ title: 'Compra', summary: link, body: link }];
    await app.answer({ method: 'GET', path: '/cms/statics/tycecommerce', body, times: 9 });
    const page = await purchase.open();
    await refuseCard(page, purchase);
    await page.getByRole('link', { name: /Condiciones de Compra/ }).click();
    // Clicking fails in Playwright when several elements match, so hidden matches are filtered
    // out.
    await page.getByRole('link', { name: 'Restaurantes' }).filter({ visible: true }).click();
    await page.waitForURL('**/RESTAURANTS');
    await page.getByRole('tab', { name: 'Inicio' }).click();
    await page.waitForURL('**/HOME');
    await openSheet(page, 'Pedidos y reservas');
    await page.getByRole('dialog').getByRole('button', { name: 'A recoger' }).click();
    await page.getByText('Tu pedido ya no puede ser modificado').waitFor();
    await press(page, 'Entendido');
    await fillCheckout(page);
    await purchase.pay(page);
    return page;
  },
  'the app closes on the page of the bank': async (page, { pay, otherCard }) => {
    await field(page, 'Comentarios (opcional)').fill('Sin gluten');
    await press(page, 'Ver más opciones de pago');
    await enterCard(page, CHALLENGED, otherCard);
    await pay(page);
    await page.frameLocator('iframe').getByRole('button', { name: 'Autorizar' }).waitFor();
    // The bank's frame is left unanswered, so the first try is neither authorised nor refused when
    // the app opens again.
    const again = await app.open('/VELARI/HOME');
    await press(again, 'Ver carrito');
    await again.getByText('Tu pedido ya no puede ser modificado').waitFor();
    await press(again, 'Entendido');
    await fillCheckout(again);
    // Nothing in this story types the comment a second time, so it must have been kept from the
    // first visit.
    assert.equal(await field(again, 'Comentarios (opcional)').inputValue(), 'Sin gluten');
    await pay(again);
    await again.waitForURL('**/FINAL_SUMMARY*');
    await again.getByText('Sin gluten').filter({ visible: true }).waitFor();
    return again;
  },
});
