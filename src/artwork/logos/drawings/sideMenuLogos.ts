/*
 * Composes the brand logos at side menu size. The outlines are shared with the larger drawings and
 * shrunk by `place`, which rewrites their coordinates, so the canvas, the scale and any gradient
 * lines have to agree with one another. The last logo is built differently, from letters and rings
 * interleaved in one half-transparent group.
 */
import { kiro } from '../lettering';
import { dorrelMark, quentaMark } from '../marks';
import { place } from '../place';
import { svgDrawing } from '../svgDrawing';
import { filled, filledEvenOdd, svgText } from '../svgText';
import { navyRamp } from './navyRamp';
import { ardell, pelliniCapitals } from './outlines';

/**
 * Scale 0.23 brings 400 units to the canvas width of 92. The height of 53 becomes 12.19, and the
 * offset of 0.9 centres it in 14.
 */
export const KiroSideMenuLogoSvg = svgDrawing(
  svgText(
    { width: 92, height: 14 },
    filled('white', ...kiro.map(letter => place(letter, { scale: 0.23, y: 0.9 }))),
  ),
  'Kiro',
);

/**
 * The name and the star are placed apart here, at 0.27 and 0.265; without the last argument the
 * star would follow the name's placing. The shading is already in units of the small canvas.
 */
export const DorrelSideMenuLogoSvg = svgDrawing(
  svgText(
    { width: 108, height: 30 },
    dorrelMark(
      {
        red: '#D51432',
        blue: '#355DA3',
        ramp: navyRamp,
        shading: [
          [97.815, 0.19, 87.625, 45.953],
          [7.358, 1.707, 20.774, 51.725],
          [-1.819, 28.552, 18.692, -31.058],
          [19.825, -0.362, 27.438, 40.957],
          [18.555, 10.111, 22.474, 3.746],
        ],
      },
      { scale: 0.27, y: -0.25 },
      { scale: 0.265 },
    ),
  ),
  'Dorrel Sandera',
);

export const PelliniSideMenuLogoSvg = svgDrawing(
  svgText(
    { width: 88, height: 24 },
    filled('#251F14', place(pelliniCapitals, { scale: 0.22, y: 0.5 })),
  ),
  'Pellini',
);

export const DizereVideMenuLogoSvg = svgDrawing(
  svgText(
    { width: 84, height: 34 },
    filled('white', 'M0 0.846H84V33.153H0Z'),
    quentaMark('#DD1936', '#1D1D1B', { scale: 0.21, y: 0.745 }),
  ),
  'Zelt Quenta',
);

const DARK = '#171717';
/**
 * Split by position, since a ring is painted between the first outline and the next two. The order
 * of `ardell` therefore matters.
 */
const [a = '', r = '', d = '', ...ell] = ardell;

/**
 * The two circles run in opposite directions, so the default fill rule leaves the inner one empty.
 * A ring of 10.6 and 8.7 is a band 1.9 wide.
 */
const ring = (cx: number, cy: number, outer: number, inner: number) => {
  // Two half circles, as one arc cannot end where it starts. The relative commands are fine
  // because this path never goes through `place`.
  const circle = (r: number, sweep: 0 | 1) =>
    `M${cx - r} ${cy}a${r} ${r} 0 0 ${sweep} ${2 * r} 0a${r} ${r} 0 0 ${sweep} ${-2 * r} 0Z`;
  return filled('#F0CC06', circle(outer, 1), circle(inner, 0));
};

/**
 * The order of the content is the order of painting. Opacity sits on the group, so overlapping
 * shapes dim as one instead of showing through each other.
 */
export const ArdellLogoSvg = svgDrawing(
  svgText(
    { width: 80, height: 35 },
    '<g opacity="0.5" clip-path="url(#a)">',
    filled(DARK, a),
    ring(68.4, 11, 10.6, 8.7),
    filled(DARK, r, d),
    filledEvenOdd(DARK, ...ell),
    ring(70.6, 8.8, 7.1, 5.4),
    ring(72.4, 7, 3.9, 2.4),
    '</g>',
    '<defs><clipPath id="a"><rect width="80" height="34.627" fill="white"/></clipPath></defs>',
  ),
  'Ardell',
);
