export {
  checkAvailabilityRestaurant,
  coversDay,
  isStartingDay,
  type RestaurantAvailability,
} from './availability';
export {
  dayNames,
  DayType,
  formatHours,
  type ScheduleEntry,
  type ScheduleRow,
  scheduleRow,
} from './schedule';
export { formatPhoneNumberMask } from '../text';
