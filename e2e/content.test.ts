/*
 * Opens texts that come from the content service, directly by address or through the club page,
 * and checks that they survive a reload, recover from a failure and are kept in the browser's
 * storage.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { appForJourneys, eventually } from './support';

const app = appForJourneys();
/**
 * These are called without app in front, so they must not rely on this.
 */
const { open, rememberMember, answer } = app;

test('a member reads an answer, reloads it, and gets it again after a failure', async () => {
  await rememberMember('ana@example.com', 'Kiro');
  const page = await open('/VELARI/EL_CLUB');
  await page.getByText('¿Cómo funciona Velari?').click();
  await page.getByText('¿Cuándo caducan mis puntos?').click();
  const text = page.getByText('Te avisamos treinta días antes');
  await text.waitFor();
  // The answer has an address of its own, with an id of one to eight word characters, which is
  // what lets the reload find it again.
  assert.match(page.url(), /QUESTION_ANSWER\/\w{1,8}\?withAlertInfo=true$/);

  await page.reload();
  await text.waitFor();
  // The next reload has to meet this failure, and the retry after it the real answer.
  await answer({ method: 'GET', path: '/cms/statics/faqs*', status: 500 });
  await page.reload();
  await page.getByText('No hemos podido cargar esta respuesta.').waitFor();
  await page.getByText('Volver a intentar').click();
  await text.waitFor();
  await page.getByRole('heading', { name: '¿Cuándo caducan mis puntos?', level: 1 }).waitFor();
  await page.getByRole('heading', { name: '¿Aún te quedan dudas?', level: 2 }).waitFor();
});

test('a legal text opens by its kind, and the published texts are kept', async () => {
  await app.rememberGuest('Kiro');
  const page = await open('/VELARI/PRIVACY_POLICY/purchase');
  await page.getByText('Velari Club, S.L.').first().waitFor();
  await eventually(async () => {
    const kept = await page.evaluate(() => localStorage.getItem('REMOTE_CONFIG'));
    // The profile is itself a JSON string, hence two parses. Before anything is stored it is
    // undefined and the inner parse throws, so the check has to be repeated until the texts
    // arrive.
    assert.equal(JSON.parse(JSON.parse(kept ?? '{}').profile).myAccountTitle, 'Mi cuenta');
  });
});
