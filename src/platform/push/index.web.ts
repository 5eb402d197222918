/*
 * Stands in for push in a browser: permission is refused, no launching data is given, and the
 * other requests are recorded.
 */
import { recordCall } from '../recordedCalls';
import type { Push } from './types';

export type { Push } from './types';

/**
 * Null until a key is set, and gone with the page.
 */
let key: string | null = null;

export const push: Push = {
  requestPermission: async () => false,
  enable: () => recordCall('push', 'enable'),
  disable: async () => recordCall('push', 'disable'),
  launchingData: async () => undefined,
  contactKey: async () => key,
  setContactKey: contactKey => {
    key = contactKey;
    recordCall('push', 'setContactKey', contactKey);
  },
};
