import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';

import { Skeleton } from '@/Components/Atoms/Skeleton';
import { Messager } from '@/Components/Molecules/Messager';
import { BorderRadius, Spacer } from '@/theme';

import { MessageCard } from './MessageCard';
import { useNotices } from './useNotices';

interface StatusStripProps {
  /** Once it has the room for all that was known at once. What comes later moves in gently. */
  onSettled: () => void;
}

/** What is under way, at the top of the home screen; nothing on most days. */
export function StatusStrip({ onSettled }: StatusStripProps) {
  const { notices, isAwaited, isKnown } = useNotices();
  const isStill = useReducedMotion();
  const [height, setHeight] = useState<number>();
  const [isSettled, setIsSettled] = useState(false);
  const settle = useEffectEvent(() => {
    setIsSettled(true);
    onSettled();
  });
  useEffect(() => {
    if (!isKnown) return;
    const timer = setTimeout(() => settle(), LAID_OUT);
    return () => clearTimeout(timer);
  }, [isKnown]);

  return (
    <Animated.View style={[styles.strip, isSettled && !isStill && { height }]}>
      <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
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

/** By then what is known has its height. */
const LAID_OUT = 20;

/** Of a notice with a title. */
const CARD_HEIGHT = 92;

const styles = StyleSheet.create({
  strip: { overflow: 'hidden', transitionProperty: 'height', transitionDuration: 250 } as object,
  card: { margin: Spacer.spacer16 },
});
