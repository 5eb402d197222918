export { getPromos } from './classification';
export * from './constants';
export {
  createFilters,
  filterList,
  getProvinceCodes,
  updateFilter,
  updateFilters,
} from './filters';
export { LoyaltyService, PromotionService } from './service';
export * from './slice';
export type * from './types';
export { usePromotions } from './usePromotions';
