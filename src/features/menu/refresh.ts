import { ThemeIds } from '@/core/brands';

import type { MenusState } from './slice';

/** Restaurants of Kiro's line XN have an id of their own, but belong to the brand. */
export const isSameBrand = (brandId?: string, themeId?: string) =>
  (brandId === ThemeIds.Kiro_XN ? ThemeIds.Kiro : brandId) === themeId;

/** Whether a brand's menu has to be asked for in place of the one held or on its way. */
export function needsMenu(
  { data, loading, request, isQrReader }: MenusState,
  { brand, brandId, updateMenu }: { brand: string; brandId?: string; updateMenu: boolean },
) {
  // Whoever read a code brings its menu.
  if (!request || !(data || loading)) return updateMenu || !isQrReader;
  if (request.brand === brand) return false;
  return updateMenu || (!!request.restaurant && !isSameBrand(request.brandId, brandId));
}
