/*
 * Checks that a bill or an order is charged once, whatever befalls its payment: lost answers,
 * refused cards, second tabs or an app that closes midway. `purchases` tells how either kind is
 * opened, paid and left, and a history takes the opened page and returns the one where success
 * must be told. A loop pairs the two into tests, and the tests after it cover single cases. Routes
 * on the phone break the network until they are taken off, while `app.answer`, `app.changeTicket`
 * and `steer` change the back end, so their place among the steps decides which try meets them.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { type Page, type Route } from 'playwright-core';

import { AT_ONCE, CHALLENGED, enterCard, REFUSED } from './cardSteps';
import { order, orderFrom } from './orderSteps';
import {
  confirmOrder,
  fillBasket,
  fillCheckout,
  memberAtCheckout,
  guestAtCheckout,
  openBillWith,
  payAll,
} from './paySteps';
import { appForJourneys, eventually, openSheet, press } from './support';

const app = appForJourneys();

const CHARGE = '**/payments/preauth';
const BILL = '**/pos-tickets/**';
const DETAILS = '**/loyaltypayment/details/*';

/** What a guest pays, and how they are told that they did. */
const purchases = {
  bill: {
    owed: 3800,
    open: () => openBillWith(app, AT_ONCE),
    pay: (page: Page) => payAll(page, '38,00 €'),
    told: '¡Pago confirmado!',
    // A second try at the bill ends in the same question whether it was paid, so the way to the
    // good news leads through a fresh start of the app. An order is told of at once, on the same
    // page.
    payAgain: async (page: Page) => {
      await payAll(page, '38,00 €');
      return comeBackLater(page);
    },
    otherCard: 'Reemplazar tarjeta',
    // Returns the page to go on with, which for a bill is a new one. Callers must use that and not
    // the page they passed in.
    giveUp: async (page: Page) => {
      await page.close();
      return app.open('/VELARI/HOME');
    },
    leave: 'Volver al inicio',
  },
  order: {
    owed: 1690,
    open: () => guestAtCheckout(app),
    pay: (page: Page) => confirmOrder(page, '16,90 €'),
    told: /¡Pedido confirmado!|¡Enhorabuena!/,
    /** The commerce service knows of the payment. */
    payAgain: async (page: Page) => {
      await confirmOrder(page, '16,90 €');
      return page;
    },
    otherCard: 'Cambiar método de pago',
    giveUp: async (page: Page) => {
      await press(page, 'Entendido');
      await press(page, 'Cancelar pedido');
      await press(page, 'Si, cancelar');
      await page.waitForURL('**/HOME');
      return page;
    },
    leave: 'Volver',
  },
};
type Purchase = (typeof purchases)[keyof typeof purchases];

const down = (address: string) => app.phone().route(address, route => route.abort());
/**
 * Takes off what was routed for exactly this pattern, whether by `down`, by `loseAnswers` or by a
 * test itself.
 */
const up = (address: string) => app.phone().unroute(address);

/** The card is charged, and the phone never hears of it. */
const loseAnswers = () =>
  app.phone().route(CHARGE, async route => {
    // Fetching before aborting is what makes the charge real. The other way round, the card would
    // never be charged.
    await route.fetch();
    await route.abort();
  });
/**
 * Polls the back end, because with the answer lost nothing on the page shows when the charge has
 * gone through.
 */
const isCharged = () => eventually(async () => assert.equal((await app.charged()).length, 1));
const unsure = async (page: Page) => {
  await page.getByText('No sabemos si has pagado').waitFor();
  await press(page, 'Entendido');
};

/** The app is closed on the question: whoever went back would soon see the payment on the bill. */
const comeBackLater = async (page: Page) => {
  await page.getByText('No sabemos si has pagado').waitFor();
  await page.close();
  // Comes after the page has closed, so that it can't learn of the payment, and before the app
  // opens again, so that the new page can.
  await up(DETAILS);
  return app.open('/VELARI/HOME');
};

