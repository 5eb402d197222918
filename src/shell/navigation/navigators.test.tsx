/*
 * Opens the navigators over a given set of stacks, navigates to one route by name, and compares
 * the screens that are then open with those expected. It covers the search that `navigatorProps`
 * does for a screen of another stack, with the real navigators and route tables.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { navigate, navigationRef, type PlainRouteName, SCREEN_NAMES } from '@/core/navigation';
import { storeIn } from '@/testing/renderScreen';

import { AppContextProvider } from '../AppContextProvider';
import { AuthNavigator } from './AuthNavigator';
import { navigatorProps } from './navigatorProps';
import { ProfileNavigator } from './ProfileNavigator';
import { Stack } from './stack';
import { VelariNavigator } from './VelariNavigator';

// Loaded here, since a busy machine may take longer for them than a test may.
import '@/features/account/screens';
import '@/features/home/HomeScreen';
import '@/features/profile/screens';

// Jest lifts this above the imports, so the screens loaded there already get the empty page.
jest.mock('@/platform/webPage', () => ({ WebPage: () => null }));

/** Every open screen, from the lowest to the one in front. */
const openScreens = () =>
  navigationRef
    .getRootState()
    ?.routes.flatMap(({ name, state }) => state?.routes.map(inner => inner.name) ?? name);

// Each row gives the route asked for, the stacks open beforehand from the lowest up, and the
// screens expected after. With only PROFILE open, CONTACT_US brings VELARI on top, which puts its
// own HOME beneath.
it.each<[PlainRouteName, stacks: string[], screens: string[]]>([
  ['HOME', ['VELARI', 'PROFILE'], ['HOME']],
  ['CONTACT_US', ['VELARI', 'PROFILE'], ['HOME', 'CONTACT_US']],
  ['CONTACT_US', ['PROFILE'], ['MY_ACCOUNT_SCREEN', 'HOME', 'CONTACT_US']],
  [
    'SECURITY_AND_PRIVACY_SCREEN',
    ['VELARI'],
    ['HOME', 'MY_ACCOUNT_SCREEN', 'SECURITY_AND_PRIVACY_SCREEN'],
  ],
  // The welcome screen must not lie behind it: it leads members away at once.
  ['FORGOT_PASSWORD', ['PROFILE'], ['MY_ACCOUNT_SCREEN', 'FORGOT_PASSWORD']],
  // Not for guests.
  ['EL_CLUB', ['VELARI', 'PROFILE'], ['HOME', 'MY_ACCOUNT_SCREEN']],
])('finds %s from %j', async (name, stacks, screens) => {
  // The stacks get no inner state, so each navigator fills in its own first screen.
  const routes = stacks.map(stack => ({ name: stack }));
  render(
    <Provider store={storeIn()}>
      <AppContextProvider>
        <NavigationContainer ref={navigationRef} initialState={{ routes }}>
          <Stack.Navigator {...navigatorProps}>
            <Stack.Screen name={SCREEN_NAMES.AUTH} component={AuthNavigator} />
            <Stack.Screen name={SCREEN_NAMES.VELARI} component={VelariNavigator} />
            <Stack.Screen name={SCREEN_NAMES.PROFILE} component={ProfileNavigator} />
          </Stack.Navigator>
        </NavigationContainer>
      </AppContextProvider>
    </Provider>,
  );
  // Waiting here lets the navigation and the updates it causes settle before the stacks are read.
  await act(async () => navigate(name));
  expect(openScreens()).toEqual(screens);
});
