/*
 * Builds the parts that the level coins share and, in `coin`, a whole animation from a metal's
 * colours and an emblem. Parts come as pairs of a null, which carries the movement, and a shape
 * hanging on it, all below one root null. Their movements go through `turning`, so they share its
 * key times and stay in step. Layers refer to each other by index, so whoever combines parts must
 * hand out indexes that don't overlap.
 */
import { type AnimationDocument } from '@/platform/animation';

import {
  animation,
  circle,
  composition,
  type Easing,
  fixed,
  gradientFill,
  group,
  keyed,
  type Layer,
  nullLayer,
  type Outline,
  path,
  type Point,
  polygon,
  shapeLayer,
  type Value,
} from './lottie';

/**
 * The level coins. In two seconds a coin makes half a turn: its face narrows to nothing while the
 * edge shows, changes sides unseen, and widens again to the pose that it began with.
 */

export const CANVAS = { w: 146, h: 138 };

/**
 * Offsets run from 0 at a gradient's start to 1 at its end.
 */
type Colors = [offset: number, color: string][];

export interface Metal {
  /** Thin ring along the face's edge, from its bright end. */
  ring: { colors: Colors; brightAt: 'top' | 'bottom' };
  /**
   * From the inside outwards, as the gradient is radial.
   */
  face: Colors;
  /** From the bottom up. */
  outer: Colors;
  rim: Colors;
  /**
   * `alphas` has stops of its own, so a glow of a single colour can still fade towards its rim.
   */
  glow: { colors: Colors; alphas: [number, number][] };
}

/**
 * An easing belongs to the stretch after its key: the first half starts slowly and is at its
 * fastest when the coin is edge-on, the second slows down into the rest pose.
 */
const speedingUp: Easing = { o: { x: 0.5, y: 0 }, i: { x: 1, y: 1 } };
const settling: Easing = { o: { x: 0.5, y: 0.35 }, i: { x: 0.15, y: 1 } };

/** At rest, edge-on, and where there is one, the other side's edge-on value. */
export const turning = <T>(rest: T, edgeOn: T, swapped?: T): Value<T> =>
  swapped === undefined
    ? keyed([0, rest, speedingUp], [60, edgeOn, settling], [120, rest])
    : keyed([0, rest, speedingUp], [60, edgeOn, settling], [60.6, swapped, settling], [120, rest]);

/** A position that only moves sideways. */
export const drifting = ([x, y]: Point, edgeOn: number, swapped: number) =>
  turning<Point>([x, y], [edgeOn, y], [swapped, y]);

/**
 * The repeated zero keeps the width at nothing until frame 60.6. With only three keys the part
 * would start to widen at 60, while `drifting` is still carrying it to the other side.
 */
export const narrowing = turning<Point>([100, 100], [0, 100], [0, 100]);

/**
 * Squeezes an outline onto one vertical line. It keeps the number and order of the points, because
 * the player blends two outlines point by point. Handles are relative to their point, so their
 * sideways part becomes 0, not `x`.
 */
export const flattened = (outline: Outline, x: number): Outline => ({
  c: outline.c,
  v: outline.v.map(([, y]): Point => [x, y]),
  i: outline.i.map(([, y]): Point => [0, y]),
  o: outline.o.map(([, y]): Point => [0, y]),
});

/**
 * Diameters of the disc and the face, and the middle line of the strip that shows the coin's
 * thickness. Anchors written as 46.5 are half of DISC and have to change with it.
 */
const DISC = 93;
const FACE = 86.5492;
const EDGE = 9.0448;

/**
 * Uses up two indexes, `ind` for the null and `ind + 1` for the shape, so the next pair must start
 * at `ind + 2`.
 */
const pair = (
  name: string,
  ind: number,
  parent: number,
  transform: Parameters<typeof nullLayer>[3],
  ...shapes: object[]
): Layer[] => [
  nullLayer(name, ind, parent, transform),
  shapeLayer(name, ind + 1, ind, [group(...shapes)]),
];