/** The first try is held up on its way, the bank refuses the second one, and people give it up. */
async function payTwice(
  page: Page,
  { pay, otherCard, giveUp }: Purchase,
  { isFirstInTime = false },
) {
  // Does nothing until a request is held. `hold` then replaces it with a call that sends the same
  // headers and body from the phone itself, not from a page, so it still works once the page is
  // closed.
  let letThrough = async () => {};
  const hold = async (route: Route) => {
    const request = route.request();
    const given = { headers: await request.allHeaders(), data: request.postData() ?? '' };
    letThrough = async () => void (await app.phone().request.post(request.url(), given));
    await route.abort();
  };
  // Holds the first charge alone; the one with the second card must get through to the bank.
  await app.phone().route(CHARGE, hold, { times: 1 });
  await pay(page);
  await unsure(page);
  await press(page, 'Ver más opciones de pago');
  // This card brings up the bank's own page in a frame, which keeps the second try open until a
  // button is pressed.
  await enterCard(page, CHALLENGED, otherCard);
  await pay(page);
  const refuse = page.frameLocator('iframe').getByRole('button', { name: 'Rechazar' });
  await refuse.waitFor();
  // The held try arrives either here, while the bank still waits for the second one, or below,
  // after people have given the purchase up. In both cases one charge must be the outcome: [3800]
  // for the bill, [1690] for the order.
  if (isFirstInTime) await letThrough();
  await refuse.click();
  await page.getByRole('button', { name: 'Entendido' }).waitFor();
  const home = await giveUp(page);
  if (!isFirstInTime) await letThrough();
  return home;
}

/** Each leads to where people are told that they have paid. */
const histories: Record<string, (page: Page, purchase: Purchase) => Promise<Page>> = {
  'the answer gets lost': async (page, { pay }) => {
    await loseAnswers();
    await pay(page);
    return page;
  },
  'nobody answers, and people come back later': async (page, { pay }) => {
    await loseAnswers();
    // With the details out of reach as well, the app can't find out by asking and has to leave the
    // question open.
    await down(DETAILS);
    await pay(page);
    return comeBackLater(page);
  },
  'the back office does not know yet, and people pay again': async (page, { pay, payAgain }) => {
    // The ticket doesn't show the payment at first, and the details below answer with an empty
    // object instead of an error. The app therefore hears nothing that settles the question, and
    // people are free to pay again.
    await app.changeTicket('890', { lateReads: 4 });
    await loseAnswers();
    await app.phone().route(DETAILS, route => route.fulfill({ json: {} }));
    await pay(page);
    await unsure(page);
    return payAgain(page);
  },
  'a try gets through after the bank has refused a later one': (page, purchase) =>
    payTwice(page, purchase, { isFirstInTime: false }),
  'a try gets through before the bank refuses a later one': (page, purchase) =>
    payTwice(page, purchase, { isFirstInTime: true }),
  'settings are written by hand': async (_, { open, pay }) => {
    // The page that was already opened is ignored: the settings must be in place before the app
    // starts, so this takes a new phone and calls `open` itself.
    await app.takeNewPhone();
    // The configuration is a JSON text inside the JSON answer. A word stands where a delay is
    // read, and the payment must still be told of and charged once.
    const payment_config = JSON.stringify({
      checkStatusScheduledMs: 'pronto',
      checkTransactionTypes: '3,6',
    });
    await app
      .phone()
      .route('**/remote-config', route => route.fulfill({ json: { payment_config } }));
    await app
      .phone()
      .route('**/parametros', route =>
        route.fulfill({ json: [{ variable: 'ta_waiting', valor: '20-30 min' }] }),
      );
    const page = await open();
    await pay(page);
    return page;
  },
  'the app closes, and somebody signs in': async (page, { pay }) => {
    await loseAnswers();
    await pay(page);
    // The app is opened anew only after the charge has arrived; otherwise the request might be cut
    // off and there would be nothing to tell the member of.
    await isCharged();
    await app.rememberMember('ana@example.com', 'Kiro');
    return app.open('/VELARI/HOME');
  },
  'a refused charge is opened again by the forward key': async (page, { pay }) => {
    await app.answer({
      method: 'POST',
      path: '/paycomet/payments/preauth',
      body: { errorCode: 9 },
    });
    await pay(page);
    await page.getByText('Código de error: 9').waitFor();
    await press(page, 'Entendido');
    await page.goForward();
    // That nothing happens can't be waited for. The pause gives a charge that is wrongly repeated
    // time to show up before the list is read.
    await page.waitForTimeout(2000);
    assert.deepEqual(await app.charged(), []);
    await pay(page);
    return page;
  },
};

