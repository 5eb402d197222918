import { useEffect } from 'react';
import { BackHandler, Platform, Pressable, StyleSheet, useWindowDimensions } from 'react-native';

import { Colors } from '@/theme';

/** Dims the screen behind an open sheet; a press on it, the back key or Escape closes the sheet. */
export function Backdrop({
  visible,
  onDismiss,
  indexFront,
}: {
  visible: boolean;
  onDismiss: () => void;
  indexFront?: boolean;
}) {
  const { height } = useWindowDimensions();
  useEffect(() => {
    if (!visible) return;
    const back = BackHandler.addEventListener('hardwareBackPress', () => {
      onDismiss();
      return true;
    });
    const escape = (event: KeyboardEvent) => event.key === 'Escape' && onDismiss();
    if (Platform.OS === 'web') window.addEventListener('keydown', escape);
    return () => {
      back.remove();
      if (Platform.OS === 'web') window.removeEventListener('keydown', escape);
    };
  }, [onDismiss, visible]);
  if (!visible) return null;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Cerrar"
      onPress={onDismiss}
      style={[styles.backdrop, { height }, indexFront && styles.front]}
    />
  );
}

const styles = StyleSheet.create({
  backdrop: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    backgroundColor: Colors.general.shade.dark[3],
  },
  front: { zIndex: 900 },
});
