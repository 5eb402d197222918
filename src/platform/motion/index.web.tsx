import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';

import type { Motion } from './types';

// What the first screen moves, browsers move by themselves: the animation library can come later.

export const cubicBezier = (...points: number[]) => `cubic-bezier(${points.join()})`;

export const useReducedMotion = () => window.matchMedia('(prefers-reduced-motion: reduce)').matches;

export const motion = ({ animationName, ...timing }: Motion) =>
  StyleSheet.create({ motion: { animationKeyframes: animationName, ...timing } as ViewStyle })
    .motion;

export const Moving = View;

const DURATION = 300;
const appearing = motion({
  animationName: { from: { opacity: 0 } },
  animationDuration: `${DURATION}ms`,
});

export function Fading({ style, ...props }: ViewProps) {
  const box = useRef<View>(null);
  useLayoutEffect(() => {
    const element = box.current as unknown as HTMLElement;
    return () => {
      // The element itself is about to go: a picture of it fades in its place.
      const picture = element.cloneNode(true) as HTMLElement;
      picture.inert = true;
      element.after(picture);
      picture.animate({ opacity: 0 }, DURATION).onfinish = () => picture.remove();
    };
  }, []);
  return <View ref={box} style={[appearing, style]} {...props} />;
}
