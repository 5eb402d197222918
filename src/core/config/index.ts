import Constants from 'expo-constants';

import type { ConfigKey } from './keys';

export { CONFIG_KEYS, type ConfigKey } from './keys';

type Values = Partial<Record<ConfigKey, string>>;

declare global {
  /** Set by the page before the app starts, so that one browser build serves every test and edition. */
  var VELARI_CONFIG: Values | undefined;
}

/** The value of a build-time key; the empty text when it is not set. */
export const config = (key: ConfigKey): string =>
  globalThis.VELARI_CONFIG?.[key] ??
  (Constants.expoConfig?.extra as Values | undefined)?.[key] ??
  '';

/** As people are told it: "1.0.0 (1) - LOCAL". */
export const runningVersion = () =>
  `${config('VERSION')} (${config('VERSION_CODE')}) - ${config('VERSION_ENV')}`;

export const isDorrelsEdition = () => config('APP_ORIGEN') === 'dorrels';
export const isDevelopmentBuild = () => config('ENV') === 'development';
