import { getThemeIdByBrand } from '@/core/brands';
import type { HeldMenu } from './slice';

// Restaurants of this line belong to the Kiro brand.
const sameBrand = (themeId?: string) => (themeId === '20' ? '10' : themeId);

/** Whether the brand's menu has to be asked for in place of the one held. */
export function needsMenu(held: HeldMenu | undefined, brand: string, updateMenu: boolean) {
  const stale = held?.brand !== brand;
  const heldBrand = sameBrand(held?.unit?.marca);
  const otherRestaurant = heldBrand !== undefined && heldBrand !== getThemeIdByBrand(brand);
  return stale && (updateMenu || otherRestaurant);
}
