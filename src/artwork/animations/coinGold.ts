import { coin, emblemGradient } from './coin';
import { fill, type Outline, type Point, polygon } from './lottie';

/** The crown's points, from left to right: each tip, and the valley after it. */
const tips: Point[] = [
  [0, 9],
  [14.5, 3.5],
  [31, 0],
  [47.5, 3.5],
  [62, 9],
];
const valleys: Point[] = [
  [12.5, 22],
  [22.5, 19.5],
  [39.5, 19.5],
  [49.5, 22],
];
const LEFT_FOOT: Point = [9, 42];
const RIGHT_FOOT: Point = [53, 42];

const crown = polygon(
  ...tips.flatMap((tip, i) => [tip, ...valleys.slice(i, i + 1)]),
  RIGHT_FOOT,
  LEFT_FOOT,
);

const BAND = 33;
const SHADE_DROP = 3.935;

/** One side of each point, from its tip down to the crown's band. */
const facets = (side: 'left' | 'right', drop = 0): Outline[] =>
  tips.map(([x, y], i) => {
    const foot = 13 + i * 9;
    const valley = side === 'left' ? valleys[i - 1] : valleys[i];
    const outside: Point = valley ?? (side === 'left' ? [6.5, BAND] : [55.5, BAND]);
    return polygon([x, y - drop], [outside[0], outside[1] - drop], [foot, BAND - drop]);
  });

export const coinGoldAnimation = coin(
  'coin-gold',
  {
    ring: {
      brightAt: 'bottom',
      colors: [
        [0, '#DBBF6E'],
        [0.4219, '#C7A136'],
        [0.75, '#FFFEF9'],
      ],
    },
    face: [
      [0, '#C9A952'],
      [0.6086, '#FFEAA6'],
      [1, '#CFAE52'],
    ],
    outer: [
      [0, '#CCAD54'],
      [0.3854, '#E0C573'],
      [0.7031, '#FDEFC1'],
      [1, '#EFE2B4'],
    ],
    rim: [
      [0, '#AD9249'],
      [1, '#6B5A2A'],
    ],
    glow: {
      colors: [
        [0.3125, '#00C8FF'],
        [1, '#00C8FF'],
      ],
      alphas: [
        [0.3125, 1],
        [1, 0],
      ],
    },
  },
  {
    name: 'Corona',
    shade: {
      place: [[41.601, 49.6138], 65.6, 80],
      outlines: facets('right', SHADE_DROP),
      fill: fill('#AD9249'),
    },
    light: {
      place: [[41.601, 45.6789], 66, 80],
      outlines: facets('left'),
      fill: fill('#FFFFFF'),
    },
    body: {
      place: [[41.601, 45.6789], 66, 79.6],
      outlines: [crown],
      fill: emblemGradient(
        [31, 42],
        [31, 0],
        [
          [0, '#CEAB4E'],
          [0.3854, '#E8CC7A'],
          [1, '#FEF7DA'],
        ],
      ),
    },
  },
);
