export { CouponChoice } from './coupons/usable/CouponChoice';
