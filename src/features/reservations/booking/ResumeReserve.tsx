/*
 * Draws the card that sums up a booking in the making, one row for each step up to the one on
 * screen.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { Text } from '@/Components/Atoms/Text';
import { BorderRadius, Colors, Spacer } from '@/theme';

import type { ReservationSummaryRow } from '../rules';

const { neutral } = Colors.general;

interface ResumeReserveProps {
  currentReservation: ReservationSummaryRow[];
  /** The step on screen, which sums up those before it. */
  screenIndex: number;
}

/**
 * The end of slice is exclusive, hence the + 1: at screenIndex 0 one row shows, at 2 the first
 * three, and an index past the end shows them all. The brand row has no label, so its value takes
 * the stretching label style instead. Each row is accessible as a whole, so that a screen reader
 * tells label and value together.
 */
export const ResumeReserve = ({ currentReservation, screenIndex }: ResumeReserveProps) => (
  <View style={styles.card}>
    {currentReservation.slice(0, screenIndex + 1).map(({ id, icon, label, value }) => (
      <View key={id} accessible style={styles.row}>
        <Icon iconName={icon} width={17} height={17} fill={neutral[500]} />
        {id !== 'brand' && (
          <Text.Body size="m" style={styles.label}>
            {`${label}:`}
          </Text.Body>
        )}
        <Text.Body size="m" strong style={id === 'brand' && styles.label}>
          {value}
        </Text.Body>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  card: {
    gap: Spacer.spacer8,
    padding: Spacer.spacer12,
    borderRadius: BorderRadius.border4,
    backgroundColor: neutral[200],
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacer.spacer8 },
  label: { flex: 1 },
});
