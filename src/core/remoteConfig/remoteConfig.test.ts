import { remoteConfig } from '@/platform/remoteConfig';
import { publishRemoteValues } from '@/testing/remoteValues';

import { remoteText, remoteValue, startRemoteConfig } from '.';

afterEach(() => jest.restoreAllMocks());

it.each([
  ['missing', undefined, undefined, 7_200_000],
  ['not JSON', '{', undefined, 7_200_000],
  ['empty', 'null', undefined, 7_200_000],
  ['of another kind', '"text"', undefined, 7_200_000],
])('reads a value that is %s as not there', (_how, published, profile, cache) => {
  publishRemoteValues({ profile: published, menu_cache: published });
  expect(remoteValue('profile')).toBe(profile);
  expect(remoteValue('menu_cache')).toBe(cache);
});

it('leaves out fields that are empty', () => {
  publishRemoteValues({ payment_config: { checkStatusTimes: 2, checkStatusScheduledMs: null } });
  expect(remoteValue('payment_config')).toEqual({ checkStatusTimes: 2 });
});

it('has nothing where the vendor’s service is missing', () => {
  jest.spyOn(remoteConfig, 'read').mockImplementation(() => {
    throw new Error('No app has been created');
  });
  expect(remoteText('about')).toBe('');
});

it('keeps what was fetched last while there is nothing newer', async () => {
  const fetched = jest.spyOn(globalThis, 'fetch');
  const about = JSON.stringify({ whoAre: 'Somos' });
  fetched.mockResolvedValueOnce(new Response(JSON.stringify({ about })));
  await startRemoteConfig();
  expect(remoteValue('about')).toEqual({ whoAre: 'Somos' });

  fetched.mockResolvedValueOnce(new Response('<!doctype html>'));
  await expect(startRemoteConfig()).rejects.toThrow();
  fetched.mockResolvedValueOnce(new Response('', { status: 500 }));
  await expect(startRemoteConfig()).rejects.toThrow('500');
  expect(remoteValue('about')).toEqual({ whoAre: 'Somos' });
  expect(remoteValue('menu_cache')).toBe(7_200_000);
});
