/*
 * Holds all that has been loaded about questions: the club's own, the categories, the questions of
 * one category and the results of one search. Each has its own thunk and its own error, so one can
 * fail while the others stay in view. The category and search lists are stored next to the id or
 * text they answer, which lets a hook tell whether they fit what it wants. heldQuestion searches
 * the three question lists, so that an answer can open without a request.
 */
import { createSlice } from '@reduxjs/toolkit';

import type { AppError } from '@/core/errors';
import { follow } from '@/core/loading';
import {
  addServices,
  addToState,
  createPublicThunk,
  latestOnly,
  type RootState,
} from '@/core/store';

import type { ClubPoint, FaqCategory, QuestionInfo } from './clubInfo';
import { FAQService } from './service';

/** Each list is missing until it has come. */
interface FaqState {
  loading: boolean;
  error: AppError | null;
  /** How the club works, and what people ask about it. */
  data?: { howItWorks: ClubPoint[][]; velariFAQ: QuestionInfo[] };

  faqs?: FaqCategory[];
  faqsError: AppError | null;

  /**
   * The category last asked for, set when the request starts, so it can be ahead of categoryfaqs.
   */
  currentCategory?: string;
  categoryfaqs?: QuestionInfo[];
  categoryError: AppError | null;

  /** What `searchfaqs` answers. */
  searched?: string;
  searchfaqs?: QuestionInfo[];
  searchError: AppError | null;
}

declare module '@/core/store' {
  interface RootState {
    faq: FaqState;
  }
  interface Services {
    faq: FAQService;
  }
}

export const getServicesFAQThunk = createPublicThunk(
  'faq/getFAQ',
  async (_: void, { extra: { faq }, signal }) => {
    // Both requests run side by side, and if either fails the thunk fails as a whole, so the state
    // doesn't get one part without the other.
    const [howItWorks, velariFAQ] = await Promise.all([
      faq.getHowItWorks(signal),
      faq.getVelariFAQ(signal),
    ]);
    return { howItWorks, velariFAQ };
  },
);

export const getFAQsThunk = createPublicThunk('faq/getFAQs', (_: void, { extra, signal }) =>
  extra.faq.getFAQs(signal),
);

/**
 * The `done` handler stores the questions without checking which id they answer, so it relies on
 * this wrapper to hold back the answer to an older request. The search below relies on it in the
 * same way.
 */
export const getFAQsFilterdByCategoryThunk = latestOnly(
  createPublicThunk('faq/getFAQsFilterdByCategory', (id: string, { extra, signal }) =>
    extra.faq.getFAQsFilterdByCategory(id, signal),
  ),
);

export const getFAQsSearchThunk = latestOnly(
  createPublicThunk('faq/getFAQsSearch', (text: string, { extra, signal }) =>
    extra.faq.getFAQsSearch(text, signal),
  ),
);

const faqSlice = createSlice({
  name: 'faq',
  initialState: {
    loading: false,
    error: null,
    faqsError: null,
    categoryError: null,
    searchError: null,
  } as FaqState,
  reducers: {},
  extraReducers: on => {
    follow(on, getServicesFAQThunk, {
      loading: 'loading',
      error: 'error',
      started: state => {
        delete state.data;
      },
      done: (state, data) => {
        state.data = data;
      },
    });
    follow(on, getFAQsThunk, {
      error: 'faqsError',
      done: (state, categories) => {
        state.faqs = categories;
      },
    });
    follow(on, getFAQsFilterdByCategoryThunk, {
      error: 'categoryError',
      started: (state, id) => {
        // Asking again for the same category keeps its list in the meantime; another category's
        // list is removed, as it would otherwise stand under the new id.
        if (state.currentCategory !== id) delete state.categoryfaqs;
        state.currentCategory = id;
      },
      done: (state, questions) => {
        state.categoryfaqs = questions;
      },
    });
    follow(on, getFAQsSearchThunk, {
      error: 'searchError',
      started: (state, text) => {
        // Removed even when the same text is asked for again, so a repeated search starts without
        // results.
        delete state.searchfaqs;
        state.searched = text;
      },
      done: (state, questions) => {
        state.searchfaqs = questions;
      },
    });
  },
});

addToState({ faq: faqSlice.reducer });
addServices({ faq: () => new FAQService() });

/** A question that some list has brought already. */
export const heldQuestion = ({ faq }: RootState, id: string) =>
  [faq.categoryfaqs, faq.searchfaqs, faq.data?.velariFAQ]
    .flatMap(questions => questions ?? [])
    .find(question => question.id === id);
