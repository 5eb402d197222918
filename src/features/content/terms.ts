/*
 * Fetches the club's legal text from the content service and keeps it in the store under
 * termsConditions. The thunk calls the service it finds among the store's extras, and the slice
 * turns pending, fulfilled and rejected into a loading flag, a text or an error. Failures travel
 * as the rejected action's payload, already passed through handleError.
 */
import { createSlice } from '@reduxjs/toolkit';

import { config } from '@/core/config';
import { type AppError, handleError } from '@/core/errors';
import { HttpService, TokenType } from '@/core/http';
import { createAppThunk } from '@/core/store';

export interface TermsDocument {
  title: string;
  summary: string;
  body: string;
}

/** The legal texts of the content service. */
export class TermsConditionsService extends HttpService {
  constructor() {
    super(TokenType.ZORVO, config('CMS_URL'));
  }

  async getTermsConditions(signal?: AbortSignal): Promise<TermsDocument> {
    try {
      const { data } = await this.get('/statics/tycclub', { signal });
      if (!data?.[0]) throw handleError(data);
      // A field missing from the first entry becomes an empty string, so a document can come back
      // with no words in it.
      const { title = '', summary = '', body = '' } = data[0];
      return { title, summary, body };
    } catch (failure) {
      throw handleError(failure);
    }
  }
}

export interface TermsState {
  loading: boolean;
  club?: TermsDocument;
  error?: AppError;
}

declare module '@/core/store' {
  interface Services {
    terms: TermsConditionsService;
  }
  interface RootState {
    termsConditions: TermsState;
  }
}

export const getTermsConditionsThunk = createAppThunk<TermsDocument>(
  'termsConditions/getTermsConditionsThunk',
  (_, { extra, signal, rejectWithValue }) =>
    extra.terms.getTermsConditions(signal).catch(failure => rejectWithValue(handleError(failure))),
);

export const termsConditionsSlice = createSlice({
  name: 'termsConditions',
  initialState: { loading: false } as TermsState,
  reducers: {},
  extraReducers: on => {
    on.addCase(getTermsConditionsThunk.pending, state => {
      state.loading = true;
      state.error = undefined;
    });
    // Replaces the whole state instead of editing the draft: nothing but the new text and the
    // lowered flag remains.
    on.addCase(getTermsConditionsThunk.fulfilled, (_, { payload }) => ({
      loading: false,
      club: payload,
    }));
    // The payload is there when the thunk used rejectWithValue; an aborted run has only error. A
    // text loaded earlier stays, as club isn't touched.
    on.addCase(getTermsConditionsThunk.rejected, (state, { payload, error }) => {
      state.loading = false;
      state.error = payload ?? handleError(error);
    });
  },
});
