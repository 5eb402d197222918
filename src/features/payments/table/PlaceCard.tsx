/*
 * Draws a bordered card with the restaurant's name above a line and, below it, the date and the
 * time as labelled pairs that wrap on narrow screens.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { Text } from '@/Components/Atoms/Text';
import { BorderRadius, Colors, Spacer } from '@/theme';

interface PlaceCardProps {
  restaurant: string;
  /**
   * An empty `date` or `time` leaves out its pair. The `!!` matters there: a bare empty string
   * would itself be rendered, and React Native takes text only inside a text component.
   */
  date: string;
  time: string;
}

/** Where and since when a ticket has been open, in short. */
export const PlaceCard = ({ restaurant, date, time }: PlaceCardProps) => (
  <View style={styles.card}>
    <View style={styles.part}>
      <Icon iconName="shop" fill={neutral[600]} />
      <Text.Body size="m" strong style={styles.name}>
        {restaurant}
      </Text.Body>
    </View>
    <View style={styles.line} />
    <View style={styles.opening}>
      {!!date && <Moment icon="calendar" label="Fecha:" value={date} />}
      {!!time && <Moment icon="clock" label="Hora:" value={time} />}
    </View>
  </View>
);

/**
 * Read out as one element, label and value together.
 */
const Moment = ({ icon, label, value }: { icon: string; label: string; value: string }) => (
  <View accessible style={styles.part}>
    <Icon iconName={icon} fill={neutral[600]} />
    <Text.Body size="m">{label}</Text.Body>
    <Text.Body size="m" strong>
      {value}
    </Text.Body>
  </View>
);

/**
 * The components above may use this constant because they read it only when they render, after the
 * module has loaded. `styles` reads it at once, so it has to stay below.
 */
const { neutral } = Colors.general;
const styles = StyleSheet.create({
  card: {
    gap: Spacer.spacer8,
    padding: Spacer.spacer16,
    borderWidth: 1,
    borderRadius: BorderRadius.border8,
    borderColor: neutral[300],
  },
  part: { flexDirection: 'row', alignItems: 'center', gap: Spacer.spacer8 },
  name: { flex: 1 },
  line: { height: 1, backgroundColor: neutral[300] },
  opening: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8 },
});
