/*
 * Checks the built animation documents as data, without playing them: that the references between
 * layers and compositions resolve, that the coins can repeat without a jump, and that points map
 * to the right frame of the gauge.
 */
import {
  coinBronzeAnimation,
  coinGoldAnimation,
  coinSilverAnimation,
  levelProgressFrame,
  progressBarAnimation,
} from '.';

interface Layer {
  nm: string;
  ind: number;
  parent?: number;
  refId?: string;
}
interface Composition {
  id: string;
  layers: Layer[];
}
interface Key {
  t: number;
  s: unknown;
}

/**
 * Walks the whole tree and gathers the key lists of animated values, which Lottie marks with `a:
 * 1`. Fixed values and plain strings or numbers yield nothing.
 */
const keyedValues = (part: unknown): Key[][] => {
  if (!part || typeof part !== 'object') return [];
  const value = part as { a?: unknown; k?: Key[] };
  return value.a === 1 && value.k ? [value.k] : Object.values(part).flatMap(keyedValues);
};

/**
 * Layers per composition. A coin's body has seven pairs, 14 layers: with a root and three emblem
 * pairs that makes 21. Bronze has a root and one nested layer instead, 16, and 7 in the nested
 * composition.
 */
const coins = [
  ['bronze', coinBronzeAnimation, [16, 7]],
  ['silver', coinSilverAnimation, [21]],
  ['gold', coinGoldAnimation, [21]],
] as const;

it.each([...coins, ['gauge', progressBarAnimation, [10, 4]] as const])(
  'the %s is whole: every layer finds its parent and its composition',
  (_, document, layerCounts) => {
    const compositions = document.assets as Composition[];
    expect(compositions.map(({ layers }) => layers.length)).toEqual(layerCounts);
    for (const layers of [document.layers as Layer[], ...compositions.map(c => c.layers)]) {
      const indexes = layers.map(({ ind }) => ind);
      expect(new Set(indexes).size).toBe(layers.length);
      for (const { parent, refId } of layers) {
        if (parent !== undefined) expect(indexes).toContain(parent);
        if (refId) expect(compositions.map(({ id }) => id)).toContain(refId);
      }
    }
  },
);

it.each(coins)('the %s coin ends in the pose that it started in', (_, document) => {
  const values = keyedValues(document.assets);
  expect(values.length).toBeGreaterThan(10);
  for (const keys of values) {
    // The key at 60.6 belongs to values that change sides while the coin is edge-on.
    expect([
      [0, 60, 120],
      [0, 60, 60.6, 120],
    ]).toContainEqual(keys.map(({ t }) => t));
    expect(keys.at(-1)?.s).toEqual(keys[0]?.s);
  }
});

describe('the level gauge', () => {
  // Silver stands at frame 60 and gold at 120. 400 of 801 points give 29.96, expected as 30; 1401
  // is 600 of the 1200 points from silver to gold, so 60 + 30 = 90.
  const bounds = { bronze: 0, silver: 801, gold: 2001 };

  it.each([
    ['no points', 0, bounds, 0],
    ['half way to silver', 400, bounds, 30],
    ['just below silver', 800, bounds, 60],
    ['silver', 801, bounds, 60],
    ['half way to gold', 1401, bounds, 90],
    ['gold', 2001, bounds, 120],
    ['far beyond gold', 9000, bounds, 120],
    ['below the first level', 5, { ...bounds, bronze: 10 }, 0],
    ['silver and gold that begin together', 801, { ...bounds, gold: 801 }, 120],
    ['levels that all begin at nothing', 0, { bronze: 0, silver: 0, gold: 0 }, 120],
    ['a silver level from the first point', 0, { bronze: 0, silver: 1, gold: 2 }, 0],
    ['no gold level', 900, { bronze: 0, silver: 801 }, 120],
    ['no silver level', 900, { bronze: 0, gold: 2001 }, 0],
    ['no levels', 900, {}, 0],
  ])('fills for %s', (_, points, levels, frame) => {
    expect(levelProgressFrame(points, levels)).toBe(frame);
  });
});
