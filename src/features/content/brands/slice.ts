/*
 * Keeps the brands in the store and gives screens a hook to read and reload them. The hook
 * dispatches the thunk, the thunk asks the registered service, and the slice stores the answer
 * that the hook then selects.
 */
import { createSlice } from '@reduxjs/toolkit';

import type { AppError } from '@/core/errors';
import { follow, loadOf } from '@/core/loading';
import { addServices, addToState, createPublicThunk, useAppSelector } from '@/core/store';

import { useOnOpening } from '../opening';
import { type Brand, BrandsService } from './service';

interface BrandsState {
  isLoading: boolean;
  error: AppError | null;
  /**
   * Missing until a first answer has come; an empty list means that the service answered with no
   * brands.
   */
  data?: Brand[];
}

/**
 * These types and the two registrations at the end must use the same key, `brands`.
 */
declare module '@/core/store' {
  interface RootState {
    brands: BrandsState;
  }
  interface Services {
    brands: BrandsService;
  }
}

export const getServiceBrandsThunk = createPublicThunk(
  'brands/getBrands',
  (_: void, { extra, signal }) => extra.brands.getBrands(signal),
);

const brandsSlice = createSlice({
  name: 'brands',
  initialState: { isLoading: false, error: null } as BrandsState,
  reducers: {},
  extraReducers: on =>
    follow(on, getServiceBrandsThunk, {
      loading: 'isLoading',
      error: 'error',
      done: (state, brands) => {
        state.data = brands;
      },
    }),
});

addToState({ brands: brandsSlice.reducer });
// Handed over as a function: the constructor, which reads the configuration, runs only when that
// function is called.
addServices({ brands: () => new BrandsService() });

/** The brands, asked for anew each time a screen opens. */
export function useBrandsInfo() {
  const { isLoading, data, error } = useAppSelector(state => state.brands);
  return { load: loadOf(isLoading, data, error), reload: useOnOpening(getServiceBrandsThunk) };
}
