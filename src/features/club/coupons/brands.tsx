/*
 * Maps a brand name to a background colour and a drawing, for the logo tile and the small chip.
 * The table is built once on import, with the drawings ready as components.
 */
import { type ComponentType } from 'react';

import { svg } from '@/artwork/logos';
import {
  DizereVideMenuLogoSvg,
  DorrelSideMenuLogoSvg,
} from '@/artwork/logos/drawings/sideMenuLogos';
import { clubMark } from '@/artwork/logos/marks';
import { type DrawingProps, svgDrawing } from '@/artwork/logos/svgDrawing';
import { svgText } from '@/artwork/logos/svgText';
import { Colors } from '@/theme';

import { DIZEREV, DORRELS, KIRO, MULTIMARCA, PELLINI, VELARI } from './names';

interface BrandLook {
  ground: string;
  Drawing: ComponentType<DrawingProps>;
}

const { general, club, dorrels, kiro, npellini } = Colors;

/**
 * One object for two names, so a change here shows on both VELARI and MULTIMARCA coupons.
 */
const clubLook: BrandLook = {
  ground: general.neutral.black,
  Drawing: svgDrawing(
    svgText({ width: 40, height: 12 }, clubMark(club.primary.blue, { scale: 0.1, y: 0.9 })),
    'Velari',
  ),
};

/**
 * A name that is not listed yields undefined, and callers must cope with that: the chip stays
 * white and empty, and so does the tile's plate.
 */
const looks: Record<string, BrandLook> = {
  [DORRELS]: { ground: dorrels.primary.blue[1], Drawing: DorrelSideMenuLogoSvg },
  [KIRO]: { ground: kiro.primary[0], Drawing: svgDrawing(svg.kiro, 'Kiro') },
  [PELLINI]: { ground: npellini.primary.green[0], Drawing: svgDrawing(svg.npellini, 'Pellini') },
  [DIZEREV]: { ground: general.neutral.white, Drawing: DizereVideMenuLogoSvg },
  [VELARI]: clubLook,
  [MULTIMARCA]: clubLook,
};

/** A brand's mark and the plate that it stands on, by the name that coupons carry. */
export const brandLook = (brand?: string): BrandLook | undefined => looks[brand ?? ''];
