export { GeocodingService, type GeocodingResult, geocodingResult, useGeocoding } from './geocoding';
export {
  calculateWalkingTime,
  defaultDeltas,
  defaultPosition,
  getDeltaCoords,
} from './map/geometry';
export { useMap } from './map/useMap';
export { useShownRegion } from './map/useShownRegion';
export {
  checkImagesRestaurant,
  Estado,
  type RestaurantPicture,
  type RestaurantRecord,
  type ServiceRecord,
  TipoImagen,
} from './record';
export { addressOf, phoneOf } from './rules';
export { type RestaurantFilters, type RestaurantsFound, RestaurantsService } from './service';
export {
  clearDetailAction,
  getRestaurantByIdThunk,
  restaurantsSlice,
  setFilters,
  setRestaurantsDetailFromMenu,
} from './slice';
export { useGeolocation } from './useGeolocation';
export { useRestaurants } from './useRestaurants';
