import { useEffect, useMemo, useRef, useState } from 'react';

import {
  type AppDispatch,
  type RootState,
  useAppDispatch,
  useAppSelector,
  useValues,
} from '@/core/store';
import { useCustomTheme } from '@/theme';

import type { RestaurantFilters } from './service';
import {
  clearFilter,
  clearFilters,
  getRestaurantsThunk,
  getServicesThunk,
  setFilters,
} from './slice';

/** While a keyword is typed, a search waits for a pause of this length. */
const TYPING_PAUSE = 200;

const actionsOf = (dispatch: AppDispatch, brandId: string) => ({
  addFilters: (filters: Partial<RestaurantFilters>) => void dispatch(setFilters(filters)),
  /** All of them, but for position and brand. */
  eraseFilters: () => {
    dispatch(clearFilters());
    dispatch(setFilters({ marca: brandId }));
  },
  clearInput: () => void dispatch(clearFilter('keyword')),
  getServices: () => void dispatch(getServicesThunk()),
});

/** Searches at once and whenever the filters change. */
function useSearch(isActive: boolean, brandId: string) {
  const dispatch = useAppDispatch();
  const filters = useAppSelector(state => state.restaurants.filters);
  const [atOpening] = useState(filters);
  const search = useRef<{ abort: () => void }>(undefined);

  useEffect(() => {
    // The brand comes first. Setting it makes new filters, and so starts the first search.
    if (!isActive || filters === atOpening) return;
    const start = () => {
      const earlier = search.current;
      search.current = dispatch(getRestaurantsThunk(filters));
      earlier?.abort();
    };
    if (!filters.keyword) return start();
    const pause = setTimeout(start, TYPING_PAUSE);
    return () => clearTimeout(pause);
  }, [isActive, filters, atOpening, dispatch]);

  useEffect(() => {
    if (isActive) dispatch(setFilters({ marca: brandId }));
  }, [isActive, brandId, dispatch]);
}

/**
 * The restaurant finder's state. "list" searches while it is in use, the others only read and change
 * what is there.
 */
export function useRestaurants(mode: 'list' | 'filters' | 'fetch' = 'fetch') {
  const dispatch = useAppDispatch();
  const brandId = useCustomTheme().checkBrandId() ?? '';
  const found = useValues(finder);
  const actions = useMemo(() => actionsOf(dispatch, brandId), [dispatch, brandId]);

  useSearch(mode === 'list', brandId);

  const needsServices = mode === 'list' && !found.services.length;
  useEffect(() => {
    if (needsServices) void dispatch(getServicesThunk());
  }, [needsServices, dispatch]);

  return { ...found, ...actions, keyword: found.filters.keyword };
}

const finder = {
  list: ({ restaurants }: RootState) => restaurants.data,
  totalData: ({ restaurants }: RootState) => restaurants.totalData,
  loading: ({ restaurants }: RootState) => restaurants.loading,
  error: ({ restaurants }: RootState) => restaurants.error,
  filters: ({ restaurants }: RootState) => restaurants.filters,
  services: ({ restaurants }: RootState) => restaurants.services,
  loadingService: ({ restaurants }: RootState) => restaurants.loadingService,
  hasLocationPermission: ({ restaurants }: RootState) => restaurants.hasLocationPermission,
};
