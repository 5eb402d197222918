/*
 * Lets Escape call `onBack` while one is given and its screen is in front. The mounted hooks share
 * one list and one window listener, which comes with the first entry and goes with the last.
 */
import { useEffect, useEffectEvent } from 'react';

import { useIsInFront } from './useIsInFront';

const listeners: (() => boolean)[] = [];

const onKey = ({ key }: KeyboardEvent) => {
  if (key !== 'Escape' || document.querySelector('[aria-modal="true"]')) return;
  // The newest goes first, until one answers true. A copy is reversed, as `reverse` would reorder
  // the shared list.
  [...listeners].reverse().some(press => press());
};

export function useBackKey(onBack: (() => void) | undefined) {
  const isInFront = useIsInFront();
  const press = useEffectEvent(() => {
    if (!isInFront()) return false;
    onBack?.();
    return true;
  });
  // The effect depends on this alone, so a new `onBack` function keeps its place in the list.
  const isListening = !!onBack;

  useEffect(() => {
    if (!isListening) return;
    const listener = () => press();
    // In the capture phase, before the key takes an open dialog away.
    if (listeners.push(listener) === 1) window.addEventListener('keyup', onKey, true);
    return () => {
      listeners.splice(listeners.indexOf(listener), 1);
      if (!listeners.length) window.removeEventListener('keyup', onKey, true);
    };
  }, [isListening]);
}
