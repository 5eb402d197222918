/*
 * Checks the map's arithmetic against known figures: spans in degrees, walking times and
 * distances.
 */
import { calculateWalkingTime, getDeltaCoords, kilometresBetween } from './geometry';

it('spans the same distance both ways at any latitude', () => {
  const madrid = getDeltaCoords(40.4165, -3.70256, 2000);
  expect(madrid).toMatchObject({ latitude: 40.4165, longitude: -3.70256 });
  expect(madrid.latitudeDelta).toBeCloseTo(0.017986, 6);
  expect(madrid.longitudeDelta).toBeCloseTo(0.023624, 5);
  // The cosine of latitude 0 is exactly 1, so both spans must be equal to the last digit.
  const equator = getDeltaCoords(0, 10, 2000);
  expect(equator.longitudeDelta).toBe(equator.latitudeDelta);
});

// The slower pace is 5 − 1.5 = 3.5 km/h. One kilometre takes 12 minutes at 5 and 17.1 at 3.5; half
// of it takes 6 and 8.6, rounded to 9.
it.each([
  [1, '12 - 17 m'],
  [0.5, '6 - 9 m'],
  [0, '0 - 0 m'],
])('a walk of %d km takes %s', (kilometres, time) => {
  expect(calculateWalkingTime(kilometres, 5)).toBe(time);
});

it('measures over the globe', () => {
  const madrid = { lat: 40.4165, lon: -3.70256 };
  expect(kilometresBetween(madrid, { lat: 41.3874, lon: 2.1686 })).toBeCloseTo(505, 0);
  expect(kilometresBetween(madrid, madrid)).toBe(0);
});
