import type { OptInRecord } from '@/features/account';

/** One consent for each brand, by its theme id, and the club's own. */
export type Consents = Record<string, boolean>;
export const CLUB = 'club';

export const consentsOf = (record?: Partial<OptInRecord>): Consents => ({
  ...Object.fromEntries(
    (record?.brands ?? []).map(({ brandId, brandOptin }) => [brandId, !!brandOptin]),
  ),
  [CLUB]: !!record?.optInVelari,
});

/** Whoever hears from a brand hears from the club. */
export const toggled = (consents: Consents, id: string): Consents => {
  const isGiven = !consents[id];
  return { ...consents, [id]: isGiven, [CLUB]: isGiven || (id !== CLUB && !!consents[CLUB]) };
};

export const hearsFromBrands = ({ [CLUB]: _, ...brands }: Consents) =>
  Object.values(brands).some(Boolean);
