import { clubMark } from './clubDrawings';
import { kiro, pelliniScript } from './lettering';
import { dorrelMark, quentaMark, slantedBand } from './marks';
import { place } from './place';
import { svgDrawing } from './svgDrawing';
import { filled, svgText } from './svgText';

const SIZE = { width: 52, height: 20 };
const pill = (fill: string) => `<rect width="52" height="20" rx="10" fill="${fill}"/>`;

export const ClubBadgeSvg = svgDrawing(
  svgText(SIZE, pill('#2D3130'), clubMark('#00C8FF', { scale: 0.1, x: 6, y: 4.9 })),
  'Velari',
);

export const DorrelBadgeSvg = svgDrawing(
  svgText(
    SIZE,
    pill('#171847'),
    dorrelMark(
      {
        red: '#D50032',
        blue: '#1D418A',
        ramp: [
          [0, '#171847'],
          [0.02, '#171B4B'],
          [0.12, '#192962'],
          [0.23, '#1B3474'],
          [0.37, '#1C3C80'],
          [0.56, '#1C4087'],
          [1, '#1D428A'],
        ],
        shading: [
          [40.811, 4.453, 40.421, 16.41],
          [7.288, 4.99, 26.448, 28.562],
          [3.904, 15.111, 10.886, -6.543],
          [12.188, 4.24, 12.805, 16.653],
          [11.538, 8.16, 15.951, 7.618],
        ],
      },
      { scale: 0.1, x: 4.7, y: 4.35 },
    ),
  ),
  'Dorrel Sandera',
);

const plate = { scale: 0.11615, x: 2.843, y: 1.27 };
const bands = Array.from({ length: 8 }, (_, i) => slantedBand(-30.73 + i * 14.3, 7.15, 20));

export const QuentaBadgeSvg = svgDrawing(
  svgText(
    SIZE,
    '<defs><mask id="a" style="mask-type:alpha" maskUnits="userSpaceOnUse" x="0" y="0" width="52" height="20">',
    `${pill('white')}</mask></defs>`,
    '<g mask="url(#a)">',
    filled('#E31837', ...bands),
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

export const KiroBadgeSvg = svgDrawing(
  svgText(
    SIZE,
    pill('#DA002D'),
    filled('white', ...kiro.map(letter => place(letter, { scale: 0.0875, x: 8.5, y: 7.68 }))),
  ),
  'Kiro',
);
