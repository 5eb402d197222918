/*
 * Builds the word mark as SVG text once, when the module loads: each letter's path is scaled down
 * and filled.
 */
import { velari, velariSquare } from '@/artwork/logos/lettering';
import { place } from '@/artwork/logos/place';

/**
 * The scale is 70 / 400 = 0.175, so a path 400 units wide fills the drawing.
 */
const WIDTH = 70;
const HEIGHT = 18;
const letter = (path: string, fill: string) =>
  `<path d="${place(path, { scale: WIDTH / 400 })}" fill="${fill}"/>`;

export const svg = {
  /** The club's word mark. */
  velari: `<svg width="${WIDTH}" height="${HEIGHT}" viewBox="0 0 ${WIDTH} ${HEIGHT}" xmlns="http://www.w3.org/2000/svg">${[
    ...velari.map(path => letter(path, '#2D3130')),
    letter(velariSquare, '#00C8FF'),
  ].join('')}</svg>`,
};
