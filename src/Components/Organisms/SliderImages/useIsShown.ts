import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';
import { AppState } from 'react-native';

/** Whether somebody can see the component: the app is in front, and so is its screen, if it has one. */
export function useIsShown() {
  const screen = useContext(NavigationContext);
  const [hasFocus, setHasFocus] = useState(() => screen?.isFocused() ?? true);
  const [isInFront, setIsInFront] = useState(AppState.currentState !== 'background');

  useEffect(() => {
    const subscription = AppState.addEventListener('change', state =>
      setIsInFront(state === 'active'),
    );
    return () => subscription.remove();
  }, []);

  useEffect(() => {
    const stops = [
      screen?.addListener('focus', () => setHasFocus(true)),
      screen?.addListener('blur', () => setHasFocus(false)),
    ];
    return () => stops.forEach(stop => stop?.());
  }, [screen]);

  return hasFocus && isInFront;
}
