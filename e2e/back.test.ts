/*
 * Presses the browser's way back wherever something lies over a screen, with animations left on. A
 * journey lists its places, and tryPlaces opens them one after another on the same page, steps
 * back and checks what went, what stayed and that the address is unchanged. The places build on
 * each other, so their order matters. The first journey does without the list, as it follows the
 * history itself down to the blank page.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { atLunchtime, order, orderFrom } from './orderSteps';
import { appForJourneys, eventually, field, openSheet } from './support';

// What is still sliding in or out has to be answered, too.
const app = appForJourneys({ isMoving: true });

/**
 * Several layers can hold the same text at once; the last visible match is taken, as what opens
 * later usually stands later in the document.
 */
const shown = (page: Page, text: string | RegExp) =>
  page.getByText(text).filter({ visible: true }).last();
/**
 * A string matches part of a name in any case: 'Cancelar' would find 'Sí, cancelar' too. Where
 * that matters, callers pass an anchored pattern.
 */
const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).last().click();

/** What the browser's way back must close, or leave where it is, and what people then still see. */
interface Place {
  /**
   * Brings the place about from where the one before ended. It does nothing if that step has
   * already left the right thing open.
   */
  open: () => Promise<unknown>;
  /**
   * Text that must no longer be visible after the step. Left out, the step may close nothing.
   */
  closes?: string;
  /**
   * Text that must be visible after the step; without closes it is awaited before the step as
   * well.
   */
  stays: string;
}

async function tryPlaces(page: Page, places: Place[]) {
  for (const { open, closes, stays } of places) {
    await open();
    // Read after opening, which may itself lead to another screen. The step back must end at this
    // very address.
    const address = page.url();
    // Without this wait the step back could come before there is anything to close, and would
    // leave the screen instead.
    if (closes) await shown(page, closes).waitFor();
    else await shown(page, stays).waitFor();
    await page.goBack();
    if (closes)
      await eventually(async () =>
        assert.equal(await page.getByText(closes).filter({ visible: true }).count(), 0),
      );
    // The browser's own address comes back a little later.
    await page.waitForURL(address);
    // Looked for once the address has returned, so that a screen left by mistake doesn't pass for
    // one that stayed.
    await shown(page, stays).waitFor();
  }
}

test('a step back closes a sheet of the bar where there is nothing to go back to', async () => {
  await app.rememberGuest('Kiro');
  const page = await app.open('/VELARI/HOME');
  // history.back() returns at once, so the waiting is left to the checks that follow it.
  const goBack = () => page.evaluate(() => window.history.back());
  const home = () => shown(page, '¿Qué te apetece hacer hoy?').waitFor();
  // Detached is stricter than hidden: the menu has to be gone from the document.
  const closeMenu = async () => {
    await openSheet(page, 'Menú');
    await goBack();
    await page.getByText('Quiénes somos').waitFor({ state: 'detached' });
  };
  await closeMenu();
  await home();

  // The restaurants answer a step back by leading home themselves.
  await press(page, 'Reservas');
  // No position was granted, so the restaurants ask for it. The first step back takes just the
  // question away, the next one leads home.
  await shown(page, '¿Permites a Velari').waitFor();
  await goBack();
  await page.getByText('¿Permites a Velari').waitFor({ state: 'detached' });
  await page.waitForURL('**/RESTAURANTS');
  await goBack();
  await page.waitForURL('**/HOME');
  await closeMenu();
  await home();

  // The navigation knows nothing of what lies before a reload.
  await openSheet(page, 'Menú');
  await press(page, 'Contáctanos');
  await page.waitForURL('**/CONTACT_US');
  await page.reload();
  await closeMenu();
  await page.waitForURL('**/CONTACT_US');
  // After the reload the step must still lead home, although the navigation has to find out by
  // itself where that is.
  await goBack();
  await home();
  await page.waitForURL('**/HOME');

  // No step is left over from what has been closed.
  await goBack();
  // The blank page is where the browser stood before the app was opened. Reaching it from home in
  // one step shows that the menus opened and closed on the way have left no entries behind.
  await page.waitForURL('about:blank');
});

