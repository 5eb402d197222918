import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, renderHook } from '@testing-library/react-native';
import { type PropsWithChildren, type ReactElement } from 'react';
import { Provider } from 'react-redux';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { navigationRef, type RouteName, type RouteParams, SCREEN_NAMES } from '@/core/navigation';
import { createStore, type RootState, type Services } from '@/core/store';
import type { MemberRecord } from '@/features/account';
import { clearProfile, setSessionAction, setUserProfile } from '@/features/account/userSlice';
import { AppContextProvider } from '@/shell/AppContextProvider';
import { getTheme, initThemeAction, ThemeProvider, type ThemeName } from '@/theme';

type Slices = { [Key in keyof RootState]?: Partial<RootState[Key]> };
type Fakes = { [Name in keyof Services]?: Partial<Services[Name]> };

interface Situation {
  /** Who is signed in; nobody by default. */
  member?: MemberRecord;
  brand?: ThemeName;
  /** Fields that the slices start with in place of their own. */
  state?: Slices;
  /** The back ends. What is missing here can't be reached. */
  services?: Fakes;
}

/** The screen's own route, with what it must be told. Every other route is empty. */
type Place<Name extends RouteName> = undefined extends RouteParams[Name]
  ? { route?: Name; params?: RouteParams[Name] }
  : { route: Name; params: RouteParams[Name] };

/** Calls without a fake fail at once: a test must not depend on what runs beside it. */
const withoutNetwork = (fakes: Fakes = {}) =>
  new Proxy(fakes, {
    get: (_, name: keyof Services) =>
      new Proxy((fakes[name] ?? {}) as Record<string, unknown>, {
        get: (fake, method: string) =>
          fake[method] ??
          (() => Promise.reject(new Error(`The test has no fake for ${name}.${method}`))),
      }),
  }) as Services;

/** The app's store in a situation, over fake back ends. */
export function storeIn({ member, brand = 'Kiro', state = {}, services }: Situation = {}) {
  const start = createStore().getState();
  const slices = Object.entries(state).map(([key, fields]) => [
    key,
    { ...start[key as keyof RootState], ...fields },
  ]);
  const store = createStore({
    state: { ...start, ...Object.fromEntries(slices) },
    services: withoutNetwork(services),
  });
  store.dispatch(initThemeAction(brand));
  if (member) signIn(store, member);
  return store;
}

type Store = Pick<ReturnType<typeof createStore>, 'dispatch'>;

export function signIn(store: Store, member: MemberRecord) {
  store.dispatch(setSessionAction({ username: member.email }));
  store.dispatch(setUserProfile(member));
}
export const signOut = (store: Store) => void store.dispatch(clearProfile());

/** Calls a hook that needs no screen around it. Tells the store, and what the hook gives. */
export function renderHookIn<Given>(useHook: () => Given, situation?: Situation) {
  const store = storeIn(situation);
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>{children}</Provider>
  );
  return { store, ...renderHook(useHook, { wrapper }) };
}

const Stack = createNativeStackNavigator();
const Elsewhere = () => null;
const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

/** `store`: one that has come into its situation by itself. */
type Setting<Name extends RouteName> = Situation &
  Place<Name> & { store?: ReturnType<typeof storeIn> };

/** Draws a screen as the app does. Tells the store, and where people have got to. */
export async function renderScreen<Name extends RouteName = 'HOME'>(
  screen: ReactElement,
  { route, params, store: given, ...situation }: Setting<Name> = {} as Setting<Name>,
) {
  const store = given ?? storeIn(situation);
  const own = route ?? SCREEN_NAMES.HOME;
  const others = Object.values(SCREEN_NAMES).filter(name => name !== own);
  render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={metrics}>
        <ThemeProvider theme={getTheme(store.getState())}>
          <AppContextProvider>
            <NavigationContainer ref={navigationRef}>
              <Stack.Navigator screenOptions={{ headerShown: false }}>
                <Stack.Screen name={own} initialParams={params}>
                  {() => screen}
                </Stack.Screen>
                {others.map(name => (
                  <Stack.Screen key={name} name={name} component={Elsewhere} />
                ))}
              </Stack.Navigator>
            </NavigationContainer>
          </AppContextProvider>
        </ThemeProvider>
      </SafeAreaProvider>
    </Provider>,
  );
  await act(async () => undefined);
  return { store, route: () => navigationRef.getCurrentRoute() };
}
