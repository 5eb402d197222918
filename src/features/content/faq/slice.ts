import { createSlice } from '@reduxjs/toolkit';

import { handleError } from '@/core/errors';
import { addServices, addToState, createAppThunk } from '@/core/store';
import { FAQService } from './service';

import { type ClubPoint, type QuestionInfo, readClubPoints, readQuestions } from './clubInfo';

interface ClubInfo {
  howItWorks: ClubPoint[][];
  velariFAQ: QuestionInfo[];
}

export interface FaqState {
  loading: boolean;
  failed: boolean;
  /** How the club works, and what people ask about it. */
  data?: ClubInfo;
}

declare module '@/core/store' {
  interface RootState {
    faq: FaqState;
  }
}

export const getServicesFAQThunk = createAppThunk<ClubInfo>(
  'faq/getFAQ',
  async (_, { extra, signal, rejectWithValue }) => {
    try {
      const [points, questions] = await Promise.all([
        extra.faq.getHowItWorks(signal),
        extra.faq.getVelariFAQ(signal),
      ]);
      return { howItWorks: readClubPoints(points), velariFAQ: readQuestions(questions) };
    } catch (failure) {
      return rejectWithValue(handleError(failure));
    }
  },
);

export const faqSlice = createSlice({
  name: 'faq',
  initialState: { loading: false, failed: false } as FaqState,
  reducers: {},
  extraReducers: on => {
    on.addCase(getServicesFAQThunk.pending, () => ({ loading: true, failed: false }));
    on.addCase(getServicesFAQThunk.fulfilled, (_, { payload }) => ({
      loading: false,
      failed: false,
      data: payload,
    }));
    on.addCase(getServicesFAQThunk.rejected, () => ({ loading: false, failed: true }));
  },
});
addToState({ faq: faqSlice.reducer });
addServices({ faq: () => new FAQService() });
