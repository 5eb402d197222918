/*
 * Builds brand marks on coloured pills as SVG fragments without a root element, so whoever uses
 * them supplies the svg around them. The pill comes first in each string and the mark is painted
 * over it. The scales and offsets suit 52 × 20: the Kiro letters shrink from 400 to 35 units, and
 * x 8.5 leaves 8.5 on either side.
 */
import { kiro } from './lettering';
import { clubMark, dorrelMark } from './marks';
import { place } from './place';
import { filled } from './svgText';

/**
 * Rounding by half the height makes the ends semicircles, a radius of 10 at the default size.
 */
export const pill = (color: string, width = 52, height = 20) =>
  `<rect width="${width}" height="${height}" rx="${height / 2}" fill="${color}"/>`;

/** Brands on a pill of 52 × 20, for the chips among the icons and the badges of orders and coupons. */
export const pills = {
  club: pill('#2D3130') + clubMark('#00C8FF', { scale: 0.1, x: 6, y: 4.9 }),
  dorrels:
    pill('#171847') +
    dorrelMark(
      {
        red: '#D50032',
        blue: '#1D418A',
        ramp: [
          [0, '#171847'],
          [0.02, '#171B4B'],
          [0.12, '#192962'],
          [0.23, '#1B3474'],
          [0.37, '#1C3C80'],
          [0.56, '#1C4087'],
          [1, '#1D428A'],
        ],
        shading: [
          [40.811, 4.453, 40.421, 16.41],
          [7.288, 4.99, 26.448, 28.562],
          [3.904, 15.111, 10.886, -6.543],
          [12.188, 4.24, 12.805, 16.653],
          [11.538, 8.16, 15.951, 7.618],
        ],
      },
      { scale: 0.1, x: 4.7, y: 4.35 },
    ),
  kiro:
    pill('#DA002D') +
    filled('white', ...kiro.map(letter => place(letter, { scale: 0.0875, x: 8.5, y: 7.68 }))),
};
