/*
 * Draws the content of a dialog that explains why there is no delivery: an icon, a heading, a text
 * and one button. NoDelivery takes the words from its caller, while NoRestaurantNearby fills in
 * fixed ones for an address out of reach. Neither closes the dialog; that is left to onPress.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/Components/Atoms/Button';
import { Icon } from '@/Components/Atoms/Icon';
import { Text } from '@/Components/Atoms/Text';
import { Colors, Spacer } from '@/theme';

interface NoDeliveryProps {
  title: string;
  text: string;
  onPress: () => void;
}

/** Content of a dialog: why nothing is delivered. */
export const NoDelivery = ({ title, text, onPress }: NoDeliveryProps) => (
  <View style={styles.content}>
    <Icon iconName="alert-circle" width={80} height={80} fill={Colors.general.neutral[400]} />
    <Text.Heading size="s" strong level={1} style={[styles.text, styles.below]}>
      {title}
    </Text.Heading>
    <Text.Body size="m" style={[styles.text, styles.below]}>
      {text}
    </Text.Body>
    <View style={styles.button}>
      <Button duduv label="Entendido" onPress={onPress} />
    </View>
  </View>
);

/** No restaurant delivers to the address. */
export const NoRestaurantNearby = ({ onPress }: Pick<NoDeliveryProps, 'onPress'>) => (
  <NoDelivery
    title="Hay un problema con tu ubicación"
    text="Lo sentimos, esta dirección no tiene servicio a domicilio por ahora, pero puedes hacer tu pedido a recoger."
    onPress={onPress}
  />
);

/**
 * The content centres its children, which would shrink the button's box to its label, hence the
 * full width there.
 */
const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    paddingHorizontal: Spacer.spacer24,
    paddingBottom: Spacer.spacer24,
  },
  text: { textAlign: 'center' },
  below: { marginTop: Spacer.spacer16 },
  button: { width: '100%', marginTop: Spacer.spacer48 },
});
