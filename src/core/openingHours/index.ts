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
export { useAvailability } from './useAvailability';
export { formatPhoneNumberMask } from '../text';
