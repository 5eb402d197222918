import { useSyncExternalStore } from 'react';

import { clock } from '@/core/clock';

const everySecond = (tick: () => void) => {
  const timer = setInterval(tick, 1000);
  return () => clearInterval(timer);
};

/** What can be told of the present moment. Draws anew only when that changes. */
export const useSecondHand = <Told extends number | boolean>(tell: (now: Date) => Told): Told =>
  useSyncExternalStore(everySecond, () => tell(clock.now()));