test('a step back closes what is open in the account, and loses nothing typed', async () => {
  await app.rememberMember('gema@example.com', 'Kiro');
  const page = await app.open();
  await openSheet(page, 'Menú');
  await press(page, 'Mi cuenta');
  // The first three places return to the account's screen, where the next begins. The last one
  // goes on into the form and stays there.
  await tryPlaces(page, [
    { open: () => openSheet(page, 'Menú'), closes: 'Quiénes somos', stays: 'Número de socio:' },
    {
      open: () => press(page, 'Editar foto'),
      closes: 'Elegir de la galería',
      stays: 'Número de socio:',
    },
    {
      open: () => press(page, 'Cerrar sesión'),
      closes: 'Sí, cerrar sesión',
      stays: 'Número de socio:',
    },
    {
      open: async () => {
        await press(page, 'Información personal');
        await press(page, 'Modificar datos');
        // Typed before the sheet opens, so that the step back has something to lose; the value is
        // read again below.
        await field(page, 'Nombre').fill('Gemma');
        await press(page, 'Añadir hijo o hija');
      },
      closes: 'Añadir hijo o hija',
      stays: 'Guardar',
    },
  ]);
  assert.equal(await field(page, 'Nombre').inputValue(), 'Gemma');

  // One step leaves the form, the other the personal data, and the account's own buttons are
  // within reach again.
  await page.goBack();
  await page.goBack();
  await press(page, 'Seguridad y privacidad');
  await press(page, 'Eliminar cuenta');
  await press(page, 'Elige una opción');
  await page.getByRole('radio', { name: 'Otro motivo' }).click();
  await press(page, 'Eliminar cuenta');
  await press(page, 'Sí, eliminar cuenta');
  // No closes here: the account is already deleted, so the message must outlast the step and go
  // with 'Entendido' alone.
  await tryPlaces(page, [
    {
      open: () => shown(page, 'Tu cuenta se ha eliminado').waitFor(),
      stays: 'Tu cuenta se ha eliminado',
    },
  ]);
  await press(page, 'Entendido');
  await shown(page, 'Soy Socio/a').waitFor();
});

test('a step back closes what is open in an order, and keeps the order', async () => {
  await app.rememberGuest('Kiro');
  await atLunchtime(app);
  const page = await orderFrom(app, 'Kiro Centro');
  // Three layers, closed one by one: the question of age, the dish, then the list of wines. The
  // second and third places open nothing, since the step before has uncovered them.
  await tryPlaces(page, [
    {
      open: async () => {
        await press(page, 'Bebidas');
        await press(page, 'Vinos');
        await press(page, /^Rioja crianza/);
        await press(page, /^Agregar/);
      },
      closes: 'Soy menor',
      stays: 'Agregar (3,60 €)',
    },
    { open: async () => {}, closes: 'Agregar (3,60 €)', stays: 'Rioja crianza, copa' },
    { open: async () => {}, closes: 'Rioja crianza, copa', stays: 'Vinos' },
  ]);
  await press(page, 'Bebidas');
  await order(page, 'Jalapeños');
  await order(page, 'Alitas barbacoa');
  await press(page, 'Ver pedido');
  await press(page, 'Pagar');
  await tryPlaces(page, [
    {
      open: () => press(page, 'Modificar la hora de entrega'),
      closes: 'Programa tu pedido',
      stays: 'Ir a pagar',
    },
    {
      // Stepping back from the question must count as a no: 'Ir a pagar' is still there, and with
      // it the order.
      open: () => press(page, 'Cancelar pedido'),
      closes: 'Si, cancelar',
      stays: 'Ir a pagar',
    },
  ]);
});

test('a step back closes a coupon’s code, then the coupon', async () => {
  await app.rememberMember('ana@example.com');
  const page = await app.open('/VELARI/HOME');
  await openSheet(page, 'Menú');
  await press(page, 'Mis promociones');
  await press(page, 'Postre gratis');
  await tryPlaces(page, [
    {
      open: () => press(page, 'Ampliar QR'),
      closes: 'Enséñale este QR',
      stays: 'Postre gratis',
    },
  ]);
  // The code is closed by now, so this step takes the coupon itself and ends at the promotions.
  await page.goBack();
  await page.getByRole('button', { name: 'Ampliar QR' }).waitFor({ state: 'detached' });
  await page.waitForURL(/PROMOTIONS/);
});

test('a step back leaves what has to be answered, also where a link began', async () => {
  await app.rememberGuest('Kiro');
  // Opened straight at the booking, so no screen of the app lies beneath it to go back to.
  const page = await app.open('/VELARI/RESERVE_CONFIRMATION/482913');
  // Fails a single time: the first cancelling ends in the error, the second goes through.
  await app.answer({ method: 'POST', path: '/reservations/*', status: 500, times: 1 });
  const cancel = async () => {
    await press(page, 'Gestionar tu reserva');
    await press(page, /^Cancelar$/);
    await press(page, 'Sí, cancelar');
  };
  // Neither place names a closes. The error and the confirmation must both still stand after a
  // step back, until their own button is pressed.
  await tryPlaces(page, [{ open: cancel, stays: 'Ha ocurrido un error' }]);
  await press(page, 'Entendido');
  await tryPlaces(page, [{ open: cancel, stays: 'Tu reserva ha sido cancelada' }]);
  await press(page, 'Volver al inicio');
  await page.waitForURL('**/VELARI/HOME');
});
