import { type ReactNode, useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';

import { motion, Moving, useReducedMotion } from '@/platform/motion';

/** Which of several steps is on screen. -1 leads one step back. */
export function usePager(first = 0) {
  const [pages, setPages] = useState({ screenIndex: first, from: first });
  const onHandlePagination = useCallback(
    (target: number) =>
      setPages(({ screenIndex }) => ({
        screenIndex: target === -1 ? Math.max(0, screenIndex - 1) : target,
        from: screenIndex,
      })),
    [],
  );
  return { ...pages, onHandlePagination };
}

const slidingIn = (side: number) =>
  motion({
    animationName: { from: { opacity: 0, transform: `translateX(${side}px)` } },
    animationDuration: '250ms',
    animationTimingFunction: 'ease-out',
  });
const forwards = slidingIn(64);
const back = slidingIn(-64);

interface PagerProps {
  screenIndex: number;
  from: number;
  /** The current step. Each opening of a step starts it anew. */
  children: ReactNode;
}

/** Shows one step at a time; it slides in from the side on which it lies. */
export function Pager({ screenIndex, from, children }: PagerProps) {
  const isStill = useReducedMotion() || screenIndex === from;
  return (
    <Moving
      key={screenIndex}
      style={[styles.page, !isStill && (screenIndex > from ? forwards : back)]}
    >
      {children}
    </Moving>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
