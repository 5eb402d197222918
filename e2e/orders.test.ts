/*
 * Drives a browser through food orders, from basket to confirmation, and checks both what the
 * screen shows and what the back end was sent. The journeys share one app, whose canned answers
 * stand in for failures and slow replies; a rule is set before the step that should meet it.
 * Prepared checkouts come from the shared steps, while the delivery journey builds its own.
 * Charges are counted from the recorded requests, so the exact counts hold only if that record
 * starts empty for each test.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { day } from '../local-backend/days';
import { atLunchtime } from './orderSteps';
import { confirmOrder, fillBasket, guestAtCheckout, memberAtCheckout } from './paySteps';
import { appForJourneys, field, press } from './support';

const app = appForJourneys();

/**
 * Keeps the requests that were answered with 200, so an attempt that the back end turned down
 * doesn't count. The cast to Body checks nothing at run time.
 */
const bodies = async <Body>(path: string) =>
  (await app.sent('POST', path))
    .filter(({ status }) => status === 200)
    .map(({ body }) => body as Body);
/**
 * The amount is a string in cents: 16,90 € is '1690'. The filter looks at the HTTP status alone,
 * so a listed charge is one that was answered, whatever the bank says afterwards.
 */
const charges = async () =>
  (await bodies<{ payment: { amount: string; order: string } }>('/paycomet/payments/preauth')).map(
    ({ payment }) => payment,
  );

test('a guest takes food away at a time of their own, and pays with a new card', async () => {
  const page = await guestAtCheckout(app);
  await press(page, 'Modificar la hora de entrega');
  await press(page, '20:30');
  await press(page, 'Continuar');
  await press(page, 'Confirmar');
  await page.getByText('20:30 hr').waitFor();
  // The comment typed here has to come back word for word in the confirmed order below.
  await field(page, 'Comentarios (opcional)').fill('Sin salsa, por favor');
  const terms = page.getByRole('checkbox', { name: /^He leído y acepto/ });
  // The guest's steps have ticked this box already, so the first click takes the tick away and the
  // second puts it back. In between, paying has to be impossible.
  await terms.click();
  assert.ok(await page.getByRole('button', { name: 'Ir a pagar' }).isDisabled());
  await terms.click();
  await confirmOrder(page, '16,90 €');

  await page.getByText('¡Pedido confirmado!').waitFor();
  await press(page, 'Entendido');
  await page.getByText('Pedido en curso').filter({ visible: true }).first().waitFor();
  for (const shown of ['#0001201', '20:30 hr', 'Lola Flores', 'Sin salsa, por favor'])
    await page.getByText(shown, { exact: true }).waitFor();
  // Comparing the whole list proves two things at once: the amount, and that there was one charge.
  assert.deepEqual(
    (await charges()).map(({ amount }) => amount),
    ['1690'],
  );

  await press(page, 'Volver');
  await page.waitForURL('**/HOME');
});

test('a member has food delivered with a promotion', async () => {
  // The prepared checkouts are for food that is taken away, so this journey starts at the home and
  // picks delivery itself.
  await app.rememberMember('ana@example.com', 'Kiro');
  await atLunchtime(app);
  const begun = await app.open('/VELARI/HOME');
  await press(begun, 'A domicilio');
  await press(begun, 'Confirmar dirección');
  await begun.waitForURL('**/ORDER_SCREEN');
  await fillBasket(begun);
  await press(begun, /^Aplicar promoción/);
  await begun.getByRole('radio').first().click();
  await press(begun, 'Aplicar promoción');
  await begun.getByText('Tu promoción se ha aplicado').waitFor();

  // Opens the app anew with the basket half way: the dishes and the promotion have to be there
  // without being chosen again.
  const page = await app.open('/VELARI/HOME');
  // The home has read the coupons by then.
  await page.waitForLoadState('networkidle');
  await press(page, 'Ver carrito');
  await page.getByText('Promoción aplicada').waitFor();
  await press(page, 'Pagar');
  // The MASTERCARD lies behind this button, as in memberAtCheckout; the VISA can be picked without
  // it.
  await press(page, 'Ver más opciones de pago');
  await page.getByRole('radio', { name: /MASTERCARD/ }).click();
  // What is left to pay after the promotion: the receipt below shows 5,60 € taken off, so it was
  // 19,40 € before.
  await confirmOrder(page, '13,80 €');

  await page.getByText('¡Enhorabuena!').waitFor();
  await press(page, 'Entendido');
  for (const shown of ['#0001201', '2º B', '-5,60 €', '¡Con esta compra sumarás puntos!'])
    await page.getByText(shown, { exact: true }).waitFor();
  // If no ticket was recorded, record is undefined and the comparison fails with a clear message
  // instead of a TypeError.
  const [record] = await bodies<{ Descuentos: object[] }>('/loyalty/orderTicket');
  assert.equal(record?.Descuentos.length, 1);
});

