/*
 * Draws a text with an optional icon on either side, as a tappable row or a plain one. The
 * contents are built once and then placed in one of the two wrappers, so both look alike. The
 * icons get no action of their own; a tap on them belongs to the whole row.
 */
import { StyleSheet, View as RNView } from 'react-native';

import { Colors } from '@/theme';

import { Icon } from './Icon';
import { Pressable, touchSlop } from './Pressable';
import { Text } from './Text';

export interface LinkProps {
  onPress?: () => void;
  size?: 's' | 'm' | 'l';
  label?: string;
  /** For a link that is one of many alike: tells what it belongs to as well. */
  accessibilityLabel?: string;
  leftIcon?: string;
  rightIcon?: string;
  disabled?: boolean;
  white?: boolean;
  strong?: boolean;
  /** Moves the label up or down, to line it up with text beside it. */
  bottom?: number;
  underlined?: boolean;
  testID?: string;
}

/**
 * Also the base for the slop: `m` gives (44 - 16) / 2 = 14 points around the row, `l` gives 10.
 */
const iconSides = { s: 14, m: 16, l: 24 } as const;

export function Link({
  onPress,
  size = 'm',
  label,
  accessibilityLabel = label,
  leftIcon,
  rightIcon,
  disabled,
  white,
  strong,
  bottom,
  underlined = true,
  testID,
}: LinkProps) {
  const { neutral, info } = Colors.general;
  // `white` is tested first, so a white link keeps its colour even when disabled.
  const color = white ? neutral.white : disabled ? neutral[400] : info[0];
  const side = iconSides[size];
  const gap = size === 'l' ? 4 : 2;
  // Gives the parts ids derived from the row's: `help` leads to `help-label`, `help-li` and
  // `help-ri`. Without a `testID` the parts have none either.
  const part = (suffix: string) => testID && `${testID}-${suffix}`;

  const content = (
    <>
      {leftIcon ? (
        <Icon
          iconName={leftIcon}
          fill={white ? neutral.white : info[0]}
          width={side}
          height={side}
          style={{ marginRight: gap }}
          testID={part('li')}
        />
      ) : null}
      <Text.Body
        size={size}
        strong={strong}
        underlined={underlined}
        color={color}
        style={{ bottom }}
        testID={part('label')}
      >
        {label}
      </Text.Body>
      {rightIcon ? (
        <Icon
          iconName={rightIcon}
          fill={color}
          width={side}
          height={side}
          style={{ marginLeft: gap }}
          testID={part('ri')}
        />
      ) : null}
    </>
  );

  // A disabled link, or one without an action, gets no press handling or slop. The row keeps the
  // same `testID`, so it is found in either state.
  if (disabled || !onPress) {
    return (
      <RNView testID={testID} style={styles.row}>
        {content}
      </RNView>
    );
  }
  return (
    <Pressable
      accessibilityLabel={accessibilityLabel}
      hitSlop={touchSlop(side)}
      onPress={onPress}
      testID={testID}
      style={styles.row}
    >
      {content}
    </Pressable>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
