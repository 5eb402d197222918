/*
 * Keeps the member's coupons, their filters, the teaser pictures and the code of one coupon in the
 * store. The thunk has `getPromos` classify an answer, and `keepTabs` stores the full tabs in
 * `promotionsList` beside the lists that the filters leave. Filter actions end in `applyFilters`,
 * which starts from the full tab again, so dropping a choice brings coupons back. Once the day in
 * Madrid has changed, `sortAnew` classifies the stored coupons again without a request.
 */
import { createSlice, original, type PayloadAction } from '@reduxjs/toolkit';

import { clock } from '@/core/clock';
import { madridDay } from '@/core/dates/madridClock';
import { type AppError } from '@/core/errors';
import { follow } from '@/core/loading';
import {
  addServices,
  addToState,
  createAppThunk,
  latestOnly,
  ofMember,
  type RootState,
} from '@/core/store';
import { type QrResult } from '@/features/account';
import { resetTicketState } from '@/features/payments';

import { type PromoQrRequest } from '../card/service';
import { getPromos } from './rules/classification';
import {
  createFilters,
  filterList,
  getProvinceCodes,
  updateFilter,
  updateFilters,
} from './rules/filters';
import { PromotionService } from './service';
import type {
  Coupon,
  FilterChoice,
  FilteredTab,
  FilterOptionData,
  FilterSegmentData,
  FilterSet,
  PromotionsByTab,
  PromotionTeaser,
  UsableCoupon,
} from './types';

export interface PromotionsState {
  /** The tabs as classified; `promos`, `ocio` and `canjeadas` are what the filters leave of them. */
  promotionsList: PromotionsByTab;
  /** The day on which they were: some expire with it. */
  sortedOn?: number;
  /** An answer has brought them. */
  isLoaded: boolean;
  /** What the order or ticket at hand accepts. */
  promosPayGo: UsableCoupon[];
  promos: Coupon[];
  ocio: Coupon[];
  canjeadas: Coupon[];
  /** Provinces of the leisure coupons. */
  codes: number[];
  filters: Record<FilteredTab, FilterSet>;
  teaser: PromotionTeaser[];
  isLoading: boolean;
  isTeaserLoading: boolean;
  QR: QrResult;
  /** The coupon that `QR` belongs to. */
  qrPromoId?: string | number;
  isLoadingQR: boolean;
  /**
   * Each request has its own error, so a failed teaser needn't hide the coupons.
   */
  errorPromos: AppError | null;
  errorTeaser: AppError | null;
  errorQR: AppError | null;
}

declare module '@/core/store' {
  interface RootState {
    promotions: PromotionsState;
  }
}

/**
 * The answer is classified before it reaches the reducer, which therefore deals only with complete
 * tabs and never with the raw list.
 */
export const getPromotionsThunk = latestOnly(
  createAppThunk<PromotionsByTab, { idSocio: string | number }>(
    'promotions/getPromotions',
    async ({ idSocio }, { extra, signal }) =>
      getPromos(await extra.promotions.getPromotions(idSocio, signal), clock.now()),
  ),
);

export const getPromotionsTeaserThunk = createAppThunk<PromotionTeaser[], void>(
  'promotions/getPromotionsTeaser',
  (_, { extra }) => extra.promotions.getPromotionsTeaser(),
);

/**
 * Of overlapping requests the last one counts: if coupon 2 is asked for after coupon 1, a late
 * answer for 1 is ignored.
 */
export const generatepromoQRThunk = latestOnly(
  createAppThunk<QrResult, PromoQrRequest>(
    'promotions/generatePromoQR',
    async (request, { extra }) => {
      const code = await extra.qr.generatePromoQr(request);
      // An answer without a code becomes a rejection. It then sets `errorQR` and leaves `QR`
      // alone, where a fulfilled one would overwrite a code that is still on screen.
      if (!code.chain) throw { message: 'The answer holds no code' };
      return code;
    },
  ),
);

/**
 * Both tabs start from this one object; `applyFilters` puts a new set in its place and doesn't
 * change it.
 */
const notBuilt: FilterSet = {
  segments: [{ id: '', label: '', multipleselection: false, options: [] }],
};
/**
 * Used for the initial state and again at the start of each load. Filters are left out on purpose:
 * the member's choice must survive a reload.
 */
