import { useEffect, useRef } from 'react';

import { getControlButtonsServiceThunk } from '@/core/featureFlags';
import { navigationRef, SCREEN_NAMES } from '@/core/navigation';
import { useAppDispatch, useAppSelector, useAppStore } from '@/core/store';
import { getTermsConditionsThunk } from '@/features/content';
import {
  clearMenu,
  clearRestaurantID,
  isQrReaderSelector,
  isVisitSelector,
  restaurantSelector,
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
  const { handleMenuRefresh } = useMenuStandard();
  const refreshMenu = useRef(handleMenuRefresh);
  useEffect(() => {
    refreshMenu.current = handleMenuRefresh;
  }, [handleMenuRefresh]);

  useEffect(() => {
    const state = store.getState();
    void refreshMenu.current({
      updateMenu: !isQrReaderSelector(state) && !restaurantSelector(state),
    });
    void dispatch(getControlButtonsServiceThunk(themeName));
  }, [dispatch, store, themeName]);

  useEffect(() => {
    void startMarketingSession();
    registerForPush().catch(reportFailure('Push could not be set up'));
    void dispatch(getTermsConditionsThunk());
  }, [dispatch]);

  // Home always shows the brand's own menu, not that of a restaurant seen on the way.
  useEffect(() => {
    return navigationRef.addListener('state', () => {
      if (navigationRef.getCurrentRoute()?.name !== SCREEN_NAMES.HOME) return;
      const isVisit = isVisitSelector(store.getState());
      if (isVisit) dispatch(clearMenu());
      dispatch(clearRestaurantID());
      void refreshMenu.current({ updateMenu: isVisit });
    });
  }, [dispatch, store]);
  return null;
}
