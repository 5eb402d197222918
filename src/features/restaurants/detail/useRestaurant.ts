/*
 * Gets the data for a restaurant's details from two sources. The restaurant is loaded by its id
 * and kept by the calling screen, while the list of services lives in the store and is fetched
 * when empty.
 */
import { useEffect, useMemo } from 'react';

import { useLoad } from '@/core/loading';
import { RESTAURANT_NAME, save } from '@/core/storage';
import { useAppDispatch, useAppSelector } from '@/core/store';

import type { RestaurantRecord } from '../record';
import { informationalServices } from '../rules';
import { getServicesThunk } from '../slice';

/** The restaurant with the given `centroCostosSap`, for the calling screen alone. */
export const useRestaurant = (id: string) =>
  useLoad(
    async ({ restaurants }, signal) => {
      const restaurant = await restaurants.getRestaurantById(id, signal);
      // Thrown before the save below, so a record with another id fails the load and its name
      // isn't stored.
      if (restaurant.centroCostosSap !== id) throw new Error('The answer is no such restaurant');
      // Not awaited, so storage doesn't hold up the result. An aborted load saves nothing;
      // otherwise a late answer could overwrite the name of a restaurant opened after it.
      if (restaurant.nombre && !signal.aborted) void save(RESTAURANT_NAME, restaurant.nombre);
      return restaurant;
    },
    [id],
  );

/** What a restaurant offers, as people read it. */
export function useServicesOf(restaurant: RestaurantRecord) {
  const dispatch = useAppDispatch();
  const services = useAppSelector(state => state.restaurants.services);
  // The effect depends on this flag, not on the list, so an answer that is empty again doesn't set
  // off request after request.
  const isMissing = !services.length;
  useEffect(() => {
    if (isMissing) void dispatch(getServicesThunk());
  }, [isMissing, dispatch]);
  return useMemo(() => informationalServices(restaurant, services), [restaurant, services]);
}
