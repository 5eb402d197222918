import type { CSSAnimationProperties } from 'react-native-reanimated';

export type Motion = CSSAnimationProperties;
