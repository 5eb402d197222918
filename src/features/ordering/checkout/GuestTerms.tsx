/*
 * Shows the consent line that a guest ticks at checkout, with a red notice below it for as long as
 * the box is unticked. The tick is kept by the caller: `checked` comes in, `onChange` hands the
 * new value back, and nothing is stored here.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { Text } from '@/Components/Atoms/Text';
import { Consent } from '@/Components/Molecules/ConsentBox';
import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import { useTermsConditions } from '@/features/content';
import { Colors, Spacer } from '@/theme';

const red = Colors.general.danger[0];

interface GuestTermsProps {
  checked: boolean;
  onChange: (checked: boolean) => void;
}

/** Members have agreed when they joined the club. */
export function GuestTerms(props: GuestTermsProps) {
  const navigation = useNavigation();
  // The order of the spreads matters: the caller's `checked` and `onChange` come after what the
  // terms hook returns and win over keys of the same name. `sentence` and `onOpenDocument` follow
  // both, so neither can replace them.
  return (
    <View style={styles.area}>
      <Consent
        {...useTermsConditions('purchase')}
        {...props}
        sentence={[
          'He leído y acepto la ',
          'Política de Privacidad y las Condiciones de Compra',
          ' ',
        ]}
        onOpenDocument={() =>
          navigation.navigate(SCREEN_NAMES.PRIVACY_POLICY, { kind: 'purchase' })
        }
      />
      {!props.checked && (
        <View style={styles.notice}>
          <Icon iconName="alert-circle" width={16} height={16} fill={red} />
          <Text.Body size="s" color={red} style={styles.text}>
            Es necesario que aceptes estos términos y condiciones para poder continuar con tu pedido
          </Text.Body>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { gap: Spacer.spacer12 },
  notice: { flexDirection: 'row', gap: Spacer.spacer8 },
  text: { flex: 1 },
});
