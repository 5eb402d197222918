declare module '@/core/navigation' {
  interface RouteParams {
    RESTAURANTS: RestaurantsParams | undefined;
    RESTAURANT_DETAIL: RestaurantDetailParams;
  }
}

interface RestaurantsParams {
  /** A link's word for a brand. */
  deepTheme?: string;
  /** "list" in a link keeps the map closed. */
  mapList?: string;
  /** The position has been asked for already. */
  validatedPermissions?: boolean;
  /** People look for a restaurant to order from, rather than to visit. */
  takesAway?: boolean;
}

interface RestaurantDetailParams {
  /** The restaurant's `centroCostosSap`. */
  id: string;
  /** Kilometres from where a search was made. */
  distance?: number;
  /** People are about to order from it, rather than to visit it. */
  takesAway?: boolean;
  /** Where an order is being made, when that is where people come from. */
  prevroute?: 'ORDER_SCREEN' | 'SHOPPING_CART';
}

export {};
