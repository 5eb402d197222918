import { type ViewProps } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';

import type { Motion } from './types';

export { cubicBezier, useReducedMotion } from 'react-native-reanimated';

/** A motion without an end, as the style of a `Moving` view. */
export const motion = (given: Motion) => given;

export const Moving = Animated.View;

/** Fades in when it appears, and out when it goes. */
export const Fading = (props: ViewProps) => (
  <Animated.View entering={FadeIn} exiting={FadeOut} {...props} />
);
