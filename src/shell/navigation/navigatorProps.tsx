import {
  type NavigationAction,
  type ParamListBase,
  type Router,
  type StackNavigationState,
} from '@react-navigation/native';
import { type ReactElement, Suspense } from 'react';

import { Loader } from '@/Components/Atoms/Loader';

type State = StackNavigationState<ParamListBase>;

// Going to a screen that is open further down means going back to it, never opening it twice.
const returnToOpenScreens = <Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction: (state, action, options) =>
    original.getStateForAction(
      state,
      action.type === 'NAVIGATE'
        ? { ...action, payload: { ...action.payload, pop: true } }
        : action,
      options,
    ),
});

/** Screens are loaded when they open, draw their own header, and wait under one spinner. */
export const navigatorProps = {
  screenOptions: { headerShown: false },
  screenLayout: ({ children }: { children: ReactElement }) => (
    <Suspense fallback={<Loader visible fullscreen size="large" />}>{children}</Suspense>
  ),
  UNSTABLE_router: returnToOpenScreens,
};
