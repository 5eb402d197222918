import type { ListenToBack } from './types';

const listeners: (() => boolean)[] = [];

const onKey = ({ key }: KeyboardEvent) => {
  if (key !== 'Escape' || document.querySelector('[aria-modal="true"], dialog[open]')) return;
  [...listeners].reverse().some(press => press());
};

export const listenToBack: ListenToBack = press => {
  // In the capture phase, before the key takes an open dialog away.
  if (listeners.push(press) === 1) window.addEventListener('keyup', onKey, true);
  return () => {
    listeners.splice(listeners.indexOf(press), 1);
    if (!listeners.length) window.removeEventListener('keyup', onKey, true);
  };
};
