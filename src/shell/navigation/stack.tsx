import { createNativeStackNavigator } from '@react-navigation/native-stack';

import type { Route, RouteConditions } from './routes';
import { screenOf } from './screens';

export const Stack = createNativeStackNavigator();

/** The routes of a stack that exist under these conditions. */
export const routeScreens = (routes: Route[], conditions?: RouteConditions) =>
  routes
    .filter(({ when }) => !when || (conditions && when(conditions)))
    .map(({ name, options }) => (
      <Stack.Screen key={name} name={name} component={screenOf(name)} options={options} />
    ));
