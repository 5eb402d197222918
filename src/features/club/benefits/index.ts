export {
  benefitFilters,
  type BenefitItem,
  type BenefitRecord,
  type BenefitsCatalog,
} from './catalog';
export { BenefitsService } from './service';
export {
  benefitsSelectors,
  benefitsSlice,
  type BenefitsState,
  getServicesBenefitsThunk,
} from './slice';
export { useBenefits } from './useBenefits';
