/*
 * Takes the platform's own identifier and, when that is null or empty, a UUID that `keptId` draws
 * once and stores.
 */
import { getAndroidId, getIosIdForVendorAsync } from 'expo-application';
import { randomUUID } from 'expo-crypto';
import { Platform } from 'react-native';

import { keptId } from './keptId';
import type { DeviceId } from './types';

export type { DeviceId } from './types';

export const deviceId: DeviceId = async () =>
  (Platform.OS === 'android' ? getAndroidId() : await getIosIdForVendorAsync()) ||
  keptId(randomUUID);
