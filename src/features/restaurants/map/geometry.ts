import type { Position } from '@/platform/location';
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

const degrees = (angle: number) => (angle * 180) / Math.PI;
const radians = (angle: number) => (angle * Math.PI) / 180;

/** The region around a point that is as high and as wide as a distance in metres. */
export function getDeltaCoords(latitude: number, longitude: number, metres: number): Region {
  const angle = metres / EARTH_RADIUS;
  return {
    latitude,
    longitude,
    latitudeDelta: degrees(angle),
    longitudeDelta: degrees(angle / Math.cos(radians(latitude))),
  };
}

export function kilometresBetween(a: Position, b: Position): number {
  const half = (from: number, to: number) => Math.sin(radians(to - from) / 2) ** 2;
  const widening = Math.cos(radians(a.lat)) * Math.cos(radians(b.lat));
  const share = half(a.lat, b.lat) + widening * half(a.lon, b.lon);
  return (2 * EARTH_RADIUS * Math.asin(Math.sqrt(share))) / 1000;
}

/** How long a walk takes, from a brisk pace (in km/h) to a slower one: "12 - 17 m". */
export function calculateWalkingTime(kilometres: number, speed: number): string {
  const minutes = (pace: number) => Math.round((kilometres / pace) * 60);
  return `${minutes(speed)} - ${minutes(speed - 1.5)} m`;
}
