export { PromotionDetail } from '../detail/PromotionDetail';
export { PromotionsScreen } from './PromotionsScreen';
