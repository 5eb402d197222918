import { keptId } from './keptId';
import type { DeviceId } from './types';

export type { DeviceId } from './types';

/** Browsers draw one on secure pages alone, which one at an address of the local network isn't. */
const drawn = () =>
  (crypto as Partial<Crypto>).randomUUID?.() ??
  [...crypto.getRandomValues(new Uint8Array(16))]
    .map(byte => byte.toString(16).padStart(2, '0'))
    .join('');

export const deviceId: DeviceId = () => keptId(drawn);
