import { type ComponentProps, type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  KeyboardAvoidingView,
  KeyboardAwareScrollView,
  KeyboardController,
  KeyboardStickyView,
} from 'react-native-keyboard-controller';
import { useSafeAreaFrame } from 'react-native-safe-area-context';

import type { KeyboardFootProps } from './types';

export { useKeyboardVisible } from './useKeyboardVisible';

/** Once, around everything that holds a `KeyboardScrollView`. */
export { KeyboardProvider } from 'react-native-keyboard-controller';

/** From the field being typed in to the one after it. */
export const focusNextField = () => KeyboardController.setFocusTo('next');

export type KeyboardScrollViewProps = Omit<
  ComponentProps<typeof KeyboardAwareScrollView>,
  'ScrollViewComponent'
>;

/** Scrolls the focused input clear of the keyboard. */
export const KeyboardScrollView = (props: KeyboardScrollViewProps) => (
  <KeyboardAwareScrollView bottomOffset={24} keyboardShouldPersistTaps="handled" {...props} />
);

/**
 * The foot of a screen, which stands on the keyboard while that is up. It belongs right into the
 * view that fills the screen: Android gives touches outside a smaller one to what lies behind.
 */
export function KeyboardFoot({ children, onLayout }: KeyboardFootProps) {
  const window = useSafeAreaFrame();
  const edge = useRef<View>(null);
  /** The height of what stands below the screen, such as the bar: the keyboard covers it. */
  const [below, setBelow] = useState(0);
  const measure = () =>
    edge.current?.measure((_x, _y, _width, _height, _left, top) => setBelow(window.height - top));
  return (
    <>
      <KeyboardStickyView offset={{ opened: below }} onLayout={onLayout}>
        {children}
      </KeyboardStickyView>
      <View ref={edge} collapsable={false} onLayout={measure} />
    </>
  );
}

/** The room that the keyboard leaves, for what fills the screen or stands in its middle. */
export const AboveKeyboard = (props: { children: ReactNode; enabled?: boolean }) => (
  <KeyboardAvoidingView automaticOffset behavior="padding" style={styles.room} {...props} />
);

const styles = StyleSheet.create({ room: { flex: 1 } });
