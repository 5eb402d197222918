/*
 * Groups the three cards under one `Card` object and passes on their props' types.
 */
import { Benefits } from './Benefit/Benefit';
import { Misc } from './Misc';
import { Promo } from './Promo';

export type { BenefitProps } from './Benefit/Benefit';
export type { MiscProps } from './Misc';
export type { PromoProps } from './Promo';

export const Card = { Benefit: Benefits, Misc, Promo };
