import {
  CommonActions,
  createNavigationContainerRef,
  NavigationContext,
  type ParamListBase,
  type RouteProp,
  useNavigation as useAnyNavigation,
  usePreventRemove,
  useRoute as useAnyRoute,
} from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { use, useCallback, useSyncExternalStore } from 'react';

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

/** Where to go later on. */
export type Destination = {
  [Name in RouteName]: { name: Name; params: RouteParams[Name] };
}[RouteName];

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

/** Whether no other screen covers the one around; true outside of all screens. */
export function useIsInFront() {
  const navigation = use(NavigationContext);
  const subscribe = useCallback(
    (onChange: () => void) => {
      const stops = [
        navigation?.addListener('focus', onChange),
        navigation?.addListener('blur', onChange),
      ];
      return () => stops.forEach(stop => stop?.());
    },
    [navigation],
  );
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
}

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
  const [first, ...others] = root?.routes ?? [];
  if (first?.name === stack && !others.length && !first.state?.index) return;
  const start = CommonActions.reset({ routes: [{ name: stack }] });
  if (root) navigationRef.dispatch({ ...start, target: root.key });
}

/** What people asked for last, until they leave the screen on which they did. */
let errand: { isHere: () => boolean } | undefined;

navigationRef.addListener('state', () => {
  if (!errand?.isHere()) errand = undefined;
});

function screenInFront() {
  const key = () => navigationRef.current?.getCurrentRoute()?.key;
  const screen = key();
  return () => key() === screen;
}

/**
 * For what people have to wait for: call what it gives when they ask. That tells later whether they
 * still wait: they haven't left the screen, nor asked for something else on it. Nobody waits for what
 * a screen behind another one begins. Outside the screens, as in the bar, the one in front counts.
 */
export function useWaitHere() {
  const own = use(NavigationContext);
  return useCallback(() => {
    const isHere = own?.isFocused ?? screenInFront();
    if (!isHere()) return () => false;
    const begun = { isHere };
    errand = begun;
    return () => errand === begun && isHere();
  }, [own]);
}

/** Whoever went back now would not learn how it ended. Other ways, as through the bar, stay open. */
export function useStayWhile(isBusy: boolean) {
  const navigation = useNavigation();
  usePreventRemove(isBusy, ({ data: { action } }) => {
    if (action.type === 'NAVIGATE') navigation.dispatch(action);
  });
}
