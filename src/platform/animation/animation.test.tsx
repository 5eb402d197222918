/*
 * Checks how plays, resets and loops behave in a browser and on a phone. The browser half drives a
 * `FramePlayer` by hand: requested frames land in a queue, and the test runs them at the times it
 * chooses. The phone half renders `Animation` over a mocked Lottie view and looks at which frames
 * reach that view.
 */
import { act, render } from '@testing-library/react-native';
import { createRef, type Ref, useImperativeHandle as mockUseHandle } from 'react';
import { AccessibilityInfo } from 'react-native';

import { Animation, type AnimationHandle } from '.';
import { FramePlayer } from './framePlayer';

/**
 * Jest lifts `jest.mock` above the imports, and its factory may only use outer names that begin
 * with "mock". That is also why `useImperativeHandle` is imported under such a name.
 */
const mockPlay = jest.fn();
const mockReset = jest.fn();
jest.mock('lottie-react-native', () => {
  return function LottieView({ ref }: { ref: Ref<object> }) {
    mockUseHandle(ref, () => ({ play: mockPlay, reset: mockReset }));
    return null;
  };
});

/**
 * At 60 frames a second the 120 frames last two seconds, so 500 ms are 30 frames.
 */
const source = { v: '5.9.6', nm: '', fr: 60, ip: 0, op: 120, w: 10, h: 10, assets: [], layers: [] };

describe('in a browser', () => {
  let frames: FrameRequestCallback[] = [];
  // Empties the queue before running it, so a frame that a callback asks for waits for the next
  // call.
  const at = (ms: number) => frames.splice(0).forEach(callback => callback(ms));
  const show = jest.fn();
  const onFinish = jest.fn();
  const player = ({ still = false, loop = false } = {}) => {
    const made = new FramePlayer(source, () => still);
    made.follow({ loop, onFinish });
    return made;
  };

  beforeEach(() => {
    jest.clearAllMocks();
    frames = [];
    jest.spyOn(globalThis, 'requestAnimationFrame').mockImplementation(callback => {
      frames.push(callback);
      return frames.length;
    });
    // Drops the whole queue whatever number it is given, which is enough for a player with one
    // frame pending.
    jest.spyOn(globalThis, 'cancelAnimationFrame').mockImplementation(() => {
      frames = [];
    });
  });
  afterEach(() => jest.restoreAllMocks());

  it('plays what was asked for before the drawing had loaded, and holds the last frame', () => {
    const early = player();
    early.play(0, 90);
    // Nothing is queued yet, so this time doesn't count: the clock starts with the first frame
    // after loading, at 1000.
    at(0);
    early.ready(show);
    at(1000);
    at(1500);
    expect(show).toHaveBeenLastCalledWith(30);
    expect(onFinish).not.toHaveBeenCalled();
    // 1600 ms make 96 frames, past the 90 asked for, so the player draws 90 and finishes.
    at(2600);
    expect(show).toHaveBeenLastCalledWith(90);
    expect(onFinish).toHaveBeenCalledTimes(1);
    expect(frames).toHaveLength(0);
  });

  it('starts over when played again, and stops at a reset', () => {
    const playing = player();
    playing.ready(show);
    playing.play();
    at(0);
    at(500);
    playing.play(0, 60);
    expect(show).toHaveBeenLastCalledWith(0);
    // The second play cancelled the first one's frame; otherwise two would be waiting here.
    expect(frames).toHaveLength(1);
    playing.reset();
    expect(frames).toHaveLength(0);
    expect(onFinish).not.toHaveBeenCalled();
  });

  it('goes round until stopped when it loops', () => {
    const looping = player({ loop: true });
    looping.ready(show);
    looping.play();
    // At 2100 ms 126 frames have passed, so the round starts again from there, and 500 ms later it
    // is at frame 30.
    [0, 2100, 2600].forEach(at);
    expect(show).toHaveBeenLastCalledWith(30);
    expect(onFinish).not.toHaveBeenCalled();
  });

  it('shows the last frame at once where less motion is wanted', () => {
    const still = player({ still: true });
    still.ready(show);
    still.play(0, 45);
    expect(show).toHaveBeenLastCalledWith(45);
    expect(frames).toHaveLength(0);
    expect(onFinish).toHaveBeenCalledTimes(1);
  });
});

describe('on a phone', () => {
  it.each([
    ['plays whole frames', false, [0, 31]],
    ['shows the last frame at once where less motion is wanted', true, [31, 31]],
  ])('%s', async (_, still, frames) => {
    jest.spyOn(AccessibilityInfo, 'isReduceMotionEnabled').mockResolvedValue(still);
    const ref = createRef<AnimationHandle>();
    render(<Animation ref={ref} source={source} />);
    // The play waits for the answer about motion, so the asynchronous `act` lets that settle
    // first. 30.6 is rounded to 31.
    await act(async () => ref.current?.play(0, 30.6));
    expect(mockPlay).toHaveBeenLastCalledWith(...frames);
  });

  it('forgets a play that a reset follows at once', async () => {
    mockPlay.mockClear();
    const ref = createRef<AnimationHandle>();
    render(<Animation ref={ref} source={source} />);
    await act(async () => {
      ref.current?.play();
      ref.current?.reset();
    });
    expect(mockPlay).not.toHaveBeenCalled();
    expect(mockReset).toHaveBeenCalled();
  });
});
