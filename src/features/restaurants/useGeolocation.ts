/*
 * Asks the device for permission and then for its position. The answer about permission goes to
 * the store, where all users of the hook see it, while the position is state of the one component
 * that asked.
 */
import { useCallback, useState } from 'react';

import { useAppDispatch, useAppSelector } from '@/core/store';
import { location as device, type Position } from '@/platform/location';

import { kilometresBetween } from './map/geometry';
import { setHasLocationPermission } from './slice';

const NOWHERE: Position = { lat: 0, lon: 0 };

/** Where the device is. {0, 0} stands for a position that isn't known. */
export function useGeolocation() {
  const dispatch = useAppDispatch();
  const [location, setLocation] = useState(NOWHERE);

  const startCurrentLocation = useCallback(async () => {
    // Without a position, an earlier one is overwritten with zeros.
    const found = (await device.position()) ?? NOWHERE;
    setLocation(found);
    return found;
  }, []);

  /** Asks for the permission; fails with false when people refuse. */
  const validatePermission = useCallback(async (): Promise<true> => {
    const isAllowed = (await device.isAllowed()) || (await device.requestPermission());
    // Comes before the throw, so that a refusal reaches the store as well.
    dispatch(setHasLocationPermission(isAllowed));
    if (!isAllowed) throw false;
    return true;
  }, [dispatch]);

  const getLocation = useCallback(async (): Promise<Position | false> => {
    // Turns the thrown refusal into a plain false, so callers need no catch for it.
    const isAllowed = await validatePermission().catch(() => false);
    if (!isAllowed) return false;
    const found = await startCurrentLocation();
    // Either coordinate at 0 counts as unknown: { lat: 51.5, lon: 0 } gives false.
    return found.lat && found.lon ? found : false;
  }, [validatePermission, startCurrentLocation]);

  return {
    location,
    hasLocationPermission: useAppSelector(state => state.restaurants.hasLocationPermission),
    validatePermission,
    startCurrentLocation,
    getLocation,
    getDistance: kilometresBetween,
  };
}
