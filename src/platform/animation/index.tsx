/*
 * Wraps the native Lottie view and gives the parent a handle to play and reset it. Autoplay goes
 * through the same handle instead of the view's own setting, so the wish for less motion is looked
 * up first there too. As that answer comes later, a shared counter tells whether a play is still
 * the newest request.
 */
import LottieView from 'lottie-react-native';
import { useCallback, useEffect, useImperativeHandle, useMemo, useRef } from 'react';
import { AccessibilityInfo } from 'react-native';

import { described } from './described';
import { type AnimationHandle, type AnimationProps } from './types';

export { type AnimationDocument, type AnimationHandle, type AnimationProps } from './types';

/**
 * Plays an animation. Where the member has asked for less motion, a play shows its last frame at
 * once.
 */
export function Animation({
  ref,
  source,
  autoPlay = false,
  loop = false,
  width = source.w,
  height = source.h,
  style,
  onFinish,
  accessibilityLabel,
  testID,
}: AnimationProps) {
  const view = useRef<LottieView>(null);
  const newest = useRef(0);

  const play = useCallback(
    async (from = source.ip, to = source.op) => {
      // Taken before the wait. If a reset follows at once, the counter goes from 1 to 2, and the
      // play that holds 1 gives up.
      const asked = ++newest.current;
      const still = await AccessibilityInfo.isReduceMotionEnabled();
      if (asked !== newest.current) return;
      // The view takes whole frames only.
      view.current?.play(Math.round(still ? to : from), Math.round(to));
    },
    [source],
  );

  // Stays the same until the source changes, so other renders don't set off autoplay again, while
  // a new source does.
  const handle = useMemo<AnimationHandle>(
    () => ({
      play: (from, to) => void play(from, to),
      reset: () => {
        newest.current++;
        view.current?.reset();
      },
    }),
    [play],
  );
  useImperativeHandle(ref, () => handle, [handle]);

  useEffect(() => {
    if (autoPlay) handle.play();
  }, [autoPlay, handle]);

  return (
    <LottieView
      ref={view}
      source={source}
      autoPlay={false}
      loop={loop}
      style={[{ width, height }, style]}
      onAnimationFinish={cancelled => {
        if (!cancelled) onFinish?.();
      }}
      testID={testID}
      {...described(accessibilityLabel)}
    />
  );
}
