import { combineReducers, configureStore, type Middleware, type Reducer } from '@reduxjs/toolkit';

import { isDevelopmentBuild } from '../config';
import type { RootState, Services } from '.';
import { forgettingMembers, forgetWithMember } from './member';
import { createServices, followReducers, type Reducers } from './registry';
import { turns } from './turns';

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
        thunk: false,
        // Session objects and modal actions live in the state as they are.
        immutableCheck: false,
        serializableCheck: false,
      })
        .prepend(turns(createServices(services)))
        .concat(...middleware),
  });
  followReducers(reducers => {
    if (Object.keys(reducers).length) store.replaceReducer(combine(reducers));
  });
  forgetWithMember(store);
  return store;
}
