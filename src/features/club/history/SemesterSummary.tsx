/*
 * Shows the half-year summary: three visit counts side by side and the euros saved below them. The
 * counts come ready-made from the mapped history, while the savings arrive separately. Until the
 * history is there, skeletons take the place of both parts.
 */
import { StyleSheet, View } from 'react-native';

import { Skeleton } from '@/Components/Atoms/Skeleton';
import { Text } from '@/Components/Atoms/Text';
import { formatEuros } from '@/core/money';
import { BorderRadius, Colors, Spacer } from '@/theme';

import type { PointsHistory } from './movements';

/**
 * The two props have different sources: the screen takes saved from the profile and falls back to
 * 0, so only points decides between summary and skeletons.
 */
interface SemesterSummaryProps {
  /** Absent while it loads. */
  points?: PointsHistory;
  /** Euros that the member's promotions have saved. */
  saved: number;
}

/**
 * A history with no movements is still an object, so it shows three zeros and not the skeletons.
 * The skeleton boxes share the flexible box style with the real ones, which splits the width into
 * the same thirds.
 */
export const SemesterSummary = ({ points, saved }: SemesterSummaryProps) =>
  points ? (
    <View style={styles.section}>
      <Text.Heading size="s" strong role="heading">
        Resumen semestral
      </Text.Heading>
      <View style={styles.frame}>
        <View style={styles.boxes}>
          <Visits count={points.totalLunchOrDinner} caption={'Comidas\no cenas'} />
          <Visits count={points.totalBreakfastOrSnacks} caption={'Desayunos\no meriendas'} inner />
          <Visits count={points.totalDeliveryOrTakeAway} caption={'A domicilio\no A recoger'} />
        </View>
        <View style={styles.saved}>
          <Text.Heading size="s" strong>
            {formatEuros(saved)}
          </Text.Heading>
          <Text.Body size="m"> ahorrados este período</Text.Body>
        </View>
      </View>
    </View>
  ) : (
    <View style={styles.section}>
      <View style={[styles.boxes, styles.apart]}>
        {['a', 'b', 'c'].map(key => (
          <Skeleton key={key} height={100} style={styles.box} />
        ))}
      </View>
      <Skeleton width="100%" height={60} />
    </View>
  );

/**
 * The box is a single accessible element, read as '2 Comidas o cenas' for a count of 2. The
 * caption's line break becomes a space in that label. Only the middle box sets inner, whose left
 * and right borders divide all three.
 */
const Visits = ({ count, caption, inner }: { count: number; caption: string; inner?: boolean }) => (
  <View
    accessible
    accessibilityLabel={`${count} ${caption.replace('\n', ' ')}`}
    style={[styles.box, styles.visits, inner && styles.inner]}
  >
    <Text.Heading size="l" strong>
      {count}
    </Text.Heading>
    <Text.Body size="s" style={styles.caption}>
      {caption}
    </Text.Body>
  </View>
);

/**
 * One colour for the frame, the dividers between the boxes and the rule above the savings, so that
 * they read as a single grid.
 */
const line = Colors.general.neutral[300];
const styles = StyleSheet.create({
  section: { gap: Spacer.spacer12, padding: Spacer.spacer24 },
  frame: { borderWidth: 1, borderColor: line, borderRadius: BorderRadius.border16 },
  boxes: { flexDirection: 'row' },
  apart: { gap: Spacer.spacer8 },
  box: { flex: 1 },
  visits: { alignItems: 'center', paddingVertical: Spacer.spacer12 },
  inner: { borderLeftWidth: 1, borderRightWidth: 1, borderColor: line },
  caption: { textAlign: 'center' },
  saved: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'center',
    padding: Spacer.spacer12,
    borderTopWidth: 1,
    borderColor: line,
  },
});
