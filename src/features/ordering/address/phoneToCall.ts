import type { RestaurantRecord } from '@/features/restaurants';

const isPhone = (text = '') => /^\s*[+-]?\d/.test(text);

/** The restaurant's phone; older records keep it under another name, and some hold a remark instead. */
export const phoneToCall = ({ telefono, Telefono }: RestaurantRecord) =>
  [telefono, Telefono].find(isPhone)?.trim();
