/*
 * Prepares the brand rows as SVG texts, not as components. Lettering is either scaled by place to
 * the size of the root, or left in its own coordinates and fitted by a viewBox, as where 400 by
 * 114 units are shown at 210 by 60.
 */
import { dorrelSandera, kiro, pelliniScript, star, zeltQuenta } from './lettering';
import { place } from './place';
import { filled, svgText } from './svgText';

const FRAME = { width: 552, height: 96 };

/** Thirteen stripes at 45 degrees over the whole frame. */
const stripes = Array.from({ length: 13 }, (_, i) => {
  // A stripe is 24 wide, the gap 25, and each moves 96 to the right on its way down. The first
  // starts at -84 and meets the lower edge from 12 to 36; the last starts at 504, and another at
  // 553 would miss the frame.
  const x = i * 49 - 84;
  return `M${x} 0H${x + 24}L${x + 120} 96H${x + 96}Z`;
});

/** The drawings of the brand rows as SVG texts, each at the size that its root declares. */
export const svg = {
  kiro: svgText(
    { width: 214, height: 28 },
    ...kiro.map(letter => filled('white', place(letter, { scale: 0.535 }))),
  ),
  dorrels: svgText(
    { width: 210, height: 60, viewBox: [400, 114] },
    filled('#3A5DAE', star.rim),
    filled('white', star.band),
    filled('#D50032', star.core),
    ...dorrelSandera.map(letter => filled('white', letter)),
  ),
  npellini: svgText(
    { width: 166, height: 60, viewBox: [340, 124] },
    filled('#ffffff', pelliniScript),
  ),
  dizerev: svgText(
    FRAME,
    '<defs><clipPath id="frame"><rect width="552" height="96" rx="2"/></clipPath></defs>',
    '<g clip-path="url(#frame)"><rect width="552" height="96" fill="white"/>',
    ...stripes.map(stripe => filled('#E31837', stripe)),
    '<rect x="174.286" y="23.0396" width="203.428" height="49.921" fill="white"/>',
    ...zeltQuenta.map(letter => filled('#231F20', place(letter, { scale: 0.5, x: 189, y: 32.75 }))),
    '</g>',
  ),
};
