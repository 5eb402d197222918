import { createNativeStackNavigator } from '@react-navigation/native-stack';

import type { Route, RouteConditions } from './routes';

export const Stack = createNativeStackNavigator();

/** The routes of a stack that exist under these conditions. */
export const routeScreens = (routes: Route[], conditions?: RouteConditions) =>
  routes
    .filter(({ when }) => !when || (conditions && when(conditions)))
    .map(({ name, Screen, options }) => (
      <Stack.Screen key={name} name={name} component={Screen} options={options} />
    ));
