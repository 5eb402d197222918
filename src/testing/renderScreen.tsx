import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { type ReactElement } from 'react';
import { Provider } from 'react-redux';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { navigationRef, type RouteName, type RouteParams, SCREEN_NAMES } from '@/core/navigation';
import { createStore, type RootState, type Services } from '@/core/store';
import type { MemberRecord } from '@/features/account';
import { setSessionAction, setUserProfile } from '@/features/account/userSlice';
import { AppContextProvider } from '@/shell/AppContextProvider';
import { getTheme, initThemeAction, ThemeProvider, type ThemeName } from '@/theme';

type Slices = { [Key in keyof RootState]?: Partial<RootState[Key]> };
type Fakes = { [Name in keyof Services]?: Partial<Services[Name]> };

interface Situation<Name extends RouteName> {
  /** Who is signed in; nobody by default. */
  member?: MemberRecord;
  brand?: ThemeName;
  /** Fields that the slices start with in place of their own. */
  state?: Slices;
  /** The back ends. One that is missing here can't be reached. */
  services?: Fakes;
  /** The screen's own route; every other one shows its name. */
  route?: Name;
  params?: RouteParams[Name];
}

/** The app's store in a situation, over fake back ends. */
export function storeIn({
  member,
  brand = 'Kiro',
  state = {},
  services,
}: Situation<RouteName> = {}) {
  const start = createStore().getState();
  const slices = Object.entries(state).map(([key, fields]) => [
    key,
    { ...start[key as keyof RootState], ...fields },
  ]);
  const store = createStore({
    state: { ...start, ...Object.fromEntries(slices) },
    services: services as Partial<Services>,
  });
  store.dispatch(initThemeAction(brand));
  if (member) {
    store.dispatch(setSessionAction({ username: member.email }));
    store.dispatch(setUserProfile(member));
  }
  return store;
}

const Stack = createNativeStackNavigator();
const Elsewhere = () => null;
const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

/** Draws a screen as the app does. Tells the store, and where people have got to. */
export async function renderScreen<Name extends RouteName = 'HOME'>(
  screen: ReactElement,
  situation: Situation<Name> = {},
) {
  const store = storeIn(situation);
  const own = situation.route ?? SCREEN_NAMES.HOME;
  const others = Object.values(SCREEN_NAMES).filter(name => name !== own);
  render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={metrics}>
        <ThemeProvider theme={getTheme(store.getState())}>
          <AppContextProvider>
            <NavigationContainer ref={navigationRef}>
              <Stack.Navigator screenOptions={{ headerShown: false }}>
                <Stack.Screen name={own} initialParams={situation.params}>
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
