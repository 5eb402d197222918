import { configureStore } from '@reduxjs/toolkit';
import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { FAVORITE_BRAND, saveString } from '@/core/storage';
import { changeTheme, configurationReducer } from '@/theme';

import { useGuestBrand } from './useGuestBrand';
import { userSlice } from './userSlice';

it.each([
  ['the guest’s own brand again on the welcome screen', false, 'Kiro'],
  ['the brand that a link has named', true, 'Pellini'],
])('shows %s', async (_what, afterLink, theme) => {
  await saveString(FAVORITE_BRAND, 'Kiro');
  const store = configureStore({
    reducer: { configuration: configurationReducer, user: userSlice.reducer },
  });
  store.dispatch(changeTheme('Pellini'));
  const { result } = renderHook(useGuestBrand, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  await act(async () => expect(await result.current({ afterLink })).toBe(true));
  expect(store.getState().configuration.theme).toBe(theme);
});
