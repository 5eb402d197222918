import {
  CommonActions,
  createNavigationContainerRef,
  type ParamListBase,
} from '@react-navigation/native';

import { SCREEN_NAMES, type ScreenName } from './screenNames';

export { SCREEN_NAMES, type ScreenName } from './screenNames';

export const navigationRef = createNavigationContainerRef<ParamListBase>();

/** Navigation for code that is not a screen. */
export function navigate(name: ScreenName) {
  if (name === SCREEN_NAMES.GO_BACK) navigationRef.goBack();
  else if (navigationRef.isReady()) navigationRef.dispatch(CommonActions.navigate(name));
}

/** Forgets a link's parameters once a screen has followed them. */
export function clearParams() {
  navigationRef.setParams({ deepTheme: undefined, path: undefined });
}
