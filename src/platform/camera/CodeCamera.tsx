import { CameraView } from 'expo-camera';
import { StyleSheet } from 'react-native';

import type { CodeCameraProps } from './types';

const onlyQr = { barcodeTypes: ['qr' as const] };

/** Fills its place with what the camera sees, and reads QR codes in it. */
export const CodeCamera = ({ onRead, onFailure }: CodeCameraProps) => (
  <CameraView
    facing="back"
    barcodeScannerSettings={onlyQr}
    onBarcodeScanned={({ data }) => onRead(data)}
    onMountError={onFailure}
    style={StyleSheet.absoluteFill}
  />
);
