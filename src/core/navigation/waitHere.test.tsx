import { act } from '@testing-library/react-native';

import { renderScreen } from '@/testing/renderScreen';

import { navigate, navigationRef, SCREEN_NAMES, useWaitHere, watchHere } from '.';

it('knows who still waits', async () => {
  let ask: ReturnType<typeof useWaitHere> = () => () => false;
  function Home() {
    ask = useWaitHere();
    return null;
  }
  await renderScreen(<Home />);

  const first = ask();
  const aside = watchHere();
  expect([first(), aside()]).toEqual([true, true]);
  const second = ask();
  expect([first(), aside(), second()]).toEqual([false, false, true]);

  act(() => navigate(SCREEN_NAMES.ABOUT));
  const there = watchHere();
  const behind = ask();
  expect([second(), behind(), there()]).toEqual([false, false, true]);

  act(() => navigationRef.goBack());
  expect([second(), there()]).toEqual([false, false]);
});
