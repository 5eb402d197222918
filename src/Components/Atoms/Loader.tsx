/*
 * Shows a turning ring with an optional label, either in place or over its whole parent. Loader
 * decides whether and where it appears; Spinner draws the ring and picks the animation. The
 * picture consists of a fixed pale ring with two equal arcs above it, one nested in the other, so
 * their rotations add up.
 */
import { memo } from 'react';
import { StyleSheet, View as RNView } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import { cubicBezier, Fading, motion, Moving, useReducedMotion } from '@/platform/motion';
import { Colors, Spacer } from '@/theme';

import { Text } from './Text';

const sides = { xsmall: 17, small: 24.19, medium: 34, large: 44.35 } as const;

export interface LoaderProps {
  visible?: boolean;
  size?: keyof typeof sides;
  label?: string;
  /** Label beside the spinner instead of below. */
  row?: boolean;
  /** Covers its whole parent. */
  fullscreen?: boolean;
  /**
   * Has an effect only together with `fullscreen`.
   */
  backgoundColor?: string;
  testID?: string;
  accessibilityLabel?: string;
}

export const Loader = memo(function Loader({
  visible = false,
  size,
  label,
  row = false,
  fullscreen = false,
  backgoundColor = Colors.general.neutral.white,
  testID,
  accessibilityLabel = label ?? 'Cargando',
}: LoaderProps) {
  // Hiding unmounts the spinner, so its animation starts from the beginning when it is shown
  // again.
  if (!visible) return null;

  // `accessible` joins ring and label into one element, read out once with the label given here.
  const spinner = (
    <RNView
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={accessibilityLabel}
      testID={testID}
      style={[styles.box, row && styles.row]}
    >
      <Spinner side={size ? sides[size] : canvas} />
      {label ? (
        <Text.Body size="m" style={row ? styles.labelBeside : styles.labelBelow}>
          {label}
        </Text.Body>
      ) : null}
    </RNView>
  );
  if (!fullscreen) return spinner;
  return <Fading style={[styles.overlay, { backgroundColor: backgoundColor }]}>{spinner}</Fading>;
});

/**
 * Side of the drawing's own coordinate system, and the size on screen when no `size` is given. It
 * must agree with the view boxes in Spinner.
 */
const canvas = 32;
/**
 * The stroke reaches 13 + 4 / 2 = 15 units from the centre, so it stays within the 16 available.
 */
const circle = { cx: 16, cy: 16, r: 13, fill: 'none', strokeWidth: 4 } as const;
/**
 * About 81.7 units. A dash of a fifth is about 16.3, and the gap after it is a full circumference,
 * so no second dash appears.
 */
const length = 2 * Math.PI * circle.r;

/**
 * The arc grows and shrinks between 20 % and 40 % of the circle while it turns. It is made of two
 * arcs of 20 %, one running ahead of the other, so that the device only has to turn finished
 * pictures and draws nothing anew.
 */
function Spinner({ side }: { side: number }) {
  // With reduced motion nothing turns: the ring's arcs fade in and out, and the inner one lies
  // exactly on the outer, showing a single arc of 20 %.
  const still = useReducedMotion();
  const measures = { width: side, height: side };
  const arc = (
    <Svg {...measures} viewBox="0 0 32 32">
      <Circle
        {...circle}
        stroke={Colors.general.neutral[500]}
        strokeLinecap="round"
        strokeDasharray={[length * 0.2, length]}
        transform="rotate(-90 16 16)"
      />
    </Svg>
  );
  return (
    <RNView aria-hidden style={measures}>
      <Svg {...measures} viewBox="0 0 32 32">
        <Circle {...circle} stroke={Colors.general.neutral[300]} />
      </Svg>
      <Moving style={[StyleSheet.absoluteFill, still ? breathing : turning]}>
        {arc}
        <Moving style={[StyleSheet.absoluteFill, !still && runningAhead]}>{arc}</Moving>
      </Moving>
    </RNView>
  );
}

const cycle = { animationDuration: '1s', animationIterationCount: 'infinite' } as const;
const turn = (degrees: number) => ({ transform: `rotate(${degrees}deg)` });

/**
 * From -45 to 315 degrees is one full turn, so the repeat shows no jump.
 */
const turning = motion({
  ...cycle,
  animationName: { from: turn(-45), to: turn(315) },
  animationTimingFunction: cubicBezier(0.658, 0, 0.266, 1),
});
/**
 * Degrees by which the inner arc leads the outer. An arc spans 72, so at 30 % both cover 72 + 70.5
 * = 142.5 degrees, almost 40 % of the circle; at 47 % they coincide and cover 20 %. First and last
 * angle must be equal, and the duration the same as in `turning`, or the loop would jerk.
 */
const runningAhead = motion({
  ...cycle,
  animationName: {
    '0%': turn(18),
    '30%': turn(70.5),
    '47%': turn(0),
    '100%': turn(18),
  },
  animationTimingFunction: 'linear',
});
/**
 * The duration must follow the spread, since it replaces the one second of `cycle`.
 */
const breathing = motion({
  ...cycle,
  animationDuration: '2s',
  animationName: { '0%': { opacity: 1 }, '50%': { opacity: 0.3 }, '100%': { opacity: 1 } },
});

/**
 * `flatten` yields a plain object, whose keys can then be spread into the overlay.
 */
const styles = StyleSheet.create({
  box: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  row: { flexDirection: 'row' },
  labelBeside: { marginLeft: Spacer.spacer8 },
  labelBelow: { marginTop: Spacer.spacer8 },
  overlay: {
    ...StyleSheet.flatten(StyleSheet.absoluteFill),
    alignItems: 'center',
    justifyContent: 'center',
    zIndex: 9999,
  },
});
