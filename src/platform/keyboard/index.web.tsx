/*
 * Gives browsers the same keyboard parts as phones, mostly as plain views or bare children. Only
 * moving on to the next field takes work of its own, done on the page's elements.
 */
import { type ReactNode } from 'react';
import { ScrollView, View } from 'react-native';

import type { KeyboardScrollViewProps } from './index';
import type { KeyboardFootProps } from './types';

export { useKeyboardVisible } from './useKeyboardVisible';

export function focusNextField() {
  const fields = [
    ...document.querySelectorAll<HTMLElement>('input:read-write, textarea:read-write'),
  ];
  // With no field focused, `findIndex` gives -1 and the first field is taken; after the last one
  // there is nothing to focus.
  fields[fields.findIndex(field => field === document.activeElement) + 1]?.focus();
}

// Browsers bring the focused input into view by themselves.
export const KeyboardProvider = ({ children }: { children: ReactNode }) => children;
export const AboveKeyboard = ({ children }: { children: ReactNode }) => children;
export const KeyboardFoot = (props: KeyboardFootProps) => <View {...props} />;
export const KeyboardScrollView = (props: KeyboardScrollViewProps) => (
  <ScrollView keyboardShouldPersistTaps="handled" {...props} />
);
