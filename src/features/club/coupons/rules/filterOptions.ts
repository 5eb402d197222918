/*
 * Options of the brand and leisure filters. Labels must match the coupons' own spelling to the
 * letter, since filterList compares labels here and not ids.
 */
import { ALL_OCIO, ALL_PROMOS, DIZEREV, DORRELS, KIRO, PELLINI } from '../names';

export const TODAS = 'Todas';

export const BRAND_OPTIONS = [
  { id: ALL_PROMOS, label: TODAS },
  { id: 10, label: DORRELS },
  { id: 11, label: KIRO },
  { id: 12, label: DIZEREV },
  { id: 13, label: PELLINI },
];

export const LEISURE_OPTIONS = [
  { id: ALL_OCIO, label: TODAS },
  { id: 61, label: 'Juegos y aventuras' },
  { id: 62, label: 'Viajes' },
  { id: 63, label: 'Cine y teatro' },
  { id: 64, label: 'Parques de ocio' },
  { id: 65, label: 'Música y podcast' },
];
