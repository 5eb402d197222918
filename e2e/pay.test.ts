/*
 * Pays the bill of a restaurant table in a browser, as a guest, a member or three people who
 * share. The steps open the bill and enter a card; the tests then compare two sides, the charges
 * that were requested and the payments that the ticket holds. Both are in cents, so 38,00 € is
 * 3800. Where a charge is refused the two sides differ, and where the phone or the app drops out
 * they have to agree in the end without a second charge.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { type Page } from 'playwright-core';

import { AT_ONCE, CHALLENGED, enterCard, REFUSED } from './cardSteps';
import { confirm, openBill, openBillWith, payAll } from './paySteps';
import { appForJourneys, eventually, press } from './support';

const app = appForJourneys();

const CHARGES = '/paycomet/payments/preauth';

/**
 * Takes in every charge request, whatever its answer, so a refused card counts here too. The
 * amount arrives as a string and is made a number.
 */
const charged = async () =>
  (await app.sent('POST', CHARGES)).map(({ body }) =>
    Number((body as { payment: { amount: string } }).payment.amount),
  );

/** In cents, as the app last read the ticket. */
async function paidOnTicket() {
  // Repeats the app's latest ticket request from the test itself, with the same body and
  // authorization, so it works whatever page the phone is on. The app must have read a ticket
  // before; otherwise there is nothing to take apart and this throws.
  const { path, body, headers } = (await app.sent('POST', '/pos-tickets/')).at(-1)!;
  const answer = await fetch(app.url() + path, {
    method: 'POST',
    headers: { 'content-type': 'application/json', authorization: headers.authorization! },
    body: JSON.stringify(body),
  });
  const { data } = (await answer.json()) as { data: { FormasPago: { Importe: number }[] } };
  // Importe is in euros. Each one is rounded by itself, since a product like 1.1 * 100 comes out
  // as 110.00000000000001. A ticket without payments gives 0.
  return data.FormasPago.reduce((sum, { Importe }) => sum + Math.round(Importe * 100), 0);
}

test('a guest pays the whole bill with a new card and gets the receipt', async () => {
  const page = await openBillWith(app, CHALLENGED);
  await payAll(page, '38,00 €');
  await page.frameLocator('iframe').getByRole('button', { name: 'Autorizar' }).click();
  await press(page, 'Entendido');
  await page.getByText('Tu pago en Kiro Centro se ha realizado con éxito.').waitFor();
  assert.deepEqual(await charged(), [3800]);
  assert.equal(await paidOnTicket(), 3800);

  // There is no way back to a bill that is paid.
  await page.goBack();
  await press(page, 'Descargar ticket');
  // The request follows the press a little later. Until then the list is empty, and the optional
  // chaining turns that into a failed check that is tried again.
  await eventually(async () =>
    assert.equal((await app.sent('HEAD', '/tickets/1001/890.pdf'))[0]?.status, 200),
  );
});

test('a member takes off a promotion and pays with a saved card', async () => {
  await app.rememberMember('ana@example.com', 'Kiro');
  const page = await openBill(app);
  await page.getByRole('radio', { name: /^Postre gratis/ }).click();
  await press(page, 'Continuar');
  await press(page, 'Sí, Confirmar');
  // The bill is 38,00 € and the promotion takes 5,60 € off, which leaves 32,40 €.
  await press(page, 'Pago total 32,40 €');
  await press(page, 'Ver más opciones de pago');
  // The button has gone, and has left the focus to the card beside it.
  await page.getByRole('radio', { name: 'VISA' }).and(page.locator(':focus')).waitFor();
  await page.getByRole('radio', { name: 'MASTERCARD' }).filter({ visible: true }).click();
  await payAll(page, '32,40 €');
  await press(page, 'Entendido');
  await page.getByText('¡Felicidades! Este consumo te ha generado puntos en Velari').waitFor();
  await page.getByRole('img', { name: 'Paso 4 de 4' }).filter({ visible: true }).waitFor();
  assert.deepEqual(await charged(), [3240]);
  // The ticket's payments add up to the reduced amount; what the promotion took off isn't among
  // them.
  assert.equal(await paidOnTicket(), 3240);
});

