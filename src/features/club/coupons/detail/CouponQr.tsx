import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/Components/Atoms/Button';
import { Loader } from '@/Components/Atoms/Loader';
import { QrCode } from '@/Components/Atoms/QrCode';
import { Text } from '@/Components/Atoms/Text';
import { Spacer } from '@/theme';

import { type Coupon } from '../../promotions';
import { ModalQR } from './ModalQR';
import { useCouponQr } from './useCouponQr';

/** The code that the restaurant scans. */
export function CouponQr({ coupon, hasCode }: { coupon: Coupon; hasCode: boolean }) {
  const qr = useCouponQr(coupon, hasCode);
  const [isEnlarged, setEnlarged] = useState(false);
  if (!qr) return null;
  return (
    <View style={styles.row}>
      <View style={styles.code}>
        {qr.loading ? <Loader visible size="small" /> : <QrCode value={qr.chain} size={SIDE} />}
      </View>
      <View style={styles.column}>
        <Text.Body size="xs" style={styles.text}>
          Enseña este código QR en el restaurante para aprovechar esta promoción y sumar puntos en
          Velari.
        </Text.Body>
        <Button
          velari
          mode="outlined"
          label="Ampliar QR"
          iconLeft="qr-reader"
          onPress={() => setEnlarged(true)}
        />
      </View>
      {isEnlarged && <ModalQR {...qr} onClose={() => setEnlarged(false)} />}
    </View>
  );
}

const SIDE = 96;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacer.spacer16, marginTop: Spacer.spacer24 },
  code: { width: SIDE, height: SIDE },
  column: { flex: 1, gap: Spacer.spacer12 },
  text: { textAlign: 'justify' },
});
