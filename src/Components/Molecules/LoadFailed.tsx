import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Link } from '@/Components/Atoms/Link';
import { Text } from '@/Components/Atoms/Text';
import { UNREACHABLE_TEXT } from '@/Components/Organisms/GeneralErrorTemplate';
import { Spacer } from '@/theme';

interface LoadFailedProps {
  onRetry: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Stands in place of content that could not be loaded. */
export const LoadFailed = ({ onRetry, style }: LoadFailedProps) => (
  <View role="alert" style={[styles.message, style]}>
    <Text.Body size="m" style={styles.text}>
      {UNREACHABLE_TEXT}
    </Text.Body>
    <Link label="Volver a intentar" onPress={onRetry} />
  </View>
);

const styles = StyleSheet.create({
  message: { alignItems: 'center', gap: Spacer.spacer16 },
  text: { textAlign: 'center' },
});
