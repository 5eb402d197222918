/*
 * Looks up addresses for a text or a position, in three layers. The innermost sends one request
 * with a time limit and reads the answer; the service refuses to ask without a key and gives
 * failed requests one message; the hook's functions turn failures into null. The key is shared by
 * the whole module, so `init` has to come before the first lookup.
 */
import { config } from '@/core/config';
import { list, number, readAs, type ReadBy, record, text } from '@/core/http';

/** An address as the geocoding service tells it. One that lies nowhere can't be used. */
export const geocodingResult = record(
  {
    formatted_address: text,
    address_components: list(
      record({ types: list(text), long_name: text, short_name: text }, 'types'),
    ),
    geometry: record({ location: record({ lat: number, lng: number }, 'lat', 'lng') }, 'location'),
  },
  'geometry',
);
export type GeocodingResult = ReadBy<typeof geocodingResult>;

/** An address in words, or a position whose address is wanted. */
export type GeocodingQuery = string | { lat: number; lng: number };

/**
 * In milliseconds: 20 seconds for the request and the reading of its body together.
 */
const PATIENCE = 20_000;

let apiKey = '';

async function fetchResults(query: GeocodingQuery): Promise<GeocodingResult[]> {
  // Encoding keeps an "&" within the address, where it would otherwise start another parameter.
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
    // No match counts as a failure too, so callers get an error here and not an empty list.
    if (status !== 'OK') throw new Error('Address not found');
    return readAs(list(geocodingResult), results);
  } finally {
    // Runs after a failure as well, so no timer is left to fire for a finished request.
    clearTimeout(timer);
  }
}

/** The one shared geocoding client. */
export const GeocodingService = {
  init: (key: string) => {
    apiKey = key;
  },
  isInitialized: () => apiKey !== '',
  // Being async, it reports a missing key as a rejection and doesn't throw at the caller, so the
  // `catch` in `getAddressess` covers that too.
  get: async (query: GeocodingQuery): Promise<GeocodingResult[]> => {
    if (!apiKey) throw new Error('Api key required, please initialize.');
    return fetchResults(query).catch(cause => {
      throw Object.assign(new Error('Error while fetching'), { error: cause });
    });
  },
};

const getAddressess = (query: GeocodingQuery) => GeocodingService.get(query).catch(() => null);

/**
 * Made once, so the hook's result stays the same object between renders and can be a dependency.
 */
const accessor = {
  getAddressess,
  // Null stands for both a failed lookup and a list left empty.
  getFirstAddress: async (query: GeocodingQuery) => (await getAddressess(query))?.[0] ?? null,
};

/** Looks addresses up. Whatever fails counts as nothing found. */
export const useGeocoding = () => accessor;
