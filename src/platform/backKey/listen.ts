/*
 * Passes the phone's back presses to a listener until the returned function removes it.
 */
import { BackHandler } from 'react-native';

import type { ListenToBack } from './types';

export const listenToBack: ListenToBack = press => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', press);
  return () => subscription.remove();
};
