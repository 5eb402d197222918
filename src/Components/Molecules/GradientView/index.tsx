/*
 * Hands its props unchanged to LinearGradient, narrowed to children, a style and a list of at
 * least two colours.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode } from 'react';
import { type StyleProp, type ViewStyle } from 'react-native';

interface GradientViewProps {
  children?: ReactNode;
  /** The first one at the top. */
  colors: readonly [string, string, ...string[]];
  style?: StyleProp<ViewStyle>;
}

export const GradientView = (props: GradientViewProps) => <LinearGradient {...props} />;
