/*
 * Draws the stack of the account screens, opening on the welcome screen, and ties the session's
 * guest mark and the authentication data to its lifetime.
 */
import { useEffect } from 'react';

import { SCREEN_NAMES } from '@/core/navigation';
import { useAuthentication, useUserSession } from '@/features/account';

import { navigatorProps } from './navigatorProps';
import { accountRoutes } from './routes';
import { routeScreens, Stack } from './stack';

export function AuthNavigator() {
  const { setAsGuest } = useUserSession();
  const { clearAuth } = useAuthentication();
  useEffect(() => {
    setAsGuest(false);
    // Runs on leaving, and also whenever either function changes identity, so both need to be
    // stable.
    return () => void clearAuth();
  }, [clearAuth, setAsGuest]);
  return (
    <Stack.Navigator
      {...navigatorProps}
      initialRouteName={SCREEN_NAMES.WELCOME}
      screenOptions={{ headerShown: false, animationTypeForReplace: 'push' }}
    >
      {routeScreens(accountRoutes)}
    </Stack.Navigator>
  );
}
