/*
 * Draws three tier emblems in three ways each: raised on a metal medal, cut out of a disc and set
 * inside a ring. The emblem paths are shared, so a change to one shows in three pictures. medal
 * paints rim and face, then a dark copy of the emblem 1.4 lower, a light copy 1.1 higher and the
 * coloured one last, which leaves thin edges of shadow and light. The medals keep their own
 * colours; the other six pictures take currentColor.
 */
import { icon, line, picture, solid } from './svg';

/**
 * Like the other emblems it begins with an absolute M, because it is also appended to disc, where
 * a relative start would count from the disc's own.
 */
const star =
  'M11.3 5.06a.85 .85 90 0 1 1.5 0l1.67 3.32a.85 .85 90 0 0 .64 .46l3.66 .57a.85 .85 90 0 1 .48 1.45l-2.64 2.63a.85 .85 90 0 0-.24 .74l.59 3.68a.85 .85 90 0 1-1.22 .9l-3.3-1.71a.85 .85 90 0 0-.78 0l-3.3 1.71a.85 .85 90 0 1-1.22-.9l.59-3.68a.85 .85 90 0 0-.24-.74l-2.64-2.63a.85 .85 90 0 1 .48-1.45l3.66-.57a.85 .85 90 0 0 .64-.46z';
const wreath =
  'M9.41 18.49c-1.15-1.12-3.06-.69-4.24 .96c1.78 .98 3.68 .55 4.24-.96zm.23-.5c.59-.99-.04-2.24-1.39-2.78c-.38 1.41 .25 2.66 1.39 2.78zm-2.96-1.82c-.4-1.55-2.25-2.18-4.12-1.39c1.01 1.77 2.86 2.39 4.12 1.39zm.46-.3c1.01-.55 1.13-1.94 .25-3.11c-1.05 1.01-1.16 2.41-.25 3.11zm-1.68-3.17c.43-1.55-.87-3.01-2.89-3.24c.01 2.03 1.31 3.49 2.89 3.24zm.55-.04c1.15 .03 1.94-1.13 1.76-2.58c-1.41 .36-2.2 1.52-1.76 2.58zm.09-3.62c1.13-1.14 .71-3.05-.93-4.24c-.99 1.77-.57 3.68 .93 4.24zm.5 .24c.99 .59 2.25-.03 2.79-1.38c-1.4-.38-2.66 .24-2.79 1.38zm1.35-2.31c1.33 .55 2.77-.45 3.21-2.22c-1.81-.21-3.25 .78-3.21 2.22zM14.59 18.49c.56 1.51 2.46 1.94 4.24 .96c-1.18-1.65-3.09-2.08-4.24-.96zm-.23-.5c1.14-.12 1.77-1.37 1.39-2.78c-1.35 .54-1.98 1.79-1.39 2.78zm2.96-1.82c1.26 1 3.11 .38 4.12-1.39c-1.87-.79-3.72-.16-4.12 1.39zm-.46-.3c.91-.7 .8-2.1-.25-3.11c-.88 1.17-.76 2.56 .25 3.11zm1.68-3.17c1.58 .25 2.88-1.21 2.89-3.24c-2.02 .23-3.32 1.69-2.89 3.24zm-.55-.04c.44-1.06-.35-2.22-1.76-2.58c-.18 1.45 .61 2.61 1.76 2.58zm-.09-3.62c1.5-.56 1.92-2.47 .93-4.24c-1.64 1.19-2.06 3.1-.93 4.24zm-.5 .24c-.13-1.14-1.39-1.76-2.79-1.38c.54 1.35 1.8 1.97 2.79 1.38zm-1.35-2.31c.04-1.44-1.4-2.43-3.21-2.22c.44 1.77 1.88 2.77 3.21 2.22z';
/**
 * Spans y from 6 to 16.8, so its middle is 11.4 and not 12. The larger shift of 7.2 makes up for
 * that: 7.2 + 11.4 × 3.4 = 45.96, close to the face's centre at 46.
 */
const crown =
  'M4.1 9.05a1.1 1.1 0 1 0 2.2 0 1.1 1.1 0 1 0-2.2 0zm6.8-1.85a1.2 1.2 0 1 0 2.4 0 1.2 1.2 0 1 0-2.4 0zm7 1.85a1.1 1.1 0 1 0 2.2 0 1.1 1.1 0 1 0-2.2 0zm-11.9 1.65l3 1.4 2.5-3.3h1.2l2.5 3.3 3-1.4-.9 3.6h-10.4zm1.4 4.6h9.4a.75 .75 0 0 1 0 1.5h-9.4a.75 .75 0 0 1 0-1.5z';

/**
 * Two half circles, because an arc that ends where it starts draws nothing.
 */
