/*
 * Shows how to reach a restaurant: its address, a link for directions with the distance, and a
 * link that calls it. Whatever the record lacks is left out instead of shown empty. Both links
 * swallow a failure to open, so a press on a device that can't handle them has no effect.
 */
import { StyleSheet, View } from 'react-native';

import { Badge } from '@/Components/Atoms/Badge';
import { Icon } from '@/Components/Atoms/Icon';
import { Link } from '@/Components/Atoms/Link';
import { Text } from '@/Components/Atoms/Text';
import { openDirections } from '@/platform/directions';
import { openLink } from '@/platform/links';
import { Colors, Spacer } from '@/theme';

import type { RestaurantRecord } from '../record';
import { addressOf, kilometres, phoneOf } from '../rules';

interface ContactProps {
  restaurant: RestaurantRecord;
  /** Kilometres, where they are known. */
  distance?: number;
}

/**
 * The icon in front of a row, in one size and colour for both rows.
 */
const Mark = ({ name }: { name: string }) => (
  <Icon iconName={name} width={20} height={20} fill={Colors.general.neutral[600]} />
);

// A device without an application for it stays where it is.
const nothing = () => undefined;

export function Contact({ restaurant, distance }: ContactProps) {
  // Directions need both coordinates, and a 0 counts as missing. The distance sits in the same
  // row, so without coordinates it isn't shown either.
  const { latitud: latitude, longitud: longitude } = restaurant;
  // Already formatted for reading: '910000001' comes out as '910 00 00 01'. If it is empty, the
  // whole row is dropped.
  const phone = phoneOf(restaurant);
  return (
    <View style={styles.contact}>
      <Text.Body size="m">{addressOf(restaurant)}</Text.Body>
      {!!latitude && !!longitude && (
        <View style={styles.row}>
          <Mark name="pin" />
          <Link
            label="¿Cómo llegar?"
            onPress={() => openDirections({ latitude, longitude }).catch(nothing)}
          />
          {!!distance && (
            <View style={styles.distance}>
              <Badge
                iconName="geolocation"
                outlined
                color="general600"
                label={kilometres(distance)}
              />
            </View>
          )}
        </View>
      )}
      {!!phone && (
        <View style={styles.row}>
          <Mark name="phone" />
          <Link
            label={phone}
            accessibilityLabel={`Llamar al ${phone}`}
            onPress={() => openLink(`tel:${phone}`).catch(nothing)}
          />
        </View>
      )}
    </View>
  );
}

/**
 * The distance takes up the rest of its row, which moves the badge to the far end.
 */
const styles = StyleSheet.create({
  contact: { gap: Spacer.spacer12, padding: Spacer.spacer24 },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacer.spacer8, minHeight: 24 },
  distance: { flex: 1, alignItems: 'flex-end' },
});
