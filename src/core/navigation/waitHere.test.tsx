/*
 * Follows several waits through a newer request, a change of screen and the way back.
 */
import { act } from '@testing-library/react-native';

import { renderScreen } from '@/testing/renderScreen';

import { navigate, navigationRef, SCREEN_NAMES, useWaitHere } from '.';

it('knows who still waits', async () => {
  let ask: ReturnType<typeof useWaitHere> = () => () => false;
  function Home() {
    ask = useWaitHere();
    return null;
  }
  await renderScreen(<Home />);

  const first = ask();
  expect(first()).toBe(true);
  const second = ask();
  expect([first(), second()]).toEqual([false, true]);

  act(() => navigate(SCREEN_NAMES.ABOUT));
  const behind = ask();
  expect([second(), behind()]).toEqual([false, false]);

  act(() => navigationRef.goBack());
  // Coming back doesn't revive the wait: leaving changed the navigation state, and that listener
  // cleared the errand.
  expect(second()).toBe(false);
});
