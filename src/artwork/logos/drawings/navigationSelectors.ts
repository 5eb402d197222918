/*
 * Composes the pictures for choosing a brand: four brand marks, a dial of half rings, a line of
 * lettering and a cross. Each is put together as SVG text when the module loads, and svgDrawing
 * turns that text into a component. The brand marks stand on canvases 400 units wide with their
 * outlines unscaled. Where a second argument is given, it becomes the accessibility label.
 */
import { kiro } from '../lettering';
import { dorrelMark, quentaMark } from '../marks';
import { place } from '../place';
import { svgDrawing } from '../svgDrawing';
import { filled, svgText } from '../svgText';
import { chooseYourBrand, pelliniCapitals } from './outlines';

/**
 * The empty placing leaves the outlines at scale 1 with no offset. The shading lines are in canvas
 * units and do not pass through `place`, so a change of placing needs new lines as well.
 */
export const DorrelNavSelectorSvg = svgDrawing(
  svgText(
    { width: 400, height: 114 },
    dorrelMark(
      {
        red: '#D50032',
        blue: '#3A5DAE',
        ramp: [
          [0, '#171847'],
          [0.03, '#1B2053'],
          [0.11, '#24336F'],
          [0.2, '#2C4286'],
          [0.31, '#324E98'],
          [0.43, '#3656A4'],
          [0.6, '#395BAB'],
          [1, '#3A5DAE'],
        ],
        shading: [
          [361.111, 1.221, 357.211, 120.791],
          [25.884, 6.584, 217.483, 242.31],
          [-7.956, 107.801, 61.859, -108.739],
          [74.881, -0.911, 81.046, 123.222],
          [68.383, 38.288, 112.508, 32.869],
        ],
      },
      {},
    ),
  ),
  'Dorrel Sandera',
);

export const KiroNavSelectorSvg = svgDrawing(
  svgText({ width: 400, height: 53 }, filled('white', ...kiro)),
  'Kiro',
);

/**
 * The white plate comes first because later shapes paint over earlier ones.
 */
export const QuentaNavSelectorSvg = svgDrawing(
  svgText(
    { width: 400, height: 155 },
    filled('white', 'M0 0.485H400V154.33H0Z'),
    quentaMark('#DD1936', '#1D1D1B', {}),
  ),
  'Zelt Quenta',
);

export const PelliniNavSelectorSvg = svgDrawing(
  svgText({ width: 400, height: 106 }, filled('#251F14', place(pelliniCapitals, { y: 1 }))),
  'Pellini',
);

const PALE = '#FEF8F9';

/** The upper half of a ring that rests on the bottom edge. */
const halfRing = (outer: number, inner: number) =>
  `M${102 - outer} 135A${outer} ${outer} 0 0 1 ${102 + outer} 135H${102 + inner}A${inner} ${inner} 0 0 0 ${102 - inner} 135Z`;

export const NavSelectorSvg = svgDrawing(
  svgText(
    { width: 204, height: 136 },
    filled(PALE, halfRing(93, 46)),
    filled(PALE, halfRing(34, 32.5)),
    filled(PALE, halfRing(102, 100.5)),
    filled(
      PALE,
      'M81 24.6A112.5 112.5 0 0 1 123 24.6L123.8 21L131 27.4L121.8 30L122.6 26.6A110.5 110.5 0 0 0 81.4 26.6L82.2 30L73 27.4L80.2 21Z',
    ),
  ),
);

export const SelectorTextSvg = svgDrawing(
  svgText({ width: 88, height: 88 }, filled('#251F14', chooseYourBrand)),
  'Selecciona tu marca',
);

/**
 * Two bars with round ends, both outlined clockwise. Under the default fill rule their crossing
 * therefore stays filled; reversing one of them would cut a hole in the middle.
 */
export const CloseSvg = svgDrawing(
  svgText(
    { width: 14, height: 14 },
    filled(
      PALE,
      'M1.293 2.707A1 1 0 0 1 2.707 1.293L12.707 11.293A1 1 0 0 1 11.293 12.707Z',
      'M11.293 1.293A1 1 0 0 1 12.707 2.707L2.707 12.707A1 1 0 0 1 1.293 11.293Z',
    ),
  ),
);
