import type {
  NavigationAction,
  ParamListBase,
  Router,
  StackNavigationState,
} from '@react-navigation/native';
import { type ReactElement, Suspense } from 'react';

import { Loader } from '@/Components/Atoms/Loader';
import { navigationRef, SCREEN_NAMES } from '@/core/navigation';

import { accountRoutes, mainRoutes, profileRoutes, type Route } from './routes';

type State = StackNavigationState<ParamListBase>;

const inside = (routes: Route[], stack: string) => routes.map(({ name }) => [name, stack] as const);
const stackOf = new Map<string, string>([
  ...inside(accountRoutes, SCREEN_NAMES.AUTH),
  ...inside(mainRoutes, SCREEN_NAMES.VELARI),
  ...inside(profileRoutes, SCREEN_NAMES.PROFILE),
]);

/**
 * Going to a screen that is open further down means going back to it, never opening it twice. A
 * screen of another stack, of which the asking one knows nothing, is looked for in its own.
 */
const findScreens = <Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction: (state, action, options) => {
    if (action.type !== 'NAVIGATE') return original.getStateForAction(state, action, options);
    const payload = action.payload as { name: string; params?: object };
    const stack = stackOf.get(payload.name);
    const isElsewhere =
      stack && options.routeNames.includes(stack) && state.routes[state.index]?.name !== stack;
    if (!isElsewhere)
      return original.getStateForAction(
        state,
        { ...action, payload: { ...payload, pop: true } },
        options,
      );

    // Some routes exist only for some people: the others stay where they are.
    const opened = navigationRef.getRootState()?.routes.find(({ name }) => name === stack)?.state;
    if (opened?.routeNames?.includes(payload.name) === false) return state;
    // Behind a screen lies its stack's first one; the account's would lead a member away at once.
    const initial = stack === SCREEN_NAMES.AUTH;
    const params = { screen: payload.name, params: payload.params, initial, pop: true };
    const back = { ...action, payload: { name: stack, params, pop: true } };
    return original.getStateForAction(state, back, options);
  },
});

/** Screens are loaded when they open, draw their own header, and wait under one spinner. */
export const navigatorProps = {
  screenOptions: { headerShown: false },
  screenLayout: ({ children }: { children: ReactElement }) => (
    <Suspense fallback={<Loader visible fullscreen size="large" />}>{children}</Suspense>
  ),
  UNSTABLE_router: findScreens,
};
