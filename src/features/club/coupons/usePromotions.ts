/*
 * Brings the coupons' slice to components: selectors read its state, and the actions dispatch to
 * it with the current member's number. It also has the coupons sorted again when the day in Madrid
 * is no longer the one they were sorted on. Nothing is fetched until a caller uses `getPromotions`
 * or `getTeaser`.
 */
import { useEffect, useMemo } from 'react';

import { usePresent } from '@/core/clock/present';
import { madridDay } from '@/core/dates/madridClock';
import { loadOf } from '@/core/loading';
import { type AppDispatch, useAppDispatch, useAppSelector } from '@/core/store';
import { useProfile } from '@/features/account';
import { useCustomTheme } from '@/theme';

import { getBrandName } from './names';
import {
  canjeadasSelector,
  clearFilter,
  clearFilters,
  codesSelector,
  errorPromosSelector,
  errorTeaserSelector,
  filtersSelector,
  getFilters,
  getPromotionsTeaserThunk,
  getPromotionsThunk,
  isLoadedSelector,
  loadingSelector,
  loadingTeaserSelector,
  ocioSelector,
  promosSelector,
  promotionsSelector,
  setFilters,
  sortAnew,
  teaserSelector,
} from './slice';
import type { FilterChoice, FilteredTab, FilterOptionData } from './types';

const promotionsActions = (dispatch: AppDispatch, memberNumber?: number) => ({
  /** Settles whatever the outcome. Asks for nothing while there is no member. */
  getPromotions: async () => {
    // The result isn't unwrapped, so a failed request doesn't throw here but shows in
    // `errorPromos`.
    if (memberNumber) await dispatch(getPromotionsThunk({ idSocio: memberNumber }));
  },
  // Needs no member, unlike the coupons; its failure shows in `errorTeaser`.
  getTeaser: async () => {
    await dispatch(getPromotionsTeaserThunk());
  },
  getCurrentFilters: (tabName: FilteredTab, codes?: readonly number[]) => {
    dispatch(getFilters({ tabName, codes }));
  },
  addFilters: (choice: FilterChoice | FilterChoice[number], tabName: FilteredTab) => {
    // The slice takes a list, so a single choice is wrapped in one.
    dispatch(setFilters({ tabName, params: Array.isArray(choice) ? choice : [choice] }));
  },
  removeFilters: (tabName: FilteredTab) => {
    dispatch(clearFilters({ tabName }));
  },
  removeFilter: (option: FilterOptionData, tabName: FilteredTab) => {
    dispatch(clearFilter({ tabName, params: option }));
  },
  getBrandName,
});

/** The member's coupons, by tab, and their filters. The actions stay the same between renders. */
export function usePromotions() {
  const dispatch = useAppDispatch();
  const { flatProfile, loyalty } = useProfile();
  const memberNumber = flatProfile?.numeroSocio;
  // Another member number makes new actions, so an effect that depends on `getPromotions` runs
  // again once the member is known.
  const actions = useMemo(
    () => promotionsActions(dispatch, memberNumber),
    [dispatch, memberNumber],
  );
  const sortedOn = useAppSelector(state => state.promotions.sortedOn);
  // Coupons sorted on 10 July are old at 00:30 on the 11th in Madrid, though it is still the 10th
  // in UTC. Without `sortedOn` there is nothing to sort again.
  const isOld = usePresent(now => sortedOn !== undefined && sortedOn !== madridDay(now));
  // Dispatched from an effect, as a render must not change the store.
  useEffect(() => {
    if (isOld) dispatch(sortAnew());
  }, [isOld, dispatch]);
  const loading = useAppSelector(loadingSelector);
  const promotions = useAppSelector(promotionsSelector);
  // Tells coupons not loaded yet from a member who has none: until it is true, `loadOf` gets
  // undefined in place of the empty tabs.
  const isLoaded = useAppSelector(isLoadedSelector);
  const errorPromos = useAppSelector(errorPromosSelector);
  return {
    ...actions,
    tierLevel: loyalty.tierLevel,
    themeName: useCustomTheme().themeName,
    /** All the coupons by tab, whatever the filters, as a `LoadView` takes them. */
    coupons: loadOf(loading, isLoaded ? promotions : undefined, errorPromos),
    loading,
    promotions,
    errorPromos,
    promos: useAppSelector(promosSelector),
    ocio: useAppSelector(ocioSelector),
    canjeadas: useAppSelector(canjeadasSelector),
    filters: useAppSelector(filtersSelector),
    codes: useAppSelector(codesSelector),
    teaser: useAppSelector(teaserSelector),
    loadingTeaser: useAppSelector(loadingTeaserSelector),
    errorTeaser: useAppSelector(errorTeaserSelector),
  };
}
