import { combineReducers, configureStore, type Middleware, type Reducer } from '@reduxjs/toolkit';

import { isDevelopmentBuild } from '../config';
import type { RootState, Services } from '.';
import { latestMiddleware } from './latest';
import { forgettingMembers, forgetWithMember, lateAnswers } from './member';
import { createServices, followReducers, type Reducers } from './registry';

interface StoreSettings {
  /** Where the slices named here start in place of their own beginning. */
  state?: Partial<RootState>;
  /** In place of the real ones. */
  services?: Partial<Services>;
  middleware?: Middleware[];
}

const combine = (reducers: Reducers) =>
  forgettingMembers(combineReducers(reducers) as unknown as Reducer<RootState>);

/** A store of all the state that has been added, and that will be. */
export function createStore({ state, services, middleware = [] }: StoreSettings = {}) {
  const store = configureStore({
    reducer: (held: RootState | undefined) => held ?? ({} as RootState),
    preloadedState: state as RootState | undefined,
    devTools: isDevelopmentBuild(),
    middleware: defaults =>
      defaults({
        thunk: { extraArgument: createServices(services) },
        // Session objects and modal actions live in the state as they are.
        immutableCheck: false,
        serializableCheck: false,
      }).concat(lateAnswers, latestMiddleware, ...middleware),
  });
  followReducers(reducers => {
    if (Object.keys(reducers).length) store.replaceReducer(combine(reducers));
  });
  forgetWithMember(store);
  return store;
}
