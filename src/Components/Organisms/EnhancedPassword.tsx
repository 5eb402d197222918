/*
 * A password input with its rules listed below, coloured by whether the text meets them. The
 * parent owns the text; each render tests it against the rules, and the error state, the look of
 * the lines and the verdict all follow from that. An effect sends the verdict to onValidation. Of
 * its own the component keeps just whether the text is readable.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { Text } from '@/Components/Atoms/Text';
import { TextInput, type TextInputProps } from '@/Components/Molecules/TextInput';
import { Colors, Spacer } from '@/theme';

const { neutral, success, danger } = Colors.general;

/**
 * The patterns have no g flag, so test carries no position from one call to the next and they can
 * be shared by all renders. The s flag lets the dot match line breaks too. Each text also serves
 * as a React key and must stay unique.
 */
const rules = {
  length: { text: '• 8 caracteres', test: /^.{8,}$/s },
  lowerCase: { text: '• 1 minúscula', test: /[a-z]/ },
  digit: { text: '• 1 número', test: /[0-9]/ },
  upperCase: { text: '• 1 mayúscula', test: /[A-Z]/ },
  // Printable ASCII without letters, digits and the blank.
  special: { text: '• 1 carácter especial', test: /[!-/:-@[-`{-~]/ },
};

type Rule = (typeof rules)[keyof typeof rules];

/**
 * Only these props pass through to the input. They are spread before value, error and the eye
 * action, which are decided here.
 */
interface EnhancedPasswordProps extends Pick<
  TextInputProps,
  | 'ref'
  | 'label'
  | 'placeholder'
  | 'required'
  | 'maxLength'
  | 'onChangeText'
  | 'onChange'
  | 'onBlur'
  | 'returnKeyType'
  | 'onSubmitEditing'
  | 'testID'
> {
  value?: string;
  touched?: boolean;
  /** Told whether the password is acceptable, at first and whenever that changes. */
  onValidation?: (valid: boolean) => void;
}

export function EnhancedPassword({
  value = '',
  touched = false,
  onValidation,
  ...field
}: EnhancedPasswordProps) {
  const [visible, setVisible] = useState(false);
  // Side by side, the words would break on a narrow screen, or in larger letters.
  const { width, fontScale } = useWindowDimensions();
  // Larger letters count as a narrower screen: 390 points at a font scale of 1 give two columns,
  // at 1.3 they come to 300 and give one.
  const inOneColumn = width / fontScale < 360;
  // Before the first input the rules look neutral and no error shows, although the verdict is
  // already false.
  const idle = value === '' && !touched;
  const acceptable = Object.values(rules).every(rule => rule.test.test(value));
  const error = !idle && !acceptable;

  // Calls the latest onValidation without making it a dependency, so a parent that passes a new
  // function on each render causes no extra report.
  const report = useEffectEvent((valid: boolean) => onValidation?.(valid));
  // Going from 'a' to 'ab' reports nothing; going from 'Abc1234' to 'Abc1234!' reports true.
  useEffect(() => report(acceptable), [acceptable]);

  // On screen only the colour tells whether a rule is met, so the label says it in words for
  // screen readers.
  const line = (rule: Rule) => {
    const met = rule.test.test(value);
    return (
      <Text.Body
        key={rule.text}
        size="s"
        color={idle ? neutral[500] : met ? success[300] : danger[0]}
        aria-label={idle ? rule.text : `${rule.text}, ${met ? 'cumplido' : 'falta'}`}
      >
        {rule.text}
      </Text.Body>
    );
  };

  return (
    <View>
      <TextInput
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="new-password"
        textContentType="newPassword"
        {...field}
        value={value}
        error={error}
        secureTextEntry={!visible}
        actionIcon={visible ? 'eye' : 'eye-hide'}
        actionLabel={visible ? 'Ocultar contraseña' : 'Mostrar contraseña'}
        onAction={() => setVisible(!visible)}
      />
      <View style={[styles.rules, error && styles.rulesInError]}>
        {error && (
          <View style={styles.info}>
            <Icon iconName="info" width={16} height={16} fill={danger[0]} />
          </View>
        )}
        {inOneColumn ? (
          <View>{Object.values(rules).map(line)}</View>
        ) : (
          <>
            <View style={styles.first}>
              {line(rules.length)}
              {line(rules.lowerCase)}
            </View>
            <View style={styles.second}>
              <View style={styles.pair}>
                <View style={styles.half}>{line(rules.digit)}</View>
                <View style={styles.half}>{line(rules.upperCase)}</View>
              </View>
              {line(rules.special)}
            </View>
          </>
        )}
      </View>
    </View>
  );
}

/**
 * The second column is twice as wide because it holds two rules side by side. In error the padding
 * grows to make room for the icon, which is taken out of the row's flow.
 */
const styles = StyleSheet.create({
  rules: { flexDirection: 'row', marginTop: Spacer.spacer4, paddingHorizontal: Spacer.spacer8 },
  rulesInError: { paddingHorizontal: Spacer.spacer32 },
  info: { position: 'absolute', left: Spacer.spacer8 },
  first: { flex: 1 },
  second: { flex: 2 },
  pair: { flexDirection: 'row' },
  half: { flex: 1 },
});
