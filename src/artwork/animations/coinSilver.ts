/*
 * Draws the laurel of the silver coin and passes it to `coin`. The same thirty leaves are made
 * three times, as shade, light and body, and differ only in how far their two sides bulge. Foot
 * and tip of each leaf are equal in all three, which keeps the layers aligned.
 */
import { coin, emblemGradient } from './coin';
import { fill, type Outline, type Point } from './lottie';

const CENTER: Point = [37.3, 28.8];
const LEAVES = 15;

/** Ninety outlines go to the player as text. */
const short = ([x, y]: Point): Point => [Math.round(x * 100) / 100, Math.round(y * 100) / 100];

/** A leaf from its foot to its tip; `bulges` are its two sides, 0 for the midrib. */
const leaf = (foot: Point, tip: Point, bulges: [number, number]): Outline => {
  const along: Point = [tip[0] - foot[0], tip[1] - foot[1]];
  // `share` goes along the leaf and `bulge` across it. For a leaf along [10, 0], 0.3 and 0.4 give
  // [3, 4].
  const handle = (share: number, bulge: number) =>
    short([along[0] * share - along[1] * bulge, along[1] * share + along[0] * bulge]);
  const [there, back] = bulges;
  // Two points make the closed leaf: one side runs to the tip with `there`, the other returns with
  // `back`. Shares at the tip are negative because handles are relative to their point.
  return {
    c: true,
    v: [short(foot), short(tip)],
    o: [handle(0.3, there), handle(-0.45, back)],
    i: [handle(0.3, back), handle(-0.45, there)],
  };
};

/** Two branches that rise from the foot of the coin and almost meet at its top. */
const branches = (bulges: [number, number]): Outline[] =>
  [1, -1].flatMap(side =>
    Array.from({ length: LEAVES }, (_, i) => {
      // Leaves come in twos from the same foot, one outwards and one inwards; the fifteenth is
      // left alone and ends the branch.
      const step = Math.floor(i / 2);
      const last = i === LEAVES - 1;
      const outside = i % 2 === 0 ? 1 : -1;
      // Degrees count from the bottom of the circle; `side` mirrors the branch.
      const at = (radius: number, degrees: number): Point => {
        const angle = (degrees * Math.PI) / 180;
        return [CENTER[0] + side * radius * Math.sin(angle), CENTER[1] + radius * Math.cos(angle)];
      };
      // Feet stand at 18 to 151 degrees, and the last tip at 174, just short of the top at 180.
      const turn = 18 + step * 19;
      const tip = last ? at(28.5, turn + 23) : at(28.5 + outside * 6.5, turn + 21);
      // Mirroring turns left and right of a leaf around, so the bulges change sign to keep the
      // branches symmetrical.
      return leaf(at(28.5, turn), tip, side > 0 ? bulges : [-bulges[0], -bulges[1]]);
    }),
  );

const place: [Point, number, number] = [[35.1893, 38.682], 66.19, 80.19];

/**
 * Shade fills the leaf from 0.4 to 0.1 and light from -0.1 to -0.4, so the body shows between them
 * along the midrib.
 */
export const coinSilverAnimation = coin(
  'coin-silver',
  {
    ring: {
      brightAt: 'top',
      colors: [
        [0, '#FFFFFF'],
        [0.4688, '#B4B7BB'],
        [1, '#7E8185'],
      ],
    },
    face: [
      [0, '#A3A6AB'],
      [0.6086, '#E6E8EA'],
      [1, '#B6B9BD'],
    ],
    outer: [
      [0, '#9B9EA3'],
      [0.3854, '#C3C6CA'],
      [0.7031, '#F5F6F6'],
      [1, '#D8DADD'],
    ],
    rim: [
      [0, '#8F9296'],
      [1, '#535353'],
    ],
    glow: {
      colors: [
        [0, '#00C8FF'],
        [1, '#00C8FF'],
      ],
      alphas: [
        [0, 1],
        [1, 0],
      ],
    },
  },
  {
    name: 'Laureles',
    shade: { place, outlines: branches([0.4, 0.1]), fill: fill('#535353') },
    light: { place, outlines: branches([-0.1, -0.4]), fill: fill('#FFFFFF', 80) },
    body: {
      place,
      outlines: branches([0.4, -0.4]),
      fill: emblemGradient(
        [37, 66],
        [37, -8],
        [
          [0, '#8F9296'],
          [1, '#C3C6CA'],
        ],
      ),
    },
  },
);
