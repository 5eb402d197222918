import { useEffect, useMemo, useRef, useState } from 'react';

import { neighbours } from '@/Components/neighbours';
import { DayType, useAvailability } from '@/core/openingHours';
import { FlowType } from '@/core/ordering/flowType';
import { type AppDispatch, useAppDispatch, useAppSelector } from '@/core/store';
import { Colors, useCustomTheme } from '@/theme';

import type { RestaurantRecord } from './record';
import { informationalServices, serviceWithId } from './rules';
import type { RestaurantFilters } from './service';
import {
  clearDetailAction,
  clearFilter,
  clearFilters,
  getRestaurantByIdThunk,
  getRestaurantsThunk,
  getServicesThunk,
  setFilters,
  setRestaurantsDetailFromMenu,
} from './slice';

/** While a keyword is typed, a search waits for a pause of this length. */
const TYPING_PAUSE = 200;

const actionsOf = (dispatch: AppDispatch, id: string, brandId: string) => ({
  addFilters: (filters: Partial<RestaurantFilters>) => void dispatch(setFilters(filters)),
  /** All of them, but for position and brand. */
  eraseFilters: () => {
    dispatch(clearFilters());
    dispatch(setFilters({ marca: brandId }));
  },
  clearInput: () => void dispatch(clearFilter('keyword')),
  getServices: () => void dispatch(getServicesThunk()),
  /** Loads the accessor's own restaurant, and its menu. */
  getRestaurantById: () => {
    if (id) void dispatch(getRestaurantByIdThunk({ id, callMenuData: true }));
  },
  clearRestaurantDetail: () => void dispatch(clearDetailAction()),
  setMenuRestaurant: (restaurant: RestaurantRecord) =>
    void dispatch(setRestaurantsDetailFromMenu(restaurant)),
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
 * The restaurant finder's state. "list" searches while it is in use, "detail" loads the restaurant
 * with the given id (its `centroCostosSap`), and the others only read and change what is there.
 */
export function useRestaurants(mode: 'list' | 'detail' | 'filters' | 'fetch' = 'fetch', id = '') {
  const dispatch = useAppDispatch();
  const brandId = useCustomTheme().checkBrandId() ?? '';
  const { flowType } = neighbours.useTAD();
  const { data, loadingDetail, ...state } = useAppSelector(root => root.restaurants);
  const { detail, services, filters } = state;
  const actions = useMemo(() => actionsOf(dispatch, id, brandId), [dispatch, id, brandId]);

  useSearch(mode === 'list', brandId);

  const needsServices = (mode === 'list' || (mode === 'detail' && !!id)) && !services.length;
  useEffect(() => {
    if (needsServices) dispatch(getServicesThunk());
  }, [needsServices, dispatch]);

  useEffect(() => {
    if (mode === 'detail' && id) void dispatch(getRestaurantByIdThunk({ id, callMenuData: true }));
  }, [mode, id, dispatch]);

  const availability = useAvailability(
    detail.horarioSf,
    flowType === FlowType.TAKE_AWAY ? DayType.takeAway : DayType.normal,
  );

  return {
    ...state,
    ...actions,
    list: data,
    loadingDetails: loadingDetail,
    keyword: filters.keyword,
    checkServicesById: (serviceId: string) => serviceWithId(services, serviceId) ?? null,
    formatServices: useMemo(() => informationalServices(detail, services), [detail, services]),
    checkAvailabilityRestaurant: availability,
    handleBackgroundLabelColor: () =>
      availability.open ? Colors.general.success[0] : Colors.general.neutral[600],
  };
}
