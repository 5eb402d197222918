import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

import { listenToBack } from './listen';

export { useStepBack } from './useStepBack';

/**
 * The phone's back key, and Escape in a browser, while something that it closes is on screen.
 * Like the phone's own key it stays silent under an open `Modal`, which has `onRequestClose`.
 */
export function useBackKey(onBack: (() => void) | undefined) {
  const screen = use(NavigationContext);
  const press = useEffectEvent(() => {
    // Another screen covers the one that it stands on.
    if (screen && !screen.isFocused()) return false;
    onBack?.();
    return true;
  });
  const isListening = !!onBack;

  useEffect(() => (isListening ? listenToBack(() => press()) : undefined), [isListening]);
}
