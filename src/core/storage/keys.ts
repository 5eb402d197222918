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

/** The bookings that were sent and not answered. */
export const SENT_BOOKINGS = 'SENT_BOOKINGS';

/** A table's bill that was opened by its QR code and is not closed yet, and its restaurant. */
export const CURRENT_TICKET = 'currentTicket';
export const RESTAURANT_NAME = 'restaurantName';

/** The open basket; the last one holds where it goes. */
export const BASKET_KEYS = [
  'BASKET_ID',
  'BISSNESS_LINE',
  'ON_CREATE',
  'RESTAURANT',
  'FLOW_TYPE',
  'DELIVERY_ADDRESS',
] as const;

/** What goes with the member who leaves. Charges stay until it is known how they ended. */
export const KEYS_OF_MEMBER = [
  KEY_ECOMMERCE_DATA,
  MESSAGES_CART_STATE,
  SENT_BOOKINGS,
  CURRENT_TICKET,
  RESTAURANT_NAME,
  ...BASKET_KEYS,
];
