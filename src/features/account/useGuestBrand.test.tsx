import { act } from '@testing-library/react-native';

import { FAVORITE_BRAND, saveString } from '@/core/storage';
import { renderScreen } from '@/testing/renderScreen';

import { useGuestBrand } from './useGuestBrand';

it.each([
  ['the guest’s own brand again on the welcome screen', false, 'Kiro'],
  ['the brand that a link has named', true, 'Pellini'],
])('shows %s', async (_what, afterLink, theme) => {
  await saveString(FAVORITE_BRAND, 'Kiro');
  let apply: ReturnType<typeof useGuestBrand> = async () => false;
  const Guest = () => {
    apply = useGuestBrand();
    return null;
  };
  const { store } = await renderScreen(<Guest />, { brand: 'Pellini' });
  await act(async () => expect(await apply({ afterLink })).toBe(true));
  expect(store.getState().configuration.theme).toBe(theme);
});