test('three people share a bill, and nobody pays more than is left', async () => {
  const pages: Page[] = [];
  // Everyone opens the bill before anyone pays, so the second and third phones hold a bill that is
  // out of date once the first share is paid. The first person uses the phone that is already
  // there.
  for (const person of [1, 2, 3]) {
    if (person > 1) await app.takeNewPhone();
    pages.push(await openBillWith(app, AT_ONCE));
  }
  const payShare = async (page: Page) => {
    await press(page, 'Dividir cuenta');
    await press(page, 'Dividir el importe pendiente de pago');
    // One more makes three: 38,00 € / 3 is 12,666…, rounded up to 12,67 €.
    await press(page, 'Añadir uno');
    // Searched for within the dialog, because the bill has a button of the same name.
    await page.getByRole('dialog').getByRole('button', { name: 'Continuar' }).click();
    await press(page, 'Sí, pagar');
    await confirm(page, '12,67 €');
  };
  const [first, second, third] = pages as [Page, Page, Page];
  for (const page of [first, second]) {
    await payShare(page);
    await page.getByText('¡Pago confirmado!').waitFor();
  }
  // After two shares 38,00 − 2 × 12,67 = 12,66 € is left, a cent less than this share. The app has
  // to stop before charging and show the new rest.
  await payShare(third);
  await third.getByText('Ahora quedan 12,66 € por pagar.').waitFor();
  assert.deepEqual(await charged(), [1267, 1267]);
  await press(third, 'Entendido');
  await press(third, 'Pago total 12,66');
  await payAll(third, '12,66 €');
  await third.getByText('¡Pago confirmado!').waitFor();
  assert.deepEqual(await charged(), [1267, 1267, 1266]);
  assert.equal(await paidOnTicket(), 3800);
});

test('a refused card pays nothing, and another one does', async () => {
  const page = await openBillWith(app, REFUSED);
  await payAll(page, '38,00 €');
  await page.getByText('Código de error: 101').waitFor();
  // A charge was requested, but the ticket holds no payment.
  assert.equal(await paidOnTicket(), 0);
  await press(page, 'Entendido');
  await press(page, 'Ver más opciones de pago');
  // A card is already entered, so the button offers to replace it instead of adding one.
  await enterCard(page, AT_ONCE, 'Reemplazar tarjeta');
  await payAll(page, '38,00 €');
  await page.getByText('¡Pago confirmado!').waitFor();
  assert.deepEqual(await charged(), [3800, 3800]);
  assert.equal(await paidOnTicket(), 3800);
});

test('a phone that loses its connection after the charge finds the payment later', async () => {
  const page = await openBillWith(app, AT_ONCE);
  // Waits for the answer, not just the request: the charge is done when the connection goes, and
  // what is cut off is the app's finding out.
  const charge = page.waitForResponse(answer => answer.url().endsWith(CHARGES));
  await payAll(page, '38,00 €');
  await charge;
  await app.phone().setOffline(true);
  await page.getByText('Aún no podemos confirmar tu pago').waitFor();
  await app.phone().setOffline(false);
  // Checking again must read the payment and not repeat it; the single charge below proves that.
  await press(page, 'Comprobar de nuevo');
  await page.getByText('¡Pago confirmado!').waitFor();
  assert.deepEqual(await charged(), [3800]);
  assert.equal(await paidOnTicket(), 3800);
});

test('a bill that was charged as the app closed is not paid again', async () => {
  // The restaurant writes the payment down late.
  await app.changeTicket('890', { lateReads: 3 });
  const page = await openBillWith(app, AT_ONCE);
  // Waits for the request alone, so the app is opened again while the charge may still be under
  // way.
  const charge = page.waitForRequest(request => request.url().endsWith(CHARGES));
  await payAll(page, '38,00 €');
  await charge;
  // Opened at the home, not at the bill: the app has to remember by itself that a payment was
  // pending.
  const again = await app.open('/VELARI/HOME');
  await again.getByText('¡Pago confirmado!').waitFor();
  assert.deepEqual(await charged(), [3800]);
  assert.equal(await paidOnTicket(), 3800);
});
