/*
 * Draws the main stack and builds its screens anew from `mainRoutes` whenever the session or the
 * pay-at-table flag changes.
 */
import { useEffect } from 'react';

import { payAndGoFlagSelector } from '@/core/featureFlags';
import { SCREEN_NAMES } from '@/core/navigation';
import { useAppSelector } from '@/core/store';
import { useUserSession } from '@/features/account';
import { hideSplash } from '@/platform/splash';

import { navigatorProps } from './navigatorProps';
import { mainRoutes } from './routes';
import { routeScreens, Stack } from './stack';

/** The main stack. Routes come and go with the member's session and the functions switched on. */
export function VelariNavigator() {
  const { isLoggedIn } = useUserSession();
  const payAtTable = useAppSelector(state => payAndGoFlagSelector(state).enable);
  // Runs once, after the first draw, and takes the splash away half a second later. Unmounting
  // sooner cancels the timer, so a navigator already gone hides nothing.
  useEffect(() => {
    const timer = setTimeout(hideSplash, 500);
    return () => clearTimeout(timer);
  }, []);
  return (
    <Stack.Navigator {...navigatorProps} initialRouteName={SCREEN_NAMES.HOME}>
      {routeScreens(mainRoutes, { isLoggedIn, payAtTable })}
    </Stack.Navigator>
  );
}
