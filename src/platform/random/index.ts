import { getRandomBytes } from 'expo-crypto';

/** Numbers from 0 to 255 that nobody can guess. */
export const randomBytes = (count: number): number[] => [...getRandomBytes(count)];
