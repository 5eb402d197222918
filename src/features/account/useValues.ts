import { useState, useSyncExternalStore } from 'react';

import { type RootState, useAppStore } from '@/core/store';

type Selectors = Record<string, (state: RootState) => unknown>;
type Values<S extends Selectors> = { readonly [Name in keyof S]: ReturnType<S[Name]> };

/** The selectors' values by name, and which of them have been read. */
function readValues<S extends Selectors>(selectors: S, state: () => RootState) {
  const read = new Map<keyof S, unknown>();
  let changes = 0;
  const value = (name: keyof S) => {
    const now = selectors[name]?.(state());
    if (read.has(name) && !Object.is(read.get(name), now)) changes += 1;
    read.set(name, now);
    return now;
  };
  return {
    value,
    changes: () => {
      for (const name of read.keys()) value(name);
      return changes;
    },
  };
}

/**
 * An accessor's record: its actions, and values that draw a screen again only when it reads them.
 * Nearly every screen asks who is signed in, and few care what else goes on.
 */
export function useValues<S extends Selectors, A extends object>(
  selectors: S,
  actions: A,
): A & Values<S> {
  const store = useAppStore();
  const [values] = useState(() => readValues(selectors, store.getState));
  useSyncExternalStore(store.subscribe, values.changes);

  const record = { ...actions } as A & Values<S>;
  for (const name of Object.keys(selectors))
    Object.defineProperty(record, name, { enumerable: true, get: () => values.value(name) });
  return record;
}
