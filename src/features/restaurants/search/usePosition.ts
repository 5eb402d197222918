import { useEffect, useEffectEvent, useState } from 'react';
import { AppState } from 'react-native';

import { useAppStore } from '@/core/store';
import { location as device, type Position } from '@/platform/location';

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
  /** People have gone to the phone's settings to allow it. */
  const [isInSettings, setIsInSettings] = useState(false);
  const [looks, setLooks] = useState(1);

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
  }, [looks]);

  useEffect(() => {
    if (!isInSettings) return;
    const back = AppState.addEventListener('change', async state => {
      if (state !== 'active' || !(await device.isAllowed())) return;
      setIsInSettings(false);
      setLooks(count => count + 1);
    });
    return () => back.remove();
  }, [isInSettings]);

  return {
    isAsking,
    ask: () => setIsAsking(true),
    answer: (isAccepted: boolean) => {
      setIsAsking(false);
      setIsInSettings(isAccepted);
    },
  };
}