/** The basket that a guest left, in another tab. */
async function otherTab() {
  // Tabs of one phone share its storage, which is how the second one comes upon the same basket.
  const page = await app.phone().newPage();
  await page.goto(`${app.url()}/VELARI/HOME`);
  await openSheet(page, 'Pedidos y reservas');
  await page.getByRole('dialog').getByRole('button', { name: 'A recoger' }).click();
  await page.waitForURL('**/SHOPPING_CART');
  return page;
}

/** Changes what the back end does from now on. */
async function steer(path: string, body: object) {
  const given = { data: body };
  // Fails at once when the change isn't accepted, rather than later in a journey that ran under
  // the wrong conditions.
  assert.ok((await app.phone().request.patch(`${app.url()}/control/${path}`, given)).ok());
}

const refuseCard = async (page: Page, { pay }: Purchase) => {
  // Prepared before paying, so the charge itself is refused and nothing is taken. The page is left
  // with the message dismissed, ready for another `pay`.
  await app.answer({ method: 'POST', path: '/paycomet/payments/preauth', body: { errorCode: 9 } });
  await pay(page);
  await page.getByText('Código de error: 9').waitFor();
  await press(page, 'Entendido');
};

/** What the service may say of a basket that has become an order, in place of the order. */
const refusals = [400, 404, 409].map((usedBasketStatus): [string, (typeof histories)[string]] => [
  `a card is refused, and the service answers ${usedBasketStatus} for the used-up basket`,
  async (page, purchase) => {
    // Must be set before the refusal: the first payment already turns the basket into an order,
    // and the second one then meets this status. There is one such history for each of 400, 404
    // and 409.
    await steer('settings', { usedBasketStatus });
    await refuseCard(page, purchase);
    await purchase.pay(page);
    return page;
  },
]);

