import { Pressable, StyleSheet, useWindowDimensions } from 'react-native';

import { useBackKey } from '@/platform/backKey';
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
  useBackKey(visible ? onDismiss : undefined);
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