const noCoupons = {
  promotionsList: { promos: [], ocio: [], canjeadas: [] },
  isLoaded: false,
  promos: [],
  ocio: [],
  canjeadas: [],
  codes: [],
};
const noQr: QrResult = { chain: '', requestId: '' };

const initialState: PromotionsState = {
  ...noCoupons,
  promosPayGo: [],
  filters: { promos: notBuilt, ocio: notBuilt },
  teaser: [],
  isLoading: false,
  isTeaserLoading: false,
  QR: noQr,
  isLoadingQR: false,
  errorPromos: null,
  errorTeaser: null,
  errorQR: null,
};

/**
 * Files freshly classified tabs. The full ones are kept as they are, while `promos` and `ocio`
 * pass through the filters as they stand now, so a choice made during loading counts. `canjeadas`
 * has no filters and goes in whole.
 */
function keepTabs(state: PromotionsState, tabs: PromotionsByTab) {
  const { promos, ocio, canjeadas } = tabs;
  Object.assign(state, {
    promotionsList: tabs,
    sortedOn: madridDay(clock.now()),
    promos: filterList(promos, state.filters.promos.segments, 'promos'),
    ocio: filterList(ocio, state.filters.ocio.segments, 'ocio'),
    canjeadas,
  });
}

/** Puts a tab's filters in force, in the pills and in the list at once. */
function applyFilters(state: PromotionsState, tabName: FilteredTab, segments: FilterSegmentData[]) {
  // `original` gives the stored list as it was before this action, as plain objects without
  // Immer's drafts. A change made to `promotionsList` earlier in the same reducer would not be
  // seen here.
  const all = original(state)?.promotionsList[tabName] ?? [];
  state.filters[tabName] = { segments };
  state[tabName] = filterList(all, segments, tabName);
}

/** The tab's filters, made first if no screen has asked for them yet. */
function segmentsOf(state: PromotionsState, tabName: FilteredTab) {
  const { segments } = state.filters[tabName];
  // One segment with a non-empty `id` is enough for the set to count as built. Otherwise a set is
  // made from the stored province codes; it is only returned, and the calling reducer stores it
  // through `applyFilters`.
  return segments.some(({ id }) => id)
    ? segments
    : createFilters(tabName, state.codes).data.segments;
}

