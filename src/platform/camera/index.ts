import { Camera } from 'expo-camera';

import type { RequestCamera } from './types';

export { CodeCamera } from './CodeCamera';
export type { CameraAccess } from './types';

export const requestCamera: RequestCamera = async () => {
  const { granted } = await Camera.getCameraPermissionsAsync();
  if (granted || (await Camera.requestCameraPermissionsAsync()).granted) return 'granted';
  return 'refused';
};
