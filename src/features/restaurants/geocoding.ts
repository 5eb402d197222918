import { config } from '@/core/config';

/** An address as the geocoding service tells it. */
export interface GeocodingResult {
  formatted_address: string;
  address_components: { types: string[]; long_name: string; short_name: string }[];
  geometry: { location: { lat: number; lng: number } };
}

/** An address in words, or a position whose address is wanted. */
export type GeocodingQuery = string | { lat: number; lng: number };

const PATIENCE = 20_000;

let apiKey = '';

async function fetchResults(query: GeocodingQuery): Promise<GeocodingResult[]> {
  const asked =
    typeof query === 'string'
      ? `address=${encodeURIComponent(query)}`
      : `latlng=${query.lat},${query.lng}`;
  const limit = new AbortController();
  const timer = setTimeout(() => limit.abort(), PATIENCE);
  try {
    const path = `/maps/api/geocode/json?${asked}&key=${apiKey}`;
    const answer = await fetch(config('GEOCODING_BASE_URL') + path, { signal: limit.signal });
    const { status, results } = await answer.json();
    if (status !== 'OK') throw new Error('Address not found');
    return results;
  } finally {
    clearTimeout(timer);
  }
}

/** The one shared geocoding client. */
export const GeocodingService = {
  init: (key: string) => {
    apiKey = key;
  },
  isInitialized: () => apiKey !== '',
  get: async (query: GeocodingQuery): Promise<GeocodingResult[]> => {
    if (!apiKey) throw new Error('Api key required, please initialize.');
    return fetchResults(query).catch(cause => {
      throw Object.assign(new Error('Error while fetching'), { error: cause });
    });
  },
};

const getAddressess = (query: GeocodingQuery) => GeocodingService.get(query).catch(() => null);

const accessor = {
  getAddressess,
  getFirstAddress: async (query: GeocodingQuery) => (await getAddressess(query))?.[0] ?? null,
};

/** Looks addresses up. Whatever fails counts as nothing found. */
export const useGeocoding = () => accessor;
