/*
 * Draws a warning strip with an icon and a line of text. It doesn't check for an empty
 * description, so the caller decides whether there is anything to warn about, as InfoPoints does.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { Text } from '@/Components/Atoms/Text';
import { BorderRadius, Colors, Spacer } from '@/theme';

const { warning } = Colors.general;

interface ExpiredPointsAlertProps {
  description: string;
  icon?: string;
  testID?: string;
}

export const ExpiredPointsAlert = ({
  description,
  icon = 'info',
  testID,
}: ExpiredPointsAlertProps) => (
  <View style={styles.row} testID={testID}>
    <Icon iconName={icon} width={22} height={22} fill={warning[300]} />
    <Text.Body size="m" color={warning[300]} style={styles.text}>
      {description}
    </Text.Body>
  </View>
);

/**
 * Shrinking makes a long description wrap within the strip, where it would otherwise push past the
 * edge.
 */
const styles = StyleSheet.create({
  row: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacer.spacer8,
    padding: Spacer.spacer12,
    borderRadius: BorderRadius.border8,
    backgroundColor: warning[100],
  },
  text: { flexShrink: 1 },
});
