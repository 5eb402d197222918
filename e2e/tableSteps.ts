/*
 * Walks through the booking form up to the point where a table is chosen, for any test that books
 * one. The day is fixed when the module loads, as the coming Friday, and chooseTable goes through
 * chooseFriday before it picks the hour.
 */
import { type Page } from 'playwright-core';

import { day } from '../local-backend/days';

export const press = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).click();

/** The next Friday but tomorrow at the earliest: its evening goes on past midnight. */
export const ahead = [1, 2, 3, 4, 5, 6, 7].find(days => new Date(day(days)).getUTCDay() === 5)!;
const friday = day(ahead);
/**
 * Read in UTC because a date without a time is parsed as midnight UTC; a zone further west would
 * give the day before.
 */
const monthOf = (date: string) =>
  new Date(date).toLocaleDateString('es-ES', { month: 'long', timeZone: 'UTC' });
/**
 * Builds the label of a day in the calendar, such as "Viernes 1 de Marzo". The weekday is fixed,
 * so the date must be a Friday.
 */
const nameOf = (date: string) => {
  const month = monthOf(date);
  return `Viernes ${new Date(date).getUTCDate()} de ${month[0]!.toUpperCase()}${month.slice(1)}`;
};

export async function chooseFriday(page: Page) {
  await press(page, 'Continuar');
  // The Friday is at most seven days off, so one step forward is enough.
  if (monthOf(friday) !== monthOf(day(0))) await press(page, 'Mes siguiente');
  await press(page, nameOf(friday));
  await press(page, 'Continuar');
}

export async function chooseTable(page: Page, hour = '21:00') {
  await chooseFriday(page);
  await press(page, hour);
  await press(page, 'Continuar');
}

export const chooseZone = async (page: Page, zone: string) => {
  await page.getByRole('button', { name: /^Zona de preferencia/ }).click();
  await page.getByRole('radio', { name: zone }).click();
};
