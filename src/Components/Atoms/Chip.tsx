/*
 * Draws a rounded button that shows whether it is selected but leaves the selection to its parent.
 * A press just calls `onPress`; the colours change when `isSelected` does.
 */
import { type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { BorderRadius, Colors, Spacer } from '@/theme';

import { Pressable, touchSlop } from './Pressable';
import { Text } from './Text';

export interface ChipProps {
  children?: ReactNode;
  onPress: () => void;
  isSelected?: boolean;
  /**
   * Comes last in the style list, so it overrides the chip's own look, the selected ground
   * included.
   */
  mainStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

const { white, 300: n300, 500: n500, 600: n600 } = Colors.general.neutral;
/**
 * Feeds both the style and the slop: (44 - 32) / 2 = 6 points above and below.
 */
const minHeight = 32;

/**
 * Just a plain string is wrapped in Text and coloured. JSX such as `Size {n}` arrives as an array
 * and is drawn as given, so such content must bring its own Text.
 */
export function Chip({ children, onPress, isSelected = false, mainStyle, testID }: ChipProps) {
  return (
    <Pressable
      aria-selected={isSelected}
      onPress={onPress}
      hitSlop={{ top: touchSlop(minHeight), bottom: touchSlop(minHeight) }}
      testID={testID}
      style={[styles.chip, isSelected && styles.selected, mainStyle]}
    >
      {typeof children === 'string' ? (
        <Text.Body size="s" color={isSelected ? white : n600}>
          {children}
        </Text.Body>
      ) : (
        children
      )}
    </Pressable>
  );
}

/**
 * `flex: 1` makes chips in one row share its width.
 */
const styles = StyleSheet.create({
  chip: {
    flex: 1,
    minHeight,
    paddingHorizontal: Spacer.spacer20,
    borderRadius: BorderRadius.border16,
    backgroundColor: n300,
    alignItems: 'center',
    justifyContent: 'center',
  },
  selected: { backgroundColor: n500 },
});
