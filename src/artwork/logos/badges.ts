/*
 * Makes the brand badges as components on one canvas of 52 by 20. Three wrap a ready pill; the
 * other two compose their SVG text here, with a mask or a clip that cuts the artwork to its place,
 * before svgDrawing turns it into a component.
 */
import { pelliniScript } from './lettering';
import { quentaMark, redBands, slantedBand } from './marks';
import { pill, pills } from './pills';
import { place } from './place';
import { svgDrawing } from './svgDrawing';
import { filled, svgText } from './svgText';

const SIZE = { width: 52, height: 20 };

export const ClubBadgeSvg = svgDrawing(svgText(SIZE, pills.club), 'Velari');
export const DorrelBadgeSvg = svgDrawing(svgText(SIZE, pills.dorrels), 'Dorrel Sandera');
export const KiroBadgeSvg = svgDrawing(svgText(SIZE, pills.kiro), 'Kiro');

const plate = { scale: 0.11615, x: 2.843, y: 1.27 };
/**
 * The step of 14.3 is twice the band width of 7.15, so bands and gaps are equally wide.
 */
const bands = Array.from({ length: 8 }, (_, i) => slantedBand(-30.66 + i * 14.3, 7.15, 20));

/**
 * The mask cuts the bands to the pill's outline. The white panel has to follow the bands and
 * precede the mark, which stands on it.
 */
export const QuentaBadgeSvg = svgDrawing(
  svgText(
    SIZE,
    '<defs><mask id="a" style="mask-type:alpha" maskUnits="userSpaceOnUse" x="0" y="0" width="52" height="20">',
    `${pill('white')}</mask></defs>`,
    '<g mask="url(#a)">',
    redBands('#E31837', ...bands),
    filled('white', 'M2.843 1.33H49.303V19.198H2.843Z'),
    quentaMark('#E31837', '#231F20', plate),
    '</g>',
  ),
  'Zelt Quenta',
);

export const PelliniBadgeSvg = svgDrawing(
  svgText(
    SIZE,
    '<defs><clipPath id="a"><rect x="9.415" y="4" width="33.17" height="12"/></clipPath></defs>',
    pill('#00553E'),
    '<g clip-path="url(#a)">',
    filled('white', place(pelliniScript, { scale: 0.099, x: 9.17, y: 3.86 })),
    '</g>',
  ),
  'Pellini',
);