const disc = 'M0 12a12 12 0 1 0 24 0a12 12 0 1 0-24 0z';
/**
 * The radius of 11.125 and half the stroke, 0.875, make 12, so the ring just touches the edge of
 * the canvas.
 */
const ring = line('M.875 12a11.125 11.125 0 1 0 22.25 0a11.125 11.125 0 1 0-22.25 0z', 1.75);

/**
 * Offsets rise from 0 to 1. The rim and emblem gradients run from bottom to top, so their first
 * colour is the lowest.
 */
type Ramp = readonly (readonly [offset: number, colour: string])[];
/**
 * The name goes into the gradient ids, which must differ among the pictures. The face gradient has
 * a radius of 113, but the far edge of the face is some 75 from its centre, so the last stop is
 * approached and not reached.
 */
type Metal = { name: string; rim: Ramp; face: Ramp; emblem: Ramp };

const stops = (ramp: Ramp) =>
  ramp.map(([offset, colour]) => `<stop offset="${offset}" stop-color="${colour}"/>`).join('');

/** A medal with its emblem raised on the face. `place` brings the emblem from its 24 × 24 canvas to the middle of the face. */
const medal = ({ name, rim, face, emblem }: Metal, path: string, place: string) =>
  picture(
    84,
    87,
    `<defs><linearGradient id="${name}-rim" x1="0" y1="1" x2="0" y2="0">${stops(rim)}</linearGradient>`,
    `<radialGradient id="${name}-face" cx="25.5" cy="13" r="113" gradientUnits="userSpaceOnUse">${stops(face)}</radialGradient>`,
    `<linearGradient id="${name}-emblem" x1="0" y1="1" x2="0" y2="0">${stops(emblem)}</linearGradient></defs>`,
    `<circle cx="41.83" cy="45.83" r="40.83" fill="url(#${name}-rim)"/>`,
    `<circle cx="42" cy="46" r="38" fill="url(#${name}-face)"/>`,
    '<circle cx="42" cy="46" r="37.5" stroke="white" stroke-opacity=".3"/>',
    `<path d="${path}" transform="translate(0 1.4) ${place}" fill="black" stroke="black" stroke-width=".3" opacity=".45"/>`,
    `<path d="${path}" transform="translate(0 -1.1) ${place}" fill="white" opacity=".7"/>`,
    `<path d="${path}" transform="${place}" fill="url(#${name}-emblem)"/>`,
  );

const bronze: Metal = {
  name: 'bronze',
  rim: [
    [0, '#B56A3F'],
    [0.385, '#CD8A5A'],
    [0.703, '#FDDBA9'],
    [1, '#EDD0A5'],
  ],
  face: [
    [0, '#AC6638'],
    [0.609, '#E3AC78'],
    [1, '#C68C5B'],
  ],
  emblem: [
    [0, '#B56A3F'],
    [0.385, '#CD8A5A'],
    [1, '#FDDBA9'],
  ],
};
const silver: Metal = {
  name: 'silver',
  rim: [
    [0, '#97A3AF'],
    [0.385, '#B5BDCF'],
    [0.703, '#EBECF9'],
    [1, '#D2D4E5'],
  ],
  face: [
    [0, '#A3ACBB'],
    [0.609, '#BEC3DD'],
    [1, '#AAB5C5'],
  ],
  emblem: [
    [0, '#A9B1C2'],
    [0.501, '#B7BDD5'],
    [1, '#D1D3DF'],
  ],
};
const gold: Metal = {
  name: 'gold',
  rim: [
    [0, '#CCAD54'],
    [0.385, '#E0C573'],
    [0.703, '#FDEFC1'],
    [1, '#EFE2B4'],
  ],
  face: [
    [0, '#C9A952'],
    [0.609, '#FFEAA6'],
    [1, '#CFAE52'],
  ],
  emblem: [
    [0, '#CEAB4E'],
    [0.385, '#E8CC7A'],
    [1, '#FEF7DA'],
  ],
};

/**
 * In the Fill pictures the even-odd rule of solid makes the emblem a hole in the disc. A medal's
 * emblem is scaled first and shifted second: the middle of the star's canvas lands at 1 + 12 × 3.4
 * = 41.8 across.
 */
export const tierAvatars = {
  avatarTierBronze: medal(bronze, star, 'translate(1 6) scale(3.4)'),
  avatarTierSilver: medal(silver, wreath, 'translate(1.2 4.8) scale(3.4)'),
  avatarTierGold: medal(gold, crown, 'translate(.9 7.2) scale(3.4)'),
  avatarTierBronzeFill: icon(solid(disc + star)),
  avatarTierSilverFill: icon(solid(disc + wreath)),
  avatarTierGoldFill: icon(solid(disc + crown)),
  avatarTierBronzeOutline: icon(ring, solid(star)),
  avatarTierSilverOutline: icon(ring, solid(wreath)),
  avatarTierGoldOutline: icon(ring, solid(crown)),
} as const;
