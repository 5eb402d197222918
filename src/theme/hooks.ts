/*
 * Gives components the theme state of the store together with functions that change it, so that
 * they need not dispatch actions themselves. Both hooks memoize their result, which stays the same
 * object until a value it is built from changes.
 */
import { useMemo } from 'react';

import { ThemeIds } from '@/core/brands';
import { type AppDispatch, useAppDispatch, useAppSelector } from '@/core/store';

import {
  changeFavoriteBrand,
  changeTheme,
  getFavoriteBrand,
  getTheme,
  getThemeName,
  initThemeAction,
} from './configuration';

const themeActions = (dispatch: AppDispatch) => ({
  /** For this session only. */
  setTheme: (name: string) => void dispatch(changeTheme(name)),
  /** As the guest's favourite too. */
  initTheme: (name: string) => void dispatch(initThemeAction(name)),
});

/** The brand that the app shows, and how to change it. */
export function useCustomTheme() {
  const dispatch = useAppDispatch();
  const theme = useAppSelector(getTheme);
  const themeName = useAppSelector(getThemeName);
  // Depends on `dispatch` alone, so `setTheme` keeps its identity when the theme changes and
  // effects that list it do not rerun on its account.
  const actions = useMemo(() => themeActions(dispatch), [dispatch]);

  return useMemo(
    () => ({
      ...actions,
      theme,
      themeName,
      // Undefined when `ThemeIds` has no entry under the current name.
      checkBrandId: (): string | undefined => (ThemeIds as Record<string, string>)[themeName],
    }),
    [actions, theme, themeName],
  );
}

export function useFavoriteTheme() {
  const dispatch = useAppDispatch();
  const favoriteBrand = useAppSelector(getFavoriteBrand);

  return useMemo(
    () => ({
      favoriteBrand,
      setFavoriteTheme: (name: string) => void dispatch(changeFavoriteBrand(name)),
    }),
    [dispatch, favoriteBrand],
  );
}
