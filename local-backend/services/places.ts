/*
 * Suggests addresses for a typed text and looks one up again once it is chosen. Candidates are the
 * known places and, if the text has a street and a number, that street in each of the TOWNS.
 * Nothing is remembered between the two requests: the id of a place is its formatted address, and
 * the second request runs the same search on it.
 */
import { type Service } from '../backend';
import { type State } from '../state';
import { knownPlaces, type Place, placeAt, wordsOf } from './geocoding';

/** Every street exists in these towns. Nothing is delivered to the second one. */
const TOWNS: [postalCode: string, name: string, lat: number, lng: number][] = [
  ['28013', 'Madrid', 40.4168, -3.7038],
  ['44001', 'Teruel', 40.344, -1.1069],
];
const MOST = 5;

/** A street with a number, as people type it, and perhaps a town behind it. */
function typedPlaces(text: string): Place[] {
  // Takes the text up to the first digits as the street, which needs at least one letter, and the
  // digits as the number. "Calle Luna, 8, Ter" gives "Calle Luna" and "8". What follows is left to
  // the filter in placesFor.
  const [, street = '', number = ''] = /^(\D*\p{L}\D*?),? *(\d+)/u.exec(text.trim()) ?? [];
  if (!number) return [];
  const route = street.charAt(0).toUpperCase() + street.slice(1);
  return TOWNS.map(([postalCode, town, lat, lng]) =>
    placeAt(`${route} ${number}`, postalCode, town, { lat, lng }),
  );
}

/** The places whose address has, for every typed word, one that begins with it. */
function placesFor(state: State, text: string): Place[] {
  const typed = wordsOf(text);
  // Words are compared by their beginnings and in any order: "mayor 1 28" fits "Calle Mayor, 1,
  // 28013 Madrid, España". The typed street is offered in both towns first, and this filter then
  // drops the town that doesn't fit.
  const matching = [...knownPlaces(state), ...typedPlaces(text)].filter(({ formatted_address }) => {
    const words = wordsOf(formatted_address);
    return typed.length > 0 && typed.every(start => words.some(word => word.startsWith(start)));
  });
  // One place per address. With equal addresses the first one sets the position in the list, but
  // the later place is the one kept.
  return [...new Map(matching.map(place => [place.formatted_address, place])).values()];
}

/** Suggests addresses while they are typed. */
export const places: Service = (app, { config, state }) => {
  const isKnown = (key?: string) => key === config.GOOGLE_PLACES_KEY;
  const refusal = {
    status: 'REQUEST_DENIED',
    error_message: 'The provided API key is invalid.',
  };

  app.get<{ Querystring: { input?: string; key?: string } }>(
    '/maps/api/place/autocomplete/json',
    async ({ query: { input = '', key } }) => {
      if (!isKnown(key)) return { ...refusal, predictions: [] };
      if (!input) return { status: 'INVALID_REQUEST', predictions: [] };
      const predictions = placesFor(state, input)
        .slice(0, MOST)
        .map(({ formatted_address: description }) => {
          // Cuts before the postal code, at a comma followed by five digits and a space. "Calle
          // Mayor, 1, 28013 Madrid, España" gives "Calle Mayor, 1" and "28013 Madrid, España".
          const [main_text, ...rest] = description.split(/, (?=\d{5} )/);
          const structured_formatting = { main_text, secondary_text: rest.join(', ') };
          return { description, place_id: description, structured_formatting, types: ['geocode'] };
        });
      return { status: predictions.length ? 'OK' : 'ZERO_RESULTS', predictions };
    },
  );

  app.get<{ Querystring: { place_id?: string; key?: string } }>(
    '/maps/api/place/details/json',
    async ({ query: { place_id = '', key } }) => {
      if (!isKnown(key)) return refusal;
      // The full address passes through the same search as typed text, so a street from TOWNS is
      // built anew. The exact comparison then rules out others that merely contain its words. An
      // empty id has no words and finds nothing.
      const result = placesFor(state, place_id).find(
        ({ formatted_address }) => formatted_address === place_id,
      );
      return result ? { status: 'OK', result } : { status: 'NOT_FOUND' };
    },
  );
};
