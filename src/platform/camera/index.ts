/*
 * Finds out whether the camera may be used, and asks people only when permission isn't there yet.
 */
import { Camera } from 'expo-camera';

import type { RequestCamera } from './types';

export { CodeCamera } from './CodeCamera';
export type { CameraAccess } from './types';

export const requestCamera: RequestCamera = async () => {
  if ((await Camera.getCameraPermissionsAsync()).granted) return 'granted';
  const { granted, canAskAgain } = await Camera.requestCameraPermissionsAsync();
  if (granted) return 'granted';
  // Without permission, what decides is whether the system would let the app ask again.
  return canAskAgain ? 'declined' : 'refused';
};
