export interface RemoteConfigSettings {
  minimumFetchIntervalMillis: number;
  defaults: Record<string, string | number | boolean>;
}

export interface RemoteConfig {
  /** Sets the defaults, then fetches and activates the published values. */
  start: (settings: RemoteConfigSettings) => Promise<void>;
}
