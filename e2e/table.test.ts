/*
 * Reads QR codes with the fake camera and follows where each one leads: to a table's bill, to a
 * restaurant's menu or to an error. The tests open the home screen as a remembered guest or a
 * signed-in member, scan a code, and compare both the screen and the request bodies that the back
 * end recorded. Bills are changed behind the app's back through app.changeTicket, and slow answers
 * are set up through app.answer. Both act on state that is reset before every test.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { type Page } from 'playwright-core';

import { appForJourneys } from './support';

const app = appForJourneys();

/**
 * Takes the whole name, and fails if two visible buttons bear it, where the helper of the same
 * name in support.ts would press the first.
 */
const press = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).click();
/**
 * Waits for the first visible match, so a text may stand on the screen more than once.
 */
const shows = (page: Page, text: string) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).first().waitFor();

/**
 * The parts come back in the order request below: KR as LineaDeNegocio, 1001 as CECO, 101 as
 * IdTienda and 890 as IdFactura.
 */
const TABLE = 'https://mesa.velari.test/?A#KR1001&u=101&s=890';

test('a guest reads a table’s code and comes back to its bill', async () => {
  await app.rememberGuest('Kiro');
  const page = await app.open('/VELARI/HOME');
  await app.scan(page, TABLE);
  await shows(page, 'Mi pedido (5)');
  await shows(page, '38,00 €');
  const [link] = await app.sent('POST', '/pos/api/v1/pay-and-go/socio');
  const [{ Codigo, Tarjeta }] = (link?.body as { Socios: [Record<string, string>] }).Socios;
  assert.equal(Codigo, '112');
  assert.match(Tarjeta!, /^9\d+$/);
  const [order] = await app.sent('POST', '/loyalty/orderTicket');
  // OrderId is taken out because only its beginning is known beforehand; the rest is compared as a
  // whole, so a field too many fails as well.
  const { OrderId, ...tied } = order?.body as Record<string, string>;
  assert.match(OrderId!, /^Vl22-/);
  assert.deepEqual(tied, {
    IdFactura: '890',
    CECO: '1001',
    IdTienda: '101',
    IdSocio: '',
    Descripcion: '',
    LineaDeNegocio: 'KR',
  });

  // Somebody else at the table has paid meanwhile.
  await app.changeTicket('890', { FormasPago: [{ Importe: 12, Referencia: '4242#X#TPV' }] });
  // The bill on screen is loaded anew: 38,00 € less the 12,00 € paid leaves 26,00 €.
  await press(page, 'Actualizar');
  await shows(page, '-12,00 €');
  await shows(page, '26,00 €');

  await press(page, 'Volver');
  // Scanning the same table again leads to a notice about the pending ticket, and the detail
  // behind it must still show what is left to pay.
  await app.scan(page, TABLE);
  await shows(page, 'Tienes un ticket pendiente, conoce el detalle aquí');
  await press(page, 'Ver el detalle');
  await shows(page, '26,00 €');
});

test('a restaurant’s code opens its carta, in its brand', async () => {
  await app.rememberGuest('Kiro');
  const page = await app.open('/VELARI/HOME');
  await app.scan(page, 'https://carta.pellini.test/?restaurant=UNI0301');
  await page.waitForURL(/MENU/);
  await shows(page, 'Pellini Plaza');
});

test('a code that means nothing here says so, and another one can be read', async () => {
  await app.rememberGuest('Kiro');
  const page = await app.open('/VELARI/HOME');
  await app.scan(page, 'https://example.com/hola');
  await shows(page, 'No pudimos leer el QR');
  // The code is swapped while the reader shows its error, since a new one counts only from the
  // next start of the camera. It has the form of a table's code but names ZZ in place of KR, so it
  // fails with another message.
  app.holdCode(TABLE.replace('KR', 'ZZ'));
  await press(page, 'Volver a escanear');
  await shows(page, 'Algo salió mal');
  await press(page, 'Entendido');
  await page.waitForURL(/HOME/);
  assert.equal((await app.sent('POST', '/pos-tickets')).length, 0);

  await app.scan(page, 'https://example.com/hola');
  await shows(page, 'No pudimos leer el QR');
  // Picks the button that is merely labelled Cerrar, not one that has the word as its text.
  const cross = page.getByRole('button', { name: 'Cerrar' }).filter({ hasNotText: 'Cerrar' });
  await cross.filter({ visible: true }).click();
  await page.waitForURL(/HOME/);
});

test('a member takes a promotion off the table’s bill', async () => {
  await app.rememberMember('ana@example.com', 'Kiro');
  const page = await app.open('/VELARI/HOME');
  await app.scan(page, TABLE);
  await press(page, 'Continuar');
  await page.getByRole('radio', { name: /^Postre gratis/ }).click();
  // The promotion takes 5,60 € off the 38,00 €.
  await shows(page, '32,40 €');
  await press(page, 'Continuar');
  await app.answer({ method: 'POST', path: '/pos/api/v1/pay-and-go/discount', delayMs: 1500 });
  // Listening starts before the press and is awaited after it; otherwise the request could be gone
  // before anyone waits for it.
  const asked = page.waitForRequest('**/pay-and-go/discount');
  await press(page, 'Sí, Confirmar');
  await asked;
  // Whoever went back now would not learn that the coupon is used.
  await page.goBack();
  // Going back while the answer is held up for 1.5 seconds must not lose the step: the app still
  // ends on the payment screen.
  await page.waitForURL(/PAYMENT_METHOD/);
  const [discount] = await app.sent('POST', '/pos/api/v1/pay-and-go/discount');
  assert.deepEqual(discount?.body, {
    IdTienda: '101',
    ceco: '1001',
    IdFactura: '890',
    LineaDeNegocio: 'KR',
    Descuentos: [
      {
        Codigo: '5001',
        Descripcion: 'Postre gratis: un detalle del club para tu próxima visita.',
      },
    ],
    Socios: [{ Codigo: '77', Tarjeta: '1001' }],
  });

  // It takes no second one.
  await page.goBack();
  // With the first promotion already redeemed on this bill, choosing another only brings up the
  // refusal.
  await page.getByRole('radio', { name: /^10% en todo/ }).click();
  await shows(page, 'Esta promoción no es acumulable a otras');
});
