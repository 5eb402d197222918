/*
 * Shows the code enlarged in a notice, or a loader of the same outer size while there is no chain.
 * It holds no state: the caller mounts it to open it and unmounts it in onClose.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Loader } from '@/Components/Atoms/Loader';
import { QrCode } from '@/Components/Atoms/QrCode';
import { Text } from '@/Components/Atoms/Text';
import { Spacer } from '@/theme';

import { NoticeModal } from '../notices/NoticeModal';

interface ModalQRProps {
  /** Absent while it is on its way. */
  chain?: string;
  onClose: () => void;
}

/** The coupon's code large enough to scan across a table. */
export function ModalQR({ chain, onClose }: ModalQRProps) {
  const { width, height } = useWindowDimensions();
  // Half of the shorter edge fits in either orientation: a window of 390 by 844 gives 195, and
  // turning it gives 195 again. The hook renders anew when the window changes.
  const side = Math.min(width, height) / 2;
  return (
    <NoticeModal label="Código QR ampliado" onClose={onClose}>
      <View style={styles.content}>
        <View style={{ width: side, height: side }}>
          {chain ? <QrCode value={chain} size={side} /> : <Loader visible size="large" />}
        </View>
        <Text.Body size="m" style={styles.text}>
          Enséñale este QR a tu camarero/a para aprovechar esta promoción y sumar puntos Velari.
        </Text.Body>
      </View>
    </NoticeModal>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: Spacer.spacer16 },
  text: { textAlign: 'center' },
});
