/*
 * Makes three club pictures as components: the logo in red, a white arrow, and an avatar with a
 * medal at its lower left. Parts are painted in the order written, so the medal lies over the
 * portrait.
 */
import { clubMark } from '../marks';
import { svgDrawing } from '../svgDrawing';
import { filledEvenOdd, path, svgText } from '../svgText';

export const VelariLogoSvg = svgDrawing(
  svgText({ width: 75, height: 20 }, clubMark('#DA002D', { scale: 0.1875, y: 0.4 })),
  'Velari',
);

export const VelariArrowSvg = svgDrawing(
  svgText(
    { width: 24, height: 24 },
    filledEvenOdd(
      'white',
      'M13.9 5.1A0.875 0.875 0 0 1 15.1 5.1L21.4 11.4A0.875 0.875 0 0 1 21.4 12.6L15.1 18.9A0.875 0.875 0 0 1 13.9 17.7L18.7 12.9H3.9A0.875 0.875 0 0 1 3.9 11.1H18.7L13.9 6.3A0.875 0.875 0 0 1 13.9 5.1Z',
    ),
  ),
);

const LINE = 'stroke="#F4F0ED" stroke-width="1.389"';
/**
 * Joins the medal's disc in one even-odd fill and so becomes a hole in it, through which the dark
 * ground shows.
 */
const medalStar =
  'M10 27.9L8.5 31.1L5.1 31.5L7.6 33.8L7 37.2L10 35.5L13 37.2L12.4 33.8L14.9 31.5L11.5 31.1Z';

/**
 * The mask works by alpha, so its own grey is never seen: the medal gets its colour from the
 * square painted through it.
 */
export const AvatarSvg = svgDrawing(
  svgText(
    { width: 45, height: 43 },
    '<circle cx="25" cy="20" r="20" fill="#2D3130"/>',
    `<circle cx="25" cy="17.168" r="4.25" ${LINE} stroke-linecap="round"/>`,
    `<circle cx="25" cy="20" r="12.75" ${LINE}/>`,
    path(`${LINE} stroke-linecap="round"`, 'M16.6 29.2C18 26 21.2 24.4 25 24.4S32 26 33.4 29.2'),
    '<rect x="2.5" y="25.5" width="15" height="15" rx="7.5" fill="#2D3130"/>',
    '<mask id="a" style="mask-type:alpha" maskUnits="userSpaceOnUse" x="0" y="23" width="20" height="20">',
    filledEvenOdd('#4D4D4D', 'M10 24.8a8.2 8.2 0 0 1 0 16.4a8.2 8.2 0 0 1 0 -16.4Z', medalStar),
    '</mask>',
    '<g mask="url(#a)"><path d="M0 23H20V43H0Z" fill="#A29F96"/></g>',
  ),
);
