/*
 * Draws the gradient band above the history, with the level's icon and name on the left and the
 * points on the right. Level and points come from the app context, while the expiry text is passed
 * in ready to show and adds an alert under them when it isn't empty.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { Text } from '@/Components/Atoms/Text';
import { getLevel, useAppContextProvider } from '@/core/appContext';
import { formatPoints } from '@/core/money';
import { BorderRadius, Colors, Spacer } from '@/theme';

import { ExpiredPointsAlert } from '../level/ExpiredPointsAlert';

const { gradients } = Colors.club;
/**
 * Both labels and values use it, since they stand on the blue gradient.
 */
const { white } = Colors.general.neutral;

/** The member's level and points, and those about to expire. */
export function HistoryHeader({ expiring }: { expiring: string }) {
  // Either value may be missing. The icon then falls back to the bronze tier, and points that
  // don't parse as a number become 0: Number(undefined) is NaN, and NaN || 0 gives 0.
  const { userLevel, userPoints } = useAppContextProvider();
  // The gradient reaches its end colour at 70% of its length and stays flat after that. The double
  // negation on expiring turns '' into false, so no bare string ends up as a child outside a Text.
  return (
    <LinearGradient
      colors={[gradients.blue.start, gradients.blue.end]}
      locations={[0, 0.7]}
      style={styles.band}
    >
      <View style={styles.row}>
        <View style={styles.level}>
          <Icon iconName={`avatar-tier-${userLevel ?? 'bronze'}`} width={48} height={48} />
          <View>
            <Text.Body size="m" color={white}>
              Nivel actual
            </Text.Body>
            <Text.Heading size="m" strong color={white}>
              {getLevel(userLevel)}
            </Text.Heading>
          </View>
        </View>
        <View style={styles.points}>
          <Text.Body size="m" color={white}>
            Puntos
          </Text.Body>
          <Text.Heading size="m" strong color={white}>
            {formatPoints(Number(userPoints) || 0)}
          </Text.Heading>
        </View>
      </View>
      {!!expiring && (
        <ExpiredPointsAlert description={expiring} testID="history-expired-points-alert" />
      )}
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  band: {
    gap: Spacer.spacer16,
    padding: Spacer.spacer24,
    borderBottomLeftRadius: BorderRadius.border16,
    borderBottomRightRadius: BorderRadius.border16,
    // iOS rounds only some of the corners of what it clips.
    overflow: 'hidden',
  },
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  level: { flexDirection: 'row', alignItems: 'center', gap: Spacer.spacer12 },
  points: { alignItems: 'flex-end' },
});
