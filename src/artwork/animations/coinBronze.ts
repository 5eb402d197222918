/*
 * Builds the bronze coin, whose emblem is a bevelled star. Unlike the emblems made by `coin`, this
 * one is a composition of its own with fixed outlines: its first null narrows and moves the whole
 * group, so the single parts need no keys. The coin refers to it by id and lies it over the shared
 * body.
 */
import { CANVAS, coinBody, drifting, narrowing } from './coin';
import {
  animation,
  composition,
  compositionLayer,
  fill,
  fixed,
  gradientFill,
  group,
  nullLayer,
  path,
  type Point,
  polygon,
  shapeLayer,
} from './lottie';

/**
 * Taken off the shade's outlines and added back by the position of its null, so the shade stays
 * aligned with the star. Both uses must keep the same value.
 */
const SHADE_DROP = 20.7012;

/** A blunt star: for each arm, clockwise from the top, its two corners and the notch after it. */
const star = (size: number): Point[] =>
  Array.from({ length: 5 }).flatMap((_, arm) => {
    // Degrees count clockwise from the top, hence sine for x and minus cosine for y. Arm 1 has its
    // corners at 68 and 76 degrees and its notch at 108.
    const at = (radius: number, degrees: number): Point => {
      const angle = ((arm * 72 + degrees) * Math.PI) / 180;
      return [28.3 + size * radius * Math.sin(angle), 28.9 - size * radius * Math.cos(angle)];
    };
    return [at(29, -4), at(29, 4), at(14.5, 36)];
  });

/**
 * Fifteen points each, around the same centre and in the same order, so an index means the same
 * corner in both.
 */
const outer = star(1);
const inner = star(0.72);

/** The bevel between the star and its smaller self, from one corner to another. */
const facet = (from: number, to: number, drop = 0) => {
  // Both ends are included and negative numbers wrap round: -2 to 3 gives 13, 14, 0, 1, 2, 3.
  const corners = Array.from({ length: to - from + 1 }, (_, i) => (from + i + 15) % 15);
  // The remainder keeps each index within 0 to 14, so the fallback only satisfies the type
  // checker. The inner corners are taken backwards to close the band without crossing itself.
  const pick = (points: Point[], order: number[]) => order.map(i => points[i] ?? ([0, 0] as const));
  return path(
    fixed(
      polygon(
        ...[...pick(outer, corners), ...pick(inner, corners.toReversed())].map(([x, y]): Point => [
          x,
          y - drop,
        ]),
      ),
    ),
  );
};

const emblem = composition(
  'coin-bronze-inner',
  [
    nullLayer('Group 2', 1, undefined, {
      position: drifting([44.2209, 40.2209], 66.22, 80.22),
      scale: narrowing,
    }),
    nullLayer('Relieve sombra', 2, 1, { position: fixed([0, SHADE_DROP]) }),
    shapeLayer('Relieve sombra', 3, 2, [
      group(
        facet(4, 5, SHADE_DROP),
        facet(7, 9, SHADE_DROP),
        facet(11, 12, SHADE_DROP),
        fill('#975129'),
      ),
    ]),
    nullLayer('Relieve luz', 4, 1),
    shapeLayer('Relieve luz', 5, 4, [
      group(facet(-2, 3), facet(5, 6), facet(10, 11), fill('#FFFFFF', 61)),
    ]),
    nullLayer('Estrella', 6, 1),
    shapeLayer('Estrella', 7, 6, [
      group(
        path(fixed(polygon(...outer))),
        gradientFill({
          kind: 'linear',
          from: fixed([4.6383, 77.9844]),
          to: fixed([-21.5542, 13.6419]),
          colors: [
            [0, '#B56A3F'],
            [0.3854, '#CD8A5A'],
            [1, '#FDDBA9'],
          ],
        }),
      ),
    ]),
  ],
  'GROUP',
);

const NAME = 'Moneda Bronce';

/**
 * The body starts at 3, after the root and the nested emblem, and ends at 16. The emblem has to be
 * passed along as well, or the layer's reference to its id would find nothing.
 */
export const coinBronzeAnimation = animation(
  NAME,
  CANVAS,
  composition('coin-bronze', [
    nullLayer(NAME, 1),
    compositionLayer('Group 2', 2, emblem.id, CANVAS),
    ...coinBody(
      {
        ring: {
          brightAt: 'top',
          colors: [
            [0, '#FFFFFF'],
            [0.4688, '#C28252'],
            [1, '#975129'],
          ],
        },
        face: [
          [0, '#AC6638'],
          [0.6086, '#E3AC78'],
          [1, '#C68C5B'],
        ],
        outer: [
          [0, '#B56A3F'],
          [0.3854, '#CD8A5A'],
          [0.7031, '#FDDBA9'],
          [1, '#EDD0A5'],
        ],
        rim: [
          [0, '#B56A3F'],
          [1, '#82431F'],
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
      3,
      1,
    ),
  ]),
  emblem,
);
