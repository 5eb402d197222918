import { Pressable, StyleSheet } from 'react-native';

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
  useBackKey(visible ? onDismiss : undefined);
  if (!visible) return null;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Cerrar"
      onPress={onDismiss}
      style={[StyleSheet.absoluteFill, styles.backdrop, indexFront && styles.front]}
    />
  );
}

const styles = StyleSheet.create({
  backdrop: {
    backgroundColor: Colors.general.shade.dark[3],
  },
  front: { zIndex: 900 },
});
