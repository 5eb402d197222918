/*
 * Composes the wordmarks as SVG strings when the module loads; unlike the drawings, they are not
 * components. Some keep colour slots in braces, others have fixed colours. A scale follows from
 * the canvas: the stripes of `dizerev` shrink from 400 to 93 across (0.2325) and from 154.8 to 32
 * down (0.2067), while its letters scale evenly and keep their proportions.
 */
import {
  dorrelSandera,
  kiro,
  pelliniScript,
  quentaStripes,
  star,
  velari,
  velariSquare,
  zeltQuenta,
} from './lettering';
import { place } from './place';
import { filled, svgText } from './svgText';

/** Everything stands in one group: its opacity is what dims a disabled logo. */
const wordmark = (width: number, height: number, shapes: string[]) =>
  svgText({ width, height }, `<g opacity="1">${shapes.join('')}</g>`);

/**
 * 400 units at 0.185 fill the canvas width of 74, and 6.5 centres the height of about 19 in 32.
 * The square in `logo.velari` repeats this placing and has to change with it.
 */
const clubLetters = velari.map(letter => place(letter, { scale: 0.185, y: 6.5 }));

/** The wordmarks as SVG texts. Words in braces are colour slots that the reader fills in. */
export const logo = {
  kiro: wordmark(400, 120, [
    '<rect width="400" height="120" fill="transparent"/>',
    ...kiro.map(letter => filled('{primary}', place(letter, { y: 33.5 }))),
  ]),
  dorrels: wordmark(400, 114, [
    filled('{blue}', star.rim),
    filled('{red}', star.core),
    ...dorrelSandera.map(letter => filled('{blue}', letter)),
  ]),
  npellini: wordmark(340, 124, [filled('{color}', pelliniScript)]),
  dizerev: wordmark(93, 32, [
    '<rect width="93" height="32" fill="white"/>',
    ...quentaStripes.map(stripe =>
      filled('#E31837', place(stripe, { scale: 0.2325, scaleY: 0.2067 })),
    ),
    ...zeltQuenta.map(letter =>
      filled('#231F20', place(letter, { scale: 0.205, x: 10.9, y: 9.75 })),
    ),
  ]),
  velari: wordmark(74, 32, [
    ...clubLetters.map(letter => filled('{black}', letter)),
    filled('#00C8FF', place(velariSquare, { scale: 0.185, y: 6.5 })),
  ]),
  velariBig: wordmark(400, 103, [
    ...velari.map(letter => filled('#2D3130', letter)),
    filled('#00C8FF', velariSquare),
  ]),
  velariBlack: wordmark(
    400,
    103,
    [...velari, velariSquare].map(letter => filled('#2D3130', letter)),
  ),
};
