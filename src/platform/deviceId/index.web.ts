import { keptId } from './keptId';
import type { DeviceId } from './types';

export type { DeviceId } from './types';

export const deviceId: DeviceId = () => keptId(() => crypto.randomUUID());
