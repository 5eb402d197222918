/*
 * Shows the one address that stays valid after two accounts are joined, then goes on to the data
 * confirmation. It only reads the profile and changes nothing in it.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/Components/Atoms/Text';
import { FormPage } from '@/Components/Templates/FormPage';
import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import { BorderRadius, Colors, Spacer } from '@/theme';

import { useProfile } from '../../accessors';
import { useStepNeeds } from '../leave';

/** Tells a member of both former clubs which address signs in from now on. */
export function UnificationScreen() {
  const navigation = useNavigation();
  const { flatProfile } = useProfile();
  // Without a profile there is no address to show, and the welcome screen replaces this one.
  useStepNeeds(flatProfile);
  return (
    <FormPage
      title="Una sola cuenta"
      footer={{
        primaryButton: {
          label: 'Continuar',
          onPress: () => navigation.navigate(SCREEN_NAMES.DATA_CONFIRMATION),
        },
      }}
    >
      <Text.Body size="m">Desde hoy tus cuentas de Club Kiro y Rorederivez se unen.</Text.Body>
      <Text.Body size="m">
        {flatProfile?.email === flatProfile?.emailAnterior
          ? 'Puedes ingresar usando este email:'
          : 'Este email es el que debes usar para ingresar a partir de ahora a Velari:'}
      </Text.Body>
      <View style={styles.address}>
        <Text.Body size="l" strong>
          {flatProfile?.email}
        </Text.Body>
      </View>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  address: {
    alignItems: 'center',
    padding: Spacer.spacer16,
    borderRadius: BorderRadius.border8,
    backgroundColor: Colors.general.neutral[200],
  },
});
