import { icon, line, picture, solid } from './svg';

const star =
  'M11.3 5.06a.85 .85 90 0 1 1.5 0l1.67 3.32a.85 .85 90 0 0 .64 .46l3.66 .57a.85 .85 90 0 1 .48 1.45l-2.64 2.63a.85 .85 90 0 0-.24 .74l.59 3.68a.85 .85 90 0 1-1.22 .9l-3.3-1.71a.85 .85 90 0 0-.78 0l-3.3 1.71a.85 .85 90 0 1-1.22-.9l.59-3.68a.85 .85 90 0 0-.24-.74l-2.64-2.63a.85 .85 90 0 1 .48-1.45l3.66-.57a.85 .85 90 0 0 .64-.46z';
const leftBranch =
  'M6.84 9.22c-2.06-.7-2.41-2.87-1.48-4.52 1.2 .43 2.05 1.54 2 2.87 .57-.76 1.52-1.01 2.44-.72-.04 1.09-.59 2.05-1.47 2.38 .31 .92 .2 1.92-.38 2.61 .66 .66 .98 1.59 .77 2.5 1.3 .36 2.21 1.72 1.57 3.46-.85 2.2-2.84 2.35-4.22 1.16 .52-1.27 1.6-2.1 2.79-1.9-.42-.47-.62-1.11-.59-1.78-.11 .15-.24 .29-.39 .43-1.69 1.51-3.5 .61-4.22-1.16 .99-.87 2.29-1.03 3.26-.24-.16-.64-.06-1.3 .24-1.88-.16 .08-.34 .13-.53 .18-2.12 .46-3.34-1.28-3.22-3.22 1.24-.25 2.45 .29 2.97 1.49 .12-.65 .5-1.19 1.01-1.54-.17-.01-.36-.05-.55-.12z';
const rightBranch =
  'M17.36 9.22c2.06-.7 2.41-2.87 1.48-4.52-1.19 .43-2.05 1.53-1.99 2.87-.58-.76-1.53-1.01-2.45-.72 .05 1.09 .59 2.04 1.47 2.38-.31 .92-.2 1.92 .37 2.61-.65 .66-.97 1.6-.76 2.5-1.31 .36-2.22 1.72-1.56 3.46 .84 2.2 2.83 2.35 4.21 1.16-.51-1.27-1.59-2.09-2.78-1.9 .41-.48 .61-1.11 .59-1.78 .11 .15 .24 .29 .38 .43 1.69 1.51 3.5 .61 4.22-1.16-.99-.87-2.29-1.03-3.26-.25 .17-.63 .06-1.29-.24-1.87 .16 .08 .34 .13 .53 .18 2.12 .46 3.34-1.28 3.22-3.22-1.23-.24-2.45 .28-2.98 1.49-.12-.65-.49-1.19-1-1.54 .17-.02 .36-.05 .55-.12z';
const wreath = leftBranch + rightBranch;
const crown =
  'M4.1 9.05a1.1 1.1 0 1 0 2.2 0 1.1 1.1 0 1 0-2.2 0zm6.8-1.85a1.2 1.2 0 1 0 2.4 0 1.2 1.2 0 1 0-2.4 0zm7 1.85a1.1 1.1 0 1 0 2.2 0 1.1 1.1 0 1 0-2.2 0zm-11.9 1.65l3 1.4 2.5-3.3h1.2l2.5 3.3 3-1.4-.9 3.6h-10.4zm1.4 4.6h9.4a.75 .75 0 0 1 0 1.5h-9.4a.75 .75 0 0 1 0-1.5z';

const disc = 'M0 12a12 12 0 1 0 24 0a12 12 0 1 0-24 0z';
const ring = line('M.875 12a11.125 11.125 0 1 0 22.25 0a11.125 11.125 0 1 0-22.25 0z', 1.75);

type Ramp = readonly (readonly [offset: number, colour: string])[];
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
    `<path d="${path}" transform="translate(0 1.4) ${place}" fill="black" stroke="black" stroke-width=".3" opacity=".36"/>`,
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

export const tierAvatars = {
  avatarTierBronze: medal(bronze, star, 'translate(1 6) scale(3.4)'),
  avatarTierSilver: medal(silver, wreath, 'translate(-3.6 4.5) scale(3.8 3.4)'),
  avatarTierGold: medal(gold, crown, 'translate(.9 7.2) scale(3.4)'),
  avatarTierBronzeFill: icon(solid(disc + star)),
  avatarTierSilverFill: icon(solid(disc + wreath)),
  avatarTierGoldFill: icon(solid(disc + crown)),
  avatarTierBronzeOutline: icon(ring, solid(star)),
  avatarTierSilverOutline: icon(ring, solid(wreath)),
  avatarTierGoldOutline: icon(ring, solid(crown)),
} as const;
