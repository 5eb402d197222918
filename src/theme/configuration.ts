/*
 * Keeps the names of the current theme and the favourite brand, and the location permission, in a
 * slice of the store. The state holds plain strings and a boolean; the selectors turn a name into
 * its `Theme` through `records`, so they return the same shared object for the same name.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { addToState, type RootState } from '@/core/store';

import { kiroTheme, type Theme, themeRecords } from './themes';

export interface ConfigurationState {
  /** Name of the theme in force; empty until the first brand is applied. */
  theme: string;
  favoriteBrand?: string;
  /** Whether location permission was granted. */
  geolocation: boolean;
}

declare module '@/core/store' {
  interface RootState {
    configuration: ConfigurationState;
  }
}

const initialState: ConfigurationState = { theme: '', geolocation: false };

const configurationSlice = createSlice({
  name: 'configuration',
  initialState,
  reducers: {
    // Sets both names at once, whereas `changeTheme` leaves the favourite as it was and
    // `changeFavoriteBrand` leaves the look.
    initThemeAction: (state, { payload }: PayloadAction<string>) => {
      state.theme = payload;
      state.favoriteBrand = payload;
    },
    changeTheme: (state, { payload }: PayloadAction<string>) => {
      state.theme = payload;
    },
    changeFavoriteBrand: (state, { payload }: PayloadAction<string>) => {
      state.favoriteBrand = payload;
    },
    setGeolocationPermission: (state, { payload }: PayloadAction<{ geolocation: boolean }>) => {
      state.geolocation = payload.geolocation;
    },
  },
});

// Runs when the module is loaded. The key must match the field declared in `RootState`, since the
// selectors read `state.configuration`.
addToState({ configuration: configurationSlice.reducer });

export const { initThemeAction, changeTheme, changeFavoriteBrand, setGeolocationPermission } =
  configurationSlice.actions;

const records = new Map<string | undefined, Theme>([
  ...Object.entries(themeRecords),
  // A member whose favourite is Kiro's line XN sees Kiro.
  ['Kiro_XN', kiroTheme],
]);

type WithConfiguration = Pick<RootState, 'configuration'>;

/**
 * An absent or unknown name gives undefined, so callers need a fallback of their own.
 */
export const themeNamed = (name?: string) => records.get(name);
/** Nothing while no brand has been applied. */
export const getTheme = (state: WithConfiguration) => themeNamed(state.configuration.theme);
export const getThemeName = (state: WithConfiguration) => state.configuration.theme;
export const getFavoriteBrand = (state: WithConfiguration) =>
  themeNamed(state.configuration.favoriteBrand);
