/*
 * Drives bookings through a real browser page: a guest finds one by its code, cancels it, or moves
 * it to another table. Each test opens its own page from the shared `app`, acts through visible
 * labels, and reads from `app.sent` which requests went out. Failures are prepared with
 * `app.answer` or `page.route` before the step that meets them, so moving those calls changes what
 * a test proves. The small helpers at the top do the repeated steps, and the tests wait for the
 * outcome themselves.
 */
import assert from 'node:assert/strict';
import { readFile } from 'node:fs/promises';
import { test } from 'node:test';

import { type Page } from 'playwright-core';

import { day } from '../local-backend/days';
import { appForJourneys, openSheet } from './support';
import { ahead, chooseTable, chooseZone, press } from './tableSteps';

const app = appForJourneys();

/**
 * Doesn't wait for a result, because the same form leads to three: an unknown code, a cancelled
 * booking or a confirmed one. The caller waits for the text that it expects.
 */
async function lookUp(page: Page, code: string) {
  await page.getByLabel('Código de reserva').fill(code);
  await page.getByRole('button', { name: 'Continuar' }).click();
}
const confirmed = (page: Page) => page.getByText('ha sido confirmada').waitFor();

/**
 * Has to start on the page of a confirmed booking. It returns right after the last press, since
 * one caller expects success and another a lost answer.
 */
async function changeTable(page: Page) {
  await press(page, 'Gestionar tu reserva');
  await press(page, 'Modificar');
  await chooseTable(page, '20:30');
  await chooseZone(page, 'Salón');
  await press(page, 'CONFIRMAR');
  await press(page, 'CONFIRMAR RESERVA');
}

async function askToCancel(page: Page) {
  await page.getByRole('button', { name: 'Gestionar tu reserva' }).click();
  // Without `exact`, a name matches as a part of a longer one in any case, so "Sí, cancelar" would
  // fit as well.
  await page.getByRole('button', { name: 'Cancelar', exact: true }).click();
}

test('a guest finds the booking by its code and keeps it in the calendar', async () => {
  await app.rememberGuest('Kiro');
  await app.phone().grantPermissions(['geolocation']);
  const page = await app.open('/VELARI/ORDERS_RESERVATIONS');
  await page.getByRole('button', { name: /Mis reservas/ }).click();

  await lookUp(page, '111111');
  await page.getByText('No pudimos validar el código introducido').waitFor();
  await lookUp(page, '482900');
  await page.getByText('La reserva que estás buscando ha sido cancelada.').waitFor();
  await page.getByRole('button', { name: 'Entendido' }).click();
  assert.equal(await page.getByLabel('Código de reserva').inputValue(), '');
  // The spaces around the code are deliberate: the request listed below ends in plain 482913, so
  // they must be gone before it is sent.
  await lookUp(page, ' 482913 ');
  await confirmed(page);
  // The whole list is compared in order, so a code that is asked for twice fails here too. The
  // restaurant is fetched last, by its slug, once a booking has been found.
  assert.deepEqual(
    (await app.sent('GET', '/reservations/')).map(({ path }) => path.replace('/reservations', '')),
    [
      '/restaurant/get_reserv/apikey/111111',
      '/restaurant/get_reserv/apikey/482900',
      '/restaurant/get_reserv/apikey/482913',
      '/restaurant/slug/apikey/kiro-centro',
    ],
  );

  // The wait starts before the click, as a download that begins at once would otherwise go
  // unnoticed.
  const download = page.waitForEvent('download');
  await page.getByRole('button', { name: 'Añadir al calendario' }).click();
  const file = await download;
  assert.equal(file.suggestedFilename(), 'reserva-482913.ics');
  // Calendar files fold long lines: a line break followed by a space continues the line before.
  // Joining those first lets the checks below compare unbroken lines.
  const lines = (await readFile(await file.path(), 'utf8')).replaceAll('\r\n ', '').split('\r\n');
  assert.ok(lines.includes('UID:reserva-482913@velari'));
  assert.ok(lines.includes('SUMMARY:Reserva en Kiro Centro'));
  assert.match(
    lines.find(line => line.startsWith('DESCRIPTION:'))!,
    /Comentario: Venimos con un/,
  );

  // A reload drops what the page held in memory, and the booking must still be shown.
  await page.reload();
  await confirmed(page);

  // A search that is opened from it leaves the restaurant's page as it is.
  await press(page, 'Ver más info del restaurante');
  const restaurant = page.getByRole('heading', { name: 'Kiro Centro' }).filter({ visible: true });
  await restaurant.waitFor();
  await openSheet(page, 'Pedidos y reservas');
  await press(page, 'Reservar');
  await page.getByPlaceholder('Busca nombre').waitFor();
  await page.goBack();
  await restaurant.waitFor();
});

