import assert from 'node:assert/strict';
import { test } from 'node:test';

import { type Page } from 'playwright-core';

import { AT_ONCE } from './cardSteps';
import { confirmOrder, guestAtCheckout, openBillWith, payAll } from './paySteps';
import { appForJourneys, eventually, press } from './support';

/** Each file of journeys runs in a process of its own, and so has an app of its own. */
export const app = appForJourneys();

export const CHARGE = '**/payments/preauth';
export const DETAILS = '**/loyaltypayment/details/*';

/** What a guest pays, and how they are told that they did. */
export const purchases = {
  bill: {
    owed: 3800,
    open: () => openBillWith(app, AT_ONCE),
    pay: (page: Page) => payAll(page, '38,00 €'),
    told: '¡Pago confirmado!',
    payAgain: async (page: Page) => {
      await payAll(page, '38,00 €');
      return comeBackLater(page);
    },
    otherCard: 'Reemplazar tarjeta',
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
export type Purchase = (typeof purchases)[keyof typeof purchases];

export const down = (address: string) => app.phone().route(address, route => route.abort());
export const up = (address: string) => app.phone().unroute(address);

/** The card is charged, and the phone never hears of it. */
export const loseAnswers = () =>
  app.phone().route(CHARGE, async route => {
    await route.fetch();
    await route.abort();
  });
export const isCharged = () =>
  eventually(async () => assert.equal((await app.charged()).length, 1));
export const unsure = async (page: Page) => {
  await page.getByText('No sabemos si has pagado').waitFor();
  await press(page, 'Entendido');
};

/** The app is closed on the question: whoever went back would soon see the payment on the bill. */
export const comeBackLater = async (page: Page) => {
  await page.getByText('No sabemos si has pagado').waitFor();
  await page.close();
  await up(DETAILS);
  return app.open('/VELARI/HOME');
};

/** Changes what the back end does from now on. */
export async function steer(path: string, body: object) {
  const given = { data: body };
  assert.ok((await app.phone().request.patch(`${app.url()}/control/${path}`, given)).ok());
}

export const refuseCard = async (page: Page, { pay }: Purchase) => {
  await app.answer({ method: 'POST', path: '/paycomet/payments/preauth', body: { errorCode: 9 } });
  await pay(page);
  await page.getByText('Código de error: 9').waitFor();
  await press(page, 'Entendido');
};

/** Each leads to where people are told that they have paid. */
export type Histories = Record<string, (page: Page, purchase: Purchase) => Promise<Page>>;

/** A journey for each history of each kind of purchase. */
export function chargedOnce(kinds: (keyof typeof purchases)[], histories: Histories) {
  for (const kind of kinds)
    for (const [history, happen] of Object.entries(histories))
      test(`one ${kind}, one charge: ${history}`, async () => {
        const purchase = purchases[kind];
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
}
