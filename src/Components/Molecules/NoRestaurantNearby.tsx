import { StyleSheet, View } from 'react-native';

import { Button } from '@/Components/Atoms/Button';
import { Icon } from '@/Components/Atoms/Icon';
import { Text } from '@/Components/Atoms/Text';
import { Colors, Spacer } from '@/theme';

interface NoRestaurantNearbyProps {
  onPress: () => void;
}

/** Content of a dialog: nothing is delivered to the address. */
export function NoRestaurantNearby({ onPress }: NoRestaurantNearbyProps) {
  return (
    <View style={styles.content}>
      <Icon iconName="alert-circle" width={80} height={80} fill={Colors.general.neutral[400]} />
      <Text.Heading size="s" strong level={1} style={styles.text}>
        Hay un problema con tu ubicación
      </Text.Heading>
      <Text.Body size="m" style={[styles.text, styles.explanation]}>
        Lo sentimos, esta dirección no tiene servicio a domicilio por ahora, pero puedes hacer tu
        pedido a recoger.
      </Text.Body>
      <View style={styles.button}>
        <Button duduv label="Entendido" onPress={onPress} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center' },
  text: { textAlign: 'center' },
  explanation: { marginTop: Spacer.spacer16 },
  button: { width: '100%', marginTop: Spacer.spacer48 },
});
