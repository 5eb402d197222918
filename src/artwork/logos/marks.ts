import { dorrelSandera, quentaStripes, star, velari, velariSquare, zeltQuenta } from './lettering';
import { place, type Placing } from './place';
import { filled, path } from './svgText';

const [v = '', ...elari] = velari;

/** The club's name in white, for dark grounds. */
export const clubMark = (accent: string, placing: Placing) =>
  filled('white', ...elari.map(letter => place(letter, placing))) +
  filled(accent, place(velariSquare, placing)) +
  filled('white', place(v, placing));

type Line = [x1: number, y1: number, x2: number, y2: number];
type Ramp = [offset: number, color: string][];

interface DorrelColors {
  red: string;
  blue: string;
  /** From the dark end to the rim's blue; the last two faces run the other way. */
  ramp: Ramp;
  /** What each face's shading runs along, in the drawing's units. */
  shading: [Line, Line, Line, Line, Line];
}

const mirrored = (ramp: Ramp): Ramp =>
  ramp.map(([offset, color]): Ramp[number] => [Number((1 - offset).toFixed(3)), color]).reverse();

const gradient = (id: string, [x1, y1, x2, y2]: Line, ramp: Ramp) =>
  `<linearGradient id="${id}" x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}" gradientUnits="userSpaceOnUse">${ramp
    .map(([offset, color]) => `<stop offset="${offset}" stop-color="${color}"/>`)
    .join('')}</linearGradient>`;

/** The star with its shaded rim and the name in white. */
export const dorrelMark = (
  { red, blue, ramp, shading }: DorrelColors,
  words: Placing,
  emblem: Placing = words,
): string => {
  const ids = ['a', 'b', 'c', 'd', 'e'];
  return [
    filled('white', ...dorrelSandera.map(letter => place(letter, words)), place(star.band, emblem)),
    filled(red, place(star.core, emblem)),
    filled(blue, place(star.rim, emblem)),
    ...star.faces.map((face, i) => filled(`url(#${ids[i]})`, place(face, emblem))),
    '<defs>',
    ...shading.map((line, i) => gradient(ids[i] ?? '', line, i < 3 ? ramp : mirrored(ramp))),
    '</defs>',
  ].join('');
};

/** Red bands outlined by a hair, so that no seam shows where two of them meet. */
export const redBands = (red: string, ...outlines: string[]) =>
  path(`fill="${red}" stroke="${red}" stroke-width="0.2"`, ...outlines);

/** The red edge and the near-black name, for a white plate of 400 × 154.8 before placing. */
export const quentaMark = (red: string, black: string, { x = 0, y = 0, scale = 1 }: Placing) => {
  const letters = { scale: scale * 0.859, x: x + 51 * scale, y: y + 51.2 * scale };
  return (
    redBands(red, ...quentaStripes.map(stripe => place(stripe, { x, y, scale }))) +
    filled(black, ...zeltQuenta.map(letter => place(letter, letters)))
  );
};

/** A band that runs down to the right at 45 degrees, from the top edge to `height`. */
export const slantedBand = (x: number, width: number, height: number) =>
  place(`M0 0H${width}L${width + height} ${height}H${height}Z`, { x });
