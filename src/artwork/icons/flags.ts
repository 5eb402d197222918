/*
 * Draws round flags: a disc gives the ground colour, and the shapes painted over it follow its
 * edge with arcs of radius 12 where they reach it, so no mask is needed.
 */
import { icon } from './svg';

const disc = (colour: string, x = 12, radius = 12) =>
  `<circle cx="${x}" cy="12" r="${radius}" fill="${colour}"/>`;
const shape = (colour: string, d: string) => `<path d="${d}" fill="${colour}"/>`;

/**
 * The bands start where the circle is: at y = 6 its half width is √(144 - 36) = 10.39, so Spain's
 * upper band begins at 12 - 10.39 = 1.61.
 */
export const flags = {
  spain: icon(
    disc('#FABD00'),
    shape('#AD1519', 'M1.61 6a12 12 0 0 1 20.78 0zM1.61 18a12 12 0 0 0 20.78 0z'),
  ),
  catalonia: icon(
    disc('#FCDD09'),
    shape(
      '#DA121A',
      'M4.46 2.67H19.54A12 12 0 0 1 21.98 5.33H2.02A12 12 0 0 1 4.46 2.67zM0.69 8H23.31A12 12 0 0 1 23.93 10.67H0.07A12 12 0 0 1 0.69 8zM0.07 13.33H23.93A12 12 0 0 1 23.31 16H0.69A12 12 0 0 1 0.07 13.33zM2.02 18.67H21.98A12 12 0 0 1 19.54 21.33H4.46A12 12 0 0 1 2.02 18.67z',
    ),
  ),
  portugal: icon(
    disc('#FF0000'),
    shape('#006600', 'M7.8.76a12 12 0 0 0 0 22.48z'),
    disc('#FFDA44', 7.8, 4.2),
    shape('#FF0000', 'M5.45 9.5h4.7v2.8a2.35 2.35 0 0 1-4.7 0z'),
    shape('white', 'M6.7 10.8h2.2v1.6a1.1 1.1 0 0 1-2.2 0z'),
  ),
} as const;
