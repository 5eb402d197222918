/*
 * Dispatches `resumeBasket` when Home is the current route, both when the effect runs and on later
 * navigation changes, once the navigator is ready and a theme is named.
 */
import { useEffect } from 'react';

import { navigationRef, SCREEN_NAMES } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { resumeBasket } from '@/features/ordering';
import { getThemeName } from '@/theme';

/** Home goes on with the basket that was left, each time that it comes into view. */
export function useKeptBasket(navigatorIsReady: boolean) {
  const dispatch = useAppDispatch();
  // Not read in the effect, but listed among its dependencies, so signing in or out resumes again.
  const isLoggedIn = useAppSelector(state => state.user.isLoggedIn);
  const hasTheme = !!useAppSelector(getThemeName);

  useEffect(() => {
    if (!navigatorIsReady || !hasTheme) return;
    const resume = () => {
      if (navigationRef.getCurrentRoute()?.name === SCREEN_NAMES.HOME)
        void dispatch(resumeBasket());
    };
    // The listener hears later changes only; this covers a Home already in view.
    resume();
    return navigationRef.addListener('state', resume);
  }, [dispatch, navigatorIsReady, isLoggedIn, hasTheme]);
}
