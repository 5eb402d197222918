/*
 * Answers geocoding requests from the backend's own state, without calling any outside service.
 * The route checks the key, then builds the list of known places afresh, so changes to stores or
 * members show at the next request. An address is matched by words, a position by distance, and
 * both give the same kind of list. placeAt shapes an address like a Google geocoding result, and
 * the address suggestions in places.ts build on it, on knownPlaces and on wordsOf.
 */
import { type Service } from '../backend';
import { type State } from '../state';
import { plain } from '../text';
import { kilometres } from './stores';

type Component = { types: string[]; long_name: string; short_name: string };
export type Place = {
  formatted_address: string;
  address_components: Component[];
  geometry: { location: { lat: number; lng: number } };
};

/** By the first two digits of the postal code. */
const REGIONS: Record<string, string> = {
  '08': 'Cataluña',
  28: 'Comunidad de Madrid',
  29: 'Andalucía',
  41: 'Andalucía',
  46: 'Comunidad Valenciana',
  50: 'Aragón',
};

/** Farther from any known address there is none. */
const REACH = 50;

/**
 * Empty parts are left out, both in the joined address and in the components. "Calle Mayor 1" with
 * 28013 and Madrid becomes "Calle Mayor, 1, 28013 Madrid, España".
 */
export function placeAt(
  address: string,
  postalCode: string,
  town: string,
  location: Place['geometry']['location'],
): Place {
  // The number is what stands last or before a comma: "Gran Vía 12, 3º B" gives the route "Gran
  // Vía" and the number "12", and drops the rest. An address that doesn't fit is kept whole as the
  // route, with no number.
  const [, route = address, number = ''] = /^(.+?),? (\d+)(?:,.*)?$/.exec(address) ?? [];
  // Gives a list of one or none, so that spreading it leaves no empty component behind, for
  // example for a region that isn't in REGIONS.
  const component = (long_name: string, ...types: string[]) =>
    long_name ? [{ long_name, short_name: long_name, types }] : [];
  return {
    formatted_address: `${[route, number].filter(Boolean).join(', ')}, ${postalCode} ${town}, España`,
    address_components: [
      ...component(number, 'street_number'),
      ...component(route, 'route'),
      ...component(town, 'locality', 'political'),
      ...component(
        REGIONS[postalCode.slice(0, 2)] ?? '',
        'administrative_area_level_1',
        'political',
      ),
      { long_name: 'España', short_name: 'ES', types: ['country', 'political'] },
      ...component(postalCode, 'postal_code'),
    ],
    geometry: { location },
  };
}

/** Where the restaurants are and the members live. */
export function knownPlaces({ stores, members }: State): Place[] {
  // A store without both coordinates can't be placed, so it is left out.
  const restaurants = stores.flatMap(store => {
    const { direccionUbicacion, codigoPostal, localidad, latitud, longitud } = store;
    if (!latitud || !longitud) return [];
    return [placeAt(direccionUbicacion, codigoPostal, localidad, { lat: latitud, lng: longitud })];
  });
  // Looks for a store ever farther around: 28015 is tried whole, then as 280, then as 28. For each
  // of these the first store that fits is taken, and it counts if it has coordinates.
  const nearPostalCode = (code: string) =>
    [code, code.slice(0, 3), code.slice(0, 2)]
      .map(start => stores.find(({ codigoPostal }) => codigoPostal.startsWith(start)))
      .find(store => store?.latitud && store.longitud);
  // Members have no position of their own here, so a home borrows that of a store nearby. Without
  // a street or such a store the member has no place.
  const homes = members.flatMap(member => {
    const { tipoVia, direccion, numeroVia, codigoPostal, poblacion } = member;
    const store = direccion && nearPostalCode(codigoPostal);
    if (!store) return [];
    const address = [tipoVia, direccion, numeroVia].filter(Boolean).join(' ');
    // The shift of 0.002 degrees, about 220 metres northwards, keeps a home from lying exactly on
    // its restaurant. The assertions hold because nearPostalCode gives back a store with both
    // coordinates or none.
    const location = { lat: store.latitud! + 0.002, lng: store.longitud! + 0.002 };
    return [placeAt(address, codigoPostal, poblacion || store.localidad, location)];
  });
  return [...restaurants, ...homes];
}

/**
 * Anything but a to z and digits separates words once plain has run. A text without words gives an
 * empty list, as match would give null.
 */
export const wordsOf = (text: string): string[] => plain(text).match(/[a-z0-9]+/g) ?? [];

/** The places whose address has every word that is asked for. */
function placesNamed(places: Place[], address: string): Place[] {
  const asked = wordsOf(address);
  return places.filter(({ formatted_address }) => {
    const known = wordsOf(formatted_address);
    // The length is checked because every is true for an empty list, and an address of punctuation
    // alone would otherwise match all places.
    return asked.length > 0 && asked.every(word => known.includes(word));
  });
}

function placesNear(places: Place[], latitud: number, longitud: number): Place[] {
  const away = ({ geometry: { location } }: Place) =>
    kilometres({ latitud, longitud }, { latitud: location.lat, longitud: location.lng });
  // Nearest first. The filter has made a new array, so sorting it leaves the caller's list as it
  // was.
  return places.filter(place => away(place) < REACH).sort((a, b) => away(a) - away(b));
}

/** Turns addresses into positions and back. */
export const geocoding: Service = (app, { config, state }) => {
  // Several settings may hold a key, and a request may use whichever it likes.
  const keys = Object.keys(config).filter(name => name.startsWith('GEOCODE_'));

  app.get<{ Querystring: Partial<Record<'address' | 'latlng' | 'key', string>> }>(
    '/maps/api/geocode/json',
    async ({ query: { address, latlng, key } }) => {
      if (!keys.some(name => config[name] === key)) {
        const error_message = 'The provided API key is invalid.';
        return { status: 'REQUEST_DENIED', error_message, results: [] };
      }
      // "40.4,-3.7" becomes two numbers. A missing or unreadable half is NaN, which makes the sum
      // NaN too, so one test covers both. If an address is given as well, it wins.
      const [lat = NaN, lng = NaN] = latlng?.split(',').map(Number) ?? [];
      if (!address && Number.isNaN(lat + lng)) return { status: 'INVALID_REQUEST', results: [] };
      const places = knownPlaces(state);
      const results = address ? placesNamed(places, address) : placesNear(places, lat, lng);
      return { status: results.length ? 'OK' : 'ZERO_RESULTS', results };
    },
  );
};
