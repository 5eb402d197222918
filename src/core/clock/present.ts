import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import { AppState, type NativeEventSubscription } from 'react-native';

import { clock } from '.';

const SECOND = 1000;
const MINUTE = 60 * SECOND;

/** How closely somebody follows the time. */
type Hand = 'second' | 'minute';

const followers = new Map<() => void, Hand>();
let timer: ReturnType<typeof setTimeout> | undefined;
let front: NativeEventSubscription | undefined;
let lastMinute = 0;

// Hours hold "from 13:00:00" or "after" it, and "to 16:59:59": a second past the minute all have turned.
const sinceMinute = (now: number) => (now - SECOND) % MINUTE;

function move(isBack = false) {
  const now = clock.now().getTime();
  const minute = now - sinceMinute(now);
  const isNew = isBack || minute !== lastMinute;
  lastMinute = minute;
  for (const [tell, hand] of [...followers]) if (isNew || hand === 'second') tell();
}

function wait() {
  clearTimeout(timer);
  if (!followers.size) return;
  const now = clock.now().getTime();
  const isClose = [...followers.values()].includes('second');
  timer = setTimeout(
    () => {
      move();
      wait();
    },
    isClose ? SECOND - (now % SECOND) : MINUTE - sinceMinute(now),
  );
}

const followBy = (hand: Hand) => (tell: () => void) => {
  followers.set(tell, hand);
  // The timers of an app that isn't in front stand still.
  front ??= AppState.addEventListener('change', state => {
    if (state !== 'active') return;
    move(true);
    wait();
  });
  wait();
  return () => {
    followers.delete(tell);
    wait();
    if (followers.size) return;
    front?.remove();
    front = undefined;
  };
};
const follow = { second: followBy('second'), minute: followBy('minute') };

/**
 * What can be told of the present moment: a text, a number, a yes or no. The component draws anew
 * only when that changes, while the app is open or when people come back to it.
 */
export const usePresent = <Told extends string | number | boolean | undefined>(
  tell: (now: Date) => Told,
  hand: Hand = 'minute',
): Told => useSyncExternalStore(follow[hand], () => tell(clock.now()));

/** Renews what holds until a moment, in milliseconds, and tries again each minute that it fails. */
export function useRenewal(until: number | undefined, renew: () => void) {
  const minutesLate = usePresent(now =>
    until === undefined ? 0 : Math.max(0, Math.ceil((now.getTime() - until) / MINUTE)),
  );
  const renewNow = useEffectEvent(renew);
  useEffect(() => {
    if (minutesLate) renewNow();
  }, [minutesLate]);
}
