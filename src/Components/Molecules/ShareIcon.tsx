/*
 * Draws a button with a share icon that hands its text to shareText and logs a failure.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { Pressable, touchSlop } from '@/Components/Atoms/Pressable';
import { shareText } from '@/platform/share';
import { BorderRadius, Colors, Spacer } from '@/theme';

interface ShareIconProps {
  body: string;
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function ShareIcon({ body, width = 24, height = 24, style, testID }: ShareIconProps) {
  // Nothing waits for the press handler, so a rejection has to end here or it would go unhandled.
  const share = () =>
    shareText(body).catch((error: unknown) =>
      console.debug('Sharing failed:', error instanceof Error ? error.message : error),
    );

  // The touch area is reckoned from the drawn height, which is the icon plus the padding above and
  // below it; a change to the button's padding must be made in that sum too.
  return (
    <Pressable
      aria-label="Compartir"
      onPress={share}
      hitSlop={touchSlop(height + 2 * Spacer.spacer4)}
      style={[styles.button, style]}
      testID={testID}
    >
      <Icon iconName="share" width={width} height={height} fill={Colors.general.neutral[600]} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    padding: Spacer.spacer4,
    borderRadius: BorderRadius.border32,
    backgroundColor: Colors.general.neutral.white,
  },
});