/** What can only happen to a basket, or to the order that it becomes. */
const historiesOfOrders: typeof histories = {
  ...Object.fromEntries(refusals),
  'a card reaches the service late': async (page, { pay }) => {
    // Empty until the route below holds the request with the card. Its headers and body are kept,
    // so that it can be sent later just as it was.
    let arrive = async () => {};
    await app.phone().route(
      '**/payment/instrument',
      async route => {
        const request = route.request();
        const given = { headers: await request.allHeaders(), data: request.postData() ?? '' };
        arrive = async () => void (await app.phone().request.post(request.url(), given));
        await route.abort();
      },
      { times: 1 },
    );
    await pay(page);
    await press(page, 'Entendido');
    await app.phone().route(
      '**/commerce/KR/order',
      async route => {
        // The late card is delivered before the order request goes on, and awaited, so that the
        // service gets the two in a fixed order.
        await arrive();
        await route.continue();
      },
      { times: 1 },
    );
    await pay(page);
    return page;
  },
  'it was made in another tab, which has closed': async (page, purchase) => {
    // The other tab turns the shared basket into an order and has its card refused. The first
    // page, which saw none of this, must then pay for that same order.
    const other = await otherTab();
    await press(other, 'Pagar');
    await fillCheckout(other);
    await refuseCard(other, purchase);
    await other.close();
    await purchase.pay(page);
    return page;
  },
  'a card is refused, a link leads away, and the cart is opened from the home': async (
    _,
    purchase,
  ) => {
    // A new phone again, since the terms with the link have to be prepared before the checkout
    // opens.
    await app.takeNewPhone();
    const link = '<p><a href="velari://VELARI/RESTAURANTS">Restaurantes</a></p>';
    const body = [{ title: 'Compra', summary: link, body: link }];
    await app.answer({ method: 'GET', path: '/cms/statics/tycecommerce', body, times: 9 });
    const page = await purchase.open();
    await refuseCard(page, purchase);
    await page.getByRole('link', { name: /Condiciones de Compra/ }).click();
    await page.getByRole('link', { name: 'Restaurantes' }).filter({ visible: true }).click();
    await page.waitForURL('**/RESTAURANTS');
    await page.getByRole('tab', { name: 'Inicio' }).click();
    await page.waitForURL('**/HOME');
    await openSheet(page, 'Pedidos y reservas');
    await page.getByRole('dialog').getByRole('button', { name: 'A recoger' }).click();
    // After the refused card the basket already belongs to an order, so the cart can't be edited.
    // Dismissing the message leads on to paying for it.
    await page.getByText('Tu pedido ya no puede ser modificado').waitFor();
    await press(page, 'Entendido');
    await fillCheckout(page);
    await purchase.pay(page);
    return page;
  },
  'the app closes on the page of the bank': async (page, { pay, otherCard }) => {
    await press(page, 'Ver más opciones de pago');
    await enterCard(page, CHALLENGED, otherCard);
    await pay(page);
    await page.frameLocator('iframe').getByRole('button', { name: 'Autorizar' }).waitFor();
    // The bank's page is left without an answer, so the first try is neither paid nor refused. The
    // charge that counts comes from the second one.
    const again = await app.open('/VELARI/HOME');
    await press(again, 'Ver carrito');
    await again.getByText('Tu pedido ya no puede ser modificado').waitFor();
    await press(again, 'Entendido');
    await fillCheckout(again);
    await pay(again);
    return again;
  },
  'it could not be made, and was made and paid in another tab': async (page, { pay }) => {
    // The order fails on this page, while its basket stays usable in the other tab, where it is
    // made and paid.
    await app.answer({ method: 'POST', path: '/commerce/KR/order', status: 500 });
    await pay(page);
    await press(page, 'Entendido');
    const other = await otherTab();
    await press(other, 'Pagar');
    await fillCheckout(other);
    await pay(other);
    await other.getByText('¡Pedido confirmado!').waitFor();

    await pay(page);
    await page.getByText('Este pedido ya está pagado').waitFor();
    await press(page, 'Ver el pedido');
    await page.getByText('#0001201', { exact: true }).waitFor();
    // Success is told in the tab that paid. The first page has learnt instead that the order is
    // paid and shows it.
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
    // Both tabs must have reached the bank before either is confirmed, or the second would hear of
    // the payment before it tried. The first confirmation wins, and the other tab is told that the
    // order is paid already.
    for (const tab of windows) {
      await press(tab, 'Ver más opciones de pago');
      await enterCard(tab, CHALLENGED, otherCard);
      await pay(tab);
      await authorise(tab).waitFor();
    }
    await authorise(page).click();
    await page.getByText('¡Pedido confirmado!').waitFor();
    await authorise(other).click();
    await other.getByText('Este pedido ya está pagado').waitFor();
    return page;
  },
  'dishes are taken out in another tab': async (page, { pay }) => {
    const other = await otherTab();
    const dish = other.getByRole('group', { name: 'Alitas barbacoa', exact: true });
    await dish.getByRole('button', { name: 'Eliminar producto' }).click();
    await dish.waitFor({ state: 'detached' });
    // This page still shows the full basket, so paying is what brings out that the order has
    // fallen below the minimum.
    await pay(page);
    await page.getByText('Tu pedido no llega al mínimo').waitFor();
    await press(page, 'Volver al carrito');
    assert.ok(await page.getByRole('button', { name: 'Pagar', exact: true }).isDisabled());
    await press(page, 'Seguir pidiendo');
    // Ordering the dish again restores the total of 16,90 € that `pay` looks for and the charge of
    // 1690 that is checked at the end.
    await order(page, 'Alitas barbacoa');
    await press(page, 'Ver pedido');
    await press(page, 'Pagar');
    await fillCheckout(page);
    await pay(page);
    return page;
  },
};

