/*
 * Tests the geocoding client and its hook against a fake `fetch`. The order matters: the key lives
 * in the module, so the first test has to run before another one sets it.
 */
import { renderHook } from '@testing-library/react-native';

import { GeocodingService, useGeocoding } from './geocoding';

/**
 * Taken once for all tests, which works because the hook returns the same object each time and its
 * functions don't use `this`.
 */
const { getFirstAddress, getAddressess } = renderHook(useGeocoding).result.current;
/**
 * `json` is all that the client reads of a response.
 */
const answer = (body: unknown) => ({ json: async () => body }) as Response;
const send = jest.spyOn(globalThis, 'fetch');
const mayor = { geometry: { location: { lat: 40.4, lng: -3.7 } } };
/**
 * Has no latitude, so reading the results must drop it.
 */
const nowhere = { formatted_address: 'Calle Mayor, 1', geometry: { location: { lng: -3.7 } } };

it('asks nothing before it has a key', async () => {
  expect(GeocodingService.isInitialized()).toBe(false);
  await expect(GeocodingService.get('Mayor 1')).rejects.toMatchObject({
    message: 'Api key required, please initialize.',
  });
  expect(send).not.toHaveBeenCalled();
});

it.each([
  ['Calle Mayor 1 & 3', 'address=Calle%20Mayor%201%20%26%203'],
  [{ lat: 40.4, lng: -3.7 }, 'latlng=40.4,-3.7'],
])('looks up %j', async (query, asked) => {
  GeocodingService.init('a-key');
  // The unusable result comes first, so getting `mayor` back shows that the first address is the
  // first usable one.
  send.mockResolvedValueOnce(answer({ status: 'OK', results: [nowhere, mayor] }));
  expect(await getFirstAddress(query)).toEqual(mayor);
  const path = `/geocoding/maps/api/geocode/json?${asked}&key=a-key`;
  expect(send.mock.lastCall?.[0]).toBe(`http://127.0.0.1:4600${path}`);
});

it.each([
  ['no connection', async () => Promise.reject(new Error('offline'))],
  ['a web page', async () => ({ json: () => Promise.reject(new Error('<')) }) as Response],
  ['no match', async () => answer({ status: 'ZERO_RESULTS', results: [] })],
])('finds nothing with %s', async (_, answered) => {
  // Stays in place for the whole case, since the three calls below each send a request of their
  // own.
  send.mockImplementation(answered);
  await expect(GeocodingService.get('Mayor')).rejects.toMatchObject({
    message: 'Error while fetching',
  });
  expect(await getAddressess('Mayor')).toBeNull();
  expect(await getFirstAddress('Mayor')).toBeNull();
});
