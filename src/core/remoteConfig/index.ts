import { remoteConfig } from '@/platform/remoteConfig';

import { config } from '../config';
import type { Published, RemoteValues } from './types';

export type { AboutTexts, PaymentConfig, ProfileTexts, Published, RemoteValues } from './types';

export type RemoteKey = keyof RemoteValues;

const defaults = { menu_cache: 7_200_000 } satisfies Partial<RemoteValues>;
type Default<Key> = Key extends keyof typeof defaults ? (typeof defaults)[Key] : undefined;

/** Fetches the published values. Until they arrive, those of the last run hold. */
export const startRemoteConfig = () =>
  remoteConfig.start({
    address: config('REMOTE_CONFIG_URL'),
    minimumFetchIntervalMillis: 30_000,
    defaults,
  });

/** A value as it was published; the empty text while there is none. */
export function remoteText(key: RemoteKey): string {
  try {
    return remoteConfig.read(key);
  } catch {
    // A build without the vendor's service files has nothing to read from.
    return '';
  }
}

/** A published value, read anew at each call. One that is missing or unreadable isn't there. */
export function remoteValue<Key extends RemoteKey>(
  key: Key,
): Published<RemoteValues[Key]> | Default<Key> {
  const fallback = (defaults as Partial<RemoteValues>)[key];
  const kind = typeof (fallback ?? {});
  try {
    // Empty fields are missing ones.
    const value: unknown = JSON.parse(remoteText(key), (_, field: unknown) => field ?? undefined);
    if (typeof value === kind) return value as Published<RemoteValues[Key]>;
  } catch {
    // Not JSON.
  }
  return fallback as Default<Key>;
}
