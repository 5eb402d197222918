/*
 * Keeps the club's promotions in the store: the member's coupons, their filters, the teasers and
 * the QR code of one coupon. Thunks call the services in `extra`; getPromos classifies the
 * coupons, which are held whole in promotionsList and, once filtered, in promos and ocio. The
 * filter reducers start from the whole list each time. Sign-out puts back the initial state, and
 * the loading flags then let coupon and QR answers that come too late be dropped. Loading the
 * module registers the reducer and both services.
 */
import { createSlice, original, type PayloadAction } from '@reduxjs/toolkit';

import { clock } from '@/core/clock';
import { type AppError, handleError } from '@/core/errors';
import {
  addServices,
  addToState,
  createAppThunk,
  latestOnly,
  ofMember,
  type RootState,
} from '@/core/store';
import { PromotionService } from './service';
import { type QrResult, signOutThunk } from '@/features/account';

import { type PromoQrRequest, QRService } from '../qr/service';
import { getPromos } from './classification';
import {
  createFilters,
  filterList,
  getProvinceCodes,
  updateFilter,
  updateFilters,
} from './filters';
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
  /** What the order or ticket at hand accepts. */
  promosPayGo: UsableCoupon[];
  /** The member whose coupons were last asked for. */
  idSocio?: string | number;
  promos: Coupon[];
  ocio: Coupon[];
  canjeadas: Coupon[];
  /** Provinces of the leisure coupons. */
  codes: number[];
  /**
   * Each tab's segments, as the pills show them. They survive a new load of coupons, which is
   * filtered by them on arrival.
   */
  filters: Record<FilteredTab, FilterSet>;
  teaser: PromotionTeaser[];
  /**
   * Also marks a load as still wanted: sign-out sets it to false, and the coupon handlers then
   * ignore the outcome.
   */
  isLoading: boolean;
  isTeaserLoading: boolean;
  QR: QrResult;
  /** The coupon that `QR` belongs to. */
  qrPromoId?: string | number;
  isLoadingQR: boolean;
  errorPromos: AppError | null;
  errorTeaser: AppError | null;
  errorQR: AppError | null;
}

declare module '@/core/store' {
  interface RootState {
    promotions: PromotionsState;
  }
}

export const getPromotionsThunk = latestOnly(
  createAppThunk<PromotionsByTab, { idSocio: string | number }>(
    'promotions/getPromotions',
    async ({ idSocio }, { extra, signal, rejectWithValue }) => {
      try {
        // Arguments are evaluated in order, so the clock is read after the answer has arrived.
        // Classifying inside the try turns an exception in getPromos into a rejection with an
        // AppError too.
        return getPromos(await extra.promotions.getPromotions(idSocio, signal), clock.now());
      } catch (failure) {
        return rejectWithValue(handleError(failure));
      }
    },
  ),
);

export const getPromotionsTeaserThunk = createAppThunk<PromotionTeaser[], void>(
  'promotions/getPromotionsTeaser',
  async (_, { extra, rejectWithValue }) => {
    try {
      return await extra.promotions.getPromotionsTeaser();
    } catch (failure) {
      return rejectWithValue(handleError(failure));
    }
  },
);

export const generatepromoQRThunk = latestOnly(
  createAppThunk<QrResult, PromoQrRequest>(
    'promotions/generatePromoQR',
    async (request, { extra, rejectWithValue }) => {
      try {
        return await extra.qr.generatePromoQr(request);
      } catch (failure) {
        return rejectWithValue(handleError(failure));
      }
    },
  ),
);

/**
 * Stands in for both tabs until applyFilters gives a tab segments of its own.
 */
const notBuilt: FilterSet = {
  segments: [{ id: '', label: '', multipleselection: false, options: [] }],
};
/**
 * Every pending load assigns these same arrays to the state, so reducers must replace the lists
 * and not push to them. Filters and promosPayGo are left out on purpose of the reset: a reload
 * does not touch them.
 */
