import { useState } from 'react';

import { delay } from '@/core/dates';
import { dataOf, type Load, useLoad } from '@/core/loading';
import { addServices } from '@/core/store';

import type { ShortAddress } from '../store/shortAddress';
import { PlacesService, type Suggestion } from './places';

addServices({ places: () => new PlacesService() });

/** What people have typed, and the suggestion that they have taken. */
interface Search {
  text: string;
  placeId?: string;
}

const SHORTEST = 3;
/** While people go on typing, nothing is asked. */
const PAUSE = 250;

/** A field that finds an address. It begins with the proposed one, and again with each new one. */
export function useAddressSearch(proposed?: ShortAddress) {
  const [search, setSearch] = useState<Search>();
  const [offered, setOffered] = useState(proposed);
  if (proposed !== offered) {
    setOffered(proposed);
    if (proposed) setSearch(undefined);
  }

  const placeId = search?.placeId;
  const details = useLoad(
    ({ places }, signal) => (placeId ? places.address(placeId, signal) : undefined),
    [placeId],
  );
  const typed = placeId ? '' : (search?.text.trim() ?? '');
  const query = typed.length < SHORTEST ? '' : typed;
  const suggestions = useLoad(
    ({ places }, signal) =>
      query ? delay(PAUSE).then(() => places.suggestions(query, signal)) : undefined,
    [query],
  );

  const place = search ? (placeId ? dataOf(details.load) : undefined) : proposed;
  const load = useLastFound(suggestions.load, !!query);
  return {
    place,
    text: place?.formatted_address ?? search?.text ?? '',
    type: (text: string) => setSearch({ text }),
    choose: ({ description, place_id }: Suggestion) =>
      setSearch({ text: description, placeId: place_id }),
    /** While people look for an address. */
    suggestions: query ? { load, reload: suggestions.reload } : undefined,
    /** While the chosen one is on its way. */
    details: placeId && !place ? details : undefined,
  };
}

/** What was suggested for the letters before stays until there is something newer. */
function useLastFound<Found>(load: Load<Found>, isSearching: boolean): Load<Found> {
  const found = dataOf(load);
  const [last, setLast] = useState<Found>();
  const kept = isSearching ? (found ?? last) : undefined;
  if (kept !== last) setLast(kept);
  return load.status === 'pending' ? { status: 'pending', last: kept } : load;
}
