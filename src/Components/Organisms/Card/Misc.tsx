/*
 * Draws a tile with an icon, a title, an optional count and a chevron above a line of explanation.
 * `disabled` changes the look and chooses which handler a press reaches, but doesn't by itself
 * stop presses.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';

import { Badge } from '@/Components/Atoms/Badge';
import { Icon } from '@/Components/Atoms/Icon';
import { Pressable } from '@/Components/Atoms/Pressable';
import { Text } from '@/Components/Atoms/Text';
import { View } from '@/Components/Atoms/View';
import { Colors, Spacer } from '@/theme';

const { neutral } = Colors.general;

export interface MiscProps {
  icon: string;
  title: string;
  subTitle: string;
  width?: number;
  /**
   * A minimum: longer text makes the tile grow.
   */
  height?: number;
  /** How many things wait behind the tile. */
  notification?: number;
  onPress?: () => void;
  disabled?: boolean;
  /**
   * Lets a disabled tile still answer a press, for example to say why it is disabled.
   */
  onDisabledPress?: () => void;
}

/**
 * The spoken label joins title, count and subtitle, and leaves out a count of 0 or none, just as
 * the badge does.
 */
export const Misc = memo(function Misc({
  icon,
  title,
  subTitle,
  width,
  height,
  notification,
  onPress,
  disabled,
  onDisabledPress,
}: MiscProps) {
  // The tile takes no presses only when the handler chosen here is missing; `aria-disabled` still
  // follows `disabled`, so a tile that answers presses can be announced as disabled.
  const press = disabled ? onDisabledPress : onPress;
  // `undefined` leaves the colour to the text component.
  const textColor = disabled ? neutral[400] : undefined;
  const iconColor = disabled ? neutral[400] : neutral[600];

  return (
    <Pressable
      onPress={press}
      disabled={!press}
      accessibilityLabel={[title, notification, subTitle].filter(Boolean).join(', ')}
      aria-disabled={!!disabled}
      dimmed={false}
      style={({ pressed }) => [
        styles.tile,
        disabled ? styles.disabled : styles.shadow,
        { width, minHeight: height },
        pressed && styles.pressed,
      ]}
    >
      <View row alignItemsCenter marginBottom="spacer16">
        <Icon iconName={icon} fill={iconColor} />
        <View marginHorizontal="spacer8" style={styles.title}>
          <Text.Body size="l" color={textColor}>
            {title}
          </Text.Body>
        </View>
        {!!notification && <Badge notification color="orange" label={String(notification)} />}
        <View style={styles.chevron}>
          <Icon iconName="chevron-right-big" fill={iconColor} />
        </View>
      </View>
      <Text.Body size="s" color={textColor}>
        {subTitle}
      </Text.Body>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  tile: {
    justifyContent: 'center',
    padding: Spacer.spacer16,
    borderRadius: 2,
    borderWidth: 1,
    borderColor: neutral[300],
    backgroundColor: neutral.white,
  },
  disabled: { borderColor: neutral[400] },
  shadow: { boxShadow: '0px 3px 4px #0000002B' },
  pressed: { backgroundColor: neutral[200] },
  title: { flexShrink: 1 },
  chevron: { marginLeft: 'auto' },
});
