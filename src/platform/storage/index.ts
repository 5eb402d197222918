import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';

import type { ClearableStorage, ImmediateStorage, KeyValueStorage } from './types';

export type { ClearableStorage, ImmediateStorage, KeyValueStorage } from './types';

export const storage: ClearableStorage = AsyncStorage;

// The protected storage takes only letters, digits and ".-_" in its keys, and member names hold more.
const safe = (key: string) =>
  key.replace(/[^A-Za-z0-9.-]/g, character => `_${character.charCodeAt(0).toString(16)}_`);

export const protectedStorage: KeyValueStorage = {
  getItem: key => SecureStore.getItemAsync(safe(key)),
  setItem: (key, value) => SecureStore.setItemAsync(safe(key), value),
  removeItem: key => SecureStore.deleteItemAsync(safe(key)),
};

export const immediateProtectedStorage: ImmediateStorage = {
  getItem: key => SecureStore.getItem(safe(key)),
  setItem: (key, value) => SecureStore.setItem(safe(key), value),
  // Emptied first, for it can only be deleted later: whoever signs out is out at once.
  removeItem: key => {
    if (!SecureStore.getItem(safe(key))) return;
    SecureStore.setItem(safe(key), '');
    SecureStore.deleteItemAsync(safe(key)).catch(() => undefined);
  },
};
