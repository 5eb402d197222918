interface ParallaxBase {
  vertical: boolean;
  centerOffset: number;
}

interface ParallaxMode {
  parallaxScrollingOffset?: number;
  parallaxScrollingScale?: number;
  parallaxAdjacentItemScale?: number;
  gap?: number;
  translateSpace?: number;
}

/**
 * How an item is drawn at its position: 0 in the centre, -1 and 1 beside it.
 * The result runs on the animation thread, for every item on every frame.
 */
export function parallaxLayout(
  { vertical, centerOffset }: ParallaxBase,
  {
    parallaxScrollingOffset = 100,
    parallaxScrollingScale = 0.8,
    parallaxAdjacentItemScale = parallaxScrollingScale ** 2,
    gap = 0,
    translateSpace = 0,
  }: ParallaxMode = {},
) {
  return (position: number) => {
    'worklet';
    const away = Math.min(Math.abs(position), 1);
    const shift = position * (parallaxScrollingOffset - gap) + translateSpace;
    const scale =
      parallaxScrollingScale + (parallaxAdjacentItemScale - parallaxScrollingScale) * away;
    return {
      transform: [vertical ? { translateY: shift } : { translateX: shift }, { scale }],
      zIndex: centerOffset * (1 - away),
    };
  };
}
