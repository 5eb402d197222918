import { inTime } from './inTime';
import type { Location, Position } from './types';

export type { Location, Position } from './types';

const position = () =>
  inTime(
    new Promise<Position | undefined>(resolve => {
      navigator.geolocation.getCurrentPosition(
        ({ coords }) => resolve({ lat: coords.latitude, lon: coords.longitude }),
        () => resolve(undefined),
        { maximumAge: 60_000 },
      );
    }),
  );

export const location: Location = {
  isAllowed: async () =>
    (await navigator.permissions.query({ name: 'geolocation' })).state === 'granted',
  // A browser asks when the position is read.
  requestPermission: async () => (await position()) !== undefined,
  position,
};
