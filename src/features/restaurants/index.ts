export { useGeolocation, useRestaurants } from './accessors';
export { GeocodingService } from './geocoding';
export { type RestaurantRecord, restaurantsSlice, setFilters } from './slice';
