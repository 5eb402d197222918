/*
 * Draws a round radio button whose state belongs to its owner: a press goes to `onPress` and
 * changes nothing here, and the dot follows `checked`. An effect passes `checked` on to
 * `onChecked`, separately from the press.
 */
import { useEffect, useEffectEvent } from 'react';
import { type GestureResponderEvent, StyleSheet, View as RNView } from 'react-native';

import { Colors } from '@/theme';

import { Pressable, touchSlop } from './Pressable';

export interface RadioButtonProps {
  checked?: boolean;
  size?: number;
  disabled?: boolean;
  /** Told the state when the button is first shown and whenever it changes. */
  onChecked?: (checked: boolean) => void;
  onPress?: (event: GestureResponderEvent) => void;
  testID?: string;
  accessibilityLabel?: string;
}

const { transparent, 500: ring, 600: filled } = Colors.general.neutral;

export function RadioButton({
  checked = false,
  size = 14,
  disabled,
  onChecked,
  onPress,
  testID,
  accessibilityLabel,
}: RadioButtonProps) {
  // Calls the newest `onChecked` without making it a dependency, so a parent that passes a new
  // function on each render causes no extra report.
  const report = useEffectEvent((state: boolean) => onChecked?.(state));
  useEffect(() => report(checked), [checked]);

  // The radius is larger than half of either side, which makes both boxes circles. At size 14 the
  // ring is 14 wide and the dot 6, both with radius 21.
  const round = (side: number) => ({ width: side, height: side, borderRadius: size * 1.5 });
  return (
    <Pressable
      accessibilityRole="radio"
      accessibilityLabel={accessibilityLabel}
      aria-checked={checked}
      disabled={disabled}
      onPress={onPress}
      hitSlop={touchSlop(size)}
      testID={testID}
      style={[styles.ring, round(size), disabled && styles.disabled]}
    >
      <RNView
        style={[
          round(size - 8),
          { backgroundColor: checked ? filled : transparent },
          disabled && styles.disabled,
        ]}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  ring: { borderWidth: 1, borderColor: ring, alignItems: 'center', justifyContent: 'center' },
  disabled: { opacity: 0.5 },
});
