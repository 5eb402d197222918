import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { addServices, addToState } from '@/core/store';

import type { RestaurantRecord } from './record';
import { RestaurantsService } from './service';

export interface RestaurantFilters {
  keyword: string;
  latitud?: number;
  longitud?: number;
  units: 'km';
  /** Ids of the services that a restaurant must offer. */
  servicios: string[];
  distance: string[];
  size: number;
  /** Theme id of the brand; absent for all. */
  marca?: string;
}

export interface RestaurantsState {
  filters: RestaurantFilters;
  detail?: RestaurantRecord;
  locationAllowed?: boolean;
}

declare module '@/core/store' {
  interface RootState {
    restaurants: RestaurantsState;
  }
}

const filters: RestaurantFilters = {
  keyword: '',
  units: 'km',
  servicios: [],
  distance: [],
  size: 200,
};

export const restaurantsSlice = createSlice({
  name: 'restaurants',
  initialState: { filters } as RestaurantsState,
  reducers: {
    setFilters: (state, { payload }: PayloadAction<Partial<RestaurantFilters>>) => {
      Object.assign(state.filters, payload);
    },
    eraseFilters: (state, { payload }: PayloadAction<{ marca?: string }>) => {
      const { latitud, longitud } = state.filters;
      state.filters = { ...filters, latitud, longitud, marca: payload.marca };
    },
    setLocationPermission: (state, { payload }: PayloadAction<boolean>) => {
      state.locationAllowed = payload;
    },
  },
});
addToState({ restaurants: restaurantsSlice.reducer });
addServices({ restaurants: () => new RestaurantsService() });

export const { setFilters, eraseFilters, setLocationPermission } = restaurantsSlice.actions;
