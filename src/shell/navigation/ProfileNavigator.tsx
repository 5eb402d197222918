/*
 * Draws the stack of profile screens from their route table, starting at the account screen.
 */
import { SCREEN_NAMES } from '@/core/navigation';

import { navigatorProps } from './navigatorProps';
import { profileRoutes } from './routes';
import { routeScreens, Stack } from './stack';

export const ProfileNavigator = () => (
  <Stack.Navigator {...navigatorProps} initialRouteName={SCREEN_NAMES.MY_ACCOUNT_SCREEN}>
    {routeScreens(profileRoutes)}
  </Stack.Navigator>
);
