// What orders and tickets need of the club's coupons.
export { clearPromoPayGo } from './coupons/slice';
export { PARTNERS } from './coupons/names';
export type { Coupon, UsableCoupon } from './coupons/types';
export { CuponCard } from './coupons/usable/CuponCard';
export { getServicesValidatePromoTADThunk } from './coupons/usable/operations';
export { usePromos } from './coupons/usable/usePromos';
