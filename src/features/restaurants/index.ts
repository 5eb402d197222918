export { useGeolocation, useRestaurants } from './accessors';
export { GeocodingService } from './geocoding';
export { RestaurantsService } from './service';
export {
  type RestaurantFilters,
  type RestaurantRecord,
  restaurantsSlice,
  setFilters,
} from './slice';
