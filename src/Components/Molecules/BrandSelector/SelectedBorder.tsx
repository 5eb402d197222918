/*
 * Lays a frame with a ticked corner over a row. A translucent band runs round the edge, a solid
 * line lies on its inner side, and a triangle in the top right corner carries the check icon.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { BorderRadius, Colors } from '@/theme';

const { neutral } = Colors.general;

interface SelectedBorderProps {
  /** For the white row, on which a white frame would not show. */
  dizerev?: boolean;
}

export function SelectedBorder({ dizerev = false }: SelectedBorderProps) {
  // The solid line and the triangle share this colour, so they read as one shape.
  const frameColor = dizerev ? neutral[300] : neutral.white;
  return (
    <View style={[styles.outer, dizerev && styles.outerOnWhite]}>
      <View style={[styles.inner, { borderColor: frameColor }]} />
      <View style={[styles.corner, { borderTopColor: frameColor }]} />
      <View style={styles.check}>
        <Icon iconName="check" width={16} height={16} fill={neutral[600]} />
      </View>
    </View>
  );
}

/**
 * Absolute children are placed from inside their parent's border. The corner must therefore move
 * out by this width to reach the true edge.
 */
const OUTER_WIDTH = 6;
/**
 * Moves the line out over the band, covering the innermost 2 of its 6 points.
 */
const INNER_WIDTH = 2;
/**
 * The icon starts 3 from the edges and is 16 wide, so its inner corner lies 19 from both. As 19 +
 * 19 = 38, it just touches the triangle's long side.
 */
const CORNER_SIZE = 38;

const styles = StyleSheet.create({
  outer: {
    ...StyleSheet.absoluteFill,
    borderWidth: OUTER_WIDTH,
    borderColor: 'rgba(255, 255, 255, 0.8)',
    borderRadius: BorderRadius.border2,
  },
  outerOnWhite: { borderColor: 'rgba(255, 255, 255, 0.6)' },
  inner: {
    position: 'absolute',
    top: -INNER_WIDTH,
    right: -INNER_WIDTH,
    bottom: -INNER_WIDTH,
    left: -INNER_WIDTH,
    borderWidth: INNER_WIDTH,
    borderRadius: BorderRadius.border2,
  },
  // Two borders of an empty box meet along its diagonal: a right triangle.
  corner: {
    position: 'absolute',
    top: -OUTER_WIDTH,
    right: -OUTER_WIDTH,
    width: 0,
    height: 0,
    borderTopWidth: CORNER_SIZE,
    borderLeftWidth: CORNER_SIZE,
    borderLeftColor: 'transparent',
  },
  check: { position: 'absolute', top: 3 - OUTER_WIDTH, right: 3 - OUTER_WIDTH },
});
