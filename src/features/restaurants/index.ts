export { GeocodingService, type GeocodingResult, geocodingResult, useGeocoding } from './geocoding';
export { getDeltaCoords } from './map/geometry';
export { useShownRegion } from './map/useShownRegion';
export { type RestaurantRecord } from './record';
export { addressOf, phoneOf } from './rules';
export { RestaurantsService } from './service';
export { restaurantsSlice, setFilters } from './slice';
export { useGeolocation } from './useGeolocation';
export { useRestaurants } from './useRestaurants';
