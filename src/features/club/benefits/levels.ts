import { type UserLevel } from '@/core/appContext';
import { formatPoints } from '@/core/money';

export const levels = ['bronze', 'silver', 'gold'] as const;

export type LevelState = 'unlocked' | 'passed' | 'locked';

export const positionOf = (level?: UserLevel) => Math.max(0, levels.indexOf(level ?? 'bronze'));

/** How the member, if there is one, stands to a level. */
export function levelState(level: UserLevel, member?: UserLevel): LevelState {
  const distance = member ? positionOf(level) - positionOf(member) : 0;
  return distance === 0 ? 'unlocked' : distance < 0 ? 'passed' : 'locked';
}

/** The points of each level, from the lowest points of all of them in ascending order. */
export const levelRanges = ([bronze, silver, gold]: readonly number[]): Record<
  UserLevel,
  { from: number; to?: number }
> => ({
  bronze: { from: bronze || 0, to: (silver ?? 0) - 1 > 0 ? silver! - 1 : 800 },
  silver: { from: silver || 801, to: (gold ?? 0) - 1 > 0 ? gold! - 1 : 2000 },
  gold: { from: gold || 2001 },
});

export const rangeText = ({ from, to }: { from: number; to?: number }) =>
  to ? `${formatPoints(from)} a ${formatPoints(to)} puntos` : `${formatPoints(from)} puntos y más`;
