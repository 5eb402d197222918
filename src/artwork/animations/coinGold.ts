import { coin, emblemGradient } from './coin';
import { circle, fill, type Point, polygon } from './lottie';

/** The crown's points, from left to right, and the valleys between them. */
const tips: Point[] = [
  [2.6, 10],
  [15, 5],
  [31, 2.6],
  [47, 5],
  [59.4, 10],
];
const valleys: Point[] = [
  [15, 25],
  [24, 21],
  [38, 21],
  [47, 25],
];
const LEFT_FOOT: Point = [8, 42];
const RIGHT_FOOT: Point = [54, 42];

const crown = polygon(
  ...tips.flatMap((tip, i) => [tip, ...valleys.slice(i, i + 1)]),
  RIGHT_FOOT,
  LEFT_FOOT,
);

const SHADE_DROP = 3.935;

/** The side of each point that lies away from the light, down to the crown's band. */
const shadedSides = tips.map(([x, y], i) => {
  const valley = valleys[i] ?? [55.6, 34];
  return polygon(
    [x, y - SHADE_DROP],
    [valley[0], valley[1] - SHADE_DROP],
    [14 + i * 8.5, 34 - SHADE_DROP],
  );
});

const pearls = tips.map(tip => circle(5.2, tip));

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
      outlines: shadedSides,
      fill: fill('#AD9249'),
    },
    light: {
      place: [[41.601, 45.6789], 66, 80],
      outlines: pearls,
      fill: fill('#FFFFFF'),
    },
    body: {
      place: [[41.601, 45.6789], 66, 79.6],
      outlines: [crown],
      fill: emblemGradient(
        [31, 36],
        [31, 8],
        [
          [0, '#CEAB4E'],
          [0.3854, '#E8CC7A'],
          [1, '#FEF7DA'],
        ],
      ),
    },
  },
);
