/*
 * Checks the shift, scale and stacking order of parallaxLayout at chosen positions, once with a
 * full set of options and once with the defaults.
 */
import { parallaxLayout } from './parallaxLayout';

// The banner slider on a window 390 points wide.
const banner = parallaxLayout(
  { vertical: false, centerOffset: 55.5 },
  {
    parallaxScrollingScale: 2.3,
    parallaxAdjacentItemScale: 1.7,
    parallaxScrollingOffset: 169,
    gap: 40,
    translateSpace: -4.5,
  },
);
const plain = parallaxLayout({ vertical: true, centerOffset: 10 });

// Halfway, for example, the shift is 0.5 * (169 - 40) - 4.5 = 60 and the scale 2.3 - 0.6 * 0.5 =
// 2.
it.each([
  ['the centred banner', banner(0), -4.5, 2.3, 55.5],
  ['halfway to the next', banner(0.5), 60, 2, 27.75],
  ['the one before', banner(-1), -133.5, 1.7, 0],
  ['far away: further out, no smaller', banner(3), 382.5, 1.7, 0],
  ['no settings of its own', plain(-2), -200, 0.64, 0],
])('%s', (_where, { transform, zIndex }, shift, scale, order) => {
  const [move, size] = transform;
  // Read by value because the key differs: translateX for banner, translateY for plain.
  expect(Object.values(move!)[0]).toBeCloseTo(shift);
  expect(size).toEqual({ scale: expect.closeTo(scale) });
  expect(zIndex).toBeCloseTo(order);
});
