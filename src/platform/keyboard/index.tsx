import { type ComponentProps, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { KeyboardAvoidingView, KeyboardAwareScrollView } from 'react-native-keyboard-controller';

export { useKeyboardVisible } from './useKeyboardVisible';

/** Once, around everything that holds a `KeyboardScrollView`. */
export { KeyboardProvider } from 'react-native-keyboard-controller';

export type KeyboardScrollViewProps = Omit<
  ComponentProps<typeof KeyboardAwareScrollView>,
  'ScrollViewComponent'
>;

/** Scrolls the focused input clear of the keyboard. */
export const KeyboardScrollView = (props: KeyboardScrollViewProps) => (
  <KeyboardAwareScrollView bottomOffset={24} keyboardShouldPersistTaps="handled" {...props} />
);

/** The room that the keyboard leaves, for what stands in the middle of the screen. */
export const AboveKeyboard = ({ children }: { children: ReactNode }) => (
  <KeyboardAvoidingView behavior="padding" style={styles.room}>
    {children}
  </KeyboardAvoidingView>
);

const styles = StyleSheet.create({ room: { flex: 1 } });
