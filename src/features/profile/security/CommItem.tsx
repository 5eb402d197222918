import { StyleSheet, View } from 'react-native';

import { Checkbox } from '@/Components/Atoms/Checkbox';
import { Logo } from '@/Components/Atoms/Logo';
import { Text } from '@/Components/Atoms/Text';
import { Colors, Spacer, type Theme } from '@/theme';

interface CommItemProps {
  title: string;
  checked: boolean;
  disabled?: boolean;
  /** The brand's; the club has none. */
  theme?: Theme;
  onCheck: () => void;
}

/** Whether the member wants to hear from a brand, or from the club. */
export const CommItem = ({ title, checked, disabled, theme, onCheck }: CommItemProps) => (
  <View style={styles.row}>
    <Checkbox
      size={22}
      checkIconSize={20}
      accessibilityLabel={title}
      {...{ checked, disabled, onCheck }}
    />
    <Text.Body
      size="l"
      color={disabled ? Colors.general.neutral[400] : undefined}
      style={styles.title}
    >
      {title}
    </Text.Body>
    <View style={disabled && styles.dimmed}>
      <Logo whiteBackground duduv={!theme} customTheme={theme} width={80} height={24} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  // The checkbox brings the rest of the gap of 12.
  title: { flex: 1, marginLeft: Spacer.spacer4, marginRight: Spacer.spacer8 },
  dimmed: { opacity: 0.5 },
});
