/*
 * Draws three cards of five grey bars, sized by the window's width, to stand in for messages while
 * the inbox loads.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Skeleton } from '@/Components/Atoms/Skeleton';
import { Spacer } from '@/theme';

const MARGIN = Spacer.spacer24;

/** Holds the place of the inbox's first messages. */
export function NotificationPlaceholder() {
  const { width } = useWindowDimensions();
  // The width between a card's side margins: 312 in a window of 360 with margins of 24.
  const text = width - 2 * MARGIN;
  return [1, 2, 3].map(card => (
    <View key={card} style={styles.card}>
      {[width / 5, width / 2, text, text, width / 3].map((length, line) => (
        <Skeleton key={line} width={length} height={15} style={line === 0 && styles.date} />
      ))}
    </View>
  ));
}

const styles = StyleSheet.create({
  card: { height: 130, marginTop: Spacer.spacer8, marginHorizontal: MARGIN, gap: Spacer.spacer8 },
  date: { alignSelf: 'flex-end' },
});
