export type OptIns = {
  optInVelari: boolean;
  brands: { brandId: string; brandName: string; brandOptin: boolean }[];
};

/** What a member agrees to receive: from the club, and from each brand by its theme id. */
export const newOptIns = (optInVelari = false, agreed: string[] = []): OptIns => ({
  optInVelari,
  brands: Object.entries({
    10: 'Kiro',
    60: 'Zelt Quenta',
    66: 'Dorrel Sandera',
    70: 'Pellini',
  }).map(([brandId, brandName]) => ({ brandId, brandName, brandOptin: agreed.includes(brandId) })),
});

/** By member number; whoever is missing has agreed to nothing. */
export const seedOptIns = (): Record<number, OptIns> => ({
  1001: newOptIns(true, ['10', '66']),
});
