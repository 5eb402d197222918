/*
 * Builds the level gauge from two compositions: a blue stroke that grows along a grey ring, and a
 * dot that rides at its tip. A trim uncovers the stroke while the dot turns about the ring's
 * centre; they stay together because both run evenly over the same 120 frames. Both compositions
 * use one canvas, so their coordinates agree.
 */
import {
  animation,
  circle,
  composition,
  compositionLayer,
  type Easing,
  fill,
  fixed,
  group,
  keyed,
  nullLayer,
  type Outline,
  path,
  type Point,
  polygon,
  shapeLayer,
  stroke,
} from './lottie';

const CANVAS = { w: 216, h: 187 };
const BLUE = '#00C8FF';
const EVEN: Easing = { o: { x: 0, y: 0 }, i: { x: 1, y: 1 } };

/** Three quarters of a circle, open at the bottom, clockwise from its lower left end. */
const NEAR = 28.1178;
const FAR = 163.8823;
/**
 * The radius is 96, so a handle is 96 * 0.5523 = 53.02 long. It lies at 45 degrees here, which
 * makes 53.02 / √2 = 37.49 on each axis.
 */
const HANDLE = 37.4903;
const arc: Outline = {
  c: false,
  v: [
    [NEAR, FAR],
    [NEAR, NEAR],
    [FAR, NEAR],
    [FAR, FAR],
  ],
  o: [
    [-HANDLE, -HANDLE],
    [HANDLE, -HANDLE],
    [HANDLE, HANDLE],
    [0, 0],
  ],
  i: [
    [0, 0],
    [-HANDLE, HANDLE],
    [-HANDLE, -HANDLE],
    [HANDLE, -HANDLE],
  ],
};

/** Draws nothing: it gives a stroke's layer its bounds. */
const bounds = (width: number, height: number, center: Point) =>
  group(
    {
      ty: 'rc',
      nm: 'Rectangle',
      s: fixed([width, height]),
      p: fixed(center),
      r: fixed(0),
    },
    fill('#00FF00', 0),
  );

const ring = (color: string, width: number) =>
  group(path(fixed(arc)), stroke(color, width, 'round'));
const ringBounds = bounds(212, 183.8822, [96, 81.9411]);
const ringPlace = { position: fixed<Point>([12, 11]) };

/**
 * The end stays at 0 while the start runs to 100, so the stroke shows from the lower left end as
 * far as the start has come: half of it at frame 60.
 */
const filled = {
  ty: 'tm',
  nm: 'Trim Paths',
  s: keyed([0, 0, EVEN], [120, 100]),
  e: fixed(0),
  o: fixed(0),
  m: 2,
};

const dotShape = circle(14);
/**
 * Unturned, the dot hangs 96 below the pivot. The turn from 45 to 315 degrees covers the arc's
 * 270, and frame 60 puts the dot at 180, the top.
 */
const dot = composition('progress-dot', [
  nullLayer('Progreso punto', 1, undefined, {
    anchor: [7, 105.8873],
    position: fixed([108.1737, 107.363]),
    rotation: keyed([0, 45, EVEN], [120, 315]),
  }),
  nullLayer('Inidcador progreso', 2, 1, { position: fixed([-0.2733, 194.9901]) }),
  shapeLayer(
    'Inidcador progreso - Stroke',
    3,
    2,
    [group(path(fixed(dotShape)), stroke(BLUE, 2, 'butt')), bounds(16, 16, [7, 7])],
    dotShape,
  ),
  shapeLayer('Inidcador progreso', 4, 2, [group(path(fixed(dotShape)), fill(BLUE))]),
]);

/**
 * Earlier layers lie on top: the dot covers the fill, and the white ring lies under the rest. The
 * silver mark is 2 wide, so 107 centres it on 108, the middle of the canvas.
 */
const bar = composition('progress-bar', [
  nullLayer('Progress bar', 1),
  compositionLayer('Progreso punto', 2, dot.id, CANVAS),
  nullLayer('Progreso barra celeste', 3, 1, ringPlace),
  shapeLayer('Progreso barra celeste - Stroke', 4, 3, [ring(BLUE, 10), filled, ringBounds]),
  nullLayer('Indicador plata', 5, 1, { position: fixed([107, 3]) }),
  shapeLayer('Indicador plata', 6, 5, [
    group(path(fixed(polygon([0, 0], [2, 0], [2, 15], [0, 15]))), fill('#FFFFFF')),
  ]),
  nullLayer('Track gris', 7, 1, ringPlace),
  shapeLayer('Track gris - Stroke', 8, 7, [ring('#DFDFDF', 10), ringBounds]),
  nullLayer('BG blanco', 9, 1, ringPlace),
  shapeLayer('BG blanco - Stroke', 10, 9, [
    ring('#FFFFFF', 20),
    bounds(232, 203.8822, [96, 81.9411]),
  ]),
]);

/**
 * The club's level gauge. Frame 0 is empty, 60 reaches the silver mark and 120 is full; the fill
 * grows evenly, so a share of the ring is that share of the frames.
 */
export const progressBarAnimation = animation('Progress bar', CANVAS, bar, dot);
