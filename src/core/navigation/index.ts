import {
  CommonActions,
  createNavigationContainerRef,
  type ParamListBase,
  type RouteProp,
  useNavigation as useAnyNavigation,
  useRoute as useAnyRoute,
} from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

import { SCREEN_NAMES } from './screenNames';

export { isOpenable, isOwnAddress, ownAddresses, useOpenAddress } from './links';
export { SCREEN_NAMES, type ScreenName } from './screenNames';

/**
 * The parameters of every route. Each feature declares those of its own screens
 * (`declare module '@/core/navigation' { interface RouteParams { … } }`).
 */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type
export interface RouteParams {}

export type RouteName = keyof RouteParams;

type Routes = { [Name in RouteName]: RouteParams[Name] };

/** A route inside a stack or a set of tabs, as parameters of the route that holds them. */
export type Inside<Name extends RouteName> = {
  [Inner in Name]: { screen: Inner; params?: RouteParams[Inner] };
}[Name];

/** What `navigate` takes behind a name: nothing, parameters, or either. */
type ParamsOf<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [params?: RouteParams[Name]]
  : [params: RouteParams[Name]];

/** A route that opens without being told anything. */
export type PlainRouteName = {
  [Name in RouteName]: undefined extends RouteParams[Name] ? Name : never;
}[RouteName];

export type Navigation = NativeStackNavigationProp<Routes>;

/** Leads to any route, whichever stack holds it. */
export const useNavigation = () => useAnyNavigation<Navigation>();

/** Back to the screen before, or home from a screen that a link has opened. */
export function useGoBack() {
  const navigation = useNavigation();
  return () => {
    if (navigation.canGoBack()) navigation.goBack();
    else navigation.replace(SCREEN_NAMES.HOME);
  };
}

/** The calling screen's own route. */
export const useRoute = <Name extends RouteName>() => useAnyRoute<RouteProp<Routes, Name>>();

export const navigationRef = createNavigationContainerRef<ParamListBase>();

/** Navigation for code that is not a screen. */
export function navigate(name: typeof SCREEN_NAMES.GO_BACK): void;
export function navigate<Name extends RouteName>(name: Name, ...params: ParamsOf<Name>): void;
export function navigate(name: string, params?: object) {
  if (name === SCREEN_NAMES.GO_BACK) navigationRef.goBack();
  else if (navigationRef.isReady()) navigationRef.dispatch(CommonActions.navigate(name, params));
}

/** Opens one of the app's stacks afresh, with no way back to anything that was open. */
export function startAgainIn(stack: 'AUTH' | 'VELARI') {
  const root = navigationRef.getRootState();
  const start = CommonActions.reset({ routes: [{ name: stack }] });
  if (root) navigationRef.dispatch({ ...start, target: root.key });
}

let errands = 0;

/**
 * For what people have to wait for. Tells later whether they still do: on the same screen, and
 * without having asked for something else since.
 */
export function waitHere() {
  const errand = ++errands;
  const screen = navigationRef.getCurrentRoute()?.key;
  return () => errand === errands && navigationRef.getCurrentRoute()?.key === screen;
}
