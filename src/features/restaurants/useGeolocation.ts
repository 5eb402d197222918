import { useCallback } from 'react';

import { useAppDispatch } from '@/core/store';
import { location, type Position } from '@/platform/location';

import { setHasLocationPermission } from './slice';

export function useGeolocation() {
  const dispatch = useAppDispatch();
  const getLocation = useCallback(async (): Promise<Position | false> => {
    const allowed = (await location.isAllowed()) || (await location.requestPermission());
    dispatch(setHasLocationPermission(allowed));
    return (allowed && (await location.position())) || false;
  }, [dispatch]);
  return { getLocation };
}
