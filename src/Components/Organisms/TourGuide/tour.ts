/*
 * Keeps a tour's state outside React: a map of zones by number, and a state object with its
 * listeners. Zones register themselves and get back the function that removes them; each change of
 * state goes through one helper, which tells the listeners. The methods are closures, so they can
 * be handed on bare, as in onPress={tour.stop}.
 */
import { createContext } from 'react';
import { type View } from 'react-native';

import { type Corners } from './corners';

export interface Zone {
  text: string;
  shape: 'rectangle' | 'circle';
  borderRadius: Corners;
  /** How far the highlight reaches over the zone's edges. */
  maskOffset: number;
  /** Lifts the tooltip. */
  tooltipBottomOffset: number;
  measure: View['measureInWindow'];
}

export interface TourState {
  canStart: boolean;
  currentStep?: number;
}

/** The zones on screen and the step that is shown; only the overlay and the hook follow it. */
export function createTour() {
  const zones = new Map<number, Zone>();
  const listeners = new Set<() => void>();
  let state: TourState = { canStart: false };

  const change = (next: Partial<TourState>) => {
    // A new object for each change, and the same one in between: useSyncExternalStore compares by
    // identity.
    state = { ...state, ...next };
    listeners.forEach(listener => listener());
  };
  // Compared as numbers, because the default sort would put 10 before 2.
  const numbers = () => [...zones.keys()].sort((a, b) => a - b);

  return {
    get: () => state,
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    zone: (number: number) => zones.get(number),
    add: (number: number, zone: Zone) => {
      zones.set(number, zone);
      if (!state.canStart) change({ canStart: true });
      return () => {
        // Another zone may have taken the number by now, and this late cleanup must not remove it.
        if (zones.get(number) !== zone) return;
        zones.delete(number);
        const isShown = state.currentStep === number;
        if (!zones.size || isShown) {
          change({
            canStart: zones.size > 0,
            currentStep: isShown ? undefined : state.currentStep,
          });
        }
      };
    },
    neighbour: (direction: 1 | -1) => {
      const all = numbers();
      // With zones 1, 2 and 3 at step 1, direction 1 finds zone 2, while -1 looks up index -1 and
      // gives undefined, as does going past the end.
      return state.currentStep === undefined
        ? undefined
        : all[all.indexOf(state.currentStep) + direction];
    },
    go: (currentStep?: number) => change({ currentStep }),
    start: () => {
      if (state.currentStep === undefined) change({ currentStep: numbers()[0] });
    },
    stop: () => {
      if (state.currentStep !== undefined) change({ currentStep: undefined });
    },
  };
}

export type Tour = ReturnType<typeof createTour>;
export const TourContext = createContext<Tour>(createTour());
