/*
 * Books tables from a restaurant's page, as guest and as member, and compares what the reservation
 * service was sent. The journeys open the sheet, choose a table, fill in what is asked and
 * confirm. They then cover a hour past midnight, a refusal, a restaurant without tables and an
 * answer lost on its way. The number of requests matters as much as their content, since each
 * could mean another table.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { type Page } from 'playwright-core';

import { day } from '../local-backend/days';
import { appForJourneys, eventually, field } from './support';
import { ahead, chooseFriday, chooseTable, chooseZone, press } from './tableSteps';

const app = appForJourneys();

/**
 * Somebody has to be remembered before this is called, as it opens the app itself.
 */
async function openSheet(restaurant: string) {
  const page = await app.open(`/VELARI/RESTAURANT_DETAIL/${restaurant}`);
  await press(page, 'Reservar');
  return page;
}

/**
 * The phone number is typed with spaces on purpose: it has to be sent as 600112233. The checkbox
 * belongs to what a guest fills in; members skip this step.
 */
async function fillIn(page: Page) {
  await field(page, 'Tu nombre').fill('Íñigo');
  await field(page, 'Tus apellidos').fill('Muñoz Peña');
  await field(page, 'Tu teléfono').fill('600 11 22 33');
  await field(page, 'Tu email').fill('inigo@example.com');
  await page.getByRole('checkbox').click();
}

/**
 * Refused bookings are in the list too, so its length tells how often the app has tried.
 */
const booked = async () =>
  (await app.sent('POST', '/reservations/reserv/reserv')).map(({ body }) => body);

/**
 * What the service gets for fillIn's data when one person books without zone or comment. Both of
 * these are sent as empty strings, not left out. A test spreads this first and puts its own values
 * after it, which then win.
 */
const guest = {
  people: '1',
  first_name: 'Íñigo',
  last_name: 'Muñoz Peña',
  email: 'inigo@example.com',
  int_call_code: '+34',
  phone: '600112233',
  source: 'AppMobile',
  commentary: '',
  extra_zone: '',
};

test('a guest books past midnight, having gone back for more people', async () => {
  await app.rememberGuest('Kiro');
  const page = await openSheet('1004');
  // Half past midnight is offered as 24:30 of the evening chosen, but must be sent as 00:30 of the
  // following date, hence ahead + 1 below.
  await chooseTable(page, '24:30');
  await fillIn(page);
  await chooseZone(page, 'Terraza');
  await field(page, 'Comentarios adicionales (opcional)').fill('Con trona');

  // Three steps lead back to the choice of people, where one becomes two. The day is then chosen
  // again, while hour, name, zone and comment must have been kept.
  for (let i = 0; i < 3; i++) await press(page, 'Volver');
  await press(page, 'Añadir uno');
  await chooseFriday(page);
  // The hour is still chosen, and so are the guest's data.
  await press(page, 'Continuar');
  await page.getByText('Terraza').filter({ visible: true }).waitFor();
  await press(page, 'CONFIRMAR');
  await page.getByText('700103').waitFor();
  // Compares the whole list, so a second booking or a stray field would fail as well.
  assert.deepEqual(await booked(), [
    {
      ...guest,
      restaurant: 'kiro-alcala',
      date: day(ahead + 1),
      hour: '00:30',
      people: '2',
      commentary: 'Con trona',
      extra_zone: '1',
    },
  ]);
});

test('a member books a restaurant without zones and types nothing', async () => {
  await app.rememberMember('ana@example.com', 'Pellini');
  const page = await openSheet('3001');
  const sheet = page.getByRole('dialog', { name: 'Reservar' });
  await sheet.getByText('Pellini Plaza').waitFor();
  // The browser's back key asks first, as the phone's does.
  for (const answer of ['No, continuar', 'Sí, salir']) {
    // In the second round this wait shows that 'No, continuar' has left the sheet open. 'Sí,
    // salir' then closes it.
    await sheet.waitFor();
    await page.goBack();
    await press(page, answer);
  }
  // The browser follows the sheet.
  await page.waitForURL('**/RESTAURANT_DETAIL/**');
  // The sheet has its own entry in the history, so a step forward opens it again.
  await page.goForward();
  await sheet.getByText('Pellini Plaza').waitFor();
  await chooseTable(page);
  await press(page, 'CONFIRMAR');
  await page.getByText('Código de reserva').waitFor();
  const [body] = (await booked()) as (typeof guest)[];
  // The address is the account's, since nothing has been typed.
  assert.equal(body?.email, 'ana@example.com');
  assert.equal(body?.extra_zone, '');
});

test('a refused booking keeps its data and can be sent again', async () => {
  await app.rememberGuest('Dorrels');
  const page = await openSheet('2002');
  await chooseTable(page);
  await fillIn(page);
  await chooseZone(page, 'Salón');
  // Each press must send exactly one request, so one is recorded after the first round and two
  // after the second. The form isn't filled in again between them.
  for (const times of [1, 2]) {
    await press(page, 'CONFIRMAR');
    await page.getByText('La mesa no está reservada').waitFor();
    await press(page, 'Entendido');
    assert.equal((await booked()).length, times);
  }
  assert.equal(await field(page, 'Tu nombre').inputValue(), 'Íñigo');
});

test('a restaurant without a free table leads to the others', async () => {
  await app.rememberGuest('Kiro');
  const page = await openSheet('1003');
  // The missing tables are told as soon as one tries to go on, before any data is asked for.
  await press(page, 'Continuar');
  await page.getByText('No podemos avanzar con la reserva').waitFor();
  await press(page, 'Cambiar restaurante');
  await page.waitForURL(/RESTAURANTS/);
});

test('a booking whose answer is lost is not made twice, and is found by its code', async () => {
  await app.rememberGuest('Kiro');
  const page = await openSheet('1004');
  await chooseTable(page);
  await fillIn(page);
  await chooseZone(page, 'Salón');
  // The request is let through and its answer thrown away: the service has booked the table while
  // the app sees a broken connection.
  await page.route('**/reserv/reserv', async route => {
    await route.fetch();
    await route.abort();
  });
  await press(page, 'CONFIRMAR');
  await page.getByText('No sabemos si tu mesa está reservada').waitFor();
  await page.getByRole('button', { name: 'Cerrar' }).last().click();

  // The same button must not send the booking again, but ask whether there is one already.
  await press(page, 'CONFIRMAR');
  await page.getByText('Puede que ya tengas mesa aquí').waitFor();
  await press(page, 'Tengo un código');
  await page.getByRole('textbox').filter({ visible: true }).fill('700103');
  await press(page, 'Continuar');
  await page.getByText('Código de reserva').waitFor();
  // The route still passes requests on, so a second booking would have reached the service and
  // been counted.
  await eventually(async () => assert.equal((await booked()).length, 1));
});
