import { type Reducer } from '@reduxjs/toolkit';

import type { RootState, Services } from '.';

export type Reducers = { [Key in keyof RootState]?: Reducer<RootState[Key]> };
type Factories = { [Name in keyof Services]?: () => Services[Name] };

const reducers: Reducers = {};
const factories: Factories = {};
const stores = new Set<() => void>();

/**
 * Adds reducers to the store, under the keys that their slices declare. Called beside each slice,
 * so that state arrives with the code that first uses it.
 */
export function addToState(added: Reducers) {
  Object.assign(reducers, added);
  for (const update of stores) update();
}

/** Calls `update` at once, and whenever state has been added. */
export function followReducers(update: (all: Reducers) => void) {
  const follow = () => update(reducers);
  stores.add(follow);
  follow();
}

/** Tells how to make services. Each is made once for a store, when it is first needed. */
export function addServices(added: Factories) {
  Object.assign(factories, added);
}

export const createServices = (fakes: Partial<Services> = {}): Services => {
  const make = (name: keyof Services) => {
    const factory = factories[name];
    if (!factory) throw new Error(`No addServices({ ${name}: … }) has run: import its module`);
    return factory();
  };
  const made: Partial<Services> = {};
  return new Proxy(made, {
    get: (_, name: keyof Services) => fakes[name] ?? (made[name] ??= make(name) as never),
  }) as Services;
};
