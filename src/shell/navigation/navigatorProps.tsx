import {
  type NavigationAction,
  type ParamListBase,
  type PartialState,
  type Router,
  type StackNavigationState,
  useIsFocused,
} from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { Suspense } from 'react';

import { navigationRef, SCREEN_NAMES } from '@/core/navigation';
import { useStepBack } from '@/platform/backKey';
import { useFocusOnReturn } from '@/platform/focus';
import { usePresentedScreen } from '@/platform/modal';

import { HeldWhileCovered, type OpenScreen } from './HeldWhileCovered';
import { OfOnePerson } from './OfOnePerson';
import { accountRoutes, mainRoutes, profileRoutes, type Route } from './routes';
import { ScreenFrame } from './ScreenFrame';

const personal = new Set<string>(
  mainRoutes.filter(({ isPersonal }) => isPersonal).map(({ name }) => name),
);

type State = StackNavigationState<ParamListBase>;

const inside = (routes: Route[], stack: string) => routes.map(({ name }) => [name, stack] as const);
const stackOf = new Map<string, string>([
  ...inside(accountRoutes, SCREEN_NAMES.AUTH),
  ...inside(mainRoutes, SCREEN_NAMES.VELARI),
  ...inside(profileRoutes, SCREEN_NAMES.PROFILE),
]);

/**
 * A browser has one entry for each open screen, and follows the number that the changed stack
 * gives. One that closes a screen while another opens further down has to count as many as before.
 */
function countScreens<Next extends State | PartialState<State>>(
  from: State,
  to: Next | null,
  isExchange: boolean,
) {
  const closed = from.routes.length - (to?.routes.length ?? 0);
  const inExchange = isExchange && closed > 0;
  if (!to || !(inExchange || from.history)) return to;
  const before = (from.history ?? from.routes).length;
  return { ...to, history: Array(inExchange ? before : before - closed).fill(null) };
}

/**
 * Going to a screen that is open further down means going back to it, never opening it twice. A
 * screen of another stack, of which the asking one knows nothing, is looked for in its own.
 */
const findScreens = <Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction: (state, action, options) => {
    const follow = (given: Action, isExchange = false) =>
      countScreens(state, original.getStateForAction(state, given, options), isExchange);
    if (action.type !== 'NAVIGATE') return follow(action);
    const payload = action.payload as { name: string; params?: object };
    const stack = stackOf.get(payload.name);
    const isElsewhere =
      stack && options.routeNames.includes(stack) && state.routes[state.index]?.name !== stack;
    if (!isElsewhere) return follow({ ...action, payload: { ...payload, pop: true } });

    // Some routes exist only for some people: the others stay where they are.
    const opened = navigationRef.getRootState()?.routes.find(({ name }) => name === stack)?.state;
    if (opened?.routeNames?.includes(payload.name) === false) return state;
    // Behind a screen lies its stack's first one; the account's would lead a member away at once.
    const initial = stack === SCREEN_NAMES.AUTH;
    const params = { screen: payload.name, params: payload.params, initial, pop: true };
    const isOpen = opened?.routes.some(({ name }) => name === payload.name);
    return follow({ ...action, payload: { name: stack, params, pop: true } }, !isOpen);
  },
});

interface ScreenProps extends OpenScreen {
  options: NativeStackNavigationOptions;
}

function Screen({ children, options, ...screen }: ScreenProps) {
  useFocusOnReturn(useIsFocused());
  useStepBack();
  usePresentedScreen((options.presentation ?? 'card') !== 'card');
  const content = (
    <Suspense fallback={<ScreenFrame name={screen.route.name} options={options} />}>
      {children}
    </Suspense>
  );
  return (
    <HeldWhileCovered {...screen}>
      {personal.has(screen.route.name) ? (
        <OfOnePerson route={screen.route}>{content}</OfOnePerson>
      ) : (
        content
      )}
    </HeldWhileCovered>
  );
}

/** Screens are loaded when they open, draw their own header, and wait in its frame. */
export const navigatorProps = {
  screenOptions: { headerShown: false },
  screenLayout: ({ children, route, navigation, options }: ScreenProps) => (
    <Screen {...{ route, navigation, options }}>{children}</Screen>
  ),
  UNSTABLE_router: findScreens,
};
