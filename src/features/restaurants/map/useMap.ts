/*
 * Keeps the region that a map shows, starting from the given position and following it as it
 * changes. Callers can also move the map by hand or by pressing a marker, and that holds until the
 * position changes.
 */
import { useState } from 'react';

import type { Region } from '@/platform/map';

import type { RestaurantRecord } from '../record';
import { defaultDeltas } from './geometry';

type Point = Pick<Region, 'latitude' | 'longitude'>;

/** Shows a whole country. */
const farDeltas = { latitudeDelta: 13, longitudeDelta: 13 };

/** The region that a map shows, and the marker pressed last. */
export function useMap(position?: Point, zoomIn = false) {
  // Undefined until there is a position, so a caller has to check it before drawing a map.
  const [currentPosition, setCurrentPosition] = useState<Region>();
  const [markerSelected, setMarkerSelected] = useState<RestaurantRecord>();

  const setCustomLocation = ({ latitude, longitude }: Point, mode: 'ZOOM_IN' | 'ZOOM_OUT') =>
    setCurrentPosition({
      latitude,
      longitude,
      ...(mode === 'ZOOM_IN' ? defaultDeltas : farDeltas),
    });
  const checkPosition = () => {
    if (position) setCustomLocation(position, zoomIn ? 'ZOOM_IN' : 'ZOOM_OUT');
  };
  // Zooms in whatever `zoomIn` says.
  const onPressMarket = (record: RestaurantRecord) => {
    const { latitud = 0, longitud = 0 } = record;
    setCustomLocation({ latitude: latitud, longitude: longitud }, 'ZOOM_IN');
    setMarkerSelected(record);
  };

  // A permission that comes by itself moves nothing: the position follows it.
  const place = position && `${position.latitude},${position.longitude}`;
  // Compared as text, so a new object with equal coordinates doesn't pull the map back from where
  // it was moved. It starts undefined, so a position present at the first render counts as a
  // change.
  const [followed, setFollowed] = useState<string>();
  // Setting state while rendering makes React render again at once, before the children, so no old
  // region is drawn. `setFollowed` ends the repetition; without it the condition would hold at
  // each pass. When the position goes away, the region stays.
  if (place !== followed) {
    setFollowed(place);
    checkPosition();
  }

  return {
    currentPosition,
    markerSelected,
    setCustomLocation,
    checkPosition,
    onPressMarket,
    defaultDeltas,
  };
}
