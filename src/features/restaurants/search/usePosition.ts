import { useEffect, useEffectEvent, useState } from 'react';

import { useAppStore } from '@/core/store';
import type { Position } from '@/platform/location';

import { setFilters } from '../slice';
import { useGeolocation } from '../useGeolocation';

/**
 * Looks for restaurants around the device, once it is known where that is. Tells whether to ask
 * for the position, which people have refused.
 */
export function usePosition(isAnswered = false) {
  const store = useAppStore();
  const { getLocation } = useGeolocation();
  const [isAsking, setIsAsking] = useState(false);

  const begin = useEffectEvent(getLocation);
  const goOn = useEffectEvent((found: Position | false) => {
    if (found) store.dispatch(setFilters({ latitud: found.lat, longitud: found.lon }));
    else if (!isAnswered && !store.getState().restaurants.hasLocationPermission) setIsAsking(true);
  });
  useEffect(() => {
    let isOpen = true;
    void begin().then(found => {
      if (isOpen) goOn(found);
    });
    return () => {
      isOpen = false;
    };
  }, []);

  return { isAsking, ask: () => setIsAsking(true), stopAsking: () => setIsAsking(false) };
}
