/*
 * Connects components to the restaurant filters and the device's location. The theme's brand is
 * written into the filters on mounting and whenever it changes, and erasing the filters passes it
 * along again.
 */
import { useCallback, useEffect } from 'react';

import { useAppDispatch, useAppSelector } from '@/core/store';
import { location, type Position } from '@/platform/location';
import { useCustomTheme } from '@/theme';

import { eraseFilters, setFilters, setLocationPermission } from './slice';

/** The restaurant list's filters. While in use, the brand filter follows the theme. */
export function useRestaurants() {
  const dispatch = useAppDispatch();
  const { checkBrandId } = useCustomTheme();
  const marca = checkBrandId();
  useEffect(() => {
    dispatch(setFilters({ marca }));
  }, [dispatch, marca]);
  return {
    filters: useAppSelector(state => state.restaurants.filters),
    eraseFilters: useCallback(() => dispatch(eraseFilters({ marca })), [dispatch, marca]),
  };
}

export function useGeolocation() {
  const dispatch = useAppDispatch();
  const getLocation = useCallback(async (): Promise<Position | false> => {
    // Permission is requested just when it isn't there yet. A refusal and an unknown position both
    // end in false.
    const allowed = (await location.isAllowed()) || (await location.requestPermission());
    dispatch(setLocationPermission(allowed));
    return (allowed && (await location.position())) || false;
  }, [dispatch]);
  return { getLocation };
}
