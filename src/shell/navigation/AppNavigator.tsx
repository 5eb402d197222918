/*
 * Sets up the root of the navigation: the stack of front door, main part and member pages, with
 * the bar beside it. Around that it times the background work: the home screen's code loads at
 * once, more is loaded after the home has stood for a while, and the version, guest brand and
 * basket are seen to once navigation is ready after a start by link. The bar reports through
 * onCover when it covers the screens, which are then hidden from assistive technology. A required
 * update replaces all of it with an empty view.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useUpdateApp } from '@/core/appVersion';
import { navigate, navigationRef, SCREEN_NAMES } from '@/core/navigation';
import { type AppThunk, useAppDispatch, useAppStore } from '@/core/store';
import { useGuestBrand } from '@/features/account';
import { MemberStart } from '@/features/account/components';
import { useCovered } from '@/platform/focus';
import { hideSplash } from '@/platform/splash';
import { untilLoaded } from '@/platform/untilLoaded';
import { Colors, getThemeName } from '@/theme';

import { useAnalyticsData } from '../analytics';
import { FooterWrapper } from '../bottomBar/FooterWrapper';
import { reportFailure } from '../reportFailure';
import { AuthNavigator } from './AuthNavigator';
import { loadedOnOpening } from './loadedOnOpening';
import { loadInAdvance } from './loadInAdvance';
import { navigatorProps } from './navigatorProps';
import { preloadHome } from './routes';
import { Stack } from './stack';
import { VelariNavigator } from './VelariNavigator';

/**
 * Made once at module level: a component created while drawing would be a new type each time and
 * lose the pages' state.
 */
const MemberPages = loadedOnOpening(() => import('./MemberPages'), 'MemberPages').Screen;

/** How long the home has the device to itself. */
const HOME_MS = 2000;

const isAtHome = () => navigationRef.getCurrentRoute()?.name === SCREEN_NAMES.HOME;

const takeUpBasket = (): AppThunk<Promise<void>> => async dispatch => {
  // The place is checked after this load, not before, because the customer can reach the home
  // while the code is on its way.
  const ordering = await untilLoaded(() => import('@/features/ordering'));
  // The home does so itself.
  if (!isAtHome()) await dispatch(ordering.takeUpBasket());
};

/** Restores the member session before it shows anything, and nothing while an update is required. */
export function AppNavigator({ routeName, previous }: { routeName?: string; previous?: string }) {
  useAnalyticsData();
  const { appVersion, onGetAppVersion } = useUpdateApp();
  const applyGuestBrand = useGuestBrand();
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const screens = useRef<View>(null);
  const [isCovered, setIsCovered] = useState(false);
  useCovered(screens, isCovered);
  // All three must hold; until appVersion is known this is false, so the screens don't wait for
  // the check.
  const updateIsRequired = !!(appVersion?.enable && appVersion.required && appVersion.newVersion);

  useEffect(
    () => void preloadHome().catch(reportFailure('The home screen could not be loaded')),
    [],
  );
  const homeStands = routeName === SCREEN_NAMES.HOME;
  // Leaving the home before the time is up cancels the timer; leaving later signals the loading to
  // stop. Coming back starts the full wait anew.
  useEffect(() => {
    if (!homeStands) return;
    const left = new AbortController();
    const timer = setTimeout(() => void loadInAdvance(left.signal), HOME_MS);
    return () => {
      clearTimeout(timer);
      left.abort();
    };
  }, [homeStands]);
  useEffect(() => {
    if (updateIsRequired) hideSplash();
  }, [updateIsRequired]);

  // The welcome screen makes these checks; a link that starts the app leads past it.
  useEffect(
    () =>
      navigationRef.addListener('ready', () => {
        if (navigationRef.getRootState()?.routes[0]?.name === SCREEN_NAMES.AUTH) return;
        void onGetAppVersion();
        // Away from the home the basket is taken up; at the home a customer with no brand, neither
        // applied now nor in the store, is sent to the front door.
        void applyGuestBrand({ afterLink: true }).then(hasBrand => {
          // Nothing of the home screen can be shown without one.
          if (!isAtHome())
            dispatch(takeUpBasket()).catch(reportFailure('The basket could not be taken up'));
          else if (!hasBrand && !getThemeName(store.getState())) navigate(SCREEN_NAMES.AUTH);
        });
      }),
    [applyGuestBrand, dispatch, onGetAppVersion, store],
  );

  if (updateIsRequired) return <View style={styles.blank} />;
  return (
    <MemberStart>
      <View ref={screens} aria-hidden={isCovered} style={styles.screens}>
        <Stack.Navigator {...navigatorProps} initialRouteName={SCREEN_NAMES.AUTH}>
          <Stack.Screen name={SCREEN_NAMES.AUTH} component={AuthNavigator} />
          <Stack.Screen name={SCREEN_NAMES.VELARI} component={VelariNavigator} />
          <Stack.Screen name={SCREEN_NAMES.PROFILE} component={MemberPages} />
        </Stack.Navigator>
      </View>
      <FooterWrapper screen={routeName} previous={previous} onCover={setIsCovered} />
    </MemberStart>
  );
}

const styles = StyleSheet.create({
  screens: { flex: 1 },
  blank: { flex: 1, backgroundColor: Colors.club.gradients.onboarding.start },
});
