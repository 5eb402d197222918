/*
 * Compares the keys with the names in .env.example, order included, and checks that a value set by
 * the page is the one returned.
 */
import { readFileSync } from 'fs';

import { CONFIG_KEYS, config } from '.';

it('knows exactly the keys that the example file lists', () => {
  const listed = readFileSync('.env.example', 'utf8').match(/^\w+(?==)/gm);
  expect([...CONFIG_KEYS]).toEqual(listed);
});

it('lets the page override a key', () => {
  globalThis.VELARI_CONFIG = { APP_ORIGEN: 'dorrels' };
  expect(config('APP_ORIGEN')).toBe('dorrels');
  globalThis.VELARI_CONFIG = undefined;
});
