/*
 * Draws the gradient panel and moves it up as the scroll value grows, flattening its lower corners
 * on the way. The same followed value tells the context when the panel has fully collapsed.
 * Content taller than maxHeight scrolls inside the panel.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useEffect } from 'react';
import {
  Animated,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import { BorderRadius, Colors } from '@/theme';

import { HEADER_HEIGHT, useHeaderScrollContext } from './HeaderScrollContext';
import { along, useFollowedScroll } from './useFollowedScroll';

interface ExpandableProps {
  children?: ReactNode;
  scrollStyle?: StyleProp<ViewStyle>;
}

/** The coloured panel behind the header bar; it collapses as the content moves up. */
export function Expandable({ children, scrollStyle }: ExpandableProps) {
  const { headerHeight, maxHeight, backgroundColor, header, setIsHidden } =
    useHeaderScrollContext();
  // Content 600 high under a maxHeight of 400 gives 400. With the default bar the panel is then
  // 480 high, and 80 of it stay in view after the collapse.
  const travel = Math.min(headerHeight, maxHeight ?? headerHeight);
  const collapse = useFollowedScroll(travel);

  useEffect(() => {
    // Until the content is measured travel is 0, and 0 >= 0 would hold; travel > 0 keeps the panel
    // from counting as collapsed.
    const listener = collapse.addListener(({ value }) =>
      setIsHidden?.(travel > 0 && value >= travel),
    );
    return () => collapse.removeListener(listener);
  }, [collapse, travel, setIsHidden]);

  // Stands after the hooks, which must run in the same order at each render.
  if (!backgroundColor) return null;
  const radius = along(collapse, travel, BorderRadius.border16, 0);
  return (
    <Animated.View
      style={[
        styles.panel,
        {
          maxHeight: maxHeight && maxHeight + HEADER_HEIGHT,
          borderBottomLeftRadius: radius,
          borderBottomRightRadius: radius,
          transform: [{ translateY: along(collapse, travel, 0, -travel) }],
        },
      ]}
    >
      <LinearGradient
        colors={[Colors.club.primary.bluedark, backgroundColor]}
        style={StyleSheet.absoluteFill}
      />
      <View style={{ height: header ? 0 : HEADER_HEIGHT }} />
      <ScrollView bounces={false} style={[styles.content, scrollStyle]}>
        {children}
      </ScrollView>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  panel: { overflow: 'hidden' },
  content: { flexGrow: 0, flexShrink: 1 },
});
