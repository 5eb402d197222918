import { createSlice, original, type PayloadAction } from '@reduxjs/toolkit';

import type { AppError } from '@/core/errors';
import { follow } from '@/core/loading';
import {
  addServices,
  addToState,
  createPublicThunk,
  latestOnly,
  withSameItems,
} from '@/core/store';

import type { RestaurantRecord, ServiceRecord } from './record';
import { type RestaurantFilters, RestaurantsService } from './service';

/** A service of the catalogue, ready to serve as an option of a filter. */
export interface ServiceOption extends ServiceRecord {
  id: string;
  label: string;
  isSelected: boolean;
}

export interface RestaurantsState {
  /** What the next search asks for. Each new record starts one where a list is open. */
  filters: RestaurantFilters;
  loading: boolean;
  /** What the last search found. */
  data: RestaurantRecord[];
  /** How many there are altogether. */
  totalData: number;
  /** Why the last search failed. */
  error: AppError | null;
  loadingService: boolean;
  services: ServiceOption[];
  hasLocationPermission: boolean;
}

declare module '@/core/store' {
  interface RootState {
    restaurants: RestaurantsState;
  }
}

/** A search. Those that the app doesn't show are left out, but they count in the total. */
export const getRestaurantsThunk = latestOnly(
  createPublicThunk(
    'restaurants/getRestaurants',
    async (filters: RestaurantFilters, { extra, signal }) => {
      const { data, total } = await extra.restaurants.getRestaurants(filters, signal);
      return { data: data.filter(({ app }) => app === true), total };
    },
  ),
);

export const getServicesThunk = createPublicThunk(
  'restaurants/getServices',
  (_: void, { extra, signal }) => extra.restaurants.getServices(signal),
);

const initialState: RestaurantsState = {
  filters: {
    keyword: '',
    latitud: null,
    longitud: null,
    units: 'km',
    servicios: [],
    distance: [],
    size: 200,
    marca: '',
  },
  loading: false,
  data: [],
  totalData: 0,
  error: null,
  loadingService: false,
  services: [],
  hasLocationPermission: false,
};

export const restaurantsSlice = createSlice({
  name: 'restaurants',
  initialState,
  reducers: {
    setFilters: (state, { payload }: PayloadAction<Partial<RestaurantFilters>>) => {
      state.filters = { ...state.filters, ...payload };
    },
    /** Back to their beginning, but for the position. */
    clearFilters: state => {
      const { latitud, longitud } = state.filters;
      state.loading = true;
      state.error = null;
      state.filters = { ...initialState.filters, latitud, longitud };
    },
    clearFilter: (state, { payload }: PayloadAction<keyof RestaurantFilters>) => {
      state.loading = true;
      state.filters = { ...state.filters, [payload]: initialState.filters[payload] };
    },
    setHasLocationPermission: (state, { payload }: PayloadAction<boolean>) => {
      state.hasLocationPermission = payload;
    },
  },
  extraReducers: on => {
    follow(on, getRestaurantsThunk, {
      loading: 'loading',
      error: 'error',
      done: (state, { data, total }) => {
        state.data = withSameItems(
          original(state)?.data,
          data,
          ({ centroCostosSap }) => centroCostosSap,
        );
        state.totalData = total;
      },
      // Earlier finds are no answer to what was asked.
      failed: state => {
        state.data = [];
        state.totalData = 0;
      },
    });
    follow(on, getServicesThunk, {
      loading: 'loadingService',
      done: (state, services) => {
        state.services = services.map(service => ({
          ...service,
          id: service.Id,
          label: service.Name,
          isSelected: false,
        }));
      },
    });
  },
});
addToState({ restaurants: restaurantsSlice.reducer });
addServices({ restaurants: () => new RestaurantsService() });

export const { setFilters, clearFilters, clearFilter, setHasLocationPermission } =
  restaurantsSlice.actions;
