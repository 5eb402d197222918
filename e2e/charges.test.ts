import assert from 'node:assert/strict';
import { test } from 'node:test';

import { type Page } from 'playwright-core';

import { AT_ONCE, CHALLENGED } from './cardSteps';
import { orderFrom } from './orderSteps';
import {
  confirmOrder,
  fillBasket,
  fillCheckout,
  guestAtCheckout,
  openBillWith,
  payAll,
} from './paySteps';
import { appForJourneys, eventually, press } from './support';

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
    leave: 'Volver al inicio',
  },
  order: {
    owed: 1690,
    open: () => guestAtCheckout(app),
    pay: (page: Page) => confirmOrder(page, '16,90 €'),
    told: /¡Pedido confirmado!|¡Enhorabuena!/,
    leave: 'Volver',
  },
};
type Purchase = (typeof purchases)[keyof typeof purchases];

const down = (address: string) => app.phone().route(address, route => route.abort());
const up = (address: string) => app.phone().unroute(address);

/** The card is charged, and the phone never hears of it. */
const loseAnswers = () =>
  app.phone().route(CHARGE, async route => {
    await route.fetch();
    await route.abort();
  });
const isCharged = () => eventually(async () => assert.equal((await app.charged()).length, 1));
const unsure = async (page: Page) => {
  await page.getByText('No sabemos si has pagado').waitFor();
  await press(page, 'Entendido');
};

/** The app is closed on the question: whoever went back would soon see the payment on the bill. */
const comeBackLater = async (page: Page) => {
  await page.getByText('No sabemos si has pagado').waitFor();
  await page.close();
  await up(DETAILS);
  return app.open('/VELARI/HOME');
};

/** Each leads to where people are told that they have paid. */
const histories: Record<string, (page: Page, purchase: Purchase) => Promise<Page>> = {
  'the answer gets lost': async (page, { pay }) => {
    await loseAnswers();
    await pay(page);
    return page;
  },
  'nobody answers, and people come back later': async (page, { pay }) => {
    await loseAnswers();
    await down(DETAILS);
    await pay(page);
    return comeBackLater(page);
  },
  'nobody knows yet, and people pay again': async (page, { pay }) => {
    await app.changeTicket('890', { lateReads: 4 });
    await loseAnswers();
    await app.phone().route(DETAILS, route => route.fulfill({ json: {} }));
    await pay(page);
    await unsure(page);
    await pay(page);
    return comeBackLater(page);
  },
  'the app closes, and somebody signs in': async (page, { pay }) => {
    await loseAnswers();
    await pay(page);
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
    await page.waitForTimeout(2000);
    assert.deepEqual(await app.charged(), []);
    await pay(page);
    return page;
  },
};

for (const [kind, purchase] of Object.entries(purchases))
  for (const [history, happen] of Object.entries(histories))
    test(`one ${kind}, one charge: ${history}`, async () => {
      const page = await happen(await purchase.open(), purchase);
      const told = page.getByText(purchase.told);
      await told.waitFor();
      assert.deepEqual(await app.charged(), [purchase.owed]);

      // It is news only once.
      await press(page, 'Entendido');
      await press(page, purchase.leave);
      await page.waitForURL('**/HOME');
      await page.goForward();
      await page.waitForTimeout(1000);
      assert.equal(await told.count(), 0);
    });

test('a bill that is known to be paid is not paid again, though it does not show it', async () => {
  await app.changeTicket('890', { lateReads: 100 });
  const page = await openBillWith(app, AT_ONCE);
  await payAll(page, '38,00 €');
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
    await route.fulfill({ json: { data: { ...data, TotalPendientePago: null, Socios: null } } });
  });
  await payAll(page, '38,00 €');
  await page.getByText('Ha ocurrido un error').waitFor();
  await press(page, 'Entendido');
  assert.deepEqual(await app.charged(), []);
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
  await up(CHARGE);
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
