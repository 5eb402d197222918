import { config } from '@/core/config';
import { load } from '@/core/storage';
import { memberPool } from '@/platform/memberPool';
import { openLink } from '@/platform/links';
import { push } from '@/platform/push';

import { followLaunchingNotification } from '../navigation/linking';
import { configure } from './configure';

jest.mock('@/platform/links', () => ({
  canOpenLink: async () => true,
  openLink: jest.fn(async () => undefined),
}));

it('reports a step that fails, and finishes the others', async () => {
  const error = jest.spyOn(console, 'error').mockImplementation(() => undefined);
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
  ['velari://VELARI/HOME/kiro', true],
  ['https://velari.test/VELARI/PROMOTIONS', true],
  ['https://kiro.test/carta', true],
  ['velarix://VELARI/HOME', false],
  ['tel:112', false],
  ['javascript:alert(1)', false],
  [undefined, false],
])('follows the link %s of the notification that launched the app: %s', async (link, followed) => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => undefined);
  jest.spyOn(push, 'launchingData').mockResolvedValue({ _od: link });
  jest.mocked(openLink).mockClear();
  await followLaunchingNotification();
  expect(openLink).not.toHaveBeenCalled();
  jest.advanceTimersByTime(3000);
  expect(jest.mocked(openLink).mock.calls).toEqual(followed ? [[link]] : []);
  jest.useRealTimers();
});
