/*
 * Runs the storage functions against two in-memory fakes, one for plain values and one for
 * credentials, and looks into their maps to see where and in what form things were kept. The maps
 * outlive each test, so what one leaves behind is there for the next unless it is cleared.
 */
import { protectedStorage, storage } from '@/platform/storage';

import {
  forgetMember,
  getAsync,
  JWT_TOKEN,
  KEY_ECOMMERCE_DATA,
  load,
  loadString,
  remove,
  removeAsync,
  save,
  saveForNow,
  saveString,
  storeAsync,
} from '.';

// Jest lifts this call above the imports, so the factory uses nothing from outside itself. Calling
// `fake` twice gives each storage its own map, which lets a credential in the wrong one show up.
jest.mock('@/platform/storage', () => {
  const fake = () => {
    const held = new Map<string, string>();
    return {
      held,
      getItem: jest.fn(async (key: string) => held.get(key) ?? null),
      setItem: jest.fn(async (key: string, value: string) => void held.set(key, value)),
      removeItem: jest.fn(async (key: string) => void held.delete(key)),
    };
  };
  return { storage: fake(), protectedStorage: fake() };
});
const { held } = storage as unknown as { held: Map<string, string> };

it('keeps values and texts, and credentials only in the protected storage', async () => {
  await save('record', { a: [1] });
  await saveString('theme', 'Kiro');
  expect(await load('record')).toEqual({ a: [1] });
  expect(await loadString('theme')).toBe('Kiro');
  // 'Kiro' is stored but isn't JSON, so `load` gives null where `loadString` gave the text.
  expect(await load('theme')).toBeNull();
  expect(await load('absent')).toBeNull();

  for (const key of [JWT_TOKEN, KEY_ECOMMERCE_DATA]) {
    await saveString(key, 'secret');
    expect(await loadString(key)).toBe('secret');
    expect(await protectedStorage.getItem(key)).toBe('secret');
    expect(held.has(key)).toBe(false);
    await remove(key);
    expect(await loadString(key)).toBeNull();
  }
});

it('saves nothing for a member who has left meanwhile', async () => {
  const keep = saveForNow();
  expect(await keep('note', 1)).toBe(true);
  await forgetMember();
  expect(await keep('note', 2)).toBe(false);
  expect(await load('note')).toBe(1);
});

it('reports a storage failure as no value or false', async () => {
  const broken = new Error('full');
  // Each rejection serves a single call, so `load`, `save` and `remove` below use up one apiece.
  jest.mocked(storage.getItem).mockRejectedValueOnce(broken);
  jest.mocked(storage.setItem).mockRejectedValueOnce(broken);
  jest.mocked(storage.removeItem).mockRejectedValueOnce(broken);
  expect(await load('record')).toBeNull();
  expect(await save('record', 1)).toBe(false);
  await expect(remove('record')).resolves.toBeUndefined();
});

it.each([
  [2_500_000, [1_000_000, 1_000_000, 500_000]],
  [1_000_000, [1_000_000]],
])('stores a text of %p characters in pieces', async (length, pieces) => {
  // JSON adds two quotation marks, so 2,499,998 letters make a text of 2,500,000 characters. One
  // of exactly 1,000,000 fills a single piece, with no empty one after it.
  const value = 'a'.repeat(length - 2);
  held.clear();
  await storeAsync('menu', value);
  expect(held.get('menu')).toBe(String(pieces.length));
  expect(pieces.map((_, index) => held.get(`menu${index}`)?.length)).toEqual(pieces);
  expect(await getAsync('menu')).toBe(value);

  // A shorter value over it
  await storeAsync('menu', [1]);
  // The number under the key is now 1, so `getAsync` reads `menu0` and doesn't join on the later
  // pieces of the longer text.
  expect(await getAsync('menu')).toEqual([1]);
  await removeAsync('menu');
  expect(await getAsync('menu')).toBeNull();
  // With no number under the key, a second removal returns at once and doesn't reject.
  await removeAsync('menu');
});
