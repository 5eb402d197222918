export { FAVORITE_BRAND, JWT_TOKEN, KEY_ECOMMERCE_DATA, ONBOARDING } from './keys';
export * from './pieces';
export * from './values';
