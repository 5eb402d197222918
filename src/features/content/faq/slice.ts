import { createSlice } from '@reduxjs/toolkit';

import type { AppError } from '@/core/errors';
import { follow } from '@/core/loading';
import { addServices, addToState, createAppThunk, type RootState } from '@/core/store';

import type { ClubPoint, QuestionInfo } from './clubInfo';
import { FAQService } from './service';

interface FaqState {
  loading: boolean;
  error: AppError | null;
  /** How the club works, and what people ask about it. */
  data?: { howItWorks: ClubPoint[][]; velariFAQ: QuestionInfo[] };
}

declare module '@/core/store' {
  interface RootState {
    faq: FaqState;
  }
  interface Services {
    faq: FAQService;
  }
}

export const getServicesFAQThunk = createAppThunk(
  'faq/getFAQ',
  async (_: void, { extra: { faq }, signal }) => {
    const [howItWorks, velariFAQ] = await Promise.all([
      faq.getHowItWorks(signal),
      faq.getVelariFAQ(signal),
    ]);
    return { howItWorks, velariFAQ };
  },
);

const faqSlice = createSlice({
  name: 'faq',
  initialState: { loading: false, error: null } as FaqState,
  reducers: {},
  extraReducers: on =>
    follow(on, getServicesFAQThunk, {
      loading: 'loading',
      error: 'error',
      started: state => {
        delete state.data;
      },
      done: (state, data) => {
        state.data = data;
      },
    }),
});

addToState({ faq: faqSlice.reducer });
addServices({ faq: () => new FAQService() });

/** A question that some list has brought already. */
export const heldQuestion = (state: RootState, id: string) =>
  state.faq.data?.velariFAQ.find(question => question.id === id);