test('a booking is cancelled once the platform says so, and a failure tells of itself once', async () => {
  await app.rememberMember('ana@example.com', 'Kiro');
  const page = await app.open('/VELARI/RESERVE_CONFIRMATION/482913');
  await confirmed(page);
  // The reply carries no error status, just `resp: 1` in its body, and the app must still treat
  // the booking as not cancelled. With `times: 1` the second attempt gets the back end's own
  // answer.
  await app.answer({
    method: 'POST',
    path: '/reservations/reserv/cancel_client',
    body: { resp: 1, message: 'Pending' },
    times: 1,
  });
  await askToCancel(page);
  await page.getByRole('button', { name: 'Sí, cancelar' }).click();
  await page.getByText('Ha ocurrido un error').waitFor();
  await page.getByRole('button', { name: 'Entendido' }).click();
  // The message has to be gone before the next attempt, or a second showing of it couldn't be told
  // from the first.
  await page.getByText('Ha ocurrido un error').waitFor({ state: 'detached' });

  await askToCancel(page);
  await page.getByRole('button', { name: 'Sí, cancelar' }).click();
  await page.getByText('Tu reserva ha sido cancelada').waitFor();
  // Two attempts make two requests for the same booking. A click that sent its request twice would
  // make the list longer.
  const asked = await app.sent('POST', '/reservations/reserv/cancel_client');
  assert.deepEqual(
    asked.map(({ body }) => body),
    [{ id_reserv: '482913' }, { id_reserv: '482913' }],
  );
  await page.getByRole('dialog').getByRole('button', { name: 'Volver al inicio' }).click();
  await page.waitForURL('**/VELARI/HOME');

  // Going back must not bring up the old confirmation. `count` doesn't wait, so it is read after
  // the text of the cancellation has appeared.
  await page.goBack();
  await page.getByText('Esta reserva ha sido cancelada.').waitFor();
  assert.equal(await page.getByText('ha sido confirmada').count(), 0);
  await page.reload();
  await page.getByText('Esta reserva ha sido cancelada.').waitFor();
});

test('a changed booking tells that the old one still stands, until that is cancelled, too', async () => {
  await app.rememberMember('ana@example.com', 'Kiro');
  const page = await app.open('/VELARI/RESERVE_CONFIRMATION/482913');
  await confirmed(page);
  // The new booking isn't given back either: it stands all the same.
  for (const [method, path] of [
    ['POST', '/reservations/reserv/cancel_client'],
    ['GET', '/reservations/restaurant/get_reserv/*'],
  ] as const)
    await app.answer({ method, path, status: 500, times: 1 });

  // The 500 for the cancellation is used up while the booking is being changed, so the press on
  // "Cancelar la reserva anterior" further down succeeds.
  await changeTable(page);
  await page.getByText('Tu reserva ha sido modificada').waitFor();
  await press(page, 'Aceptar');
  // `Number` drops leading zeros, as the page writes the date without them: "2031-04-07" becomes
  // 7/4/2031.
  const [year, month, date] = day(ahead).split('-').map(Number);
  await page.getByText(`${date}/${month}/${year}`).filter({ visible: true }).waitFor();
  await page.getByText('700103').waitFor();

  await page.getByText('No hemos podido cancelar la reserva con el código 482913.').waitFor();
  await press(page, 'Cancelar la reserva anterior');
  await page.getByText('Tu reserva anterior sigue en pie').waitFor({ state: 'detached' });
  // The statuses show that the old booking was tried once during the change and once by hand, and
  // that the second try went through.
  const cancelled = await app.sent('POST', '/reservations/reserv/cancel_client');
  assert.deepEqual(
    cancelled.map(({ body, status }) => [body, status]),
    [
      [{ id_reserv: '482913' }, 500],
      [{ id_reserv: '482913' }, 200],
    ],
  );
});

