/*
 * Lays out the warning shown before someone goes on without updating the password, with one button
 * to return and one to continue as a guest. It holds no state and does no navigation: both
 * outcomes belong to the caller, which also owns the sheet around it.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/Components/Atoms/Button';
import { Icon } from '@/Components/Atoms/Icon';
import { Text } from '@/Components/Atoms/Text';
import { Colors, Spacer } from '@/theme';

/** What a member misses who puts off the new password. */
export const GuestNotice = ({
  onBack,
  onContinue,
}: {
  /**
   * `UpdatePasswordScreen` just closes the sheet here; the password and consent stay in its own
   * state, so nothing typed is lost.
   */
  onBack: () => void;
  /**
   * Guest status and navigation follow from the caller's handler, not from this button.
   */
  onContinue: () => void;
}) => (
  <View style={styles.sheet}>
    <Icon iconName="info" width={80} height={80} fill={Colors.general.neutral[400]} />
    <Text.Heading size="s" strong level={1}>
      Importante
    </Text.Heading>
    <Text.Body size="m" style={styles.text}>
      Para disfrutar de las ventajas de Velari, debes actualizar tu contraseña y aceptar nuestros
      términos y condiciones. Si no lo haces, puedes utilizar la aplicación como invitado, pero sin
      ser parte del club, acumular puntos ni recibir promociones y beneficios exclusivos.
    </Text.Body>
    <View style={styles.buttons}>
      <Button duduv label="Volver" onPress={onBack} />
      <Button duduv mode="text" label="Continuar como invitado/a" onPress={onContinue} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  sheet: {
    alignItems: 'center',
    gap: Spacer.spacer16,
    paddingHorizontal: Spacer.spacer24,
    paddingBottom: Spacer.spacer24,
  },
  text: { textAlign: 'center' },
  buttons: { width: '100%', gap: Spacer.spacer8 },
});
