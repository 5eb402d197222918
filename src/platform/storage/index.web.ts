/*
 * Backs every kind of storage with the browser's localStorage: `keep` gives immediate access under
 * a key prefix, and `later` wraps such access in promises.
 */
import type { ClearableStorage, ImmediateStorage, KeyValueStorage } from './types';

export type { ClearableStorage, ImmediateStorage, KeyValueStorage } from './types';

// The browser's own storage, for want of a protected one: the browser build is for development.
const keep = (prefix: string): ImmediateStorage => ({
  getItem: key => localStorage.getItem(prefix + key),
  setItem: (key, value) => localStorage.setItem(prefix + key, value),
  removeItem: key => localStorage.removeItem(prefix + key),
});

/**
 * Being async, these turn a throw, such as that of a full localStorage, into a rejected promise.
 */
const later = (now: ImmediateStorage): KeyValueStorage => ({
  getItem: async key => now.getItem(key),
  setItem: async (key, value) => now.setItem(key, value),
  removeItem: async key => now.removeItem(key),
});

export const storage: ClearableStorage = {
  ...later(keep('')),
  clear: async () => localStorage.clear(),
  multiSet: async entries => {
    for (const [key, value] of entries) localStorage.setItem(key, value);
  },
  multiGet: async keys => keys.map(key => [key, localStorage.getItem(key)]),
};
/**
 * The prefix keeps these apart from plain entries: "token" is stored as "protected:token". The
 * promised form below reads the same entries.
 */
export const immediateProtectedStorage = keep('protected:');
export const protectedStorage = later(immediateProtectedStorage);
