export type { BenefitRecord } from './catalog';
export { BenefitsService } from './service';
export { benefitsSlice } from './slice';
export { useBenefits } from './useBenefits';
