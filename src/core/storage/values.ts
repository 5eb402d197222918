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
export const load = async <T>(key: string): Promise<T | null> => read<T>(await loadString(key));

const read = <T>(text: string | null) => {
  try {
    return JSON.parse(text ?? 'null') as T | null;
  } catch {
    return null;
  }
};

/** A record whose fields have keys of their own, as it was stored in one piece. */
export async function loadRecord<T extends object>(keys: readonly (keyof T & string)[]) {
  const entries = await storage.multiGet(keys).catch(() => []);
  return Object.fromEntries(entries.map(([key, text]) => [key, read(text) ?? undefined])) as {
    [Key in keyof T]?: T[Key];
  };
}

/** Stores it so: a reader finds either all of it or what was there before. */
export async function saveRecord(record: object): Promise<void> {
  const entries = Object.entries(record).map(([key, value = null]): [string, string] => [
    key,
    JSON.stringify(value),
  ]);
  // What can't be stored now is overwritten by the next record.
  await storage.multiSet(entries).catch(() => undefined);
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
