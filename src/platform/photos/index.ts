/*
 * Lets a person take or choose a photo, and keeps one of them in the app's documents. The address
 * that choosing gives goes to keep, which returns a name to be stored; find turns that name back
 * into an address later.
 */
import { Directory, File, Paths } from 'expo-file-system';
import {
  type ImagePickerOptions,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';

import type { ChoosePhoto, KeptPhoto } from './types';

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
  // Somebody who cancels leaves no assets, and the result is undefined, unlike 'refused' for the
  // camera.
  const uri = (await launch(options)).assets?.[0]?.uri;
  return uri ? { uri } : undefined;
};

const folder = () => new Directory(Paths.document, 'photo');

export const keptPhoto: KeptPhoto = {
  keep: async uri => {
    // The folder is emptied first, so it holds one photo at most.
    keptPhoto.discard();
    folder().create();
    const photo = new File(uri);
    await photo.move(folder());
    // The name alone, since the folder's address can change; find puts the current one in front.
    return photo.name;
  },
  // An earlier version kept the whole address.
  find: kept => (kept.includes('/') ? kept : new File(folder(), kept).uri),
  discard: () => {
    if (folder().exists) folder().delete();
  },
};
