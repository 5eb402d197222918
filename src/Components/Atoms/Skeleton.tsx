/*
 * Draws a placeholder block and, unless the user asks for reduced motion, slides a gradient across
 * it without end. The block clips the gradient, so the highlight seems to enter at one edge and
 * leave at the other.
 */
import { LinearGradient } from 'expo-linear-gradient';
import {
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import { motion, Moving, useReducedMotion } from '@/platform/motion';
import { Colors } from '@/theme';

export interface SkeletonProps {
  width?: DimensionValue;
  height?: DimensionValue;
  borderRadius?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A grey block with a moving highlight, in place of content that is still loading. */
export function Skeleton({ width, height, borderRadius, style, testID }: SkeletonProps) {
  const still = useReducedMotion();
  return (
    <View
      aria-hidden
      testID={testID}
      style={[styles.block, { width, height, borderRadius }, style]}
    >
      {still ? null : (
        <Moving style={[StyleSheet.absoluteFill, sweep]}>
          <LinearGradient {...highlight} style={StyleSheet.absoluteFill} />
        </Moving>
      )}
    </View>
  );
}

const light = Colors.general.neutral[200];
/**
 * Fades from clear to light and back, from left to right. The `00` added to the colour is its
 * alpha, so `light` has to be a six-digit hex colour.
 */
const highlight = {
  colors: [`${light}00`, light, `${light}00`],
  start: { x: 0, y: 0 },
  end: { x: 1, y: 0 },
} as const;

/**
 * Percentages refer to the moving layer, which is as wide as the block: it starts one full width
 * to the left and ends one full width to the right, so the jump back is out of sight.
 */
const sweep = motion({
  animationName: {
    from: { transform: 'translateX(-100%)' },
    to: { transform: 'translateX(100%)' },
  },
  animationDuration: '1.2s',
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
});

const styles = StyleSheet.create({
  block: { backgroundColor: Colors.general.neutral[300], overflow: 'hidden' },
});