/** Everything below the emblem, from the ring down to the glow. */
export const coinBody = (metal: Metal, firstIndex: number, root: number): Layer[] => {
  // Shared by the ring and the face, which therefore move as one.
  const faceNull = {
    anchor: [FACE / 2, FACE / 2] as const,
    position: drifting([72.691, 67.691], 66.6946, 79.6946),
    scale: narrowing,
  };
  // Top and bottom of the face's right side, as y grows downwards. The ring itself is what the
  // even-odd rule leaves between two circles, (86.5492 − 84.2716) / 2 or about 1.14 wide.
  const ringEnds = [fixed<Point>([FACE, 0]), fixed<Point>([FACE, FACE])] as const;
  const [bright, dark] = metal.ring.brightAt === 'top' ? ringEnds : [ringEnds[1], ringEnds[0]];
  const rimColors = { kind: 'linear' as const, colors: metal.rim };
  const disc = circle(DISC);
  // At rest the strip has no width and can't be seen. Edge-on it is 14 wide around x 73, from 66
  // to 80: the face drifts to about one side of it while the rim's disc goes to the other, and at
  // 60.6 they swap.
  const edge = (halfWidth: number) =>
    polygon(
      [EDGE - halfWidth, 0],
      [EDGE + halfWidth, 0],
      [EDGE + halfWidth, DISC],
      [EDGE - halfWidth, DISC],
    );
  // With a first index of 8 the parts begin at 8, 10 and so on to 20, and the last shape takes 21.
  const at = (part: number) => firstIndex + part * 2;

  // The player draws earlier layers over later ones, so this order is also the stacking.
  return [
    ...pair(
      'Moneda interiior',
      at(0),
      root,
      faceNull,
      path(fixed(circle(FACE))),
      path(fixed(circle(84.2716, [FACE / 2, FACE / 2]))),
      gradientFill({
        kind: 'linear',
        from: bright,
        to: dark,
        colors: metal.ring.colors,
        evenOdd: true,
      }),
    ),
    ...pair(
      'Moneda intermedio',
      at(1),
      root,
      faceNull,
      path(fixed(circle(FACE))),
      gradientFill({
        kind: 'radial',
        from: fixed([24.4843, 5.694]),
        to: fixed([86.5492, 118.4357]),
        colors: metal.face,
      }),
    ),
    ...pair(
      'Moneda afuera',
      at(2),
      root,
      {
        anchor: [46.5, 46.5],
        position: drifting([72.5, 67.5], 66.5, 79.92),
        scale: narrowing,
      },
      path(fixed(disc)),
      gradientFill({
        kind: 'linear',
        from: fixed([0, 93.382]),
        to: fixed([0, 0]),
        colors: metal.outer,
      }),
    ),
    ...pair(
      '3D circulo',
      at(3),
      root,
      { anchor: [46.5, 46.5], position: drifting([72.5, 67.5], 79.5, 66) },
      path(turning(disc, flattened(disc, 46.5), flattened(disc, 46.5))),
      gradientFill({
        ...rimColors,
        from: turning<Point>([DISC, 0], [0, 0], [0, 0]),
        to: turning<Point>([DISC, DISC], [0, DISC], [0, DISC]),
      }),
    ),
    ...pair(
      '3D cuadrado',
      at(4),
      root,
      { anchor: [EDGE, 46.5], position: fixed([73.0048, 67.5]) },
      path(turning(edge(0), edge(7), edge(7))),
      gradientFill({
        ...rimColors,
        from: turning<Point>([0, 0], [14, 0], [14, 0]),
        to: turning<Point>([0, DISC], [14, DISC], [14, DISC]),
      }),
    ),
    ...pair(
      'Sombra',
      at(5),
      root,
      {
        anchor: [39.8431, 0],
        position: fixed([73, 120.9592]),
        scale: turning<Point>([100, 15], [30, 15]),
      },
      path(fixed(circle(79.6862))),
      gradientFill({
        kind: 'radial',
        from: fixed([39.8431, 39.845]),
        to: fixed([39.8431, 79.69]),
        colors: [
          [0, '#000000'],
          [1, '#000000'],
        ],
        alphas: [
          [0, 1],
          [1, 0],
        ],
        opacity: 50,
      }),
    ),
    ...pair(
      'glow',
      at(6),
      root,
      {
        anchor: [64.4432, 64.4432],
        position: fixed([72.5, 67.5]),
        scale: turning<Point>([100, 100], [20, 100]),
      },
      path(fixed(circle(128.8864))),
      gradientFill({
        kind: 'radial',
        from: fixed([64.4432, 64.4432]),
        to: fixed([64.4432, 128.8864]),
        colors: metal.glow.colors,
        alphas: metal.glow.alphas,
      }),
    ),
  ];
};

interface Relief {
  /** The null's place: at rest, edge-on, and on the other side. */
  place: [rest: Point, edgeOn: number, swapped: number];
  /**
   * Their x counts from the null's place. They are flattened onto x 0, so edge-on the whole part
   * lies on the line that the null has moved to.
   */
  outlines: Outline[];
  fill: object;
}

/** A part that narrows by its outlines while its null moves, as silver's and gold's emblems do. */
const relief = (name: string, ind: number, root: number, part: Relief): Layer[] =>
  pair(
    name,
    ind,
    root,
    { position: drifting(...part.place) },
    ...part.outlines.map(outline =>
      path(turning(outline, flattened(outline, 0), flattened(outline, 0))),
    ),
    part.fill,
  );

/**
 * The gradient's ends collapse onto x 0 with the same keys as the outlines, so the colours stay
 * fixed to the emblem while it narrows. The heights don't change.
 */
export const emblemGradient = (from: Point, to: Point, colors: Colors) =>
  gradientFill({
    kind: 'linear',
    from: turning<Point>(from, [0, from[1]], [0, from[1]]),
    to: turning<Point>(to, [0, to[1]], [0, to[1]]),
    colors,
  });

/**
 * Indexes: the root is 1, the emblem's parts take 2 to 7 and the body 8 to 21. Shade and light
 * come before the emblem's body because they are drawn on top of it.
 */
export const coin = (
  id: string,
  metal: Metal,
  emblem: { name: string; shade: Relief; light: Relief; body: Relief },
): AnimationDocument => {
  const name = 'Moneda Animación';
  return animation(
    name,
    CANVAS,
    composition(id, [
      nullLayer(name, 1),
      ...relief('Relieve sombra', 2, 1, emblem.shade),
      ...relief('Relieve luz', 4, 1, emblem.light),
      ...relief(emblem.name, 6, 1, emblem.body),
      ...coinBody(metal, 8, 1),
    ]),
  );
};
