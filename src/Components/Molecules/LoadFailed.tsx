/*
 * Shows an error text, announced as an alert, with a link to try again. A press first calls
 * forgetAnswers and then the caller's onRetry, which has to start the loading itself.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Link } from '@/Components/Atoms/Link';
import { Text } from '@/Components/Atoms/Text';
import { UNREACHABLE_TEXT } from '@/Components/Organisms/GeneralErrorTemplate';
import { forgetAnswers } from '@/core/http';
import { Spacer } from '@/theme';

interface LoadFailedProps {
  /** In place of the usual one. */
  text?: string;
  onRetry: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Stands in place of content that could not be loaded. */
export const LoadFailed = ({ text = UNREACHABLE_TEXT, onRetry, style }: LoadFailedProps) => (
  <View role="alert" style={[styles.message, style]}>
    <Text.Body size="m" style={styles.text}>
      {text}
    </Text.Body>
    <Link
      label="Volver a intentar"
      onPress={() => {
        // Has to come before onRetry, so that the new request does not start while earlier answers
        // are still remembered.
        forgetAnswers();
        onRetry();
      }}
    />
  </View>
);

const styles = StyleSheet.create({
  message: { alignItems: 'center', gap: Spacer.spacer16 },
  text: { textAlign: 'center' },
});
