import { StackActions } from '@react-navigation/native';

import { navigationRef, SCREEN_NAMES } from '@/core/navigation';

/** Leaves the account screens for the main ones, with no way back to them. */
export function enterApp() {
  const root = navigationRef.getRootState();
  if (root)
    navigationRef.dispatch({ ...StackActions.replace(SCREEN_NAMES.VELARI), target: root.key });
}
