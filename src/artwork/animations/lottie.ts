/*
 * Builds Lottie documents from small makers of plain objects. fixed and keyed wrap a number, point
 * or outline as a value; the shape makers put such values into items, items go into groups, groups
 * into layers and layers into compositions. animation then lists the compositions as assets and
 * adds one layer that shows the first. Layers find their parent by ind, and composition layers
 * find their content by id, so the caller has to keep those numbers and ids in step.
 */
import { type AnimationDocument } from '@/platform/animation';

/** The parts of the Lottie format that our animations are made of. */

export type Point = readonly [x: number, y: number];

/** Vertices with their handles, which are relative to them. */
export interface Outline {
  c: boolean;
  v: Point[];
  /**
   * The handle on the side where the path arrives at a vertex; o is the one where it leaves. Both
   * lists run in step with v.
   */
  i: Point[];
  o: Point[];
}

interface Handle {
  x: number;
  y: number;
}
/**
 * The curve between two keys: x is the share of the time and y the share of the change, with o
 * leaving this key and i reaching the next.
 */
export interface Easing {
  o: Handle;
  i: Handle;
}
interface Key<T> extends Partial<Easing> {
  t: number;
  /** A point is its own list; outlines and single numbers stand in one. */
  s: T | [T];
}
export type Value<T> = { a: 0; k: T } | { a: 1; k: Key<T>[] };

export const fixed = <T>(value: T): Value<T> => ({ a: 0, k: value });

/** Each row is a moment, its value and the way from there to the next one. */
export const keyed = <T>(...rows: [frame: number, value: T, easing?: Easing][]): Value<T> => ({
  a: 1,
  k: rows.map(([t, value, easing]) => ({
    t,
    s: Array.isArray(value) ? value : [value],
    ...easing,
  })),
});

/**
 * Handles of zero length keep the edges straight. Both sides hold the same list, so changing one
 * in place would change the other.
 */
export const polygon = (...v: Point[]): Outline => {
  const straight = v.map((): Point => [0, 0]);
  return { c: true, v, i: straight, o: straight };
};

/** A circle that touches the axes, or stands round the given centre. */
export const circle = (diameter: number, center: Point = [diameter / 2, diameter / 2]): Outline => {
  const [x, y] = center;
  const r = diameter / 2;
  // With handles of 0.5523 of the radius a cubic curve comes very close to a quarter circle. A
  // diameter of 14 gives r = 7 and h of about 3.87.
  const h = r * 0.5523;
  return {
    c: true,
    v: [
      [x + r, y],
      [x, y + r],
      [x - r, y],
      [x, y - r],
    ],
    i: [
      [0, -h],
      [h, 0],
      [0, h],
      [-h, 0],
    ],
    o: [
      [0, h],
      [-h, 0],
      [0, -h],
      [h, 0],
    ],
  };
};

/**
 * Takes a # and six hex digits and gives shares of 1: #00C8FF becomes 0, 0.784 and 1. The short
 * form of three digits would end in NaN.
 */
const rgb = (hex: string) => [1, 3, 5].map(at => parseInt(hex.slice(at, at + 2), 16) / 255);

type Item = object;

export const path = (outline: Value<Outline>): Item => ({ ty: 'sh', nm: 'Path', ks: outline });

export const fill = (color: string, opacity = 100): Item => ({
  ty: 'fl',
  nm: 'Fill',
  c: fixed([...rgb(color), 1]),
  o: fixed(opacity),
  r: 1,
});

export const stroke = (color: string, width: number, cap: 'butt' | 'round'): Item => ({
  ty: 'st',
  nm: 'Stroke',
  c: fixed([...rgb(color), 1]),
  o: fixed(100),
  w: fixed(width),
  lc: cap === 'butt' ? 1 : 2,
  lj: 1,
  ml: 4,
});

interface Gradient {
  kind: 'linear' | 'radial';
  from: Value<Point>;
  to: Value<Point>;
  colors: [offset: number, color: string][];
  /**
   * These pairs follow the colours in one flat list. The count p covers the colours alone, which
   * tells a player where the pairs begin.
   */
  alphas?: [offset: number, alpha: number][];
  opacity?: number;
  evenOdd?: boolean;
}

