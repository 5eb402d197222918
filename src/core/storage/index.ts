export {
  FAVORITE_BRAND,
  JWT_TOKEN,
  KEY_ECOMMERCE_DATA,
  MESSAGES_CART_STATE,
  ONBOARDING,
} from './keys';
export { getAsync, removeAsync, storeAsync } from './pieces';
export { clear, load, loadString, remove, save, saveString } from './values';
