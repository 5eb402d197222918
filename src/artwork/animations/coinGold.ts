/*
 * Draws the crown of the gold coin and passes it with the metal's colours to `coin`. The crown is
 * one closed outline of balls and straight corners; shades and lights are separate facets placed
 * over it by hand. Their coordinates share the crown's drawing space, so a change to its shape has
 * to be carried over to them.
 */
import { coin, emblemGradient } from './coin';
import { circle, fill, type Outline, type Point, polygon } from './lottie';

type Corner = { at: Point; in: Point; out: Point };

/**
 * Zero handles make the lines at this point straight.
 */
const corner = (x: number, y: number): Corner => ({ at: [x, y], in: [0, 0], out: [0, 0] });

/** The ball on a point of the crown, from one side of its neck over the top to the other. */
const ball = ([cx, cy]: Point, radius: number): Corner[] => {
  // Four arcs of 80 degrees cover 320 and leave 40 open at the bottom for the neck.
  const ARC = 80;
  // The usual length for a Bézier arc, 4/3 · tan(angle / 4) · radius; dividing by 720 already
  // contains the quarter. For a radius of 5 it gives about 2.43.
  const handle = (4 / 3) * Math.tan((ARC * Math.PI) / 720) * radius;
  return [-2, -1, 0, 1, 2].map((step): Corner => {
    const angle = (step * ARC * Math.PI) / 180;
    const [sin, cos] = [Math.sin(angle), Math.cos(angle)];
    const along: Point = [cos * handle, sin * handle];
    return {
      at: [cx + sin * radius, cy - cos * radius],
      in: step === -2 ? [0, 0] : [-along[0], -along[1]],
      out: step === 2 ? [0, 0] : along,
    };
  });
};

/**
 * Centres of the balls. Some facets repeat points of the necks as plain numbers: the middle ball
 * starts at about [29.3, 11.2], where one of the lights starts too.
 */
const left: Point = [5, 14];
const middle: Point = [31, 6.5];
const right: Point = [57, 14];

/**
 * Clockwise from the left ball, along the dips and down to the foot. The order is that of the
 * drawn line.
 */
const corners = [
  ...ball(left, 4.5),
  corner(20, 26),
  ...ball(middle, 5),
  corner(42, 26),
  ...ball(right, 4.5),
  corner(51, 43),
  corner(11, 43),
];
const crown: Outline = {
  c: true,
  v: corners.map(({ at }) => at),
  i: corners.map(part => part.in),
  o: corners.map(({ out }) => out),
};

/**
 * Lifts the shade's outlines by as much as its `place` lies lower than the crown's, 49.6138
 * against 45.6789, so the two cancel out.
 */
const SHADE_DROP = 3.935;
const shade = (...outline: Point[]) =>
  polygon(...outline.map(([x, y]): Point => [x, y - SHADE_DROP]));

/** The slopes that look away from the light, and the groove and the foot of the band. */
const shades = [
  shade([8.2, 17], [20, 26], [20, 29.2], [7.2, 19.2]),
  shade([32.7, 11.2], [42, 26], [42, 30.5], [31, 11.5]),
  shade([55.3, 18.3], [57, 18.5], [53.1, 34.5], [50.4, 34.5]),
  shade([8.9, 34.5], [53.1, 34.5], [52.8, 36], [9.2, 36]),
  shade([10.7, 41.5], [51.3, 41.5], [51, 43], [11, 43]),
];

/**
 * Up and to the left of the ball's centre, which sets the side that the light comes from.
 */
const shine = ([x, y]: Point) => circle(2.8, [x - 1.5, y - 1.5]);

const lights = [
  shine(left),
  shine(middle),
  shine(right),
  polygon([29.3, 11.2], [31, 11.5], [20, 30.5], [20, 26]),
  polygon([53.8, 17], [54.8, 19.2], [42, 29.2], [42, 26]),
];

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
      outlines: shades,
      fill: fill('#AD9249'),
    },
    light: {
      place: [[41.601, 45.6789], 66, 80],
      outlines: lights,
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