test('a changed booking whose answer is lost tells of the old one once it is found', async () => {
  await app.rememberMember('ana@example.com', 'Kiro');
  const page = await app.open('/VELARI/RESERVE_CONFIRMATION/482913');
  await confirmed(page);
  await page.route('**/reserv/reserv', async route => {
    // The request is carried out first and its answer thrown away after, so the new booking exists
    // although the page sees a network error. Aborting alone would leave nothing to find.
    await route.fetch();
    await route.abort();
  });
  await changeTable(page);
  await page.getByText('Tu reserva anterior, con el código 482913, sigue en pie.').waitFor();

  // The app is closed on it, and the code looked up another day.
  await page.goto(`${app.url()}/VELARI/RESERVE_CONFIRMATION/700103`);
  // The address was loaded anew, so the reminder of the old booking must outlive the page that
  // first showed it.
  await page.getByText('Tu reserva anterior sigue en pie').waitFor();
  await press(page, 'Cancelar la reserva anterior');
  await page.getByText('Tu reserva anterior sigue en pie').waitFor({ state: 'detached' });
  const [cancelled] = await app.sent('POST', '/reservations/reserv/cancel_client');
  assert.deepEqual(cancelled?.body, { id_reserv: '482913' });
});

test('a booking is changed where it is, though a sheet of another restaurant lies open', async () => {
  await app.rememberMember('ana@example.com', 'Kiro');
  // Put into the booking terms, this link leads from an open sheet to the page of a booking at
  // another restaurant.
  const link = '<p><a href="velari://VELARI/RESERVE_CONFIRMATION/482913">Tu reserva</a></p>';
  await app.answer({
    method: 'GET',
    path: '/cms/statics/tycreservas',
    body: [{ title: 'Reservas', summary: link, body: link }],
  });
  const page = await app.open('/VELARI/RESTAURANT_DETAIL/1004');
  const inSheet = (text: string) =>
    page.getByRole('dialog', { name: 'Reservar' }).getByText(text).filter({ visible: true });
  await press(page, 'Reservar');
  await chooseTable(page);
  await page.getByText('aquí', { exact: true }).click();
  const followLink = () => page.getByRole('link', { name: 'Tu reserva' }).click();
  await followLink();
  await confirmed(page);

  await press(page, 'Gestionar tu reserva');
  await press(page, 'Modificar');
  // The sheet has to start afresh for the restaurant of the booking, with the number of people,
  // and not go on with the choices of the sheet that was left open.
  await inSheet('Kiro Centro').waitFor();
  await inSheet('¿Cuántas personas vais a ser?').waitFor();
  await page.goBack();
  await press(page, 'Sí, salir');
  await page.waitForURL('**/RESERVE_CONFIRMATION/482913');
  // Back past the booking and the terms, the first sheet must still hold its own restaurant and
  // time.
  await page.goBack();
  await page.goBack();
  await inSheet('Kiro Alcalá de Henares').waitFor();
  await inSheet('21:00').waitFor();

  await page.getByText('aquí', { exact: true }).click();
  await followLink();
  await changeTable(page);
  await page.getByText('Tu reserva ha sido modificada').waitFor();
  // The slug in the request is what proves where the table was booked; the texts on the page could
  // come from either sheet.
  const [booked] = await app.sent('POST', '/reservations/reserv/reserv');
  assert.equal((booked?.body as { restaurant: string }).restaurant, 'kiro-centro');
  const [cancelled] = await app.sent('POST', '/reservations/reserv/cancel_client');
  assert.deepEqual(cancelled?.body, { id_reserv: '482913' });
});
