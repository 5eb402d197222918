/*
 * Pays whole bills of 38,00 € and checks what happens when the bill and the charge disagree: the
 * bill lags behind, its amounts are missing, or another payment arrives first. Where charges are
 * compared they are in cents, so one payment gives [3800] and none gives an empty list.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { AT_ONCE, CHALLENGED } from './cardSteps';
import { app, up } from './chargeSteps';
import { openBillWith, payAll } from './paySteps';
import { press } from './support';

const BILL = '**/pos-tickets/**';

test('a bill that is known to be paid is not paid again, though it does not show it', async () => {
  // The count is far above what the visits below need, so the bill goes on looking unpaid for the
  // whole test.
  await app.changeTicket('890', { lateReads: 100 });
  const page = await openBillWith(app, AT_ONCE);
  await payAll(page, '38,00 €');
  // Two rounds through the home page, with one more look after them, show the notice three times
  // for a single charge.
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
    // The nulls come after the spread, so they replace the two real values while the rest of the
    // bill stays as fetched.
    await route.fulfill({ json: { data: { ...data, TotalPendientePago: null, Socios: null } } });
  });
  await payAll(page, '38,00 €');
  await page.getByText('Ha ocurrido un error').waitFor();
  await press(page, 'Entendido');
  assert.deepEqual(await app.charged(), []);
  // Ends the rewriting of the bill; the same page can then pay without being opened again.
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
  // Entered while the bank is waiting: the bill is already covered by 38 when the guest's own 38
  // is authorised, hence the excess.
  await app.changeTicket('890', { FormasPago: [{ Importe: 38, Referencia: '4242#X#TPV' }] });
  await authorise.click();
  await press(page, 'Entendido');
  await page.getByText('Pagado de más:').waitFor();
  await page.getByText(/El restaurante devolverá la diferencia/).waitFor();
});
