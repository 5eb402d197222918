/*
 * Keeps the benefits of the last level asked for in the store. The thunk fetches the whole
 * catalogue, narrows the consumption values to that level and passes on the general and inner
 * lists for all levels. Starting a request empties the state and its result fills it, so the
 * values of two levels don't mix. The selectors give useBenefits its access.
 */
import { createSlice } from '@reduxjs/toolkit';

import { type AppError } from '@/core/errors';
import { follow } from '@/core/loading';
import {
  addServices,
  addToState,
  createPublicThunk,
  latestOnly,
  type RootState,
} from '@/core/store';

import {
  type BenefitRecord,
  type BenefitsCatalog,
  filterBenefit,
  mapBenefitsRecords,
} from './catalog';
import { BenefitsService } from './service';

interface BenefitsPayload {
  /** What a meal is worth at the level asked for. */
  foodDinner: BenefitRecord[];
  /** What each kind of consumption is worth there. */
  records: BenefitRecord[];
  general: BenefitsCatalog['general'];
  inner: BenefitsCatalog['innerBox'];
}

interface BenefitsState extends BenefitsPayload {
  loading: boolean;
  error: AppError | null;
}

declare module '@/core/store' {
  interface RootState {
    benefits: BenefitsState;
  }
}

/**
 * Only the latest request may fill the state, so a slow answer for an earlier level doesn't
 * overwrite it. The level isn't sent to the service; it just filters the records afterwards.
 */
export const getServicesBenefitsThunk = latestOnly(
  createPublicThunk<BenefitsPayload, string | undefined>('benefits', async (level, { extra }) => {
    const catalog = await extra.benefits.fetchBenefits();
    const records = filterBenefit(catalog, level);
    return {
      foodDinner: records.filter(({ Name }) => Name === 'Comida o cena'),
      records,
      general: catalog.general,
      inner: catalog.innerBox,
    };
  }),
);

const { general, innerBox } = mapBenefitsRecords([]);
/**
 * Mapping no records gives every list its key with an empty array, so components can read any
 * level's list before the first answer.
 */
const noBenefits: BenefitsPayload = { foodDinner: [], records: [], general, inner: innerBox };

export const benefitsSlice = createSlice({
  name: 'benefits',
  initialState: { ...noBenefits, loading: false, error: null } as BenefitsState,
  reducers: {},
  extraReducers: on =>
    follow(on, getServicesBenefitsThunk, {
      loading: 'loading',
      error: 'error',
      // Copies just the payload fields, which leaves loading and error out of this reset.
      started: state => void Object.assign(state, noBenefits),
      done: (state, benefits) => void Object.assign(state, benefits),
    }),
});
addToState({ benefits: benefitsSlice.reducer });
addServices({ benefits: () => new BenefitsService() });

export const benefitsSelectors = {
  foodDinnerSelector: (state: RootState) => state.benefits.foodDinner,
  benefitsSelector: (state: RootState) => state.benefits.records,
  generalBenefitsSelector: (state: RootState) => state.benefits.general,
  innerBenefitsSelector: (state: RootState) => state.benefits.inner,
  benefitsLoaderSelector: (state: RootState) => state.benefits.loading,
  benefitsErrorSelector: (state: RootState) => state.benefits.error,
};
