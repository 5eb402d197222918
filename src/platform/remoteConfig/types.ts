export interface RemoteConfigSettings {
  /** Where a browser fetches the published values; phones ask the vendor's service. */
  address: string;
  minimumFetchIntervalMillis: number;
  defaults: Record<string, string | number | boolean>;
}

export interface RemoteConfig {
  /** Sets the defaults, then fetches and activates the published values. */
  start: (settings: RemoteConfigSettings) => Promise<void>;
  /** The value in force; the empty text when there is none. */
  read: (key: string) => string;
}