export const gradientFill = (gradient: Gradient): Item => ({
  ty: 'gf',
  nm: 'Fill',
  o: fixed(gradient.opacity ?? 100),
  r: gradient.evenOdd ? 2 : 1,
  t: gradient.kind === 'linear' ? 1 : 2,
  s: gradient.from,
  e: gradient.to,
  g: {
    p: gradient.colors.length,
    k: fixed([
      ...gradient.colors.flatMap(([offset, color]) => [offset, ...rgb(color)]),
      ...(gradient.alphas ?? []).flat(),
    ]),
  },
  ...(gradient.kind === 'radial' && { h: fixed(0), a: fixed(0) }),
});

export const group = (...items: Item[]): Item => ({
  ty: 'gr',
  nm: 'Group',
  it: [
    ...items,
    {
      ty: 'tr',
      p: fixed([0, 0]),
      a: fixed([0, 0]),
      s: fixed([100, 100]),
      r: fixed(0),
      o: fixed(100),
      sk: fixed(0),
      sa: fixed(0),
    },
  ],
});

interface Transform {
  anchor?: Point;
  position?: Value<Point>;
  /** In percent. */
  scale?: Value<Point>;
  rotation?: Value<number>;
}

/**
 * Two seconds at RATE. levelProgressFrame answers on the same scale of 0 to 120, so the two must
 * change together.
 */
const FRAMES = { ip: 0, op: 120 };
const RATE = 60;

export interface Layer {
  nm: string;
  /**
   * Unique within its composition, because parent refers to it.
   */
  ind: number;
  [field: string]: unknown;
}

const layer = (
  ty: number,
  nm: string,
  ind: number,
  parent?: number,
  transform: Transform = {},
) => ({
  ty,
  nm,
  ind,
  ...(parent !== undefined && { parent }),
  ddd: 0,
  sr: 1,
  st: 0,
  bm: 0,
  hd: false,
  ...FRAMES,
  ks: {
    a: fixed(transform.anchor ?? [0, 0]),
    p: transform.position ?? fixed([0, 0]),
    s: transform.scale ?? fixed([100, 100]),
    r: transform.rotation ?? fixed(0),
    o: fixed(100),
    sk: fixed(0),
    sa: fixed(0),
  },
});

export const nullLayer = (
  name: string,
  ind: number,
  parent?: number,
  transform?: Transform,
): Layer => layer(3, `${name} - Null`, ind, parent, transform);

/**
 * Takes no transform of its own: the layer gets its place from its parent, which is why the parent
 * is required here.
 */
export const shapeLayer = (
  name: string,
  ind: number,
  parent: number,
  shapes: Item[],
  mask?: Outline,
): Layer => ({
  ...layer(4, name, ind, parent),
  shapes,
  ...(mask && {
    hasMask: true,
    masksProperties: [
      { nm: 'Mask', mode: 'a', inv: false, pt: fixed(mask), o: fixed(100), x: fixed(0) },
    ],
  }),
});

interface Composition {
  id: string;
  nm: string;
  fr: number;
  layers: Layer[];
}

/** Its name tells what it holds. */
export const composition = (
  id: string,
  layers: Layer[],
  kind: 'FRAME' | 'GROUP' = 'FRAME',
): Composition => ({
  id,
  nm: `[${kind}] ${layers.map(({ nm }) => nm).join(' / ')}`,
  fr: RATE,
  layers,
});

interface Canvas {
  w: number;
  h: number;
}

export const compositionLayer = (
  nm: string,
  ind: number,
  refId: string,
  canvas: Canvas,
): Layer => ({
  ...layer(0, nm, ind),
  refId,
  ...canvas,
});

/** The first composition is the one that the document shows. */
export const animation = (
  nm: string,
  canvas: Canvas,
  shown: Composition,
  ...nested: Composition[]
): AnimationDocument => ({
  v: '5.9.6',
  nm,
  fr: RATE,
  ...FRAMES,
  ...canvas,
  assets: [shown, ...nested],
  layers: [compositionLayer(nm, 1, shown.id, canvas)],
  ...{ ddd: 0, markers: [] },
});
