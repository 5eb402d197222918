/*
 * Digests one text with the browser's `subtle` and without it; both ways must give the same
 * hexadecimal.
 */
import { webcrypto } from 'node:crypto';

import { sha256 } from './index.web';

it.each([
  ['secure page', webcrypto],
  ['page at an address of the local network', {}],
])('digests on a %s', async (_, crypto) => {
  // `sha256` looks `crypto` up at each call, so replacing it after the import still counts.
  Object.defineProperty(globalThis, 'crypto', { value: crypto, configurable: true });
  expect(await sha256('año')).toBe(
    'f5b8fbdc12f475287cbc62727eecdb6f145a80de49c76b84779a083816b93932',
  );
});
