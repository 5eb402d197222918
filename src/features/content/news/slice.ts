/*
 * Keeps the news in the store and registers the service that fetches them. Opening a screen that
 * uses the hook dispatches the thunk, which calls `NewsService` with an abort signal; `follow`
 * then writes progress, error and result into the slice. The hook turns those three fields into
 * one load value.
 */
import { createSlice } from '@reduxjs/toolkit';

import type { AppError } from '@/core/errors';
import { follow, loadOf } from '@/core/loading';
import { addServices, addToState, createPublicThunk, useAppSelector } from '@/core/store';

import { useOnOpening } from '../opening';
import { type NewsItem, NewsService } from './service';

interface NewsState {
  isLoading: boolean;
  error: AppError | null;
  /** Of every brand, and also what isn't shown yet or any more. */
  data?: NewsItem[];
}

/**
 * Only the types are merged here; `addToState` and `addServices` below supply the reducer and the
 * service when the module is imported.
 */
declare module '@/core/store' {
  interface RootState {
    news: NewsState;
  }
  interface Services {
    news: NewsService;
  }
}

export const getServiceNewsThunk = createPublicThunk('news/getNews', (_: void, { extra, signal }) =>
  extra.news.getNews(signal),
);

const newsSlice = createSlice({
  name: 'news',
  initialState: { isLoading: false, error: null } as NewsState,
  reducers: {},
  extraReducers: on =>
    follow(on, getServiceNewsThunk, {
      loading: 'isLoading',
      error: 'error',
      done: (state, news) => {
        state.data = news;
      },
    }),
});

addToState({ news: newsSlice.reducer });
addServices({ news: () => new NewsService() });

/** All news, asked for anew each time a screen opens. */
export function useNewsInfo() {
  const { isLoading, data, error } = useAppSelector(state => state.news);
  return { load: loadOf(isLoading, data, error), reload: useOnOpening(getServiceNewsThunk) };
}
