export { useGeolocation, useRestaurants } from './accessors';
export { GeocodingService } from './geocoding';
export { checkImagesRestaurant, type RestaurantRecord } from './record';
export { restaurantsSlice, setFilters } from './slice';
