/*
 * Takes a guest through the information pages: brands, news, questions and the contact form, by
 * the menu and by direct address. The long journey runs once for each of two brands, and reloads
 * pages to prove that their address is enough to bring them back. The last test makes requests
 * fail first and then retries them. The helpers pick the last visible match, so a text that is on
 * the page more than once still gives one element.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { appForJourneys, eventually, openSheet } from './support';

const app = appForJourneys();
/**
 * Taken off the object and called without it, so these functions must not depend on `this`.
 */
const { open, rememberGuest, answer } = app;

/**
 * Playwright refuses to act on a locator with several matches; last() settles on one after the
 * hidden ones are dropped.
 */
const front = (page: Page, name: string | RegExp) =>
  page.getByText(name).filter({ visible: true }).last();
const back = (page: Page) => page.getByLabel('Volver').filter({ visible: true }).last().click();
/**
 * Looks inside the dialog, so a button of the same name on the page beneath isn't hit. Without
 * exact, 'Velari' would match any entry that contains the word.
 */
const openFromMenu = async (page: Page, entry: string) => {
  await openSheet(page, 'Menú');
  await page.getByRole('dialog').getByRole('button', { name: entry, exact: true }).click();
};

// Registers one test per brand. The headline and the article have to belong together, as the
// article is looked for after opening the headline.
for (const [brand, headline, article] of [
  ['Kiro', 'Vuelven las noches de brasa', 'Piña asada con helado de vainilla.'],
  ['Pellini', 'Aprende a hacer pasta con nosotros', 'Trae ganas de mancharte.'],
] as const)
  test(`a guest of ${brand} goes through the menu: brands, news, questions, and a message to the club`, async () => {
    await rememberGuest(brand);
    const page = await open('/VELARI/HOME');
    for (const [entry, heading] of [
      ['Velari', '¡Comienza a disfrutar Velari!'],
      ['Mis promociones', 'Mis promociones'],
      ['Mis pedidos y reservas', 'Pedidos y reservas'],
    ] as const) {
      await openFromMenu(page, entry);
      await page.getByRole('heading', { name: heading }).last().waitFor();
    }

    await openFromMenu(page, 'Quiénes somos');
    await page.getByRole('button', { name: 'Leer más sobre Pellini' }).click();
    await front(page, /la masa reposa cuarenta y ocho horas/).waitFor();
    // The reload drops what the page held in memory, so the text has to be loaded from the address
    // alone.
    await page.reload();
    await front(page, /la masa reposa cuarenta y ocho horas/).waitFor();
    await front(page, 'Darme de alta').waitFor();
    await openFromMenu(page, 'Quiénes somos');
    await page.getByRole('button', { name: `Leer más: ${headline}` }).click();
    await front(page, article).waitFor();
    await page.reload();
    await front(page, article).waitFor();

    await openFromMenu(page, 'Preguntas frecuentes y Legales');
    await front(page, 'Pagos').click();
    await front(page, '¿Dónde encuentro mis tickets?').click();
    await front(page, /«Descargar ticket»/).waitFor();
    await front(page, '¿Aún te quedan dudas?').waitFor();
    // Two steps back, out of the question and out of its topic, reach the page with the search
    // field.
    await back(page);
    await back(page);
    await page.getByLabel('Indica aquí tu consulta').fill('cancelar');
    await front(page, '¿Hasta cuándo puedo cancelar una reserva?').click();
    await front(page, /dos horas antes/).waitFor();

    await openFromMenu(page, 'Contáctanos');
    // The form is a document of its own inside a frame; locators of the page don't reach into it.
    const form = page.frameLocator('iframe');
    await form.getByLabel('Nombre').fill('Lola');
    await form.getByLabel('Correo electrónico').fill('lola@example.com');
    await form.getByLabel('Mensaje').fill('¿Abrís en Navidad?');
    await form.getByRole('button', { name: 'Enviar' }).click();
    await form.getByText('Gracias por escribirnos').waitFor();
  });

test('an article leads to where people can do what it tells of', async () => {
  await rememberGuest('Kiro');
  const page = await open('/VELARI/ABOUT');
  await page.getByRole('button', { name: 'Leer más: Vuelven las noches de brasa' }).click();
  await page.getByRole('link', { name: 'reserva la tuya' }).click();
  // page.url() answers at once, while the click may still be changing the address, so the check is
  // repeated until it holds.
  await eventually(() => assert.match(page.url(), /SEARCH_RESERVE/));
  await page.goBack();
  await front(page, 'Piña asada con helado de vainilla.').waitFor();
});

test('pages that can’t be loaded say so, and come with another try', async () => {
  await rememberGuest('Kiro');
  // These failures have to be used up by the first load of each part, since the retries below
  // expect content.
  for (const path of ['/cms/statics/brands*', '/images/app/news', '/images/contacto/app'])
    await answer({ method: 'GET', path, status: 500 });
  // An empty list is an answer, not a failure: the topic must show its own message and no retry.
  await answer({ method: 'GET', path: '/cms/statics/faqs*', body: [] });

  let page = await open('/VELARI/ABOUT');
  await page.getByText('No hemos podido cargar nuestras marcas.').waitFor();
  await page.getByText('No hemos podido cargar las novedades.').waitFor();
  // Two parts have failed, so there are two such buttons and the first belongs to the brands. Once
  // they are there one button is left, and the next press needs no first().
  await page.getByText('Volver a intentar').first().click();
  await page.getByText('Brasa, hamburguesas y mesas largas.').waitFor();
  await page.getByText('Volver a intentar').click();
  await page.getByText('Vuelven las noches de brasa').waitFor();

  page = await open('/VELARI/CONTACT_US');
  await page.getByText('Volver a intentar').click();
  await page.frameLocator('iframe').getByLabel('Nombre').waitFor();

  // The heading has to be there even though the topic came without questions.
  page = await open('/VELARI/CATEGORY_QUESTIONS/3');
  await page.getByText('Todavía no hay preguntas sobre este tema.').waitFor();
  await page.getByRole('heading', { name: 'Pagos', level: 1 }).waitFor();
  // This page was opened by its address, not through the questions, and the way back leads to the
  // home.
  await page.getByLabel('Volver').click();
  await eventually(() => assert.match(page.url(), /HOME/));
});
