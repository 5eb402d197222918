/*
 * Makes the small brand chips as SVG texts with colours of their own. Three of them wrap pills
 * that the badges use too; the other two lay lettering over a pill. Parts are painted in the order
 * written, so the ground comes first, then any stripes, then the letters.
 */
import { pelliniScript, zeltQuenta } from '../logos/lettering';
import { pill, pills } from '../logos/pills';
import { place } from '../logos/place';
import { filled } from '../logos/svgText';
import { picture } from './svg';

/** Already cut to the pill, so that the chip needs no mask. */
const dizerevStripes =
  'M14.6 5.6l-5.55-5.55q.47-.05 .95-.05h4.5l5.6 5.6h-5.5zm-5.5 0l-4.2-4.2q-.85 .5-1.58 1.16-.73 .65-1.32 1.44l1.6 1.6h5.5zm3.7 9.2h5.5l5.2 5.2h-5.5l-5.2-5.2zm-11 0l4.48 4.48q.89 .36 1.83 .54 .94 .18 1.89 .18h2.5l-5.2-5.2h-5.5zm22 0h5.5l5.2 5.2h-5.5l-5.2-5.2zm11 0l5.2 5.2h2q1.55 0 3.03-.47l-4.73-4.73h-5.5zm11 0l2.75 2.75q.75-.65 1.36-1.43 .48-.62 .86-1.32h-4.97zm-3.7-9.2h-5.5l-5.6-5.6h5.5l5.6 5.6zm8.88 0q-.08-.16-.16-.31-.12-.22-.24-.43-.13-.21-.27-.42-.13-.2-.28-.4-.14-.19-.3-.38l-.32-.38q-.17-.18-.34-.35-.17-.17-.35-.34l-.38-.32q-.19-.16-.38-.3-.2-.15-.4-.28-.21-.14-.42-.27-.21-.12-.43-.24-.21-.11-.43-.22-.23-.1-.45-.2l-.46-.18q-.23-.08-.47-.15-.23-.07-.47-.13-.24-.06-.48-.11-.24-.05-.48-.08-.25-.04-.49-.06-.24-.03-.49-.04-.24-.01-.49-.01l5.6 5.6h3.38zm-19.88 0h-5.5l-5.6-5.6h5.5l5.6 5.6z';

/**
 * The letters of one word get the same scale and offset, which keeps their spacing. The pellini
 * chip is larger, so it hands pill a size of its own.
 */
export const brandChps = {
  kiro: picture(52, 20, pills.kiro),
  pellini: picture(
    73,
    28,
    pill('#00553E', 72.8, 28),
    filled('white', place(pelliniScript, { scale: 0.145, x: 11.7, y: 5 })),
  ),
  dizerev: picture(
    52,
    20,
    pill('white'),
    filled('#E31837', dizerevStripes),
    filled('#231F20', ...zeltQuenta.map(l => place(l, { scale: 0.1, x: 8.75, y: 7.2 }))),
  ),
  dorrels: picture(52, 20, pills.dorrels),
  club: picture(52, 20, pills.club),
} as const;
