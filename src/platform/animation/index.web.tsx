import { useEffect, useImperativeHandle, useMemo, useRef } from 'react';
import { View } from 'react-native';

import { untilLoaded } from '../untilLoaded';
import { described } from './described';
import { FramePlayer } from './framePlayer';
import { type AnimationProps } from './types';

export { type AnimationDocument, type AnimationHandle, type AnimationProps } from './types';

const loadLottie = () => untilLoaded(() => import('lottie-web/build/player/lottie_light'));

const prefersStill = () => window.matchMedia('(prefers-reduced-motion: reduce)').matches;

/**
 * Plays an animation. Lottie only draws here: its own timing starts no part of an animation in a
 * browser, and loses a play that comes before it has loaded.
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
  const box = useRef<View>(null);
  const player = useMemo(() => new FramePlayer(source, prefersStill), [source]);
  useEffect(() => player.follow({ loop, onFinish }), [player, loop, onFinish]);
  useImperativeHandle(
    ref,
    () => ({ play: (from, to) => player.play(from, to), reset: () => player.reset() }),
    [player],
  );

  useEffect(() => {
    let unmount: (() => void) | undefined;
    let gone = false;
    void loadLottie().then(({ default: lottie }) => {
      if (gone) return;
      const drawing = lottie.loadAnimation({
        container: box.current as unknown as Element,
        renderer: 'svg',
        loop: false,
        autoplay: false,
        // Lottie rewrites what it is given, and twice where two parts share an outline.
        animationData: JSON.parse(JSON.stringify(source)),
      });
      unmount = () => drawing.destroy();
      const start = () => player.ready(frame => drawing.goToAndStop(frame, true));
      if (drawing.isLoaded) start();
      else drawing.addEventListener('DOMLoaded', start);
    });
    return () => {
      gone = true;
      player.stop();
      unmount?.();
    };
  }, [player, source]);

  useEffect(() => {
    if (autoPlay) player.play();
  }, [autoPlay, player]);

  return (
    <View
      ref={box}
      style={[{ width, height }, style]}
      testID={testID}
      {...described(accessibilityLabel)}
    />
  );
}
