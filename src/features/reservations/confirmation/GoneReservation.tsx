/*
 * Tells in a sentence why there is no booking to show, and offers the search for another. Both
 * ConfirmationScreen, after a failed load, and Confirmation, after a cancellation, use it.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/Components/Atoms/Button';
import { Text } from '@/Components/Atoms/Text';
import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import { Spacer } from '@/theme';

/**
 * The keys double as the type of reason. ConfirmationScreen compares error codes with these same
 * words, so a new key needs a new comparison there too.
 */
const GONE = {
  UNKNOWN: 'No hay ninguna reserva con este código.',
  CANCELLED: 'Esta reserva ha sido cancelada.',
};

/** Stands in place of a booking that doesn't stand, or never did. */
export function GoneReservation({ reason }: { reason: keyof typeof GONE }) {
  const navigation = useNavigation();
  return (
    <View role="alert" style={styles.gone}>
      <Text.Body size="m" style={styles.centred}>
        {GONE[reason]}
      </Text.Body>
      <Button
        label="Buscar otra reserva"
        onPress={() => navigation.replace(SCREEN_NAMES.SEARCH_RESERVE)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  gone: { gap: Spacer.spacer24, padding: Spacer.spacer24 },
  centred: { textAlign: 'center' },
});
