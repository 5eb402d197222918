import { recordCall } from '../recordedCalls';
import type { RemoteConfig } from './types';

export const remoteConfig: RemoteConfig = {
  start: async settings => recordCall('remoteConfig', 'start', settings),
};
