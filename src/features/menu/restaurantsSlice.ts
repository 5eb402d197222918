/*
 * Holds one business line's restaurant list in the store, with its loading flag and error. The
 * thunk asks the menus service, and loading this module adds the reducer to the store.
 */
import { createSlice } from '@reduxjs/toolkit';

import type { AppError } from '@/core/errors';
import { follow } from '@/core/loading';
import { addToState, createPublicThunk, latestOnly } from '@/core/store';

import type { MenuRestaurantRow } from './model';

export interface RestaurantsCartaState {
  loading: boolean;
  error: AppError | null;
  restaurants?: MenuRestaurantRow[];
}

/**
 * Merges the key into RootState; it has to match the slice key given to addToState below.
 */
declare module '@/core/store' {
  interface RootState {
    restaurantsCarta: RestaurantsCartaState;
  }
}

/** The restaurants of a business line, as the menu service lists them. */
export const getRestaurantsServiceThunk = latestOnly(
  createPublicThunk('restaurantsCarta/getRestaurants', (brand: string, { extra, signal }) =>
    extra.menus.getRestaurants(brand, signal),
  ),
);

const restaurantsCartaSlice = createSlice({
  name: 'restaurantsCarta',
  initialState: { loading: false, error: null } as RestaurantsCartaState,
  reducers: {},
  extraReducers: on =>
    follow(on, getRestaurantsServiceThunk, {
      loading: 'loading',
      error: 'error',
      // Dropping the list at the start keeps one line's restaurants from showing while another's
      // load.
      started: state => {
        state.restaurants = undefined;
      },
      done: (state, restaurants) => {
        state.restaurants = restaurants;
      },
    }),
});
addToState({ restaurantsCarta: restaurantsCartaSlice.reducer });
