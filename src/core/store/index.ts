import { createAsyncThunk, type ThunkDispatch, type UnknownAction } from '@reduxjs/toolkit';
import { useDispatch, useSelector, useStore } from 'react-redux';

import type { AppError } from '../errors';

/**
 * The state of the single store. Each slice declares its own key beside its reducer
 * (`declare module '@/core/store' { interface RootState { … } }`), so that no layer
 * has to know the ones above it.
 */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type
export interface RootState {}

/**
 * The back-end services that asynchronous operations reach through `extra`.
 * Declared by each service's owner in the same way; tests pass fakes.
 */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type
export interface Services {}

export type AppDispatch = ThunkDispatch<RootState, Services, UnknownAction>;

export type ThunkTypes = {
  state: RootState;
  dispatch: AppDispatch;
  extra: Services;
  rejectValue: AppError;
};

export const createAppThunk = createAsyncThunk.withTypes<ThunkTypes>();

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppStore = useStore.withTypes<ReturnType<typeof useStore<RootState>>>();
