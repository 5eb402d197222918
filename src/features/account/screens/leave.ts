import { CommonActions } from '@react-navigation/native';

import { navigationRef, SCREEN_NAMES } from '@/core/navigation';

/**
 * Leaves the account screens for the main ones, with no way back to them, nor to the main screens
 * that a guest may have come from.
 */
export function enterApp() {
  const root = navigationRef.getRootState();
  const start = CommonActions.reset({ routes: [{ name: SCREEN_NAMES.VELARI }] });
  if (root) navigationRef.dispatch({ ...start, target: root.key });
}
