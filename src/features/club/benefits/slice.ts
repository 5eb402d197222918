import { createSlice } from '@reduxjs/toolkit';

import { addServices, addToState, createAppThunk, latestOnly, type RootState } from '@/core/store';
import { BenefitsService } from './service';

import {
  type BenefitRecord,
  type BenefitsCatalog,
  filterBenefit,
  mapBenefitsRecords,
} from './catalog';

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
}

declare module '@/core/store' {
  interface RootState {
    benefits: BenefitsState;
  }
}

export const getServicesBenefitsThunk = latestOnly(
  createAppThunk<BenefitsPayload, string | undefined>('benefits', async (level, { extra }) => {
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
const initialState: BenefitsState = {
  loading: false,
  foodDinner: [],
  records: [],
  general,
  inner: innerBox,
};

export const benefitsSlice = createSlice({
  name: 'benefits',
  initialState,
  reducers: {},
  extraReducers: on => {
    on.addCase(getServicesBenefitsThunk.pending, () => ({ ...initialState, loading: true }));
    on.addCase(getServicesBenefitsThunk.fulfilled, (_, { payload }) => ({
      ...payload,
      loading: false,
    }));
    on.addCase(getServicesBenefitsThunk.rejected, state => {
      state.loading = false;
    });
  },
});
addToState({ benefits: benefitsSlice.reducer });
addServices({ benefits: () => new BenefitsService() });

export const benefitsSelectors = {
  foodDinnerSelector: (state: RootState) => state.benefits.foodDinner,
  benefitsSelector: (state: RootState) => state.benefits.records,
  generalBenefitsSelector: (state: RootState) => state.benefits.general,
  innerBenefitsSelector: (state: RootState) => state.benefits.inner,
  benefitsLoaderSelector: (state: RootState) => state.benefits.loading,
};
