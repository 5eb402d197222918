import { useEffect, useEffectEvent } from 'react';

import type { UseBrowserBack } from './types';

interface Layer {
  /** What the navigation marks the screen's own step with. */
  screen: unknown;
  close: () => void;
  /** The browser has gone back already. */
  isLeft?: boolean;
}

const layers: Layer[] = [];
/** Steps back that were taken here, not by people. */
let ownSteps = 0;

/** Comes before the navigation's own listener, which hears only of steps between screens. */
function onStep(event: PopStateEvent) {
  const top = layers.findLast(({ isLeft }) => !isLeft);
  if (ownSteps > 0) ownSteps--;
  else if (top && top.screen === event.state?.id) {
    top.isLeft = true;
    top.close();
  } else return;
  event.stopImmediatePropagation();
}
window.addEventListener('popstate', onStep, true);

/** Each layer has a step of its own in the browser's history, at its screen's address. */
export const useBrowserBack: UseBrowserBack = onBack => {
  const close = useEffectEvent(() => onBack?.());
  const isOpen = !!onBack;

  useEffect(() => {
    if (!isOpen) return;
    const layer: Layer = { screen: window.history.state?.id, close: () => close() };
    layers.push(layer);
    window.history.pushState({ ...window.history.state, isLayer: true }, '');
    return () => {
      layers.splice(layers.indexOf(layer), 1);
      // Another screen may have come meanwhile.
      if (layer.isLeft || !window.history.state?.isLayer) return;
      ownSteps++;
      window.history.back();
    };
  }, [isOpen]);
};
