import { type ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { Spacer } from '@/theme';

import { useHeaderScrollContext } from './HeaderScrollContext';
import { along, useFollowedScroll } from './useFollowedScroll';

// What the logo still takes up at the end of its way.
const REST = 92;

/** Moves its children to the lower right, and to half their size, as the content moves up. */
export function DiagonalTranslate({ children }: { children?: ReactNode }) {
  const { headerWidth = 0 } = useHeaderScrollContext();
  const range = headerWidth > 0 ? Math.max(0, headerWidth - REST) : 0;
  const slide = useFollowedScroll(range);

  return (
    <Animated.View
      style={[
        styles.box,
        {
          marginBottom: along(slide, range, Spacer.spacer32, 0),
          transform: [
            { translateX: along(slide, range, 0, range) },
            { scale: along(slide, range, 1, 0.5) },
          ],
        },
      ]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'flex-end', justifyContent: 'flex-end' },
});
