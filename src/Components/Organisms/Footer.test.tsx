/*
 * Tests the footer's bottom padding at rest and with the keyboard up, by catching its keyboard
 * listeners and firing them by hand.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Keyboard, StyleSheet } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { Footer } from './Footer';

const frame = { x: 0, y: 0, width: 390, height: 844 };

// The numbers are the bottom inset and the padding expected at rest: an inset of 34 is taken as it
// is, while none gives 24.
it.each([
  ['with a bottom inset', 34, 34],
  ['without one', 0, 24],
])('keeps clear of the edge and of the keyboard on a phone %s', (_phone, bottom, atRest) => {
  const listeners = new Map<string, () => void>();
  jest.spyOn(Keyboard, 'addListener').mockImplementation((event, listener) => {
    listeners.set(event, listener as () => void);
    return { remove: () => listeners.delete(event) } as never;
  });
  const padding = () => StyleSheet.flatten(screen.getByTestId('footer').props.style).paddingBottom;

  render(
    <SafeAreaProvider initialMetrics={{ frame, insets: { top: 0, left: 0, right: 0, bottom } }}>
      <Footer link={{ label: 'Ayuda', onPress: jest.fn() }} />
    </SafeAreaProvider>,
  );
  expect(padding()).toBe(atRest);
  act(() => listeners.get('keyboardWillShow')?.());
  // With the keyboard up, the inset no longer counts.
  expect(padding()).toBe(24);
  act(() => listeners.get('keyboardDidHide')?.());
  expect(padding()).toBe(atRest);

  screen.unmount();
  // Removing a listener deletes its entry, so an empty map proves that unmounting ended the
  // subscriptions.
  expect(listeners.size).toBe(0);
});
