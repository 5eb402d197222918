export {
  BASKET_KEYS,
  CHARGES,
  CMS_IMAGES_URL,
  CURRENT_TICKET,
  DATA_PRICES,
  FAVORITE_BRAND,
  FLOW_TYPE,
  JWT_TOKEN,
  KEY_ECOMMERCE_DATA,
  MENU_DATA,
  MENU_DATA_UPDATE,
  MESSAGES_CART_STATE,
  ONBOARDING,
  PARTNER_ID,
  PROFILE_IMAGE,
  REGISTRATION,
  RESTAURANT_NAME,
  SENT_BOOKINGS,
  TUTORIAL,
} from './keys';
export { getAsync, removeAsync, storeAsync } from './pieces';
export { clear, forgetMember, load, loadString, remove, save, saveString } from './values';
