import { registerRootComponent } from 'expo';
import { AppRegistry, LogBox } from 'react-native';

import { holdSplash } from '@/platform/splash';

import { Root } from './root';

export const AppIdentity = { name: 'Velari', displayName: 'Velari' };

holdSplash();
LogBox.ignoreAllLogs(true);
AppRegistry.registerComponent(AppIdentity.name, () => Root);
// The generated phone projects, and the page, start the component that Expo registers.
registerRootComponent(Root);
