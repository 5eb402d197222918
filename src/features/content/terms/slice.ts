/*
 * Loads the four legal texts and keeps each, with its own loading flag and error, under its kind
 * in termsConditions. A dispatched thunk calls the terms service, and the reducer built for that
 * kind stores the outcome. Importing the module is what registers both the reducers and the
 * service with the store.
 */
import { combineReducers, createSlice } from '@reduxjs/toolkit';

import type { AppError } from '@/core/errors';
import { follow } from '@/core/loading';
import { addServices, addToState, createPublicThunk, type Services } from '@/core/store';

import { TermsConditionsService, type TermsDocument } from './service';

/** What a legal text is about: the club, its points, booking a table, or ordering food. */
export type LegalKind = 'club' | 'fidelity' | 'reservation' | 'purchase';

interface LegalPlace {
  loading: boolean;
  error: AppError | null;
  /** Stays while a newer one loads. */
  document?: TermsDocument;
}

declare module '@/core/store' {
  interface Services {
    terms: TermsConditionsService;
  }
  interface RootState {
    termsConditions: Record<LegalKind, LegalPlace>;
  }
}

/**
 * Builds the thunk of one kind. The condition drops a dispatch while that kind's flag is up: a
 * second club load during the first sends no request, whereas a fidelity load goes ahead. The name
 * becomes part of the action types, so it must differ for each thunk.
 */
const operation = (
  kind: LegalKind,
  name: string,
  read: (terms: Services['terms'], signal: AbortSignal) => Promise<TermsDocument>,
) =>
  createPublicThunk(
    `termsConditions/${name}`,
    (_: void, { extra, signal }) => read(extra.terms, signal),
    { condition: (_, { getState }) => !getState().termsConditions[kind].loading },
  );

export const getTermsConditionsThunk = operation(
  'club',
  'getTermsConditionsThunk',
  (terms, signal) => terms.getTermsConditions(signal),
);
export const getTermsFidelityThunk = operation(
  'fidelity',
  'getTermsFidelityThunk',
  (terms, signal) => terms.getTermsFidelity(signal),
);
export const getTermsReservationThunk = operation(
  'reservation',
  'getTermsReservationThunk',
  (terms, signal) => terms.getTermsReservationTyC(signal),
);
export const getTermsTADThunk = operation('purchase', 'getTermsTADThunk', (terms, signal) =>
  terms.getTermsTAD(signal),
);

/**
 * The keys double as the list of valid kinds: the privacy screen checks a kind from its route
 * against them.
 */
export const loadTerms = {
  club: getTermsConditionsThunk,
  fidelity: getTermsFidelityThunk,
  reservation: getTermsReservationThunk,
  purchase: getTermsTADThunk,
};

/**
 * Makes the reducer for one kind; it follows that kind's thunk alone, so the other places don't
 * react to its loads.
 */
const placeOf = (kind: LegalKind) =>
  createSlice({
    name: `termsConditions/${kind}`,
    initialState: { loading: false, error: null } as LegalPlace,
    reducers: {},
    extraReducers: on =>
      follow(on, loadTerms[kind], {
        loading: 'loading',
        error: 'error',
        done: (state, document) => {
          state.document = document;
        },
      }),
  }).reducer;

addToState({
  // Each kind has a place of its own, so that nobody is shown one text and agrees to another.
  termsConditions: combineReducers({
    club: placeOf('club'),
    fidelity: placeOf('fidelity'),
    reservation: placeOf('reservation'),
    purchase: placeOf('purchase'),
  }),
});
addServices({ terms: () => new TermsConditionsService() });
