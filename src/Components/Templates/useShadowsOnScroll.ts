/*
 * Collects two heights and an offset from three kinds of event in one ref and turns them into two
 * flags. Only a change of a flag gives the state a new value, so scrolling between the ends
 * doesn't keep drawing the component.
 */
import { useCallback, useMemo, useRef, useState } from 'react';
import {
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';

interface Measures {
  content?: number;
  viewport?: number;
  offset: number;
}

/** Whether a vertical scroll area hides content above or below; its three handlers go on it. */
export function useShadowsOnScroll() {
  const [shadows, setShadows] = useState({ top: false, bottom: false });
  const measures = useRef<Measures>({ offset: 0 });

  const measure = useCallback((change: Partial<Measures>) => {
    // Merges into the ref's own object: an event may bring a single measure, and the others keep
    // their last values.
    const { content, viewport, offset } = Object.assign(measures.current, change);
    // Until both heights are known, in either order, the flags stay false.
    if (content === undefined || viewport === undefined) return;
    const top = offset > 0;
    // Screens with fractions of a point never add up exactly.
    const bottom = content - viewport - offset >= 1;
    // Handing back the held object lets React skip the update.
    setShadows(held => (held.top === top && held.bottom === bottom ? held : { top, bottom }));
  }, []);

  const handlers = useMemo(
    () => ({
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
        measure({
          offset: nativeEvent.contentOffset.y,
          viewport: nativeEvent.layoutMeasurement.height,
          content: nativeEvent.contentSize.height,
        }),
      onLayout: ({ nativeEvent }: LayoutChangeEvent) =>
        measure({ viewport: nativeEvent.layout.height }),
      onContentSizeChange: (_width: number, height: number) => measure({ content: height }),
    }),
    [measure],
  );
  return { shadows, ...handlers };
}
