/*
 * Keeps two tickets in the store: the preview with a coupon, and the ticket once the coupon has
 * been applied. Each slice follows its own thunk: a start empties the data, an answer fills it and
 * a failure sets the error, which `clearError` takes away. The module also registers both
 * reducers, and the services under the names that the thunks look up in `extra`.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { follow } from '@/core/loading';
import { addServices, addToState, ofMember, type RootState } from '@/core/store';

import { getServicesDiscountPromoThunk, getServicesValidatePromoThunk } from './operations';
import type { TicketAnswer } from './requests';
import { DiscountPromoService, ValidatePromoService } from './services';

interface TicketCheckState<Data> {
  loading: boolean;
  data: Data;
  /**
   * The failure's own reason isn't kept: the texts are fixed, and the selectors below read just
   * `isError`.
   */
  error: { heading: string; message: string; isError: boolean };
}

declare module '@/core/store' {
  interface RootState {
    /**
     * An absent preview is an empty object, so its readers needn't check for undefined; an absent
     * applied ticket is undefined.
     */
    validatePromo: TicketCheckState<TicketAnswer>;
    discountPromo: TicketCheckState<TicketAnswer | undefined>;
  }
}

/**
 * Both slices share this object, so reducers replace `error` as a whole and don't write into it.
 */
const noError = { heading: '', message: '', isError: false };

const forgetError = (state: TicketCheckState<unknown>) => {
  state.error = noError;
};
const keepTicket = (state: TicketCheckState<TicketAnswer | undefined>, ticket: TicketAnswer) => {
  state.data = ticket;
  // Matters for `setValidatePromo`, which puts a ticket in without the thunk and must end the
  // loading too.
  state.loading = false;
};
const setValidatePromo = (
  state: TicketCheckState<TicketAnswer | undefined>,
  { payload }: PayloadAction<TicketAnswer>,
) => keepTicket(state, payload);
// Stays until the member has closed the message.
const refuse = (state: TicketCheckState<unknown>) => {
  state.error = { heading: 'Error', message: 'KO', isError: true };
};

/** What a ticket would look like with a coupon. */
export const validatePromoSlice = createSlice({
  name: 'validatePromo',
  initialState: (): RootState['validatePromo'] => ({ loading: false, data: {}, error: noError }),
  reducers: {
    clearPreview: state => {
      // Leaves `loading` and the error as they are.
      state.data = {};
    },
    clearError: forgetError,
    setValidatePromo,
  },
  extraReducers: on =>
    follow(on, getServicesValidatePromoThunk, {
      loading: 'loading',
      started: state => {
        // The last coupon's preview goes at once, so it is neither shown while the next one loads
        // nor left behind if that fails.
        state.data = {};
      },
      done: keepTicket,
      failed: refuse,
    }),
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
      // Unlike `clearPreview`, this ends the loading as well.
      state.loading = false;
    },
    clearError: forgetError,
    setValidatePromo,
  },
  extraReducers: on =>
    follow(on, getServicesDiscountPromoThunk, {
      loading: 'loading',
      started: state => {
        // After a failure no ticket from an earlier discount is left to be taken for the new one.
        state.data = undefined;
      },
      done: keepTicket,
      failed: refuse,
    }),
});
addToState({
  validatePromo: ofMember(validatePromoSlice.reducer),
  discountPromo: ofMember(discountPromoSlice.reducer),
});
addServices({
  couponChecks: () => new ValidatePromoService(),
  couponDiscounts: () => new DiscountPromoService(),
});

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
