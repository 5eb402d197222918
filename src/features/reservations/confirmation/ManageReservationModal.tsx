/*
 * Offers the two things that can be done with a booking, changing it or cancelling it. It keeps no
 * state and closes nothing: both presses go to the parent, which owns the sheet around it and
 * decides what follows.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/Components/Atoms/Button';
import { Text } from '@/Components/Atoms/Text';
import { Spacer } from '@/theme';

interface ManageReservationModalProps {
  onPressModifyReservation: () => void;
  onPressCancel: () => void;
}

export const ManageReservationModal = ({
  onPressModifyReservation,
  onPressCancel,
}: ManageReservationModalProps) => (
  <View style={styles.sheet}>
    <Text.Heading size="s" strong level={1} style={styles.title}>
      Gestiona tu reserva
    </Text.Heading>
    <Button iconLeft="edit" label="Modificar" onPress={onPressModifyReservation} />
    <Button mode="outlined" iconLeft="blocked" label="Cancelar" onPress={onPressCancel} />
  </View>
);

const styles = StyleSheet.create({
  sheet: { gap: Spacer.spacer16, padding: Spacer.spacer24 },
  title: { marginBottom: Spacer.spacer8 },
});
