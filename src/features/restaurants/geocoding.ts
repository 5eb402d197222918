let apiKey: string | undefined;

/** The one shared geocoding client. */
export const GeocodingService = {
  init: (key: string) => {
    apiKey = key;
  },
  key: () => {
    if (!apiKey) throw new Error('Api key required, please initialize.');
    return apiKey;
  },
};
