import { type ReactNode, type Ref } from 'react';
import {
  Platform,
  Pressable as RNPressable,
  type PressableProps as RNPressableProps,
  type PressableStateCallbackType,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

export interface PressableProps extends Omit<RNPressableProps, 'hitSlop'> {
  /** How far around the drawing a touch still counts; 44 points in all is the least. */
  hitSlop?: number | { top?: number; bottom?: number; left?: number; right?: number };
  /** Off when the content itself shows that it is being pressed. */
  dimmed?: boolean;
  ref?: Ref<View>;
}

/** The slop that a drawing of this height or width needs. */
export const touchSlop = (side: number) => Math.max(0, (44 - side) / 2);

export function Pressable({
  hitSlop,
  dimmed = true,
  style,
  children,
  accessibilityRole = 'button',
  ...rest
}: PressableProps) {
  // A press that is refused shows nothing.
  const refused = rest.disabled || rest['aria-disabled'];
  const look = (state: PressableStateCallbackType) => [
    typeof style === 'function' ? style(state) : style,
    dimmed && !refused && state.pressed && styles.pressed,
  ];
  const content = (state: PressableStateCallbackType): ReactNode =>
    typeof children === 'function' ? children(state) : children;

  // Without an action it is no button, but only what it shows.
  if (accessibilityRole === 'button' && !rest.onPress && !rest.onLongPress && !refused) {
    const { ref, testID, accessibilityLabel } = rest;
    const atRest = { pressed: false };
    return (
      <View accessible {...{ ref, testID, accessibilityLabel }} style={look(atRest)}>
        {content(atRest)}
      </View>
    );
  }
  if (Platform.OS !== 'web') {
    return (
      <RNPressable {...rest} accessibilityRole={accessibilityRole} hitSlop={hitSlop} style={look}>
        {content}
      </RNPressable>
    );
  }
  return (
    <RNPressable
      {...rest}
      {...browserProps(rest.role ?? accessibilityRole, rest)}
      accessibilityRole={accessibilityRole}
      style={look}
    >
      {state => (
        <>
          {hitSlop ? <View style={[styles.slop, outset(hitSlop)]} /> : null}
          {content(state)}
        </>
      )}
    </RNPressable>
  );
}

// Browsers know no hit slop; an unseen child that reaches over the edges does the same. It is
// placed from inside the frame that the pressable may have, so it reaches out one point more.
function outset(slop: NonNullable<PressableProps['hitSlop']>): ViewStyle {
  const {
    top = 0,
    bottom = 0,
    left = 0,
    right = 0,
  } = typeof slop === 'number' ? { top: slop, bottom: slop, left: slop, right: slop } : slop;
  const reach = (side: number) => (side ? -side - 1 : 0);
  return { top: reach(top), bottom: reach(bottom), left: reach(left), right: reach(right) };
}

const switched = new Set(['checkbox', 'radio', 'switch', 'tab', 'option']);

interface KeyProps {
  onKeyDown?: (event: KeyboardEvent) => void;
}

function browserProps(role: string, props: Omit<PressableProps, 'hitSlop'> & KeyProps) {
  const { disabled, onPress, onKeyDown } = props;
  const refused = disabled || props['aria-disabled'];
  return {
    accessibilityDisabled: refused,
    // A button that stays down is "pressed" in a browser; only options and tabs are "selected".
    ...(role === 'button' && {
      'aria-selected': undefined,
      accessibilityPressed: props['aria-selected'],
    }),
    // The space bar reaches only buttons by itself.
    ...(switched.has(role) &&
      !refused && {
        onKeyDown: (event: KeyboardEvent) => {
          onKeyDown?.(event);
          if (event.key !== ' ' || event.repeat) return;
          event.preventDefault();
          onPress?.(event as never);
        },
      }),
  };
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.6 },
  slop: { position: 'absolute' },
});
