export const JWT_TOKEN = 'JWT_TOKEN';
export const KEY_ECOMMERCE_DATA = 'KEY_ECOMMERCE_DATA';
/** Theme name of the brand that a guest chose. */
export const FAVORITE_BRAND = 'FAVORITE_BRAND';

/** Credentials, which the platform keeps encrypted. */
export const PROTECTED_KEYS = [JWT_TOKEN, KEY_ECOMMERCE_DATA];

/** Holds true once the onboarding was seen. */
export const ONBOARDING = 'ONBOARDING';

/** Notices of a member's recent orders. */
export const MESSAGES_CART_STATE = 'MESSAGES_CART_STATE';
