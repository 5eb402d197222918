export const JWT_TOKEN = 'JWT_TOKEN';
export const KEY_ECOMMERCE_DATA = 'KEY_ECOMMERCE_DATA';
/** Theme name of the brand that a guest chose. */
export const FAVORITE_BRAND = 'FAVORITE_BRAND';

/** Credentials, which the platform keeps encrypted. */
export const PROTECTED_KEYS = [JWT_TOKEN, KEY_ECOMMERCE_DATA];

/** Holds true once the onboarding was seen. */
export const ONBOARDING = 'ONBOARDING';

/** Holds true once the tour of the home was begun. */
export const TUTORIAL = 'TUTORIAL';

/** Address of the pictures that the content service names. */
export const CMS_IMAGES_URL = 'CMS_IMAGES_URL';

/** When each part of the menus was kept: names of parts with moments in milliseconds. */
export const MENU_DATA_UPDATE = 'menu_data_update';
/** What those names begin with: a brand's lists, and a restaurant's. */
export const MENU_DATA = 'menu_data';
export const DATA_PRICES = 'data_prices';

/** Begins the keys of registrations whose code is being confirmed, which the platform encrypts. */
export const REGISTRATION = 'REGISTRATION';

/** The member's photo, and whose it is. */
export const PROFILE_IMAGE = 'PROFILE_IMAGE';
export const PARTNER_ID = 'PARTNER_ID';

/** The charges whose end isn't known yet. */
export const CHARGES = 'cardCharges';

/** Notices of a member's recent orders. */
export const MESSAGES_CART_STATE = 'MESSAGES_CART_STATE';

/** The bookings that were sent and not answered. */
export const SENT_BOOKINGS = 'SENT_BOOKINGS';

/** A table's bill that was opened by its QR code and is not closed yet, and its restaurant. */
export const CURRENT_TICKET = 'currentTicket';
export const RESTAURANT_NAME = 'restaurantName';

/** The open basket, and what it is for. */
export const BASKET_KEYS = [
  'BASKET_ID',
  'BISSNESS_LINE',
  'ON_CREATE',
  'RESTAURANT',
  'FLOW_TYPE',
  'DELIVERY_ADDRESS',
  'ORDERED_LINES',
  'ORDERED_SLOT',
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
