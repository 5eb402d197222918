import { Pressable as PressArea, StyleSheet, View } from 'react-native';

import { Checkbox } from '@/Components/Atoms/Checkbox';
import { Text } from '@/Components/Atoms/Text';
import { ConsentBox } from '@/Components/Molecules/ConsentBox';
import { dataOf } from '@/core/loading';
import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import { useTermsConditions } from '@/features/content';
import { Colors, Spacer } from '@/theme';

const { neutral, info, danger } = Colors.general;

const before = 'Acepto los ';
const documents = 'Términos y Condiciones y la Política de Privacidad';
const after = ' para el registro en el programa Velari';

interface TermsConsentProps {
  checked: boolean;
  onChange: (checked: boolean) => void;
}

/** What the club does with a member's data, and the member's consent to it. */
export function TermsConsent({ checked, onChange }: TermsConsentProps) {
  const navigation = useNavigation();
  const text = useTermsConditions('club');
  // Nobody agrees to a text that isn't there.
  const missing = !dataOf(text.load);
  const toggle = () => onChange(!checked);

  return (
    <View style={styles.area}>
      <ConsentBox {...text} />
      <View style={styles.row}>
        <Checkbox
          checked={checked}
          disabled={missing}
          onCheck={toggle}
          accessibilityLabel={before + documents + after}
        />
        {/* Beside the box and not in it, so that a screen reader reaches the link. */}
        <PressArea
          accessible={false}
          tabIndex={-1}
          onPress={missing ? undefined : toggle}
          style={styles.sentence}
        >
          <Text.Body size="s" color={neutral[500]}>
            {before}
            <Text.Body
              size="s"
              underlined
              color={info[0]}
              onPress={() => navigation.navigate(SCREEN_NAMES.TERMS_CONDITIONS)}
            >
              {documents}
            </Text.Body>
            {after}
            <Text.Body size="s" color={danger[0]}>
              *
            </Text.Body>
          </Text.Body>
        </PressArea>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { gap: Spacer.spacer24 },
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  sentence: { flex: 1 },
});
