/*
 * Checks what `remoteValue` returns for published values that are sound, partly usable or
 * unreadable, and when reading itself throws. The last test goes through `startRemoteConfig` with
 * a mocked `fetch`, and its order matters: a good answer has to come first for the failed ones to
 * leave something standing.
 */
import { remoteConfig } from '@/platform/remoteConfig';
import { publishRemoteValues } from '@/testing/remoteValues';

import { remoteValue, startRemoteConfig } from '.';

afterEach(() => jest.restoreAllMocks());

/**
 * The defaults of `payment_config`; each case below lists just its departures from them.
 */
const usual = {
  checkStatusScheduledMs: 3000,
  checkStatusTimes: 5,
  checkTransactionTypes: [3, 6],
};
// Each field falls back by itself. A pause of '3' is under 100 and so refused, ' 1000 ' becomes
// 1000, and ['3', null] keeps the 3.
it.each<[unknown, Partial<typeof usual>]>([
  [undefined, {}],
  ['{', {}],
  ['null', {}],
  ['"3,6"', {}],
  [{ checkStatusTimes: null, checkStatusScheduledMs: 'pronto', checkTransactionTypes: [] }, {}],
  [{ checkStatusTimes: -1, checkStatusScheduledMs: '3 s', checkTransactionTypes: '3.6' }, {}],
  [{ checkStatusScheduledMs: '3' }, {}],
  [{ checkStatusTimes: 2 }, { checkStatusTimes: 2 }],
  [
    { checkStatusScheduledMs: ' 1000 ', checkTransactionTypes: '3, 7' },
    { checkStatusScheduledMs: 1000, checkTransactionTypes: [3, 7] },
  ],
  [{ checkTransactionTypes: ['3', null] }, { checkTransactionTypes: [3] }],
  [{ checkTransactionTypes: 6 }, { checkTransactionTypes: [6] }],
])('waits for payments as %j has it, or else as usual', (published, read) => {
  publishRemoteValues({ payment_config: published });
  expect(remoteValue('payment_config')).toEqual({ ...usual, ...read });
});

it('has the defaults where the vendor’s service is missing', () => {
  jest.spyOn(remoteConfig, 'read').mockImplementation(() => {
    // `published` catches this and returns undefined, which the setting's reader answers with its
    // defaults.
    throw new Error('No app has been created');
  });
  expect(remoteValue('payment_config')).toEqual(usual);
});

it('keeps what was fetched last while there is nothing newer', async () => {
  const fetched = jest.spyOn(globalThis, 'fetch');
  const about = JSON.stringify({ whoAre: 'Somos' });
  // Written as JSON twice, because each published value is itself a JSON text inside the answer.
  fetched.mockResolvedValueOnce(new Response(JSON.stringify({ about })));
  await startRemoteConfig();
  // `readMore` was not sent, so `textsLike` fills it with an empty text.
  expect(remoteValue('about')).toMatchObject({ whoAre: 'Somos', newsCard: { readMore: '' } });

  fetched.mockResolvedValueOnce(new Response('<!doctype html>'));
  await expect(startRemoteConfig()).rejects.toThrow();
  fetched.mockResolvedValueOnce(new Response('', { status: 500 }));
  await expect(startRemoteConfig()).rejects.toThrow('500');
  expect(remoteValue('about')).toMatchObject({ whoAre: 'Somos' });
  expect(remoteValue('menu_cache')).toBe(7_200_000);
});
