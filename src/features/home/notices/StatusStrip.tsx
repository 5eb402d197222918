import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';

import { Skeleton } from '@/Components/Atoms/Skeleton';
import { Messager } from '@/Components/Molecules/Messager';
import { clock } from '@/core/clock';
import { BorderRadius, Spacer } from '@/theme';

import { MessageCard } from './MessageCard';
import { useNotices } from './useNotices';

/** After this, people have begun to read: what comes then moves the screen gently. */
const OPENING = 500;

/** What is under way, at the top of the home screen; nothing on most days. */
export function StatusStrip() {
  const { notices, isAwaited } = useNotices();
  const isStill = useReducedMotion();
  const [openedAt] = useState(() => clock.now().getTime());
  const [room, setRoom] = useState({ height: 0, transitionDuration: 0 });

  return (
    <Animated.View style={[styles.strip, room]}>
      <View
        style={styles.content}
        onLayout={({ nativeEvent }) => {
          const isLate = clock.now().getTime() - openedAt > OPENING;
          setRoom({
            height: nativeEvent.layout.height,
            transitionDuration: isLate && !isStill ? 250 : 0,
          });
        }}
      >
        {notices.length > 0 ? (
          <Messager messages={notices} card={MessageCard} />
        ) : (
          isAwaited && (
            <Skeleton
              height={CARD_HEIGHT}
              borderRadius={BorderRadius.border8}
              style={styles.card}
            />
          )
        )}
      </View>
    </Animated.View>
  );
}

/** Of a notice with a title. */
const CARD_HEIGHT = 92;

const styles = StyleSheet.create({
  strip: { overflow: 'hidden', transitionProperty: 'height' } as object,
  content: { position: 'absolute', top: 0, left: 0, right: 0 },
  card: { margin: Spacer.spacer16 },
});
