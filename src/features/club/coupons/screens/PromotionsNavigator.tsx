/*
 * Lays the three coupon screens side by side as top tabs, in a browser without swiping or
 * animation. Each screen is wrapped in `Tab`, which compares its own route key with that of the
 * navigator's current route. In a browser the outer view also catches key presses that bubble up
 * from the tab bar; `followArrows` turns them into focus and a click, so the library itself makes
 * the switch.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { useNavigationState } from '@react-navigation/native';
import { type ReactElement } from 'react';
import { Platform, StyleSheet, useWindowDimensions, View } from 'react-native';

import { SCREEN_NAMES, useRoute } from '@/core/navigation';
import { Colors, fontFamilies } from '@/theme';

import { CanjeadasScreen } from './CanjeadasScreen';
import { OcioScreen } from './OcioScreen';
import { PromosScreen } from './PromosScreen';

const Tabs = createMaterialTopTabNavigator();
const { neutral } = Colors.general;
const inBrowser = Platform.OS === 'web';

/** The three tabs of the coupon book. */
export function PromotionsNavigator() {
  const { width } = useWindowDimensions();
  return (
    <View style={styles.fill} {...(inBrowser && { onKeyDown: followArrows })}>
      <Tabs.Navigator
        backBehavior="none"
        // Until the tabs are measured, their labels would stand on top of one another.
        initialLayout={{ width }}
        screenLayout={({ children }) => <Tab>{children}</Tab>}
        screenOptions={{
          animationEnabled: !inBrowser,
          swipeEnabled: !inBrowser,
          tabBarScrollEnabled: Platform.OS === 'android',
          tabBarActiveTintColor: neutral[600],
          tabBarInactiveTintColor: neutral[500],
          tabBarPressOpacity: 0.9,
          tabBarItemStyle: styles.item,
          tabBarLabelStyle: styles.label,
          tabBarIndicatorStyle: styles.indicator,
        }}
      >
        <Tabs.Screen name={SCREEN_NAMES.PROMOS_TAB} component={PromosScreen} />
        <Tabs.Screen name={SCREEN_NAMES.OCIO_TAB} component={OcioScreen} />
        <Tabs.Screen name={SCREEN_NAMES.CANJEADAS_TAB} component={CanjeadasScreen} />
      </Tabs.Navigator>
    </View>
  );
}

/** The library's tabs know only the Tab key. */
function followArrows({ key, target }: { key: string; target: HTMLElement }) {
  // Any other key gives undefined here and ends the handler in the next step.
  const step = { ArrowLeft: -1, ArrowRight: 1 }[key];
  // Keys pressed inside a screen's content bubble up here too and must keep their usual effect.
  if (!step || target.role !== 'tab') return;
  const tabs = [
    ...(target.closest('[role=tablist]')?.querySelectorAll<HTMLElement>('[role=tab]') ?? []),
  ];
  // Wraps at both ends. With three tabs, right from the last is (2 + 1) % 3 = 0, the first; left
  // from the first is -1 % 3 = -1, which `at` reads as the last.
  const next = tabs.at((tabs.indexOf(target) + step) % tabs.length);
  next?.focus();
  next?.click();
}

/** Out of a browser keyboard's reach while another tab is chosen; its list stays as it is. */
function Tab({ children }: { children: ReactElement }) {
  const { key } = useRoute();
  // The selector yields a boolean, so a navigation change that leaves it the same causes no render
  // of its own.
  const isChosen = useNavigationState(({ routes, index }) => routes[index]?.key === key);
  return <View style={[styles.tab, inBrowser && !isChosen && styles.hidden]}>{children}</View>;
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  tab: { flex: 1, backgroundColor: neutral.white },
  hidden: { visibility: 'hidden' } as object,
  item: { paddingHorizontal: 0 },
  label: {
    marginHorizontal: 0,
    fontFamily: fontFamilies.body,
    fontSize: 17,
    textTransform: 'none',
  },
  indicator: { backgroundColor: neutral[600] },
});
