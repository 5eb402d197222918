/*
 * Keeps the state of two ticket checks, the preview with a coupon and the discount itself, in
 * slices of one shape driven by the thunks in operations. A new request drops the previous ticket
 * and sets loading; success stores the new ticket, and refusal sets a fixed error. Importing the
 * module also registers both reducers and the two services that the thunks reach through extra, so
 * it has to load before they are dispatched.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { addServices, addToState, ofMember, type RootState } from '@/core/store';
import { ValidatePromoService, DiscountPromoService } from './services';

import { getServicesDiscountPromoThunk, getServicesValidatePromoThunk } from './operations';
import type { TicketAnswer } from './requests';

/**
 * Data sets what "no ticket" looks like: an empty object for the preview, undefined for the
 * discount. Readers of the two must test for it differently.
 */
interface TicketCheckState<Data> {
  loading: boolean;
  data: Data;
  error: { heading: string; message: string; isError: boolean };
}

declare module '@/core/store' {
  interface RootState {
    validatePromo: TicketCheckState<TicketAnswer>;
    discountPromo: TicketCheckState<TicketAnswer | undefined>;
  }
}

const noError = { heading: '', message: '', isError: false };
const refused = { heading: 'Error', message: 'KO', isError: true };

/**
 * Typed on unknown data so that both slices can share it. Among these reducers only this one lifts
 * an error; a new request or a new ticket leaves it in place.
 */
const forgetError = (state: TicketCheckState<unknown>) => {
  state.error = noError;
};
/**
 * Serves both as a plain action and as the fulfilled case, since each carries the ticket as its
 * payload.
 */
const keepTicket = (
  state: TicketCheckState<TicketAnswer | undefined>,
  { payload }: PayloadAction<TicketAnswer>,
) => {
  state.data = payload;
  state.loading = false;
};
/**
 * The rejected value is not read, so every refusal stores the same text whatever the cause.
 */
const refuse = (state: TicketCheckState<unknown>) => {
  state.loading = false;
  state.error = refused;
};

/** What a ticket would look like with a coupon. */
export const validatePromoSlice = createSlice({
  name: 'validatePromo',
  initialState: (): RootState['validatePromo'] => ({ loading: false, data: {}, error: noError }),
  reducers: {
    clearPreview: state => {
      state.data = {};
    },
    clearError: forgetError,
    setValidatePromo: keepTicket,
  },
  extraReducers: on => {
    on.addCase(getServicesValidatePromoThunk.pending, state => {
      // Emptied before the answer arrives, so an old coupon's preview is not shown beside the
      // loader of the next one.
      state.data = {};
      state.loading = true;
    });
    on.addCase(getServicesValidatePromoThunk.fulfilled, keepTicket);
    on.addCase(getServicesValidatePromoThunk.rejected, refuse);
  },
});

/** The ticket once a coupon has been applied. */
export const discountPromoSlice = createSlice({
  name: 'discountPromo',
  initialState: (): RootState['discountPromo'] => ({
    loading: false,
    data: undefined,
    error: noError,
  }),
  reducers: {
    clearPromo: state => {
      state.data = undefined;
      state.loading = false;
    },
    clearError: forgetError,
    setValidatePromo: keepTicket,
  },
  extraReducers: on => {
    on.addCase(getServicesDiscountPromoThunk.pending, state => {
      state.data = undefined;
      state.loading = true;
    });
    on.addCase(getServicesDiscountPromoThunk.fulfilled, keepTicket);
    on.addCase(getServicesDiscountPromoThunk.rejected, refuse);
  },
});
addToState({
  validatePromo: ofMember(validatePromoSlice.reducer),
  discountPromo: ofMember(discountPromoSlice.reducer),
});
addServices({
  couponChecks: () => new ValidatePromoService(),
  couponDiscounts: () => new DiscountPromoService(),
});

/**
 * Two selector names recur in the next object for the other slice, so callers should keep the
 * object's name in view when they pick one.
 */
export const validatePromoSelectors = {
  statusPromoSelector: (state: RootState) => state.validatePromo.data,
  promoLoaderSelector: (state: RootState) => state.validatePromo.loading,
  promoErrorSelector: (state: RootState) => state.validatePromo.error.isError,
};

export const discountPromoSelectors = {
  discountPromoSelector: (state: RootState) => state.discountPromo.data,
  promoLoaderSelector: (state: RootState) => state.discountPromo.loading,
  promoErrorSelector: (state: RootState) => state.discountPromo.error.isError,
};