// Spreading `false` adds nothing, so a bill runs the 8 shared histories and an order those and its
// own 10, which makes 26 tests.
for (const [kind, purchase] of Object.entries(purchases))
  for (const [history, happen] of Object.entries({
    ...histories,
    ...(kind === 'order' && historiesOfOrders),
  }))
    test(`one ${kind}, one charge: ${history}`, async () => {
      // Later steps use the page that the history returns, as the opened one may have been closed
      // or left behind.
      const page = await happen(await purchase.open(), purchase);
      const told = page.getByText(purchase.told);
      await told.waitFor();
      // Amounts are in cents: 38,00 € is 3800. Comparing the whole list catches a second charge as
      // well as a missing one.
      assert.deepEqual(await app.charged(), [purchase.owed]);

      // It is news only once.
      await press(page, 'Entendido');
      await press(page, purchase.leave);
      await page.waitForURL('**/HOME');
      // Forward leads back towards the page of the payment, which must not announce it again.
      // `count` answers at once, hence the pause before it.
      await page.goForward();
      await page.waitForTimeout(1000);
      assert.equal(await told.count(), 0);
    });

test('a bill that is known to be paid is not paid again, though it does not show it', async () => {
  // Keeps the payment off the ticket for the whole test, so the app has to go by what it knows
  // itself.
  await app.changeTicket('890', { lateReads: 100 });
  const page = await openBillWith(app, AT_ONCE);
  await payAll(page, '38,00 €');
  // The bill is opened again from the home after each of two visits, and the check after the loop
  // is the third time that it must say so.
  for (let visit = 0; visit < 2; visit++) {
    await page.getByText('Ya has pagado').waitFor();
    await press(page, 'Entendido');
    await page.waitForURL('**/HOME');
    await page.getByText('Revisa el detalle de tu cuenta').click();
  }
  await page.getByText('Ya has pagado').waitFor();
  assert.deepEqual(await app.charged(), [3800]);
});

test('a bill whose amounts can’t be read is not closed, and is paid once it can', async () => {
  const page = await openBillWith(app, AT_ONCE);
  await app.phone().route(BILL, async route => {
    const answer = await route.fetch();
    const { data } = (await answer.json()) as { data: object };
    // The rest of the ticket stays as the back end sent it; just the open amount and the members'
    // part become null. A null must not pass for zero, which would make the bill look settled.
    await route.fulfill({ json: { data: { ...data, TotalPendientePago: null, Socios: null } } });
  });
  await payAll(page, '38,00 €');
  await page.getByText('Ha ocurrido un error').waitFor();
  await press(page, 'Entendido');
  assert.deepEqual(await app.charged(), []);
  // With the true amounts back, the same page must be able to pay without being opened again.
  await up(BILL);
  await payAll(page, '38,00 €');
  await page.getByText('¡Pago confirmado!').waitFor();
  assert.deepEqual(await app.charged(), [3800]);
});

test('a bill that somebody else has paid meanwhile says that too much was paid', async () => {
  const page = await openBillWith(app, CHALLENGED);
  await payAll(page, '38,00 €');
  const authorise = page.frameLocator('iframe').getByRole('button', { name: 'Autorizar' });
  await authorise.waitFor();
  // Has to fall between the bank's page appearing and its confirmation: earlier, the app could
  // notice before paying; later, nothing would be overpaid. The other payment covers the full 38
  // €, so the whole of this one is too much.
  await app.changeTicket('890', { FormasPago: [{ Importe: 38, Referencia: '4242#X#TPV' }] });
  await authorise.click();
  await press(page, 'Entendido');
  await page.getByText('Pagado de más:').waitFor();
  await page.getByText(/El restaurante devolverá la diferencia/).waitFor();
});

test('two orders at once: people hear of the first before they pay the second', async () => {
  const { open, pay, told } = purchases.order;
  const first = await open();
  await loseAnswers();
  await pay(first);
  await isCharged();
  // Charges work again from here on, so it is the app and not the network that must stop the
  // second payment.
  await up(CHARGE);
  // Keeps the app from hearing of the first order while the second basket is filled. The details
  // return before the checkout, where the first order has to come up.
  await down(DETAILS);
  const page = await orderFrom(app, 'Kiro Centro');
  await fillBasket(page);
  await press(page, 'Pagar');
  await up(DETAILS);
  await fillCheckout(page);
  await pay(page);
  await page.getByText('Ya has pagado otro pedido').waitFor();
  await press(page, 'Ver el pedido');
  await page.getByText(told).waitFor();
  assert.deepEqual(await app.charged(), [1690]);

  // The second basket is still there.
  await press(page, 'Entendido');
  await press(page, 'Volver');
  await page.getByRole('button', { name: 'Ver carrito' }).waitFor();
});

