/*
 * Checks that `configure` survives a failing step, and that the link of a launching notification
 * goes to the app, to the browser or nowhere, depending on the link. Fake timers stand in for the
 * wait before it is followed.
 */
import { config } from '@/core/config';
import { load } from '@/core/storage';
import { memberPool } from '@/platform/memberPool';
import { openLink } from '@/platform/links';
import { push } from '@/platform/push';

import { followLaunchingNotification } from '../navigation/linking';
import { configure } from './configure';

jest.mock('@/platform/links', () => ({
  // Says yes to every link, so the rows that open nothing are turned down by the app's code and
  // not by the device.
  canOpenLink: async () => true,
  openLink: jest.fn(async () => undefined),
}));

it('reports a step that fails, and finishes the others', async () => {
  const error = jest.spyOn(console, 'error').mockImplementation(() => undefined);
  // Throws at once instead of rejecting, the harder case for a list of steps run together.
  jest.spyOn(memberPool, 'configure').mockImplementation(() => {
    throw new Error('no pool');
  });
  await configure();
  expect(error).toHaveBeenCalledWith(
    'The app could not configure the member pool',
    new Error('no pool'),
  );
  expect(await load('CMS_IMAGES_URL')).toBe(config('CMS_IMAGES_URL'));
  error.mockRestore();
});

it.each([
  ['velari://VELARI/HOME/kiro', 'the app'],
  ['https://velari.test/VELARI/PROMOTIONS', 'the app'],
  ['https://kiro.test/carta', 'the browser'],
  ['velarix://VELARI/HOME', 'nothing'],
  ['tel:112', 'nothing'],
  ['javascript:alert(1)', 'nothing'],
  [undefined, 'nothing'],
])('takes the link %s of the notification that launched the app to %s', async (link, opened) => {
  // Must come before the call, or its delay would run on the real clock.
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => undefined);
  jest.spyOn(push, 'launchingData').mockResolvedValue({ _od: link });
  const calls: string[][] = [];
  jest.mocked(openLink).mockImplementation(async to => void calls.push(['the browser', to]));
  await followLaunchingNotification(to => calls.push(['the app', to]));
  // The link has to wait: nothing may open until time moves on.
  expect(calls).toEqual([]);
  jest.advanceTimersByTime(3000);
  expect(calls).toEqual(opened === 'nothing' ? [] : [[opened, link]]);
  jest.useRealTimers();
});
