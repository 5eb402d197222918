/*
 * Stacks what is missing for the next level, in a dark box, above the warning about expiring
 * points. It only lays out texts that are worked out elsewhere, and leaves out each part that has
 * none.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/Components/Atoms/Text';
import { BorderRadius, Colors, Spacer } from '@/theme';

import { ExpiredPointsAlert } from './ExpiredPointsAlert';
import { type PointsInfo } from './rules';

const { neutral, shade } = Colors.general;

interface InfoPointsProps extends PointsInfo {
  alertDescription?: string;
}

/** How far the next level is, and what is about to expire. */
export function InfoPoints({ info, description, alertDescription }: InfoPointsProps) {
  // An empty string counts as no text, which is what expiringText gives when nothing expires. A
  // single space does count, and PartnerLevelInfo relies on that to keep the box's height while
  // loading. The !! below turn '' into false, so that no bare string lands in a View.
  if (!info && !description && !alertDescription) return null;
  return (
    <View style={styles.column}>
      {(!!info || !!description) && (
        <View style={styles.box}>
          {!!info && (
            <Text.Body size="l" strong color={neutral.white} style={styles.text}>
              {info}
            </Text.Body>
          )}
          {!!description && (
            <Text.Body size="m" color={neutral.white} style={styles.text}>
              {description}
            </Text.Body>
          )}
        </View>
      )}
      {!!alertDescription && (
        <ExpiredPointsAlert description={alertDescription} testID="expired-info-alert" />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { width: '100%', marginTop: Spacer.spacer16, gap: Spacer.spacer8 },
  box: {
    padding: Spacer.spacer12,
    gap: Spacer.spacer4,
    borderRadius: BorderRadius.border8,
    backgroundColor: shade.dark[4],
  },
  text: { textAlign: 'center' },
});
