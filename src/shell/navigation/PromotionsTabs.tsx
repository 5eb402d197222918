/*
 * Shows three promotion screens as top tabs, kept clear of the status bar by the top safe area.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { SafeAreaView } from 'react-native-safe-area-context';

import { SCREEN_NAMES } from '@/core/navigation';

import { screenOf } from './screens';

const Tabs = createMaterialTopTabNavigator();
/**
 * The order here is the order of the tabs, and the first one opens by default.
 */
const names = [SCREEN_NAMES.PROMOS_TAB, SCREEN_NAMES.OCIO_TAB, SCREEN_NAMES.CANJEADAS_TAB];

export const PromotionsTabs = () => (
  <SafeAreaView edges={['top']} style={{ flex: 1 }}>
    <Tabs.Navigator>
      {names.map(name => (
        <Tabs.Screen key={name} name={name} component={screenOf(name)} />
      ))}
    </Tabs.Navigator>
  </SafeAreaView>
);
