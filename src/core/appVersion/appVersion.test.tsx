/*
 * Checks the version comparison with a table, then the update alert by running the hook against a
 * service made up for each case. The alert and link mocks are shared by the whole module, so
 * `check` clears them before each run and the call counts start from zero.
 */
import { act } from '@testing-library/react-native';

import { showAlert } from '@/platform/alert';
import { openLink } from '@/platform/links';

import { renderHookIn } from '@/testing/renderScreen';
import { useUpdateApp, validateAppVersion, type VersionNotice } from '.';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/links', () => ({ openLink: jest.fn(async () => undefined) }));
const alert = jest.mocked(showAlert);

// Parts compare as numbers, so 10 beats 9. '2.4' wins at its second part, before the missing third
// matters. '2.3' has nothing to set against the final 1 and loses, as does 'x', which is not a
// number.
it.each([
  ['2.3.10', '2.3.9', true],
  ['2.4', '2.3.9', true],
  ['3.0.0', '2.9.9', true],
  ['2.3.9', '2.3.9', false],
  ['2.3', '2.3.1', false],
  ['2.3.1.5', '2.3.1', false],
  ['2.9.9', '3.0.0', false],
  ['x', '1.0.0', false],
])('published %s is newer than running %s: %s', (published, running, newer) => {
  expect(validateAppVersion(published, running)).toBe(newer);
});

async function check(notices: VersionNotice[] | Error) {
  alert.mockClear();
  jest.mocked(openLink).mockClear();
  const getAppVersion = async () => {
    if (notices instanceof Error) throw notices;
    return notices;
  };
  const { result } = renderHookIn(useUpdateApp, { services: { appVersion: { getAppVersion } } });
  await act(() => result.current.onGetAppVersion());
  return result;
}

const notice = { version: '1.0.1', enable: '1', required: '0', title: 'Nueva', message: 'Hay más' };
/**
 * Reads the latest alert, so after a required update is pressed these are the buttons of the alert
 * raised anew.
 */
const buttons = () => alert.mock.lastCall?.[0].buttons ?? [];
const labels = () => buttons().map(({ text }) => text);

it('offers an optional update once', async () => {
  const result = await check([notice]);
  expect(result.current.appVersion).toMatchObject({ newVersion: true, required: false });
  expect(alert.mock.lastCall?.[0]).toMatchObject({ title: 'Nueva', message: 'Hay más' });
  expect(labels()).toEqual(['Cancelar', 'Actualizar']);
  buttons()[1]?.onPress?.();
  expect(openLink).toHaveBeenCalledWith('https://apps.velari.test/ios');
  expect(alert).toHaveBeenCalledTimes(1);
});

it('keeps asking for a required update', async () => {
  await check([{ ...notice, required: '1' }]);
  expect(labels()).toEqual(['Actualizar']);
  // Pressing raises the same alert again before the store opens, hence two alerts and one link.
  buttons()[0]?.onPress?.();
  expect(alert).toHaveBeenCalledTimes(2);
  expect(openLink).toHaveBeenCalledTimes(1);
});

// Each row stops at a different point: the `enable` flag, the version comparison, the thunk's own
// error, an empty list and a rejected request. The first two are marked required, which must not
// override the other conditions.
it.each([
  ['switched off', [{ ...notice, enable: '0', required: '1' }]],
  ['of the running version', [{ ...notice, version: '1.0.0', required: '1' }]],
  ['without a version', [{ enable: '1' }]],
  ['that is missing', []],
  ['that failed to load', new Error('down')],
])('shows nothing for a notice %s', async (_what, notices) => {
  await check(notices);
  expect(alert).not.toHaveBeenCalled();
});
