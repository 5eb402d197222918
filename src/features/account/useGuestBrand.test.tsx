/*
 * Checks which brand a guest sees when 'Kiro' is stored but the app starts with 'Pellini': the
 * stored one, unless `afterLink` keeps the theme already in place.
 */
import { act } from '@testing-library/react-native';

import { FAVORITE_BRAND, saveString } from '@/core/storage';
import { renderHookIn } from '@/testing/renderScreen';

import { useGuestBrand } from './useGuestBrand';

it.each([
  ['the guest’s own brand again on the welcome screen', false, 'Kiro'],
  ['the brand that a link has named', true, 'Pellini'],
])('shows %s', async (_what, afterLink, theme) => {
  await saveString(FAVORITE_BRAND, 'Kiro');
  const { result, store } = renderHookIn(useGuestBrand, { brand: 'Pellini' });
  // True in both cases, since a stored brand was found.
  await act(async () => expect(await result.current({ afterLink })).toBe(true));
  expect(store.getState().configuration.theme).toBe(theme);
});