const noCoupons = {
  promotionsList: { promos: [], ocio: [], canjeadas: [] },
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

/** Puts a tab's filters in force, in the pills and in the list at once. */
function applyFilters(state: PromotionsState, tabName: FilteredTab, segments: FilterSegmentData[]) {
  // Filtering starts from the classified tab and not from state[tabName], so loosening a filter
  // brings coupons back. `original` gives the plain state from before this reducer ran: the
  // coupons are read without Immer's proxies, but a change made to promotionsList in the same run
  // would not be seen.
  const all = original(state)?.promotionsList[tabName] ?? [];
  state.filters[tabName] = { segments };
  state[tabName] = filterList(all, segments, tabName);
}

/** The tab's filters, made first if no screen has asked for them yet. */
function segmentsOf(state: PromotionsState, tabName: FilteredTab) {
  // A tab counts as built once a segment has an id. Otherwise the segments are made from the
  // current province codes, but not stored here; the caller stores them through applyFilters.
  const { segments } = state.filters[tabName];
  return segments.some(({ id }) => id)
    ? segments
    : createFilters(tabName, state.codes).data.segments;
}

export const promotionsSlice = createSlice({
  name: 'promotions',
  initialState,
  reducers: {
    getFilters: (
      state,
      { payload }: PayloadAction<{ tabName: FilteredTab; codes?: readonly number[] }>,
    ) => {
      // Builds the segments anew from the codes in the payload, not from state.codes, so choices
      // made earlier in this tab are not carried over.
      const { tabName, data } = createFilters(payload.tabName, payload.codes);
      applyFilters(state, tabName, data.segments);
    },
    setFilters: (
      state,
      { payload }: PayloadAction<{ tabName: FilteredTab; params: FilterChoice }>,
    ) => {
      const { tabName, params } = payload;
      // The choice is worked into the present segments first, then applyFilters stores the result
      // and filters by it, so pills and list cannot disagree.
      applyFilters(state, tabName, updateFilters(segmentsOf(state, tabName), params));
    },
    clearFilters: (state, { payload }: PayloadAction<{ tabName: FilteredTab }>) => {
      // The old segments are not passed on, so the whole tab starts afresh; clearFilter below
      // changes the present segments by a single option instead.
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
    clearPromoPayGo: state => {
      state.promosPayGo = [];
    },
    setPromoPayGo: (state, { payload }: PayloadAction<UsableCoupon[]>) => {
      state.promosPayGo = payload;
    },
  },
  extraReducers: on => {
    on.addCase(getPromotionsThunk.pending, (state, { meta }) => {
      // Emptied before the answer comes, so the coupons of the member asked for before are not
      // shown under the new idSocio. A reload for the same member empties the lists as well.
      Object.assign(state, noCoupons);
      state.idSocio = meta.arg.idSocio;
      state.isLoading = true;
      state.errorPromos = null;
    });
    on.addCase(getPromotionsThunk.fulfilled, (state, { payload }) => {
      // The member signed out meanwhile.
      if (!state.isLoading) return;
      const { promos, ocio, canjeadas } = payload;
      state.isLoading = false;
      state.promotionsList = payload;
      // Filters chosen before the load are applied to the new coupons, so the list still matches
      // the pills.
      state.promos = filterList(promos, state.filters.promos.segments, 'promos');
      state.ocio = filterList(ocio, state.filters.ocio.segments, 'ocio');
      state.canjeadas = canjeadas;
      // Taken from the unfiltered leisure coupons; the filtered list would lose the provinces that
      // the current filter hides.
      state.codes = getProvinceCodes(ocio);
    });
    on.addCase(getPromotionsThunk.rejected, (state, { payload, error }) => {
      if (!state.isLoading) return;
      state.isLoading = false;
      // The payload is there when the thunk used rejectWithValue. A rejection from elsewhere, such
      // as an abort, carries only `error`, which is converted here.
      state.errorPromos = payload ?? handleError(error);
    });

    on.addCase(getPromotionsTeaserThunk.pending, state => {
      state.isTeaserLoading = true;
      state.errorTeaser = null;
    });
    // No check of the loading flag, unlike the coupons: teasers are kept at sign-out, so one that
    // arrives afterwards may still be stored.
    on.addCase(getPromotionsTeaserThunk.fulfilled, (state, { payload }) => {
      state.isTeaserLoading = false;
      state.teaser = payload;
    });
    on.addCase(getPromotionsTeaserThunk.rejected, (state, { payload, error }) => {
      state.isTeaserLoading = false;
      state.errorTeaser = payload ?? handleError(error);
    });

    on.addCase(generatepromoQRThunk.pending, (state, { meta }) => {
      // A renewal keeps the coupon's code on screen; another coupon's code must not stay.
      if (state.qrPromoId !== meta.arg.promoId) state.QR = noQr;
      // Must follow the comparison above, which needs the former id. With the code of coupon 7
      // held, asking for 7 keeps it and asking for 8 clears it; the comparison is strict, so '7'
      // after 7 also clears it.
      state.qrPromoId = meta.arg.promoId;
      state.isLoadingQR = true;
      state.errorQR = null;
    });
    on.addCase(generatepromoQRThunk.fulfilled, (state, { payload }) => {
      if (!state.isLoadingQR) return;
      state.isLoadingQR = false;
      state.QR = payload;
    });
    on.addCase(generatepromoQRThunk.rejected, (state, { payload, error }) => {
      if (!state.isLoadingQR) return;
      state.isLoadingQR = false;
      // QR is left as it is, so after a failed renewal the former code stays beside the error.
      state.errorQR = payload ?? handleError(error);
    });

    // Coupons are the member's own: the next one on this phone must not see or use them.
    on.addCase(signOutThunk.fulfilled, ({ teaser }) => ({ ...initialState, teaser }));
  },
});
addToState({ promotions: ofMember(promotionsSlice.reducer) });
// Factories, so QRService reads its address from the configuration when it is first made and not
// when this module loads. It is imported from '../qr/service' because the index of that folder
// also loads useQR, which imports this folder in turn.
addServices({ promotions: () => new PromotionService(), qr: () => new QRService() });

export const { getFilters, setFilters, clearFilters, clearFilter, clearPromoPayGo, setPromoPayGo } =
  promotionsSlice.actions;

/**
 * The tabs before filtering; promosSelector and ocioSelector give what the filters leave.
 */
export const promotionsSelector = (state: RootState) => state.promotions.promotionsList;
export const promosPayGoSelector = (state: RootState) => state.promotions.promosPayGo;
export const promosSelector = (state: RootState) => state.promotions.promos;
export const ocioSelector = (state: RootState) => state.promotions.ocio;
/**
 * No filter applies to this tab, so it equals promotionsList.canjeadas.
 */
export const canjeadasSelector = (state: RootState) => state.promotions.canjeadas;
export const filtersSelector = (state: RootState) => state.promotions.filters;
export const codesSelector = (state: RootState) => state.promotions.codes;
export const teaserSelector = (state: RootState) => state.promotions.teaser;
export const loadingSelector = (state: RootState) => state.promotions.isLoading;
export const loadingTeaserSelector = (state: RootState) => state.promotions.isTeaserLoading;
export const qrPromoSelector = (state: RootState) => state.promotions.QR;
export const isLoadingPromoQRSelector = (state: RootState) => state.promotions.isLoadingQR;
export const errorPromosSelector = (state: RootState) => state.promotions.errorPromos;
export const errorTeaserSelector = (state: RootState) => state.promotions.errorTeaser;
export const errorQRSelector = (state: RootState) => state.promotions.errorQR;
