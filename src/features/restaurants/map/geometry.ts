import type { Region } from '@/platform/map';

const EARTH_RADIUS = 6_371_000;

/** Close enough to tell streets apart. */
export const defaultDeltas = { latitudeDelta: 0.06, longitudeDelta: 0.047 };

/** The centre of Madrid. */
export const defaultPosition: Region = {
  latitude: 40.4165,
  longitude: -3.70256,
  ...defaultDeltas,
};

const degrees = (radians: number) => (radians * 180) / Math.PI;

/** The region around a point that is as high and as wide as a distance in metres. */
export function getDeltaCoords(latitude: number, longitude: number, metres: number): Region {
  const angle = metres / EARTH_RADIUS;
  return {
    latitude,
    longitude,
    latitudeDelta: degrees(angle),
    longitudeDelta: degrees(angle / Math.cos((latitude * Math.PI) / 180)),
  };
}

/** How long a walk takes, from a brisk pace (in km/h) to a slower one: "12 - 17 m". */
export function calculateWalkingTime(kilometres: number, speed: number): string {
  const minutes = (pace: number) => Math.round((kilometres / pace) * 60);
  return `${minutes(speed)} - ${minutes(speed - 1.5)} m`;
}
