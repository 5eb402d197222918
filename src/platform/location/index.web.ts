/*
 * Answers the same location questions from the browser's geolocation and permissions. Asking for
 * permission means reading the position, so `requestPermission` rests on `position`.
 */
import { inTime } from '../inTime';
import type { Location, Position } from './types';

export type { Location, Position } from './types';

const position = () =>
  inTime(
    new Promise<Position | undefined>(resolve => {
      // Errors resolve to undefined rather than reject. A position up to 60 seconds old will do,
      // so a read soon after the permission question needn't search again.
      navigator.geolocation.getCurrentPosition(
        ({ coords }) => resolve({ lat: coords.latitude, lon: coords.longitude }),
        () => resolve(undefined),
        { maximumAge: 60_000 },
      );
    }),
  );

const isAllowed = async () =>
  (await navigator.permissions.query({ name: 'geolocation' })).state === 'granted';

export const location: Location = {
  isAllowed,
  // A browser asks when the position is read.
  requestPermission: async () => (await position()) !== undefined || isAllowed(),
  position,
};
