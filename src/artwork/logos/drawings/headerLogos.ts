/*
 * Makes the header versions of four brand logos as components. Their outlines come from shared
 * lettering and marks and are scaled to each header's size; for Kiro, Dorrel and Pellini the scale
 * is the width divided by 400, as in 124 / 400 = 0.31.
 */
import { kiro } from '../lettering';
import { dorrelMark, quentaMark, slantedBand } from '../marks';
import { place } from '../place';
import { svgDrawing } from '../svgDrawing';
import { filled, path, svgText } from '../svgText';
import { navyRamp } from './navyRamp';
import { pelliniCapitals } from './outlines';

export const KiroHeaderLogoSvg = svgDrawing(
  svgText(
    { width: 124, height: 16 },
    filled('white', ...kiro.map(letter => place(letter, { scale: 0.31, scaleY: 16 / 53 }))),
  ),
  'Kiro',
);

export const DorrelHeaderLogoSvg = svgDrawing(
  svgText(
    { width: 118, height: 32 },
    dorrelMark(
      {
        red: '#D51432',
        blue: '#355DA3',
        ramp: navyRamp,
        shading: [
          [106.268, 0.202, 95.578, 49.1],
          [7.993, 1.821, 22.078, 55.303],
          [-1.976, 30.456, 19.587, -33.372],
          [21.539, -0.386, 29.52, 43.74],
          [20.158, 10.784, 24.304, 3.928],
        ],
      },
      { scale: 0.295, y: -0.65 },
      { scale: 0.283 },
    ),
  ),
  'Dorrel Sandera',
);

/**
 * bands compares its colour with this constant to choose the outline, so red bands must be given
 * RED itself.
 */
const RED = '#D4172B';
const BAND = 12.62;

/** Bands by their places from left to right. Their outlines overlap, so that no seam shows. */
const bands = (color: string, ...places: number[]) => {
  // The shape gives up the stroke's width and moves right by half of it. Red at place 2 starts at
  // 2 * 12.62 - 38 + 0.4 = -12.36 and is 11.82 wide before its stroke.
  const outline = color === RED ? 0.8 : 0.3;
  return path(
    `fill="${color}" stroke="${color}" stroke-width="${outline}"`,
    ...places.map(at => slantedBand(at * BAND - 38 + outline / 2, BAND - outline, 32)),
  );
};

/**
 * The white panel is painted after the bands and hides their middle, and the mark goes on top of
 * it. The clip cuts off what the outer bands put beyond the frame.
 */
export const QuentaHeaderLogoSvg = svgDrawing(
  svgText(
    { width: 124, height: 32 },
    '<g clip-path="url(#a)">',
    bands(RED, 0),
    bands('white', 1),
    bands(RED, 2, 4),
    bands('white', 3),
    bands(RED, 8, 10),
    bands('white', 9, 11),
    bands(RED, 12),
    filled('white', 'M19 0.2H101.1V31.8H19Z'),
    quentaMark(RED, 'black', { scale: 0.2052, x: 19, y: 0.1 }),
    '</g>',
    '<defs><clipPath id="a"><rect width="124" height="32" fill="white"/></clipPath></defs>',
  ),
  'Zelt Quenta',
);

export const PelliniHeaderLogoSvg = svgDrawing(
  svgText({ width: 123, height: 32 }, filled('#251F14', place(pelliniCapitals, { scale: 0.3075 }))),
  'Pellini',
);
