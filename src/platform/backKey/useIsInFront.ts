import { NavigationContext } from '@react-navigation/native';
import { use } from 'react';

/** False for what a screen shows while another screen covers it; asked when a key is pressed. */
export function useIsInFront() {
  const navigation = use(NavigationContext);
  return () => navigation?.isFocused() ?? true;
}
