import { type ReactNode, useCallback, useRef, useState } from 'react';
import { StyleSheet, type View } from 'react-native';

import { useFocusInside } from '@/platform/focus';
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
export const Pager = (props: PagerProps) => <Page key={props.screenIndex} {...props} />;

function Page({ screenIndex, from, children }: PagerProps) {
  const hasTurned = screenIndex !== from;
  const isMoving = !useReducedMotion() && hasTurned;
  const page = useRef<View>(null);
  // Whoever has turned the page goes on at its start.
  useFocusInside(page, hasTurned);
  return (
    <Moving ref={page} style={[styles.page, isMoving && (screenIndex > from ? forwards : back)]}>
      {children}
    </Moving>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
