import { CommonActions, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';

import { isDorrelsEdition } from '@/core/config';
import { SCREEN_NAMES, type ScreenName, startAgainIn, useNavigation } from '@/core/navigation';
import { useBackKey } from '@/platform/backKey';

/**
 * Leaves the account screens for the main ones, with no way back to them, nor to the main screens
 * that a guest may have come from.
 */
export const enterApp = () => startAgainIn(SCREEN_NAMES.VELARI);

/** Where a member begins: with a brand, unless the edition has its own. */
export const beginAsMember = (navigation: Pick<NavigationProp<ParamListBase>, 'dispatch'>) =>
  isDorrelsEdition()
    ? enterApp()
    : navigation.dispatch(CommonActions.reset({ routes: [{ name: SCREEN_NAMES.FAVORITE_BRAND }] }));

/** Opens an account screen afresh, at its top, with the welcome screen behind it. */
export const startAgainAt = (name?: ScreenName) => {
  const welcome = { name: SCREEN_NAMES.WELCOME, params: { onboarded: true } };
  const routes = name ? [welcome, { name }] : [welcome];
  return CommonActions.reset({ index: routes.length - 1, routes });
};

/**
 * A browser can go forward to a step whose flow is over. Without what the steps before it found
 * out there is nothing to do there, and the welcome screen takes its place.
 */
export function useStepNeeds(found: unknown) {
  const navigation = useNavigation();
  const [isLost] = useState(!found);
  useLayoutEffect(() => {
    if (isLost) navigation.dispatch(startAgainAt());
  }, [isLost, navigation]);
}

const stay = () => undefined;

/** The phone's back key does nothing. */
export const useNoWayBack = () => useBackKey(stay);