test('a payment that fails is tried again: one order, one charge', async () => {
  const page = await memberAtCheckout(app, 'VISA');

  // The order can't be recorded: nothing is charged.
  await app.answer({ method: 'POST', path: '/loyalty/orderTicket', status: 500 });
  // The failure has to be used up by this attempt, because the next one must get as far as the
  // bank.
  await confirmOrder(page, '16,90 €');
  await page.getByText('Ha habido un error').waitFor();
  await press(page, 'Entendido');
  assert.deepEqual(await charges(), []);

  // A frame locator is looked up again at each use, so this one serves the attempt that is
  // rejected and the later one that is authorised.
  const bank = page.frameLocator('iframe');
  await confirmOrder(page, '16,90 €');
  await bank.getByRole('button', { name: 'Rechazar' }).click();
  await press(page, 'Entendido');
  // What is part of the order stays as it is; a browser's back key asks as well.
  await page.getByText('Tu pedido ya no puede ser modificado').waitFor();
  // count() doesn't wait. The text awaited just before makes sure that the locked checkout is on
  // the screen; without it a page still being drawn could pass with zero.
  assert.equal(await page.getByRole('button', { name: /^Modificar/ }).count(), 0);
  // Going back must bring up the notice and leave the person at the checkout, since the next
  // attempt starts from there.
  await page.goBack();
  await page.getByRole('dialog').getByText('Tu pedido ya no puede ser modificado').waitFor();
  await press(page, 'Entendido');

  await confirmOrder(page, '16,90 €');
  await bank.getByRole('button', { name: 'Autorizar' }).click();
  await page.getByText('¡Enhorabuena!').waitFor();
  const asked = await charges();
  // Counts order ids, not requests: two charges for the same order give a set of one, and a second
  // order would make it two. An empty list fails too, with size 0.
  assert.equal(new Set(asked.map(({ order: id }) => id)).size, 1);
  await press(page, 'Entendido');
  await page.getByText('#0001201', { exact: true }).waitFor();
});

test('whoever goes back while the order is being made still pays it', async () => {
  const page = await memberAtCheckout(app, 'VISA');
  // Three seconds hold the order in the making for long enough that the back key falls within
  // them.
  await app.answer({ method: 'POST', path: '/pos/api/v1/payment/pedido/validar', delayMs: 3000 });
  await confirmOrder(page, '16,90 €');
  await page.getByText('Generando tu pedido...').waitFor();
  // The order is under way by now. The bank's frame must still appear, although the person tried
  // to leave.
  await page.goBack();
  await page.frameLocator('iframe').getByRole('button', { name: 'Autorizar' }).click();
  await page.getByText('¡Enhorabuena!').waitFor();
  assert.equal((await charges()).length, 1);
});

test('a checkout that was left open takes no order for a time that has come too close', async () => {
  const page = await memberAtCheckout(app, 'VISA');
  // Expects the list of times to be open already. The first call opens it with a button; before
  // the second, the app itself has to offer the times again.
  const wantAt = async (time: string) => {
    await press(page, time);
    await press(page, 'Continuar');
    await press(page, 'Confirmar');
    await page.getByText(`${time} hr`).waitFor();
  };
  await press(page, 'Modificar la hora de entrega');
  await wantAt('20:30');
  // The two halves of confirmOrder are done by hand here, because the clock has to move between
  // asking to pay and agreeing to it.
  await press(page, 'Ir a pagar');
  // Changes the time without firing timers, so the jump itself doesn't set the page going. 20:40
  // UTC is past 20:30 in UTC and in zones ahead of it on the same day; up to two hours ahead it is
  // still short of 23:30.
  await page.clock.setSystemTime(`${day(0)}T20:40:00Z`);
  await press(page, 'Sí, continuar');
  await page.getByText('Ya no llegamos a las 20:30. Elige otra hora.').waitFor();
  // The time has to be checked before the order is made: no request went to a path under /pos/.
  assert.deepEqual(await app.sent('POST', '/pos/'), []);
  await wantAt('23:30');
  await confirmOrder(page, '16,90 €');
  await page.frameLocator('iframe').getByRole('button', { name: 'Autorizar' }).click();
  await page.getByText('¡Enhorabuena!').waitFor();
});

test('who gives up an order that was paid after all is told of it', async () => {
  // The value of payment_config is JSON inside a string. The rule is set before the checkout
  // opens, so that it is there when the page asks for its settings.
  await app.answer({
    method: 'GET',
    path: '/remote-config',
    body: { payment_config: '{"checkStatusTimes":0,"checkStatusScheduledMs":100}' },
  });
  const page = await memberAtCheckout(app, 'MASTERCARD');
  const open = { Response: 'OK', TransactionType: '1' };
  const path = '/loyalty/loyaltypayment/details/*';
  // Two reads find the payment still open. Later ones get the ordinary answer, which is how the
  // cancelling comes upon a payment that went through.
  await app.answer({ method: 'GET', path, body: open, times: 2 });
  await confirmOrder(page, '16,90 €');
  await page.getByText('No sabemos si has pagado').waitFor();
  await press(page, 'Entendido');
  await press(page, 'Cancelar pedido');
  // Agrees to cancel, and yet the success message must follow: a paid order is shown as paid.
  await press(page, 'Si, cancelar');
  await page.getByText('¡Enhorabuena!').waitFor();
  assert.equal((await charges()).length, 1);
});

test('an order whose payment the app did not see the end of is found again', async () => {
  const page = await guestAtCheckout(app);
  // Starts listening before the press, or a quick request could be missed. It settles when the
  // request leaves, not when it is answered.
  const charge = page.waitForRequest(request => request.url().endsWith('/payments/preauth'));
  await confirmOrder(page, '16,90 €');
  await charge;

  // Opens the app again straight after the charge went out. The confirmation has to come up from
  // the home, with no second charge.
  const again = await app.open('/VELARI/HOME');
  await again.getByText('¡Pedido confirmado!').waitFor();
  await press(again, 'Entendido');
  await again.getByText('#0001201', { exact: true }).waitFor();
  assert.equal((await charges()).length, 1);
});
