/*
 * Runs both hooks on fake timers that also move the date, so that each turn of the clock comes at
 * a known second. The minute hand ticks one second past the minute: from 12:58:30 the timer fires
 * at 12:59:01, then at 13:00:01. A return to the app is played by calling the listener that was
 * handed to AppState.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import { clock } from '.';
import { usePresent, useRenewal } from './present';

const state = jest.spyOn(AppState, 'addEventListener');
/**
 * The last listener is the current one: it is added for the first follower and removed with the
 * last.
 */
const comeBack = () => act(() => state.mock.calls.at(-1)?.[1]('active' as AppStateStatus as never));

/** Lets the time go on until then, on a phone that is awake. */
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2024-05-10T12:58:30Z') });
  state.mockClear();
});
afterEach(() => {
  clock.setForTests();
  jest.useRealTimers();
});

it('draws anew when what is told changes, and no more', () => {
  const drawn = jest.fn();
  const follow = (hand?: 'second') =>
    renderHook(() => {
      const isOpen = usePresent(now => now > new Date('2024-05-10T13:00:00Z'), hand);
      drawn(isOpen);
      return isOpen;
    });
  const { result, unmount } = follow();
  // Exactly 13:00:00, which isn't yet after it.
  wait(90_000);
  expect(result.current).toBe(false);
  wait(1000);
  expect(result.current).toBe(true);
  wait(600_000);
  // Ten more ticks gave the same answer, so nothing was drawn for them.
  expect(drawn.mock.calls).toEqual([[false], [true]]);
  unmount();
  expect(jest.getTimerCount()).toBe(0);
});

it('is right at once when people come back after hours', () => {
  const { result } = renderHook(() => usePresent(now => now.getUTCHours()));
  // No timer runs meanwhile.
  clock.setForTests('2024-05-10T17:10:20Z');
  expect(result.current).toBe(12);
  comeBack();
  expect(result.current).toBe(17);
});

it('renews what has ended, and tries again each minute while that fails', () => {
  const renew = jest.fn();
  const end = Date.parse('2024-05-10T13:00:00Z');
  const { rerender } = renderHook(({ until }: { until: number }) => useRenewal(until, renew), {
    initialProps: { until: end },
  });
  wait(90_000);
  expect(renew).not.toHaveBeenCalled();
  wait(1000);
  expect(renew).toHaveBeenCalledTimes(1);
  // At 13:00:01 it is one minute late, rounded up, and at 13:01:01 two; each new count renews
  // once.
  wait(60_000);
  expect(renew).toHaveBeenCalledTimes(2);
  // An end still to come brings the count back to 0, which renews nothing.
  rerender({ until: end + 3_600_000 });
  wait(120_000);
  expect(renew).toHaveBeenCalledTimes(2);
});
