export type { DiscountLine } from './discountLine';
export * from './operations';
export { getSchema, type TicketAnswer, type TicketRequest } from './requests';
export { DiscountPromoService, ValidatePromoService } from './services';
export { discountPromoSlice, validatePromoSlice } from './slices';
export type { CouponChannel } from './usableCoupons';
export { usePromos } from './usePromos';
