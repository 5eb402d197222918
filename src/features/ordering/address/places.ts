/*
 * Asks a place search for addresses in Spain and makes a short address of the one that is chosen.
 * `suggestions` gives the `place_id` values that `address` takes. Both go through `ask`, which
 * checks the status in the answer's body before either of them reads `predictions` or `result`.
 */
import { config } from '@/core/config';
import {
  anything,
  HttpService,
  list,
  readAs,
  type ReadBy,
  record,
  text,
  TokenType,
} from '@/core/http';
import { geocodingResult } from '@/features/restaurants';

import { buildShortAddress, type ShortAddress } from '../store/shortAddress';

/** An address that may be meant, as the place search suggests it. */
const suggestion = record({ place_id: text, description: text }, 'place_id', 'description');
export type Suggestion = ReadBy<typeof suggestion>;

/** The place search has its own way of telling how it went. */
const answered = record({
  status: text,
  error_message: text,
  predictions: anything,
  result: anything,
});

const PATIENCE = 15_000;

/** Searches for addresses in Spain. */
export class PlacesService extends HttpService {
  constructor() {
    super(TokenType.NONE, `${config('PLACES_BASE_URL')}/maps/api/place`);
  }

  async suggestions(input: string, signal?: AbortSignal): Promise<Suggestion[]> {
    const { status, predictions } = await this.ask(
      '/autocomplete/json',
      { input, components: 'country:es' },
      signal,
    );
    // `ask` lets only OK and ZERO_RESULTS through, so finding nothing is an empty list here, not a
    // failure, and `predictions` isn't read for it.
    return status === 'ZERO_RESULTS' ? [] : readAs(list(suggestion), predictions);
  }

  async address(place_id: string, signal?: AbortSignal): Promise<ShortAddress> {
    const fields = 'address_component,formatted_address,geometry';
    const { result } = await this.ask('/details/json', { place_id, fields }, signal);
    return buildShortAddress(readAs(geocodingResult, result));
  }

  private async ask(path: string, query: object, signal?: AbortSignal) {
    const params = { ...query, language: 'es', key: config('GOOGLE_PLACES_KEY') };
    const { data } = await this.get(path, { params, signal, timeout: PATIENCE });
    const answer = readAs(answered, data);
    const { status = 'NO_STATUS', error_message: message = 'The place search failed' } = answer;
    // A request that went well can still tell of a failure in its body. Such a status is thrown as
    // `code`, with the service's message or the default one; a body without a status is thrown as
    // NO_STATUS.
    if (status !== 'OK' && status !== 'ZERO_RESULTS') throw { code: status, message };
    return answer;
  }
}

declare module '@/core/store' {
  interface Services {
    places: PlacesService;
  }
}
