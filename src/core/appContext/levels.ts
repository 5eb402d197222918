import type { UserLevel } from '.';

/** The levels as the club's texts and back ends name them. */
export const LEVEL_NAMES = { bronze: 'Bronce', silver: 'Plata', gold: 'Oro' } as const;

export type LevelName = (typeof LEVEL_NAMES)[UserLevel];

/** A missing or unknown level reads as the lowest. */
export const getLevel = (level?: string): LevelName =>
  (LEVEL_NAMES as Record<string, LevelName>)[level ?? ''] ?? LEVEL_NAMES.bronze;

/** The other way: from "Plata" to "silver". */
export const getLevelKey = (name?: string): UserLevel =>
  (Object.keys(LEVEL_NAMES) as UserLevel[]).find(level => LEVEL_NAMES[level] === name) ?? 'bronze';
