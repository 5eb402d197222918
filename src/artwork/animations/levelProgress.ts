const FULL = 120;

/** The points at which each level begins; a member's record may lack one. */
export interface LevelBounds {
  bronze?: number;
  silver?: number;
  gold?: number;
}

/**
 * The frame up to which the level gauge plays: half the ring is the way to silver, the other half
 * the way to gold. A way that cannot be measured, because a bound is missing or two levels begin
 * at the same points, shows as not begun or as done.
 */
export const levelProgressFrame = (
  points: number,
  { bronze = NaN, silver = NaN, gold = NaN }: LevelBounds,
): number => {
  if (!(points >= bronze) || Number.isNaN(silver)) return 0;
  if (points < silver) return silver > 1 ? (Math.min(points / (silver - 1), 1) * FULL) / 2 : 0;
  if (!(points < gold)) return FULL;
  return ((1 + (points - silver) / (gold - silver)) * FULL) / 2;
};
