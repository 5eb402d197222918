import { useMemo } from 'react';
import { Animated } from 'react-native';

import { useHeaderScrollContext } from './HeaderScrollContext';

/**
 * Moves by as much as the content is scrolled, between 0 and `most`: it turns back at once
 * when the scrolling does, wherever the content stands.
 */
export function useFollowedScroll(most: number) {
  const { animHeaderValue } = useHeaderScrollContext();
  return useMemo(
    () => Animated.diffClamp(animHeaderValue || new Animated.Value(0), 0, most),
    [animHeaderValue, most],
  );
}

/** Linear from `from` to `to` over the way from 0 to `most`; `from` where there is no way. */
export const along = (
  followed: Animated.AnimatedInterpolation<number>,
  most: number,
  from: number,
  to: number,
) =>
  followed.interpolate({
    inputRange: [0, most || 1],
    outputRange: [from, to],
    extrapolate: 'clamp',
  });
