import { usePresent } from '../clock/present';
import { checkAvailabilityRestaurant, type RestaurantAvailability } from './availability';
import type { ScheduleRow } from './schedule';

/** Whether a restaurant is open, for as long as a screen shows it. */
export function useAvailability(
  horarioSf?: ScheduleRow[],
  dayType?: string,
): RestaurantAvailability {
  usePresent(now => checkAvailabilityRestaurant(horarioSf, dayType, now).message);
  return checkAvailabilityRestaurant(horarioSf, dayType);
}
