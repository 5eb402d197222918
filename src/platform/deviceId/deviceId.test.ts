/*
 * Checks both sources of `deviceId`: the vendor's identifier, and the stored name that stands in
 * for it.
 */
import { getIosIdForVendorAsync } from 'expo-application';

import { deviceId } from '.';

jest.mock('expo-application', () => ({ getIosIdForVendorAsync: jest.fn() }));
jest.mock('expo-crypto', () => ({ randomUUID: () => `drawn-${Math.random()}` }));

it('is the phone’s own name, or one that stays the same', async () => {
  // The first call gets an identifier, each later one null, which leads to the drawn name.
  jest.mocked(getIosIdForVendorAsync).mockResolvedValueOnce('vendor-1').mockResolvedValue(null);
  expect(await deviceId()).toBe('vendor-1');
  // The random ending would give two draws away, so equal answers prove that calls at once share
  // one.
  const [drawn, atOnce] = await Promise.all([deviceId(), deviceId()]);
  expect(drawn).toMatch(/^drawn-/);
  expect([atOnce, await deviceId()]).toEqual([drawn, drawn]);
});
