import {
  dorrelSandera,
  kiro,
  pelliniScript,
  star,
  velari,
  velariSquare,
  zeltQuenta,
} from '../logos/lettering';
import { place } from '../logos/place';
import { picture } from './svg';

const pill = (colour: string, width = 52, height = 20) =>
  `<rect width="${width}" height="${height}" rx="${height / 2}" fill="${colour}"/>`;

const shape = (colour: string, outlines: readonly string[], scale: number, x = 0, y = 0) =>
  `<path d="${outlines.map(outline => place(outline, { scale, x, y })).join('')}" fill="${colour}"/>`;

/** Already cut to the pill, so that the chip needs no mask. */
const dizerevStripes =
  'M14.6 5.6l-5.55-5.55q.47-.05 .95-.05h4.5l5.6 5.6h-5.5zm-5.5 0l-4.2-4.2q-.85 .5-1.58 1.16-.73 .65-1.32 1.44l1.6 1.6h5.5zm3.7 9.2h5.5l5.2 5.2h-5.5l-5.2-5.2zm-11 0l4.48 4.48q.89 .36 1.83 .54 .94 .18 1.89 .18h2.5l-5.2-5.2h-5.5zm22 0h5.5l5.2 5.2h-5.5l-5.2-5.2zm11 0l5.2 5.2h2q1.55 0 3.03-.47l-4.73-4.73h-5.5zm11 0l2.75 2.75q.75-.65 1.36-1.43 .48-.62 .86-1.32h-4.97zm-3.7-9.2h-5.5l-5.6-5.6h5.5l5.6 5.6zm8.88 0q-.08-.16-.16-.31-.12-.22-.24-.43-.13-.21-.27-.42-.13-.2-.28-.4-.14-.19-.3-.38l-.32-.38q-.17-.18-.34-.35-.17-.17-.35-.34l-.38-.32q-.19-.16-.38-.3-.2-.15-.4-.28-.21-.14-.42-.27-.21-.12-.43-.24-.21-.11-.43-.22-.23-.1-.45-.2l-.46-.18q-.23-.08-.47-.15-.23-.07-.47-.13-.24-.06-.48-.11-.24-.05-.48-.08-.25-.04-.49-.06-.24-.03-.49-.04-.24-.01-.49-.01l5.6 5.6h3.38zm-19.88 0h-5.5l-5.6-5.6h5.5l5.6 5.6z';

export const brandChps = {
  kiro: picture(52, 20, pill('#DA002D'), shape('white', kiro, 0.0875, 8.5, 7.69)),
  pellini: picture(
    73,
    28,
    pill('#00553E', 72.8, 28),
    shape('white', [pelliniScript], 0.145, 11.7, 5),
  ),
  dizerev: picture(
    52,
    20,
    pill('white'),
    `<path d="${dizerevStripes}" fill="#E31837"/>`,
    shape('#231F20', zeltQuenta, 0.1, 8.75, 7.2),
  ),
  dorrels: picture(
    52,
    20,
    pill('#171847'),
    shape('#1D418A', [star.rim], 0.1, 4.7, 4.35),
    shape('white', [star.band], 0.1, 4.7, 4.35),
    shape('#D50032', [star.core], 0.1, 4.7, 4.35),
    shape('white', dorrelSandera, 0.1, 4.7, 4.35),
  ),
  club: picture(
    52,
    20,
    pill('#2D3130'),
    shape('white', velari, 0.1, 6, 4.9),
    shape('#00C8FF', [velariSquare], 0.1, 6, 4.9),
  ),
} as const;
