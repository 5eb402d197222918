/*
 * Draws a square with a tick, an optional label and an optional asterisk inside one Pressable, so
 * a tap on the label counts like one on the square. No state is kept here: a press calls
 * `onCheck`, and the tick changes once the parent passes another `checked`. Colours are worked out
 * anew from the props at each render.
 */
import { type ReactNode } from 'react';
import { StyleSheet, View as RNView } from 'react-native';

import { BorderRadius, Colors, Spacer } from '@/theme';

import { Icon } from './Icon';
import { Pressable, touchSlop } from './Pressable';
import { Text } from './Text';

export interface CheckboxProps {
  checked?: boolean;
  /** A text, or a sentence with a link inside. */
  label?: ReactNode;
  /**
   * Is handed no new value; the parent derives it from the `checked` it passed.
   */
  onCheck: () => void;
  hasError?: boolean;
  required?: boolean;
  disabled?: boolean;
  /** Side of the square. */
  size?: number;
  checkIconSize?: number;
  testID?: string;
  /**
   * Falls back to a label that is plain text; for a label made of nodes it stays undefined unless
   * given.
   */
  accessibilityLabel?: string;
}

const { neutral, danger } = Colors.general;

export function Checkbox({
  checked = false,
  label,
  onCheck,
  hasError = false,
  required = false,
  disabled = false,
  size = 14,
  checkIconSize = 12,
  testID,
  accessibilityLabel = typeof label === 'string' ? label : undefined,
}: CheckboxProps) {
  // The first match wins: a disabled box is grey even with an error, and a ticked box with an
  // error is still red.
  const border = disabled
    ? neutral[400]
    : hasError
      ? danger[0]
      : checked
        ? neutral[600]
        : neutral[500];

  // The slop follows the square: a side of 14 gets (44 - 14) / 2 = 15 on each edge. The checkbox
  // role also makes Pressable answer the space bar in browsers.
  return (
    <Pressable
      accessibilityRole="checkbox"
      accessibilityLabel={accessibilityLabel}
      aria-checked={checked}
      disabled={disabled}
      onPress={onCheck}
      hitSlop={touchSlop(size)}
      testID={testID}
      style={styles.row}
    >
      <RNView
        style={[
          styles.square,
          {
            width: size,
            height: size,
            borderColor: border,
            backgroundColor: disabled ? neutral[100] : neutral.white,
          },
        ]}
      >
        {checked ? (
          <Icon
            iconName="check"
            fill={disabled ? neutral[400] : neutral[600]}
            width={checkIconSize}
            height={checkIconSize}
          />
        ) : null}
      </RNView>
      {label ? (
        <Text.Body size="s" color={disabled ? neutral[400] : neutral[500]} style={styles.label}>
          {label}
        </Text.Body>
      ) : null}
      {required ? (
        <Text.Body size="m" color={danger[0]} style={styles.required}>
          *
        </Text.Body>
      ) : null}
    </Pressable>
  );
}

/**
 * `flexShrink` lets a long label wrap inside the row, while `flex-start` keeps the square at its
 * first line.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  square: {
    marginTop: Spacer.spacer2,
    marginRight: Spacer.spacer8,
    borderWidth: 1,
    borderRadius: BorderRadius.border2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { flexShrink: 1 },
  required: { marginLeft: Spacer.spacer2, alignSelf: 'flex-start' },
});
