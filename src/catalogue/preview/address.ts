import { type Address } from './types';

/** A phone shows no address: it starts with the first story. */
export const address: Address = { read: () => ({}), write: () => undefined };
