export {
  checkAvailabilityRestaurant,
  isStartingDay,
  type RestaurantAvailability,
} from './availability';
export * from './schedule';
export { formatPhoneNumberMask } from '../text';
