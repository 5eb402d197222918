import { useEffect, useEffectEvent } from 'react';

import { listenToBack } from './listen';
import { useIsInFront } from './useIsInFront';

export { useStepBack } from './useStepBack';

/**
 * The phone's back key, and Escape in a browser, while something that it closes is on screen.
 * Like the phone's own key it stays silent under an open `Modal`, which has `onRequestClose`.
 */
export function useBackKey(onBack: (() => void) | undefined) {
  const isInFront = useIsInFront();
  const press = useEffectEvent(() => {
    if (!isInFront()) return false;
    onBack?.();
    return true;
  });
  const isListening = !!onBack;

  useEffect(() => (isListening ? listenToBack(() => press()) : undefined), [isListening]);
}
