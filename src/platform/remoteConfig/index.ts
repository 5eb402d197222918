import { fetchAndActivate, getRemoteConfig } from '@react-native-firebase/remote-config';

import type { RemoteConfig } from './types';

export const remoteConfig: RemoteConfig = {
  start: async ({ minimumFetchIntervalMillis, defaults }) => {
    const values = getRemoteConfig();
    values.settings = { ...values.settings, minimumFetchIntervalMillis };
    values.defaultConfig = defaults;
    await fetchAndActivate(values);
  },
};
