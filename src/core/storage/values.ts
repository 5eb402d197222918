import { protectedStorage, storage } from '@/platform/storage';

import { KEYS_OF_MEMBER, PROTECTED_KEYS } from './keys';

const storeOf = (key: string) => (PROTECTED_KEYS.includes(key) ? protectedStorage : storage);

export async function loadString(key: string): Promise<string | null> {
  try {
    return await storeOf(key).getItem(key);
  } catch {
    return null;
  }
}

/** Tells whether the text was stored. */
export async function saveString(key: string, text: string): Promise<boolean> {
  try {
    await storeOf(key).setItem(key, text);
    return true;
  } catch {
    return false;
  }
}

/** Null as well for a text that isn't JSON. */
export async function load<T>(key: string): Promise<T | null> {
  try {
    return JSON.parse((await loadString(key)) ?? 'null') as T | null;
  } catch {
    return null;
  }
}

/** Tells whether the value was stored. */
export async function save(key: string, value: unknown): Promise<boolean> {
  const text = JSON.stringify(value) as string | undefined;
  return text !== undefined && saveString(key, text);
}

export async function remove(key: string): Promise<void> {
  try {
    await storeOf(key).removeItem(key);
  } catch {
    // What can't be removed now is overwritten by the next value.
  }
}

let departures = 0;

/**
 * Saves what is being asked for whoever uses the phone now. Once a member has left, nothing is saved of
 * what was asked before.
 */
export function saveForNow(): typeof save {
  const before = departures;
  return async (key, value) => before === departures && save(key, value);
}

/** The member has left: the next person to use the phone must not find what was theirs. */
export async function forgetMember(): Promise<void> {
  departures += 1;
  await Promise.all(KEYS_OF_MEMBER.map(remove));
}

export async function clear(): Promise<void> {
  await Promise.all(PROTECTED_KEYS.map(remove));
  try {
    await storage.clear();
  } catch {
    // As above.
  }
}
