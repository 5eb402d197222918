/*
 * Keeps the listeners for Escape in the order they came, behind one shared window listener.
 * `pressBack` asks them without a key, too.
 */
import type { ListenToBack } from './types';

const listeners: (() => boolean)[] = [];

/**
 * Newest first, stopping at the first true; gives false when no listener takes the press.
 */
export const pressBack = () => [...listeners].reverse().some(press => press());

const onKey = ({ key }: KeyboardEvent) => {
  if (key !== 'Escape' || document.querySelector('[aria-modal="true"], dialog[open]')) return;
  pressBack();
};

export const listenToBack: ListenToBack = press => {
  // In the capture phase, before the key takes an open dialog away.
  if (listeners.push(press) === 1) window.addEventListener('keyup', onKey, true);
  return () => {
    listeners.splice(listeners.indexOf(press), 1);
    if (!listeners.length) window.removeEventListener('keyup', onKey, true);
  };
};
