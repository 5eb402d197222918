import {
  createAsyncThunk,
  type ThunkAction,
  type ThunkDispatch,
  type UnknownAction,
} from '@reduxjs/toolkit';
import { useDispatch, useSelector, useStore } from 'react-redux';

import { type AppError, handleError } from '../errors';
import { ofEverybody } from './turns';

export { createStore } from './createStore';
export { currentMember, ofMember, registerMember, withoutLateAnswers } from './member';
export { addServices, addToState } from './registry';
export { isEqual, withSameItems } from './sameItems';
export { isOver, latestInState, latestOnly, servicesOfStore, unlessOver, whileSame } from './turns';
export { useValues } from './useValues';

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
export type AppThunk<Result = void> = ThunkAction<Result, RootState, Services, UnknownAction>;

export type ThunkTypes = {
  state: RootState;
  dispatch: AppDispatch;
  extra: Services;
  rejectValue: AppError;
  serializedErrorType: AppError;
};

const createTypedThunk = createAsyncThunk.withTypes<ThunkTypes>();

/** An operation whose failure, whatever was thrown, reaches the slice as `action.error`. */
export const createAppThunk = ((...[type, run, options]: Parameters<typeof createTypedThunk>) =>
  createTypedThunk(type, run, {
    serializeError: handleError,
    ...options,
  })) as typeof createTypedThunk;

/** The same for what everybody is told: it goes on when the member leaves, as others don't. */
export const createPublicThunk = ((...given: Parameters<typeof createTypedThunk>) =>
  ofEverybody(createAppThunk(...given))) as typeof createTypedThunk;

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppStore = useStore.withTypes<ReturnType<typeof useStore<RootState>>>();
