export {
  BASKET_KEYS,
  CURRENT_TICKET,
  FAVORITE_BRAND,
  JWT_TOKEN,
  KEY_ECOMMERCE_DATA,
  MESSAGES_CART_STATE,
  ONBOARDING,
  RESTAURANT_NAME,
  SENT_BOOKINGS,
} from './keys';
export { getAsync, removeAsync, storeAsync } from './pieces';
export { clear, forgetMember, load, loadString, remove, save, saveString } from './values';
