import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut, ReduceMotion } from 'react-native-reanimated';

import { ArdellSvg } from '@/artwork/logos/ArdellSvg';
import { Text } from '@/Components/Atoms/Text';
import { getLevel, type UserLevel } from '@/core/appContext';
import { Colors, Spacer } from '@/theme';

import { CoinStar } from '../level/CoinStar';

interface CompactHeaderProps {
  userLevel?: UserLevel;
  userPoints: string;
}

const entering = FadeIn.reduceMotion(ReduceMotion.System);
const exiting = FadeOut.reduceMotion(ReduceMotion.System);

/** Level and points in the header, once their band has scrolled away. */
export const CompactHeader = ({ userLevel, userPoints }: CompactHeaderProps) => (
  <Animated.View entering={entering} exiting={exiting} style={styles.row}>
    <CoinStar width={32} height={32} />
    <View style={styles.column}>
      <ArdellSvg name="logo-velari-v2" width={60} height={20} />
      <Text.Body size="xs" color={Colors.general.neutral.white} style={styles.text}>
        {`${getLevel(userLevel)} • ${userPoints} pts`}
      </Text.Body>
    </View>
  </Animated.View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacer.spacer8,
  },
  column: { alignItems: 'center' },
  // Both lines fit the height that the header has with its logo, so that nothing below moves.
  text: { lineHeight: 12 },
});
