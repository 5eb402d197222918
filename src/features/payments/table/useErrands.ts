import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

/**
 * Begins something that people wait for on the calling screen. Tells later whether they still do:
 * they haven't left, nor begun anything since.
 */
export function useErrands() {
  const newest = useRef(0);
  useFocusEffect(
    useCallback(
      () => () => {
        newest.current++;
      },
      [],
    ),
  );
  return useCallback(() => {
    const own = ++newest.current;
    return () => own === newest.current;
  }, []);
}
