import { type ComponentProps } from 'react';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';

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
