import type { CSSAnimationProperties } from 'react-native-reanimated';

/** Its transforms are texts, "rotate(45deg)", which browsers take as they are. */
export type Motion = CSSAnimationProperties;
