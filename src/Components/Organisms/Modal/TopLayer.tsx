/*
 * Puts its children in a window layer and fades them in on mount. One useDialogName call supplies
 * both the name props of the layer and the title id passed down to the content.
 */
import { type ReactNode, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';

import { DialogTitle, useDialogName } from '@/Components/Atoms/dialog';
import { WindowLayer } from '@/platform/windowLayer';

/**
 * Damping 15 is below the critical 2 × √(100 × 1) = 20, so the spring would swing past 1; clamping
 * stops it there.
 */
const spring = { mass: 1, stiffness: 100, damping: 15, overshootClamping: true };

interface TopLayerProps {
  onRequestClose?: () => void;
  children: ReactNode;
}

/** For the app's own dialogs, which any code can raise: they wait for no other one. */
export function TopLayer({ onRequestClose, children }: TopLayerProps) {
  const { titleId, name } = useDialogName();
  const opacity = useSharedValue(0);
  // Only mounting animates; nothing here fades the layer out.
  useEffect(() => opacity.set(withSpring(1, spring)), [opacity]);
  const animated = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return (
    <WindowLayer {...name} onRequestClose={onRequestClose}>
      <Animated.View style={[styles.fill, animated]}>
        <DialogTitle value={titleId}>{children}</DialogTitle>
      </Animated.View>
    </WindowLayer>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
