export * from './contact';
export * from './masks';
export { decodeReferences } from './references';
export * from './strings';

export const NO_CONNECTION = 'Sin conexión a internet';
/** First characters of every payment order's id. */
export const ORDER_ID_PREFIX = 'Vl22-';