test('an order that gets dearer while it is made is recorded and charged as it is confirmed then', async () => {
  const { open, pay, told } = purchases.order;
  const page = await open();
  await app.phone().route(
    '**/commerce/KR/order',
    async route => {
      // The price rises while the order is on its way, after people have agreed to 16,90 €. The
      // app must stop and ask again at 17,90 € before it charges anything.
      await steer('dishes/302', { price: 10.2 });
      await route.continue();
    },
    { times: 1 },
  );
  await pay(page);
  await page.getByText('El total de tu pedido es ahora de 17,90 €').waitFor();
  await press(page, 'Entendido');
  assert.deepEqual(await app.charged(), []);
  await confirmOrder(page, '17,90 €');
  await page.getByText(told).waitFor();
  assert.deepEqual(await app.charged(), [1790]);
});

test('an order names the card that has paid it, not one that was refused', async () => {
  const { open, pay, told, otherCard } = purchases.order;
  const page = await open();
  await press(page, 'Ver más opciones de pago');
  // Leaves a refused card behind on the order, so that the one named at the end can be told apart
  // from it by its last digits, 4444.
  await enterCard(page, REFUSED, otherCard);
  await pay(page);
  await press(page, 'Entendido');
  await enterCard(page, AT_ONCE, otherCard);
  await pay(page);
  await page.getByText(told).waitFor();
  await press(page, 'Entendido');
  await page.getByText('MASTER CARD ****4444', { exact: true }).waitFor();
});

test('an order that a promotion covers whole says what people can do', async () => {
  const page = await memberAtCheckout(app, 'MASTERCARD');
  await page.goBack();
  // A discount line of -16.9 against a total of 16,90 € leaves exactly zero, and with nothing to
  // pay the button must be disabled.
  const discount = { IdArticulo: '400', Unidades: 1, Precio: -16.9 };
  await app.answer({
    method: 'POST',
    path: '/pos/api/v1/payment/pedido/validar/cupon',
    body: { Pedido: { PedidoDetalle: [discount] } },
  });
  await press(page, /^Aplicar promoción/);
  await page.getByRole('radio').first().click();
  await press(page, 'Aplicar promoción');
  await page.getByText('No queda nada por pagar').waitFor();
  assert.ok(await page.getByRole('button', { name: 'Pagar', exact: true }).isDisabled());
  // Without the promotion the full 16,90 € is due again, which the final charge of 1690 confirms.
  await press(page, 'Eliminar promoción');
  await press(page, 'Sí, eliminar');
  await press(page, 'Pagar');
  await press(page, 'Ver más opciones de pago');
  await page.getByRole('radio', { name: 'MASTERCARD' }).click();
  await confirmOrder(page, '16,90 €');
  await page.getByText('¡Enhorabuena!').waitFor();
  assert.deepEqual(await app.charged(), [1690]);
});

test('an order that the app closed on before its charge is offered again', async () => {
  const page = await purchases.order.open();
  // The failure repeats up to nine times, so that a retry by the app would meet it as well. It
  // strikes before the card is charged, which is why the list is still empty at the end.
  await app.answer({ method: 'POST', path: '/loyalty/orderTicket', status: 500, times: 9 });
  await confirmOrder(page, '16,90 €');
  await page.getByText('Ha habido un error').waitFor();
  const again = await app.open('/VELARI/HOME');
  await again.getByText('Tu pedido no se ha pagado').waitFor();
  await press(again, 'Sí, recuperar');
  await openSheet(again, 'Pedidos y reservas');
  await again.getByRole('dialog').getByRole('button', { name: 'A recoger' }).click();
  // Both products and the old total must be back, not just an empty cart under the right
  // restaurant.
  await again.getByRole('heading', { name: 'Mis productos (2)' }).waitFor();
  await again.getByText('16,90 €', { exact: true }).filter({ visible: true }).waitFor();
  assert.deepEqual(await app.charged(), []);
});
