import { FlowType } from '@/core/ordering/flowType';
import type { RestaurantRecord } from '@/features/restaurants';

import type { StoreMenu } from './service';
import type { DeliveryAddress } from './shortAddress';

/** A restaurant as people order from it: in which service, and where to. */
export interface Shop {
  flowType: FlowType;
  /** The restaurant's `centroCostosSap`. */
  restaurantId?: string;
  restaurantGU?: RestaurantRecord;
  /** Where a delivery goes. */
  address?: DeliveryAddress;
  menu?: StoreMenu;
}

/** The same as a screen shows it. */
export interface ShownShop extends Shop {
  /** The restaurant, or its menu, is on its way. */
  isLoading?: boolean;
  /** The last menu didn't come. */
  error?: boolean;
  /** The category that the menu is narrowed down to. */
  selectedCategoryId?: string;
}

/** Whether both sell the same dishes. */
export const isSameStore = (one: Shop, other: Shop) =>
  one.flowType === other.flowType && one.restaurantId === other.restaurantId;

/** Opens the finder for people who order. */
export const TAKE_AWAY_SEARCH = { validatedPermissions: true, takesAway: true };

/** Leads to another restaurant, or address, in the same service. */
export const searchFor = (flowType: FlowType) =>
  flowType === FlowType.DELIVERY
    ? ({ name: 'NEW_ADDRESS' } as const)
    : ({ name: 'RESTAURANTS', params: TAKE_AWAY_SEARCH } as const);
