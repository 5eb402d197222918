/*
 * Draws a rounded label with optional icons that can keep its own selection. The selection starts
 * from the `selected` prop, changes with taps and follows the prop whenever that changes.
 * `usePillStyles` turns it and the other flags into colours, and the same content then goes into a
 * tappable or a plain frame.
 */
import { useState } from 'react';
import { StyleSheet, View as RNView } from 'react-native';

import { BorderRadius, type PillVariant, Spacer } from '@/theme';

import { Icon } from '../Icon';
import { Pressable, touchSlop } from '../Pressable';
import { Text } from '../Text';
import { usePillStyles } from './usePillStyles';

export interface PillProps {
  label?: string;
  leftIconName?: string;
  rightIconName?: string;
  /**
   * Without it the pill is a plain frame, though its icons may still have actions.
   */
  onPress?: () => void;
  onLeftIconPress?: () => void;
  onRightIconPress?: () => void;
  variant?: PillVariant;
  disabled?: boolean;
  selected?: boolean;
  /** Whether a tap changes the pill's own selection, and whether that shows. */
  pressable?: boolean;
  /** The neutral colours of cross-brand screens. */
  duduv?: boolean;
  /** A dark notice that cannot be tapped. */
  info?: boolean;
  /** Taps go through even while the pill is disabled. */
  disablePressable?: boolean;
  testID?: string;
  /** Spoken in place of the label. */
  accessibilityLabel?: string;
}

export function Pill({
  label = '',
  leftIconName,
  rightIconName,
  onPress,
  onLeftIconPress,
  onRightIconPress,
  variant = 'filled',
  disabled = false,
  selected: given,
  pressable = true,
  duduv = false,
  info = false,
  disablePressable = false,
  testID,
  accessibilityLabel = label,
}: PillProps) {
  const selected = given ?? false;
  // `chosen` is what the pill shows; `followed` remembers the prop last seen. After a tap `chosen`
  // is true while the prop stays false, and comparing the prop with `chosen` would undo the tap at
  // once. Comparing it with `followed` resets the selection just when the parent changes its mind.
  // Setting state during render makes React render again before it draws the children.
  const [chosen, setChosen] = useState(selected);
  const [followed, setFollowed] = useState(selected);
  if (followed !== selected) {
    setFollowed(selected);
    setChosen(selected);
  }
  const colors = usePillStyles({ variant, disabled, pressable, selected: chosen, duduv, info });
  // With `testID` "slot" and label "Noche" the label's id is `slot-Noche-label`.
  const part = (name: string) => testID && `${testID}-${label}-${name}`;

  // A disabled pill has no icon colour, and the undefined `fill` lets Icon use its default grey.
  // Only an icon with an action is given the label to be read out.
  const icon = (iconName: string | undefined, side: 'left' | 'right', press?: () => void) =>
    iconName ? (
      <RNView style={styles.centred} testID={part(`${side}IconWrapper`)}>
        <Icon
          iconName={iconName}
          fill={colors.icon}
          width={18}
          height={18}
          onPress={info ? undefined : press}
          accessibilityLabel={press && label}
        />
      </RNView>
    ) : null;

  const box = {
    testID: part('mainWrapper'),
    style: [styles.pill, { backgroundColor: colors.ground, borderColor: colors.border }],
  };
  const content = (
    <>
      {icon(leftIconName, 'left', onLeftIconPress)}
      <RNView style={[styles.centred, styles.label]} testID={part('labelWrapper')}>
        <Text.Body size="s" color={colors.text} testID={part('label')}>
          {label}
        </Text.Body>
      </RNView>
      {icon(rightIconName, 'right', onRightIconPress)}
    </>
  );

  if (!onPress || info) return <RNView {...box}>{content}</RNView>;
  // `disablePressable` lets taps through but leaves the disabled colours. A pill that neither
  // toggles nor was given a selection reports none.
  return (
    <Pressable
      {...box}
      accessibilityLabel={accessibilityLabel}
      aria-selected={pressable || given !== undefined ? chosen : undefined}
      disabled={disabled && !disablePressable}
      hitSlop={{ top: touchSlop(height), bottom: touchSlop(height) }}
      onPress={() => {
        // The pill flips before the parent hears of it, and stays flipped if the parent leaves
        // `selected` unchanged.
        if (pressable) setChosen(!chosen);
        onPress();
      }}
    >
      {content}
    </Pressable>
  );
}

/**
 * Shared by the style and the slop: (44 - 30) / 2 = 7 points above and below.
 */
const height = 30;

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
    minHeight: height,
    minWidth: 10,
    maxWidth: '100%',
    padding: Spacer.spacer4,
    borderWidth: 1,
    borderRadius: BorderRadius.border16,
  },
  centred: { alignItems: 'center', justifyContent: 'center' },
  label: { flexShrink: 1, paddingHorizontal: Spacer.spacer8 },
});
