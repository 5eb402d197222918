import { useEffect, useRef } from 'react';

import { getControlButtonsServiceThunk } from '@/core/featureFlags';
import { navigationRef, SCREEN_NAMES } from '@/core/navigation';
import { useAppDispatch, useAppSelector, useAppStore } from '@/core/store';
import { getTermsConditionsThunk } from '@/features/content';
import {
  isQrReaderSelector,
  isVisitSelector,
  useMenuOfTheMoment,
  useMenuStandard,
} from '@/features/menu';
import { useBasketEnd } from '@/features/ordering';
import { getTheme } from '@/theme';

import { reportFailure } from '../reportFailure';
import { registerForPush, startMarketingSession } from './services';

/** What the app does beside drawing itself. Its code comes once the first screen stands. */
export function AppEffects({ isAtHome }: { isAtHome: boolean }) {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const themeName = useAppSelector(state => getTheme(state)?.colors.name ?? '');
  useMenuOfTheMoment();
  useBasketEnd(isAtHome);
  const { handleMenuRefresh, leaveVisit } = useMenuStandard();

  const lastTheme = useRef('');
  useEffect(() => {
    const state = store.getState();
    const isVisit = isVisitSelector(state);
    // A start on a restaurant's own page doesn't turn people from its menu; who changes brand does.
    if (lastTheme.current || !isVisit)
      void handleMenuRefresh({ updateMenu: !isVisit && !isQrReaderSelector(state) });
    lastTheme.current = themeName;
    void dispatch(getControlButtonsServiceThunk(themeName));
  }, [dispatch, store, themeName, handleMenuRefresh]);

  useEffect(() => {
    void startMarketingSession();
    registerForPush().catch(reportFailure('Push could not be set up'));
    void dispatch(getTermsConditionsThunk());
  }, [dispatch]);

  // Home always shows the brand's own menu, not that of a restaurant seen on the way.
  useEffect(() => {
    return navigationRef.addListener('state', () => {
      if (navigationRef.getCurrentRoute()?.name === SCREEN_NAMES.HOME) void leaveVisit();
    });
  }, [leaveVisit]);
  return null;
}
