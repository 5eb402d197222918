/**
 * Draws from the browser's cryptographic generator, which throws above 65,536 bytes.
 */
export const randomBytes = (count: number): number[] => [
  ...crypto.getRandomValues(new Uint8Array(count)),
];
