import { setZXingModuleOverrides } from 'barcode-detector/ponyfill';
import { Asset } from 'expo-asset';
import { Camera, CameraView } from 'expo-camera';
import decoder from 'zxing-wasm/reader/zxing_reader.wasm';

import type { RequestCamera } from './types';

export { CodeCamera } from './CodeCamera';
export type { CameraAccess } from './types';

// Few browsers read codes by themselves. The others would fetch this from a server of strangers.
setZXingModuleOverrides({ locateFile: () => Asset.fromModule(decoder).uri });

export const requestCamera: RequestCamera = async () => {
  if (!(await CameraView.isAvailableAsync())) return 'unavailable';
  return (await Camera.requestCameraPermissionsAsync()).granted ? 'granted' : 'refused';
};
