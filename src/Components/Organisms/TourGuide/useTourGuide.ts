/*
 * Lets a component start, stop and follow the tour, and turns changes of the step into onStart and
 * onStop calls.
 */
import { use, useEffect, useEffectEvent, useRef, useSyncExternalStore } from 'react';

import { TourContext } from './tour';

interface TourEvents {
  onStart?: () => void;
  /** Finished, skipped, or broken off. */
  onStop?: () => void;
}

/** `canStart` is true once a zone is on screen. */
export function useTourGuide({ onStart, onStop }: TourEvents = {}) {
  const tour = use(TourContext);
  const { canStart, currentStep } = useSyncExternalStore(tour.subscribe, tour.get);

  const isRunning = currentStep !== undefined;
  // Begins with the present state, so mounting during a tour tells nothing; a move between steps
  // leaves isRunning as it is.
  const wasRunning = useRef(isRunning);
  // Calls the newest callbacks without making them dependencies of the effect.
  const tell = useEffectEvent(() => (isRunning ? onStart : onStop)?.());
  useEffect(() => {
    if (wasRunning.current === isRunning) return;
    wasRunning.current = isRunning;
    tell();
  }, [isRunning]);

  return { canStart, currentStep, start: tour.start, stop: tour.stop };
}
