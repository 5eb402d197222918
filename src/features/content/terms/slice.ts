import { createSlice } from '@reduxjs/toolkit';

import { type AppError, handleError } from '@/core/errors';
import {
  addServices,
  addToState,
  createAppThunk,
  type RootState,
  type Services,
} from '@/core/store';

import { TermsConditionsService, type TermsDocument } from './service';

/** What a legal text is about: the club, its points, booking a table, or ordering food. */
export type LegalKind = 'club' | 'fidelity' | 'reservation' | 'purchase';

interface LegalPlace {
  loading: boolean;
  /** Stays while a newer one loads. */
  document?: TermsDocument;
  error?: AppError;
}

/** Each kind has a place of its own, so that nobody is shown one text and agrees to another. */
export type TermsState = Record<LegalKind, LegalPlace>;

declare module '@/core/store' {
  interface Services {
    terms: TermsConditionsService;
  }
  interface RootState {
    termsConditions: TermsState;
  }
}

const operation = (
  kind: LegalKind,
  name: string,
  read: (terms: Services['terms'], signal: AbortSignal) => Promise<TermsDocument>,
) =>
  createAppThunk<TermsDocument>(
    `termsConditions/${name}`,
    (_, { extra, signal, rejectWithValue }) =>
      read(extra.terms, signal).catch(failure => rejectWithValue(handleError(failure))),
    { condition: (_, { getState }) => !placeOf(getState(), kind).loading },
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
  terms => terms.getTermsReservationTyC(),
);
export const getTermsTADThunk = operation('purchase', 'getTermsTADThunk', terms =>
  terms.getTermsTAD(),
);

export const loadTerms = {
  club: getTermsConditionsThunk,
  fidelity: getTermsFidelityThunk,
  reservation: getTermsReservationThunk,
  purchase: getTermsTADThunk,
} satisfies Record<LegalKind, unknown>;

const kinds = Object.keys(loadTerms) as LegalKind[];

export const termsConditionsSlice = createSlice({
  name: 'termsConditions',
  initialState: (): TermsState => ({
    club: { loading: false },
    fidelity: { loading: false },
    reservation: { loading: false },
    purchase: { loading: false },
  }),
  reducers: {},
  extraReducers: on => {
    for (const kind of kinds) {
      on.addCase(loadTerms[kind].pending, state => {
        state[kind] = { loading: true, document: state[kind].document };
      });
      on.addCase(loadTerms[kind].fulfilled, (state, { payload }) => {
        state[kind] = { loading: false, document: payload };
      });
      on.addCase(loadTerms[kind].rejected, (state, { payload, error }) => {
        state[kind].loading = false;
        state[kind].error = payload ?? handleError(error);
      });
    }
  },
});
addToState({ termsConditions: termsConditionsSlice.reducer });
addServices({ terms: () => new TermsConditionsService() });

export const placeOf = (state: RootState, kind: LegalKind) => state.termsConditions[kind];
