/*
 * Serves remote values through Firebase: `start` sets the interval and defaults before it fetches,
 * so `read` has the defaults even when fetching fails.
 */
import { fetchAndActivate, getRemoteConfig, getString } from '@react-native-firebase/remote-config';

import type { RemoteConfig } from './types';

export const remoteConfig: RemoteConfig = {
  start: async ({ minimumFetchIntervalMillis, defaults }) => {
    const values = getRemoteConfig();
    values.settings = { ...values.settings, minimumFetchIntervalMillis };
    values.defaultConfig = defaults;
    await fetchAndActivate(values);
  },
  read: key => getString(getRemoteConfig(), key),
};
