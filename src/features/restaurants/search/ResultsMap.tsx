/*
 * Shows the restaurants found as markers on a map, and the chosen one as a card in a sheet. The
 * search's filters and finds determine a region, which `useShownRegion` turns into props for the
 * map. Pressing a marker moves the map to it and stores its id, from which the sheet's restaurant
 * is looked up.
 */
import { useMemo, useState } from 'react';
import { Keyboard } from 'react-native';

import type { Region } from '@/platform/map';

import { defaultDeltas, getDeltaCoords } from '../map/geometry';
import { Map } from '../map/Map';
import { useShownRegion } from '../map/useShownRegion';
import type { RestaurantRecord } from '../record';
import { useRestaurants } from '../useRestaurants';
import { RestaurantBottomSheet } from './RestaurantBottomSheet';
import type { OpenRestaurant } from './RestaurantCard';

interface ResultsMapProps extends OpenRestaurant {
  data: RestaurantRecord[];
}

/** The restaurants found, on a map. The one pressed last shows its card. */
export function ResultsMap({ data, ...open }: ResultsMapProps) {
  const { filters, keyword, hasLocationPermission } = useRestaurants();
  // Where the search was made from. A coordinate that is missing or 0 counts as no position.
  const { latitud: latitude, longitud: longitude } = filters;
  // An id and not the record, so that the sheet follows the finds: when a new search leaves the
  // restaurant out, the lookup fails and the sheet closes.
  const [selectedId, setSelectedId] = useState<string>();

  // Keeps its identity while the coordinates stay the same; otherwise the region would be new on
  // each render.
  const position = useMemo(
    () => (latitude && longitude ? { latitude, longitude } : undefined),
    [latitude, longitude],
  );
  // Typing alone moves nothing: what it finds does.
  const [seen, setSeen] = useState({ data, byText: !!keyword });
  // Set while rendering, so React renders again before it draws the children. `data` is equal
  // then, which ends it. `byText` keeps whether there was a keyword when these finds came.
  if (seen.data !== data) setSeen({ data, byText: !!keyword });
  const reach = Number(filters.distance[0] ?? 0);
  /** Where the search has to be seen. Otherwise people are left where they have moved the map. */
  const region = useMemo(() => {
    // Doubled to reach to both sides of the position: a distance of 5 gives 2 * 5 * 1000 = 10000.
    if (position && reach)
      return getDeltaCoords(position.latitude, position.longitude, 2 * reach * 1000);
    return seen.byText ? regionAround(seen.data) : undefined;
  }, [position, reach, seen]);
  const { map, ...shown } = useShownRegion(region);

  const select = (restaurant: RestaurantRecord) => {
    const { latitud = 0, longitud = 0, centroCostosSap } = restaurant;
    Keyboard.dismiss();
    map.current?.animateToRegion({ latitude: latitud, longitude: longitud, ...defaultDeltas });
    setSelectedId(centroCostosSap);
  };

  return (
    <>
      <Map
        ref={map}
        isVisible
        position={position}
        markers={data}
        geoLocationPermission={hasLocationPermission}
        onPressMarker={select}
        {...shown}
      />
      <RestaurantBottomSheet
        marker={
          selectedId
            ? data.find(({ centroCostosSap }) => centroCostosSap === selectedId)
            : undefined
        }
        onClose={() => setSelectedId(undefined)}
        {...open}
      />
    </>
  );
}

/** Holds all of them, with some room at the edges. */
function regionAround(restaurants: RestaurantRecord[]): Region | undefined {
  // Those without coordinates would draw the region towards 0, 0.
  const placed = restaurants.filter(({ latitud, longitud }) => latitud && longitud);
  if (!placed.length) return undefined;
  const span = (degrees: number[]) => {
    const [low, high] = [Math.min(...degrees), Math.max(...degrees)];
    // Latitudes 40 and 41 give a middle of 40.5 and a size of 1.3, which leaves 0.15 free at
    // either edge.
    return { middle: (low + high) / 2, size: (high - low) * 1.3 };
  };
  const latitude = span(placed.map(({ latitud = 0 }) => latitud));
  const longitude = span(placed.map(({ longitud = 0 }) => longitud));
  // A single restaurant has a size of 0, so the default deltas serve as the smallest region.
  return {
    latitude: latitude.middle,
    longitude: longitude.middle,
    latitudeDelta: Math.max(latitude.size, defaultDeltas.latitudeDelta),
    longitudeDelta: Math.max(longitude.size, defaultDeltas.longitudeDelta),
  };
}
