/*
 * Works out the ground, icon and label colours that both kinds of tile share, from the mode and
 * the palettes each tile passes in.
 */
import { Colors } from '@/theme';

export type TileMode = 'general' | 'velari' | 'brand';

interface TileLook {
  mode: TileMode;
  white?: boolean;
  disabled?: boolean;
  /** Ground of a coloured tile, its ink, and the icon on white. */
  club: { ground: string; ink: string; iconOnWhite: string };
  brand: { ground: string; iconOnWhite: string };
}

const { white: paper, 200: n200, 400: n400, 600: n600 } = Colors.general.neutral;

export function tileColors({ mode, white, disabled, club, brand }: TileLook) {
  // Comes first, so a disabled tile looks the same in every mode; only white still changes its
  // ground.
  if (disabled) return { ground: white ? paper : n200, icon: n400, label: n400 };
  const family = {
    general: { ground: n600, ink: paper, iconOnWhite: n600 },
    velari: club,
    brand: { ink: paper, ...brand },
  }[mode];
  // On white the mode shows in the icon alone and the label is always n600; on a coloured ground
  // icon and label share one ink.
  return white
    ? { ground: paper, icon: family.iconOnWhite, label: n600 }
    : { ground: family.ground, icon: family.ink, label: family.ink };
}
