interface FormerClub {
  heading: string;
  /** More about the new club, for whom it changes more. */
  extra?: string;
  level: string;
}

/** What members of the former brand clubs are told, by the origin in their record. */
const formerClubs: Record<string, FormerClub> = {
  KR: {
    heading: 'Ahora Club Kiro es Velari',
    level: 'equivalente al que tenías en Club Kiro.',
  },
  DS: {
    heading: 'Ahora Rorederivez es Velari Dorrel',
    level: 'equivalente al que tenías en Dorrel´s Sandera.',
  },
  Ambas: {
    heading: 'Ahora Club Kiro y Rorederivez se unen en Velari',
    extra: 'Encuentra tus restaurantes favoritos en la misma app.',
    level: 'más alto que ya tenías.',
  },
};

export const formerClubOf = (origin?: string): FormerClub | undefined => formerClubs[origin ?? ''];
