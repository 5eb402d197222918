import { type ActionReducerMapBuilder, type AsyncThunk, type Draft } from '@reduxjs/toolkit';

import type { AppError } from '../errors';
import type { ThunkTypes } from '../store';

type FieldsOf<State, Value> = {
  [Name in keyof State]-?: Value extends State[Name] ? Name : never;
}[keyof State];

interface Followed<State, Answer, Argument> {
  /** On while the operation runs, however it ends: a field, or what sets one further inside. */
  loading?: FieldsOf<State, boolean> | ((state: Draft<State>, isLoading: boolean) => void);
  /** Its last failure; null from the next start on. */
  error?: FieldsOf<State, AppError | null>;
  started?: (state: Draft<State>, argument: Argument) => void;
  done?: (state: Draft<State>, answer: Answer, argument: Argument) => void;
  failed?: (state: Draft<State>, error: AppError, argument: Argument) => void;
}

/** Keeps a slice in step with an operation: waiting, answer and failure. */
export function follow<State, Answer, Argument>(
  on: ActionReducerMapBuilder<State>,
  operation: AsyncThunk<Answer, Argument, ThunkTypes>,
  { loading, error, started, done, failed }: Followed<State, Answer, Argument>,
) {
  const set = (state: Draft<State>, isLoading: boolean, failure: AppError | null) => {
    if (typeof loading === 'function') loading(state, isLoading);
    else if (loading) Object.assign(state as object, { [loading]: isLoading });
    if (error) Object.assign(state as object, { [error]: failure });
  };

  on.addCase(operation.pending, (state, { meta }) => {
    set(state, true, null);
    started?.(state, meta.arg);
  });
  on.addCase(operation.fulfilled, (state, { payload, meta }) => {
    set(state, false, null);
    done?.(state, payload as Answer, meta.arg);
  });
  on.addCase(operation.rejected, (state, { payload, error: thrown, meta }) => {
    // Whoever calls a request off doesn't want to hear of it.
    const failure = meta.aborted ? null : (payload ?? thrown);
    set(state, false, failure);
    if (failure) failed?.(state, failure, meta.arg);
  });
}
