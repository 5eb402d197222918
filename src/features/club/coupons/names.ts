import type { BrandName } from '@/core/brands';

export const PARTNERS = 'Acuerdo comercial';
export const OCIO_CATEGORY = 'Acuerdo con Partner';

export const MULTIMARCA = 'multimarca';
export const VELARI = 'Velari';
export const DORRELS = "Dorrel's Sandera";
export const KIRO = 'KIRO';
export const PELLINI = 'PELLINI';
export const DIZEREV = "Quenta's";

/** How coupons spell each brand. */
const couponBrands: Record<BrandName, string> = {
  Dorrels: DORRELS,
  Kiro: KIRO,
  Pellini: PELLINI,
  Dizerev: DIZEREV,
};
export const VALID_BRANDS = Object.values(couponBrands);

/** A theme's brand as coupons spell it; empty for a theme that is no brand's. */
export const getBrandName = (themeName: string): string =>
  (couponBrands as Record<string, string>)[themeName] ?? '';

export const TAB_PROMOS = 'promos';
export const TAB_OCIO = 'ocio';
export const TAB_CANJEADAS = 'canjeadas';

/** Ids of the options "Todas". */
export const ALL_PROMOS = 1;
export const ALL_OCIO = 100;

export const PROMOS_SLUGS = ['marca'] as const;
export const OCIO_SLUGS = ['categoria-de-ocio', 'provincia'] as const;
