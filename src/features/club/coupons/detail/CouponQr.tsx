/*
 * Shows a promotion's QR code with a button that enlarges it. useCouponQr supplies the load and
 * the function that asks for a code, which also serves as the retry. LoadView chooses between
 * waiting, failure and the drawn code, while the enlarged view is governed by state kept here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/Components/Atoms/Button';
import { Loader } from '@/Components/Atoms/Loader';
import { QrCode } from '@/Components/Atoms/QrCode';
import { Text } from '@/Components/Atoms/Text';
import { LoadView } from '@/Components/Molecules/LoadView';
import { Spacer } from '@/theme';

import { type Coupon } from '../types';
import { ModalQR } from './ModalQR';
import { useCouponQr } from './useCouponQr';

/** The code that the restaurant scans. */
export function CouponQr({ coupon }: { coupon: Coupon }) {
  const { load, ask } = useCouponQr(coupon);
  // Kept above LoadView rather than in the drawn row, so it outlives a switch between the waiting
  // row and the finished one when the code is renewed.
  const [isEnlarged, setEnlarged] = useState(false);
  // Draws both states: called without a chain it puts a loader in the same 96 by 96 square, so the
  // text and button beside it do not move when the code arrives. The modal gets the same chain and
  // can be opened before there is one.
  const draw = (chain?: string) => (
    <View style={styles.row}>
      <View style={styles.code}>
        {chain ? <QrCode value={chain} size={SIDE} /> : <Loader visible size="small" />}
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
      {isEnlarged && <ModalQR chain={chain} onClose={() => setEnlarged(false)} />}
    </View>
  );
  return (
    <LoadView
      load={load}
      onRetry={ask}
      waiting={draw()}
      failed="No hemos podido cargar el código QR de esta promoción."
    >
      {draw}
    </LoadView>
  );
}

const SIDE = 96;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacer.spacer16, marginTop: Spacer.spacer24 },
  code: { width: SIDE, height: SIDE },
  column: { flex: 1, gap: Spacer.spacer12 },
  text: { textAlign: 'justify' },
});
