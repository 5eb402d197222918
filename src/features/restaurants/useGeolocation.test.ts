/*
 * Runs `getLocation` against a mocked device and compares three results: what it returns, the
 * permission kept in the store and the position kept by the hook.
 */
import { act } from '@testing-library/react-native';

import { location } from '@/platform/location';
import { renderHookIn } from '@/testing/renderScreen';

import { useGeolocation } from './useGeolocation';

it.each([
  ['a known place', true, { lat: 40.4, lon: -3.7 }, { lat: 40.4, lon: -3.7 }],
  ['no permission', false, { lat: 40.4, lon: -3.7 }, false],
  ['no position', true, undefined, false],
  ['a zero coordinate', true, { lat: 51.5, lon: 0 }, false],
])('with %s', async (_, isAllowed, position, expected) => {
  // Not allowed beforehand, so the answer to the request decides in every row.
  jest.spyOn(location, 'isAllowed').mockResolvedValue(false);
  jest.spyOn(location, 'requestPermission').mockResolvedValue(isAllowed);
  jest.spyOn(location, 'position').mockResolvedValue(position);
  const { result } = renderHookIn(() => useGeolocation());
  expect(await act(() => result.current.getLocation())).toEqual(expected);
  expect(result.current.hasLocationPermission).toBe(isAllowed);
  // The zero coordinate is still kept here, though `getLocation` returned false for it.
  expect(result.current.location).toEqual((isAllowed && position) || { lat: 0, lon: 0 });
});