export const promotionsSlice = createSlice({
  name: 'promotions',
  initialState,
  reducers: {
    // Starts the tab's filters from scratch, so earlier choices are lost. The codes come from the
    // payload and not from the state.
    getFilters: (
      state,
      { payload }: PayloadAction<{ tabName: FilteredTab; codes?: readonly number[] }>,
    ) => {
      const { tabName, data } = createFilters(payload.tabName, payload.codes);
      applyFilters(state, tabName, data.segments);
    },
    // Works as the first filter action too, since `segmentsOf` supplies a set to change when none
    // has been built.
    setFilters: (
      state,
      { payload }: PayloadAction<{ tabName: FilteredTab; params: FilterChoice }>,
    ) => {
      const { tabName, params } = payload;
      applyFilters(state, tabName, updateFilters(segmentsOf(state, tabName), params));
    },
    // Resets like `getFilters`, but with the province codes already in the state, so the caller
    // needs to know only the tab.
    clearFilters: (state, { payload }: PayloadAction<{ tabName: FilteredTab }>) => {
      const { tabName, data } = createFilters(payload.tabName, state.codes);
      applyFilters(state, tabName, data.segments);
    },
    clearFilter: (
      state,
      { payload }: PayloadAction<{ tabName: FilteredTab; params: FilterOptionData }>,
    ) => {
      const { tabName, params } = payload;
      applyFilters(state, tabName, updateFilter(segmentsOf(state, tabName), params));
    },
    /** They were sorted on another day. Whoever shows them asks for it, and the first one is enough. */
    sortAnew: state => {
      // `state` is a draft in a reducer, so `original` has a value. Reading plain objects also
      // keeps drafts out of the classification.
      const { promotionsList, sortedOn, isLoaded } = original(state)!;
      // Returning with the draft untouched keeps the same state object, so selectors report no
      // change. The day is Madrid's: 22:00:01 UTC on 10 July already counts as the 11th.
      if (!isLoaded || sortedOn === madridDay(clock.now())) return;
      // Joins the three full tabs into one list shaped like an answer, so coupons pass through the
      // same rules as on loading. The filtered lists would not do: coupons hidden by a choice
      // would be lost for good.
      keepTabs(state, getPromos({ cupones: Object.values(promotionsList).flat() }, clock.now()));
    },
    clearPromoPayGo: state => {
      state.promosPayGo = [];
    },
    setPromoPayGo: (state, { payload }: PayloadAction<UsableCoupon[]>) => {
      state.promosPayGo = payload;
    },
  },
  extraReducers: on => {
    // They were the open ticket's.
    on.addCase(resetTicketState, state => {
      state.promosPayGo = [];
    });
    follow(on, getPromotionsThunk, {
      loading: 'isLoading',
      error: 'errorPromos',
      // The old coupons go as soon as a load starts. `sortedOn` keeps its value, but `isLoaded` is
      // false again, so `sortAnew` does nothing until the answer is in.
      started: state => void Object.assign(state, noCoupons),
      done: (state, tabs) => {
        keepTabs(state, tabs);
        state.isLoaded = true;
        // Taken from the full leisure tab, not the filtered one: choosing a province must not
        // shrink the provinces on offer.
        state.codes = getProvinceCodes(tabs.ocio);
      },
    });
    // There is no `started` step, so earlier pictures stay until new ones arrive.
    follow(on, getPromotionsTeaserThunk, {
      loading: 'isTeaserLoading',
      error: 'errorTeaser',
      done: (state, teaser) => {
        state.teaser = teaser;
      },
    });
    follow(on, generatepromoQRThunk, {
      loading: 'isLoadingQR',
      error: 'errorQR',
      started: (state, { promoId }) => {
        // A renewal keeps the coupon's code on screen; another coupon's code must not stay.
        if (state.qrPromoId !== promoId) state.QR = noQr;
        // Noted at the start and not with the answer, so the next request compares itself with the
        // coupon last asked for: 2 after 2 keeps the code, 1 after 2 empties it.
        state.qrPromoId = promoId;
      },
      done: (state, code) => {
        state.QR = code;
      },
    });
  },
});
// `ofMember` ties the state to the member: sign-out empties it, and coupons still on their way are
// not stored afterwards.
addToState({ promotions: ofMember(promotionsSlice.reducer) });
// The thunks above reach this service as `extra.promotions`.
addServices({ promotions: () => new PromotionService() });

export const {
  getFilters,
  setFilters,
  clearFilters,
  clearFilter,
  clearPromoPayGo,
  setPromoPayGo,
  sortAnew,
} = promotionsSlice.actions;

/**
 * The full tabs, whatever the filters say; `promosSelector` and `ocioSelector` read what is left
 * after filtering.
 */
export const promotionsSelector = (state: RootState) => state.promotions.promotionsList;
export const isLoadedSelector = (state: RootState) => state.promotions.isLoaded;
export const promosPayGoSelector = (state: RootState) => state.promotions.promosPayGo;
export const promosSelector = (state: RootState) => state.promotions.promos;
export const ocioSelector = (state: RootState) => state.promotions.ocio;
export const canjeadasSelector = (state: RootState) => state.promotions.canjeadas;
export const filtersSelector = (state: RootState) => state.promotions.filters;
export const codesSelector = (state: RootState) => state.promotions.codes;
export const teaserSelector = (state: RootState) => state.promotions.teaser;
export const loadingSelector = (state: RootState) => state.promotions.isLoading;
export const loadingTeaserSelector = (state: RootState) => state.promotions.isTeaserLoading;
export const qrPromoSelector = (state: RootState) => state.promotions.QR;
/**
 * During a request this already names the coupon asked for, before its code has arrived.
 */
export const qrPromoIdSelector = (state: RootState) => state.promotions.qrPromoId;
export const isLoadingPromoQRSelector = (state: RootState) => state.promotions.isLoadingQR;
export const errorPromosSelector = (state: RootState) => state.promotions.errorPromos;
export const errorTeaserSelector = (state: RootState) => state.promotions.errorTeaser;
export const errorQRSelector = (state: RootState) => state.promotions.errorQR;
