import { isAsyncThunkAction, type Middleware } from '@reduxjs/toolkit';

const chosen = new Set<string>();

/**
 * Marks an operation of which only the newest start counts: an answer to an earlier start
 * never reaches the reducers. The newest one still answers, so that nothing stays loading.
 */
export function latestOnly<T extends { typePrefix: string }>(thunk: T): T {
  chosen.add(thunk.typePrefix);
  return thunk;
}

export const latestMiddleware: Middleware = () => {
  const newest = new Map<string, string>();
  return next => action => {
    if (!isAsyncThunkAction(action)) return next(action);
    const { requestId, requestStatus } = action.meta;
    const operation = action.type.slice(0, -requestStatus.length - 1);
    if (chosen.has(operation)) {
      if (requestStatus === 'pending') newest.set(operation, requestId);
      else if (newest.get(operation) !== requestId) return action;
    }
    return next(action);
  };
};
