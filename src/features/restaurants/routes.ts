declare module '@/core/navigation' {
  interface RouteParams {
    RESTAURANTS: RestaurantsParams | undefined;
    RESTAURANT_DETAIL: undefined;
  }
}

interface RestaurantsParams {
  /** A link's word for a brand. */
  deepTheme?: string;
  /** "list" in a link keeps the map closed. */
  mapList?: string;
  /** The position has been asked for already. */
  validatedPermissions?: boolean;
}

export {};
