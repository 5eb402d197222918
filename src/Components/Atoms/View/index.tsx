/*
 * Turns layout properties into a style and draws either a plain native view or a `Pressable`.
 * `readLayout` splits the properties first, and the presence of `onPress` then decides between the
 * two.
 */
import { type ReactNode, type Ref } from 'react';
import {
  type AccessibilityProps,
  type PressableStateCallbackType,
  type StyleProp,
  View as RNView,
  type ViewProps as RNViewProps,
  type ViewStyle,
} from 'react-native';

import { Pressable, type PressableProps } from '../Pressable';
import { type LayoutProps, readLayout } from './layout';

export interface ViewProps
  extends
    LayoutProps,
    AccessibilityProps,
    Pick<RNViewProps, 'testID' | 'onLayout' | 'id' | 'role'>,
    Pick<
      PressableProps,
      'onPress' | 'onLongPress' | 'onPressIn' | 'onPressOut' | 'disabled' | 'hitSlop'
    > {
  /** Ground while pressed. */
  pressedColor?: string;
  style?: StyleProp<ViewStyle>;
  /** A pressable box hands the press state to a function. */
  children?: ReactNode | ((state: PressableStateCallbackType) => ReactNode);
  ref?: Ref<RNView>;
}

/** The layout box: takes its layout as properties, and can be pressed when it has `onPress`. */
export function View({ style, children, pressedColor, ...props }: ViewProps) {
  const { style: layout, rest } = readLayout(props);
  // Takes the press properties out, so that the plain view gets `box` without them. A box with
  // `onLongPress` but no `onPress` is therefore not pressable.
  const { onPress, onLongPress, onPressIn, onPressOut, disabled, hitSlop, ...box } = rest;

  if (!onPress) {
    return (
      <RNView {...box} style={[layout, style]}>
        {typeof children === 'function' ? children({ pressed: false }) : children}
      </RNView>
    );
  }
  return (
    <Pressable
      {...rest}
      dimmed={!pressedColor}
      style={({ pressed }) => {
        // Comes last in the list and so beats a background in `style`. With neither colour given
        // nothing is added, and the background in `style` stays.
        const backgroundColor = (pressed && pressedColor) || props.backgroundColor;
        return [layout, style, backgroundColor ? { backgroundColor } : undefined];
      }}
    >
      {children}
    </Pressable>
  );
}
