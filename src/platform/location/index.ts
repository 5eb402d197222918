/*
 * Answers permission and position questions through `expo-location`, reducing its results to a
 * boolean or a latitude and longitude.
 */
import * as ExpoLocation from 'expo-location';

import { inTime } from '../inTime';
import type { Location } from './types';

export type { Location, Position } from './types';

export const location: Location = {
  isAllowed: async () => (await ExpoLocation.getForegroundPermissionsAsync()).granted,
  requestPermission: async () => (await ExpoLocation.requestForegroundPermissionsAsync()).granted,
  position: async () => {
    try {
      // No answer within 15 seconds gives undefined, which `&&` passes on; a rejected search ends
      // the same way in the `catch`.
      const found = await inTime(ExpoLocation.getCurrentPositionAsync());
      return found && { lat: found.coords.latitude, lon: found.coords.longitude };
    } catch {
      return undefined;
    }
  },
};
