import { type ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';

import { BorderRadius, Colors, Spacer } from '@/theme';

import { Skeleton } from './Skeleton';

/**
 * Calls `draw` with 0 up to `count - 1`; a count of 0 draws nothing. The index can serve as key
 * because the blocks are alike and never change places.
 */
const times = (count: number, draw: (index: number) => ReactNode) =>
  Array.from({ length: count }, (_, index) => draw(index));

interface PillsPlaceholderProps {
  pills: number;
  width: number;
  height: number;
  borderRadius?: number;
}

/**
 * Whatever is not `pills` goes unchanged to each Skeleton.
 */
export function PillsPlaceholder({ pills, ...block }: PillsPlaceholderProps) {
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false}>
      {times(pills, index => (
        <Skeleton key={index} {...block} style={styles.pill} />
      ))}
    </ScrollView>
  );
}

/**
 * The width is that of the content; padding and border come on top of it.
 */
export function CardPlaceholder({ contentWidth: width }: { contentWidth: number }) {
  // `share` is a fraction of the content: with a width of 200, 0.25 gives a bar of 50 and 0.5 one
  // of 100.
  const bar = (share = 1, style?: ViewStyle) => (
    <Skeleton
      width={width * share}
      height={16}
      borderRadius={BorderRadius.border24}
      style={style}
    />
  );
  // At a width of 200 the picture is 190 high. The short bar's group needs the explicit width so
  // that the bar ends flush with the picture even if the card is stretched.
  return (
    <View style={styles.card}>
      <Skeleton
        width={width}
        height={width * 0.95}
        borderRadius={BorderRadius.border4}
        style={styles.bar}
      />
      <View style={[styles.group, styles.toTheRight, { width }]}>{bar(0.25)}</View>
      <View style={styles.group}>
        {bar(1, styles.bar)}
        {bar(0.5)}
      </View>
      <View style={styles.group}>
        {bar(1, styles.bar)}
        {bar(1, styles.bar)}
        {bar(0.5)}
      </View>
    </View>
  );
}

interface ScrollableCardsPlaceholderProps {
  cards: number;
  cardsContentWidth: number;
}

export function ScrollableCardsPlaceholder({
  cards,
  cardsContentWidth,
}: ScrollableCardsPlaceholderProps) {
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false}>
      {times(cards, index => (
        <View key={index} style={styles.scrolledCard}>
          <CardPlaceholder contentWidth={cardsContentWidth} />
        </View>
      ))}
    </ScrollView>
  );
}

export function ProductThumbnailPlaceholder({ width = 80, height = 80 }) {
  return <Skeleton width={width} height={height} borderRadius={BorderRadius.border4} />;
}

/**
 * The margins sit on the right of each pill and card, so the last one in a row keeps a gap after
 * it too.
 */
const styles = StyleSheet.create({
  pill: { marginRight: Spacer.spacer12 },
  card: {
    padding: Spacer.spacer8,
    backgroundColor: Colors.general.neutral.white,
    borderWidth: 1,
    borderColor: Colors.general.neutral[300],
  },
  scrolledCard: { marginRight: Spacer.spacer8 },
  group: { marginBottom: Spacer.spacer12 },
  toTheRight: { alignItems: 'flex-end' },
  bar: { marginBottom: Spacer.spacer8 },
});
