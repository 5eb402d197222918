import {
  type ImagePickerOptions,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';

import type { ChoosePhoto } from './types';

export type { PhotoSource } from './types';

export const choosePhoto: ChoosePhoto = async (source, { width, height }) => {
  // The system's own library shows the app nothing but what is chosen, and needs no permission.
  if (source === 'camera' && !(await requestCameraPermissionsAsync()).granted) return 'refused';
  const launch = source === 'camera' ? launchCameraAsync : launchImageLibraryAsync;
  const options: ImagePickerOptions = {
    mediaTypes: 'images',
    allowsEditing: true,
    aspect: [width, height],
    quality: 0.8,
  };
  const uri = (await launch(options)).assets?.[0]?.uri;
  return uri ? { uri } : undefined;
};
