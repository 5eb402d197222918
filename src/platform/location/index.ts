import * as ExpoLocation from 'expo-location';

import type { Location } from './types';

export type { Location, Position } from './types';

export const location: Location = {
  isAllowed: async () => (await ExpoLocation.getForegroundPermissionsAsync()).granted,
  requestPermission: async () => (await ExpoLocation.requestForegroundPermissionsAsync()).granted,
  position: async () => {
    try {
      const { coords } = await ExpoLocation.getCurrentPositionAsync();
      return { lat: coords.latitude, lon: coords.longitude };
    } catch {
      return undefined;
    }
  },
};
