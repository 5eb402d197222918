/*
 * Content of the modal that says a ticket can't be opened. It keeps no state: its button calls
 * onButtonPress, and the parent that owns the modal closes it.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/Components/Atoms/Button';
import { Icon } from '@/Components/Atoms/Icon';
import { Text } from '@/Components/Atoms/Text';
import { Colors, Spacer } from '@/theme';

/**
 * The message is the same for every cause, as the component is told nothing about the failure.
 */
export const TicketErrorTemplate = ({ onButtonPress }: { onButtonPress: () => void }) => (
  <View style={styles.box}>
    <Icon iconName="cloud-slash" width={80} height={80} fill={Colors.general.neutral[400]} />
    <Text.Heading size="s" strong role="heading">
      Ha ocurrido un error
    </Text.Heading>
    <Text.Body size="m">Ticket no disponible</Text.Body>
    <Button duduv label="Entendido" onPress={onButtonPress} />
  </View>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: Spacer.spacer16, padding: Spacer.spacer24 },
});
