import { delay } from '@/core/dates';
import { storage } from '@/platform/storage';

// The device's storage refuses entries much larger than this.
const PIECE_LENGTH = 1_000_000;

const pieceKeys = (key: string, count: number) =>
  Array.from({ length: count }, (_, index) => key + index);

/** Null when the key is absent. */
async function pieceCount(key: string) {
  const text = await storage.getItem(key);
  return text === null ? null : Math.max(0, Number.parseInt(text, 10) || 0);
}

/**
 * Stores a large value in pieces under the key followed by 0, 1, 2 … and their number under the
 * key itself. No other key may be this one followed by digits.
 */
export async function storeAsync(key: string, value: unknown): Promise<void> {
  const text = JSON.stringify(value) as string | undefined;
  if (text === undefined) throw new TypeError(`The value for ${key} has no JSON text`);
  const keys = pieceKeys(key, Math.ceil(text.length / PIECE_LENGTH));
  for (const [index, pieceKey] of keys.entries()) {
    // Each takes its time.
    await delay(0);
    await storage.setItem(pieceKey, text.slice(index * PIECE_LENGTH, (index + 1) * PIECE_LENGTH));
  }
  await storage.setItem(key, String(keys.length));
}

export async function getAsync<T>(key: string): Promise<T | null> {
  const count = await pieceCount(key);
  if (!count) return null;
  const pieces = await Promise.all(pieceKeys(key, count).map(piece => storage.getItem(piece)));
  const text = pieces.join('');
  return text ? (JSON.parse(text) as T) : null;
}

export async function removeAsync(key: string): Promise<void> {
  const count = await pieceCount(key);
  if (count === null) return;
  for (const piece of pieceKeys(key, count)) await storage.removeItem(piece);
  await storage.removeItem(key);
}
