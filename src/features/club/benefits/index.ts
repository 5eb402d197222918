export { type BenefitRecord, filterBenefit } from './catalog';
export { MyBenefits } from './MyBenefits';
export { useBenefits } from './useBenefits';
