import { type Ref } from 'react';
import { type StyleProp, type ViewStyle } from 'react-native';

/** An animation in the Lottie format. */
export interface AnimationDocument {
  v: string;
  nm: string;
  /** Frames a second. */
  fr: number;
  /** First and last frame. */
  ip: number;
  op: number;
  w: number;
  h: number;
  assets: object[];
  layers: object[];
}

export interface AnimationHandle {
  /** Plays the given frames, or all of them, from the start; the last one stays on screen. */
  play: (from?: number, to?: number) => void;
  /** Back to the first frame, at rest. */
  reset: () => void;
}

export interface AnimationProps {
  ref?: Ref<AnimationHandle>;
  source: AnimationDocument;
  autoPlay?: boolean;
  loop?: boolean;
  /** The animation's own size by default. */
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
  /** A play has come to its end, not one that another play or a reset cut short. */
  onFinish?: () => void;
  /** Without one, the animation is decoration and screen readers pass it by. */
  accessibilityLabel?: string;
  testID?: string;
}
