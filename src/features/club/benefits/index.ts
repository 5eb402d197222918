export {
  benefitFilters,
  type BenefitItem,
  type BenefitRecord,
  type BenefitsCatalog,
} from './catalog';
export { getLevel, getLevelKey, LEVEL_NAMES, type LevelName } from './levels';
export { BenefitsService } from './service';
export {
  benefitsSelectors,
  benefitsSlice,
  type BenefitsState,
  getServicesBenefitsThunk,
} from './slice';
export { useBenefits } from './useBenefits';
