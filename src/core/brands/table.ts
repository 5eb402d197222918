/** The content service's number of each brand; reads both ways. */
export enum BrandId {
  Pellini = 9,
  Dorrels = 6,
  Kiro = 8,
  Dizerev = 10,
}

/**
 * Every identifier that a back end or a feature has for a brand, under the brand's theme name.
 * The first business line is the brand's main one. `contentName` is how the content service marks
 * what belongs to the brand, character references and all.
 */
export const BRANDS = {
  Dorrels: {
    themeId: '66',
    contentId: BrandId.Dorrels,
    contentName: 'Dorrel&#039;s Sandera',
    code: 'DS',
    lines: { DORRELS: 'DS', DORRELS_DM: 'DM', DORRELS_DQ: 'DQ' },
    menuSites: { DORRELS: 'dorrelssandera', DORRELS_MAREVAL: 'cartamareval' },
  },
  Dizerev: {
    themeId: '60',
    contentId: BrandId.Dizerev,
    contentName: 'Zelt Quenta&#039;s',
    code: 'QT',
    lines: { DIZEREV: 'QT' },
    menuSites: { DIZEREV: 'zeltquentas' },
  },
  Pellini: {
    themeId: '70',
    contentId: BrandId.Pellini,
    contentName: 'Pellini',
    code: 'PL',
    lines: { PELLINI: 'PL', PELLINI_PC: 'PC', PELLINI_PQ: 'PQ' },
    menuSites: { PELLINI: 'pellini' },
  },
  Kiro: {
    themeId: '10',
    contentId: BrandId.Kiro,
    contentName: 'KIRO',
    code: 'KR',
    lines: {
      KIRO: 'KR',
      KIRO_KC: 'KC',
      KIRO_KF: 'KF',
      KIRO_KQ: 'KQ',
      KIRO_KS: 'KS',
      KIRO_XN: 'XN',
      KIRO_XK: 'XK',
    },
    menuSites: { KIRO: 'kiro' },
  },
} as const;

export type BrandName = keyof typeof BRANDS;

const { Dorrels, Dizerev, Pellini, Kiro } = BRANDS;

/** Business lines: a restaurant's `lineaDeNegocio`, the menu service's brand. */
export const BrandTypeIdEnum = {
  ...Dorrels.lines,
  ...Dizerev.lines,
  ...Pellini.lines,
  ...Kiro.lines,
} as const;

/** Main business line to theme name. */
export const BrandIdName = {
  DS: 'Dorrels',
  KR: 'Kiro',
  PL: 'Pellini',
  QT: 'Dizerev',
} as const satisfies Record<(typeof BRANDS)[BrandName]['code'], BrandName>;

/**
 * The member register's and the restaurant catalogue's brand. Restaurants of Kiro's line XN
 * have an id of their own there.
 */
export const ThemeIds = {
  Dorrels: Dorrels.themeId,
  Kiro: Kiro.themeId,
  Kiro_XN: '20',
  Pellini: Pellini.themeId,
  Dizerev: Dizerev.themeId,
} as const;

/** The word for a brand in the host name of its online menu. */
export const EBrandNameUrlId = {
  ...Dorrels.menuSites,
  ...Dizerev.menuSites,
  ...Pellini.menuSites,
  ...Kiro.menuSites,
} as const;
