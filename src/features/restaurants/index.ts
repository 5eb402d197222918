export { useGeolocation, useRestaurants } from './accessors';
export { GeocodingService } from './geocoding';
export { checkImagesRestaurant, type RestaurantRecord } from './record';
export { restaurantsSlice, setFilters } from './slice';
export {
  calculateWalkingTime,
  defaultDeltas,
  defaultPosition,
  getDeltaCoords,
  type Region,
} from './map/geometry';
