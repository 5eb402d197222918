/*
 * Lays three layers over one another: the scrolling content, the collapsing panel and the bar. The
 * content writes its offset into one Animated.Value, which the panel and its children reach
 * through the context, without a render for each scroll event. The panel's content is measured on
 * layout; its size sets both how far the panel collapses and, by default, the room left free
 * around the scrolling content.
 */
import { type ReactNode, useMemo, useState } from 'react';
import {
  Animated,
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';

import { Colors, useThemeContext } from '@/theme';

import { DefaultHeaderWrapper } from './DefaultHeaderWrapper';
import { Expandable } from './Expandable';
import {
  type CustomHeader,
  HEADER_HEIGHT,
  HeaderScrollContext,
  type HeaderScrollState,
} from './HeaderScrollContext';

export interface HeaderScrollViewProps {
  children?: ReactNode;
  /** In place of the bar with the back arrow. */
  header?: CustomHeader;
  /** What the coloured panel holds. */
  expandedComponent?: ReactNode;
  /**
   * Goes to the scroll view inside the panel, not to the content's.
   */
  scrollStyle?: StyleProp<ViewStyle>;
  /** Club style: the panel takes `mainColor`, not the brand's. */
  duduv?: boolean;
  mainColor?: string;
  /** Draws the panel over the content, not under it. */
  elevatedExpanded?: boolean;
  /** Room above and below the content, in place of the panel's height. */
  paddingTop?: number;
  /**
   * HEADER_HEIGHT is added to a given padding too: 0 still leaves 80.
   */
  paddingBottom?: number;
  /** Of the panel; by default half the screen. */
  maxHeight?: number;
}

/** A scrolling screen under a tall panel that collapses into a bar as the content moves up. */
export function HeaderScrollView({
  children,
  header,
  expandedComponent,
  scrollStyle,
  duduv = false,
  mainColor = Colors.general.neutral.transparent,
  elevatedExpanded = false,
  paddingTop,
  paddingBottom,
  maxHeight: givenMaxHeight,
}: HeaderScrollViewProps) {
  const window = useWindowDimensions();
  const { headerBackground } = useThemeContext();
  // The initializer keeps one value for the component's life; a new one at each render would lose
  // the offset.
  const [animHeaderValue] = useState(() => new Animated.Value(0));
  const [{ headerHeight, headerWidth }, setSize] = useState({ headerHeight: 0, headerWidth: 0 });
  const [isHidden, setIsHidden] = useState(false);

  const maxHeight = givenMaxHeight ?? window.height / 2;
  // In a window 800 high, 600 of panel content is cut to 400, and the default paddingTop becomes
  // 480.
  const panelHeight = Math.min(headerHeight, maxHeight);
  const backgroundColor = duduv ? mainColor : headerBackground;

  // Memoized so that consumers draw again only when a field changes. setIsHidden and HEADER_HEIGHT
  // stay the same, so the dependencies leave them out.
  const state = useMemo<HeaderScrollState>(
    () => ({
      animHeaderValue,
      headerHeight,
      headerWidth,
      maxHeight,
      backgroundColor,
      duduv,
      elevatedExpanded,
      header,
      HEADER_HEIGHT,
      isHidden,
      setIsHidden,
    }),
    [
      animHeaderValue,
      headerHeight,
      headerWidth,
      maxHeight,
      backgroundColor,
      duduv,
      elevatedExpanded,
      header,
      isHidden,
    ],
  );
  // The measured view lies in the panel's scroll view, so its height is that of the full content,
  // even beyond maxHeight. The width excludes the side margins.
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setSize({ headerHeight: layout.height, headerWidth: layout.width });
  // Driven from JavaScript because DiagonalTranslate animates marginBottom, a layout property that
  // the native driver does not support.
  const onScroll = useMemo(
    () =>
      Animated.event([{ nativeEvent: { contentOffset: { y: animHeaderValue } } }], {
        useNativeDriver: false,
      }),
    [animHeaderValue],
  );

  // The two upper wrappers are box-none: they take no touch themselves, so the content below stays
  // reachable where their children leave room.
  return (
    <HeaderScrollContext value={state}>
      <View style={styles.screen}>
        <Animated.ScrollView
          bounces={false}
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={onScroll}
          style={styles.scroll}
          contentContainerStyle={{
            paddingTop: (paddingTop ?? panelHeight) + HEADER_HEIGHT,
            paddingBottom: (paddingBottom ?? panelHeight) + HEADER_HEIGHT,
          }}
        >
          {children}
        </Animated.ScrollView>
        <View pointerEvents="box-none" style={[styles.top, elevatedExpanded && styles.elevated]}>
          <Expandable scrollStyle={scrollStyle}>
            <View onLayout={measure} style={styles.expanded}>
              {expandedComponent}
            </View>
          </Expandable>
        </View>
        <View pointerEvents="box-none" style={[styles.top, styles.bar]}>
          <DefaultHeaderWrapper />
        </View>
      </View>
    </HeaderScrollContext>
  );
}

/**
 * The content has zIndex 1 and the panel none, so it lies beneath; elevated lifts it to 2, still
 * under the bar at 3.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, zIndex: 0 },
  scroll: { zIndex: 1 },
  top: { position: 'absolute', top: 0, left: 0, right: 0 },
  elevated: { zIndex: 2 },
  bar: { zIndex: 3 },
  expanded: { marginHorizontal: 36 },
});
