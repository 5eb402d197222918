import { remoteConfig } from '@/platform/remoteConfig';

import { config } from '../config';
import { DEFAULTS, settings } from './settings';
import type { ProfileTexts } from './types';

export { textsLike } from './settings';
export type { ProfileTexts } from './types';

type Settings = typeof settings;

/** What the remote configuration publishes, by key. */
export type RemoteValues = { [Key in keyof Settings]: ReturnType<Settings[Key]> } & {
  profile: ProfileTexts;
};
export type RemoteKey = keyof RemoteValues;

/** Fetches the published values. Until they arrive, those of the last run hold. */
export const startRemoteConfig = () =>
  remoteConfig.start({
    address: config('REMOTE_CONFIG_URL'),
    minimumFetchIntervalMillis: 30_000,
    defaults: DEFAULTS,
  });

/** What was published, as it was written. Nothing for what isn't JSON. */
export function published(key: RemoteKey): unknown {
  try {
    return JSON.parse(remoteConfig.read(key)) ?? undefined;
  } catch {
    // A build without the vendor's service files has nothing to read from, either.
    return undefined;
  }
}

/** A published value, read anew at each call; its default where it can't be used. */
export const remoteValue = <Key extends keyof Settings>(key: Key) =>
  settings[key](published(key)) as RemoteValues[Key];
