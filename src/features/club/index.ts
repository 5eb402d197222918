// What orders and tickets need of the club's coupons.
export type { Coupon, UsableCoupon } from './coupons/types';
export type { DiscountLine } from './coupons/usable/discountLine';
export { askDiscount, findCoupon } from './coupons/usable/ofOrder';
export { getServicesValidatePromoTADThunk } from './coupons/usable/operations';
export { usePromos } from './coupons/usable/usePromos';
