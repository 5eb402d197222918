/*
 * Makes the two club drawings that ArdellSvg shows without lazy loading: the logo in blue, and a
 * figure whose head is painted last, over the shoulders.
 */
import { clubMark } from './marks';
import { svgDrawing } from './svgDrawing';
import { filledEvenOdd, svgText } from './svgText';

export const VelariLogoV2Svg = svgDrawing(
  svgText({ width: 120, height: 31 }, clubMark('#00C8FF', { scale: 0.3, y: 0.2 })),
  'Velari',
);

export const AvatarV2Svg = svgDrawing(
  svgText(
    { width: 80, height: 80 },
    '<circle cx="40" cy="40" r="40" fill="#00C8FF"/>',
    filledEvenOdd(
      'white',
      'M29 51.5C32.2 53.5 36 54.5 40 54.5S47.8 53.5 51 51.5C60 53.5 66 60 67 68C60 73.5 50.5 76 40 76S20 73.5 13 68C14 60 20 53.5 29 51.5Z',
    ),
    '<circle cx="40" cy="33" r="17" fill="white"/>',
  ),
);
