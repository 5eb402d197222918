export { CuponCard } from './CuponCard';
export { Message } from './Message';
export { OcioCard } from './tiles/OcioCard';
export { PromotionCard } from './tiles/PromotionCard';
export { useOpenCoupon } from './useOpenCoupon';
