/*
 * Tells a component whether the keyboard is up, from listeners that last until it unmounts. The
 * answer is false until the first event arrives.
 */
import { useEffect, useState } from 'react';
import { Keyboard, Platform } from 'react-native';

export function useKeyboardVisible() {
  const [visible, setVisible] = useState(false);
  useEffect(() => {
    // Android announces a keyboard only once it shows.
    const showing = Platform.OS === 'ios' ? 'keyboardWillShow' : 'keyboardDidShow';
    const shown = Keyboard.addListener(showing, () => setVisible(true));
    // Stays true while the keyboard slides away, and turns false once it has gone.
    const hidden = Keyboard.addListener('keyboardDidHide', () => setVisible(false));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);
  return visible;
}
