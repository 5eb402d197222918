import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

import { SCREEN_NAMES, type ScreenName } from '@/core/navigation';

/** What decides whether some routes exist. */
export interface RouteConditions {
  isLoggedIn: boolean;
  payAtTable: boolean;
}

export interface Route {
  name: ScreenName;
  options?: NativeStackNavigationOptions;
  when?: (conditions: RouteConditions) => boolean;
}

const forMembers = ({ isLoggedIn }: RouteConditions) => isLoggedIn;

/** The previous screen stays visible behind it. */
const overPrevious = { presentation: 'transparentModal' } as const;

/** Fades in: the sheet slides by itself, over a screen that only darkens. */
const couponSheet = { ...overPrevious, gestureEnabled: true, animation: 'fade' } as const;

export const accountRoutes: Route[] = [
  { name: SCREEN_NAMES.ONBOARDING },
  { name: SCREEN_NAMES.WELCOME },
  { name: SCREEN_NAMES.SIGN_IN },
  { name: SCREEN_NAMES.SIGN_UP },
  { name: SCREEN_NAMES.SIGN_UP_BIRTHDAY },
  { name: SCREEN_NAMES.DATA_CONFIRMATION },
  { name: SCREEN_NAMES.SIGNUP_CODE, options: { gestureEnabled: false } },
  { name: SCREEN_NAMES.UPDATE_PASSWORD, options: { gestureEnabled: false } },
  { name: SCREEN_NAMES.MEMBER_WELCOME, options: { gestureEnabled: false } },
  { name: SCREEN_NAMES.UPDATE_PASSWORD_UNIFICATION },
  { name: SCREEN_NAMES.TERMS_CONDITIONS },
  { name: SCREEN_NAMES.FORGOT_PASSWORD },
  { name: SCREEN_NAMES.OTP, options: { gestureEnabled: false } },
  { name: SCREEN_NAMES.NEW_PASSWORD, options: { gestureEnabled: false } },
  { name: SCREEN_NAMES.FAVORITE_BRAND, options: { gestureEnabled: false } },
];

export const mainRoutes: Route[] = [
  { name: SCREEN_NAMES.HOME },
  { name: SCREEN_NAMES.ABOUT },
  { name: SCREEN_NAMES.BRAND_INFO },
  { name: SCREEN_NAMES.NEWS },
  { name: SCREEN_NAMES.RESERVE_CONFIRMATION },
  { name: SCREEN_NAMES.MODIFY_RESERVATION },
  { name: SCREEN_NAMES.RESTAURANTS },
  { name: SCREEN_NAMES.RESTAURANT_DETAIL },
  { name: SCREEN_NAMES.SEARCH_RESERVE },
  { name: SCREEN_NAMES.ORDERS_RESERVATIONS },
  { name: SCREEN_NAMES.WELCOME_VELARI },
  { name: SCREEN_NAMES.HOW_VELARI_WORKS },
  { name: SCREEN_NAMES.TERMS_CONDITIONS_FIDELITY },
  { name: SCREEN_NAMES.QUESTION_ANSWER },
  { name: SCREEN_NAMES.HOW_TO_OBTAIN_POINTS },
  { name: SCREEN_NAMES.PROMOTIONS },
  { name: SCREEN_NAMES.QR_READER },
  { name: SCREEN_NAMES.MENU },
  { name: SCREEN_NAMES.SUBCATEGORIE },
  { name: SCREEN_NAMES.PAYMENT },
  { name: SCREEN_NAMES.VALIDATE_CARD },
  { name: SCREEN_NAMES.ADD_CARD },
  { name: SCREEN_NAMES.CONTACT_US },
  { name: SCREEN_NAMES.NOTIFICATION_SCREEN },
  { name: SCREEN_NAMES.EL_CLUB, when: forMembers },
  { name: SCREEN_NAMES.HISTORIC, when: forMembers },
  {
    name: SCREEN_NAMES.RESERVATION_BOTTOM_SHEET,
    options: { ...overPrevious, gestureEnabled: false, gestureDirection: 'vertical' },
  },
  { name: SCREEN_NAMES.RESERVE_TERMS_CONDITIONS, options: { ...overPrevious } },
  { name: SCREEN_NAMES.PROMOTION_DETAIL, options: couponSheet },
  { name: SCREEN_NAMES.PROMOTION_PAY_GO, options: couponSheet },
  { name: SCREEN_NAMES.SLIDER_DETAIL, options: { ...overPrevious } },
  { name: SCREEN_NAMES.DELIVERY_SUPPORT, options: { ...overPrevious, gestureEnabled: true } },
  { name: SCREEN_NAMES.FREQUENT_QUESTIONS },
  { name: SCREEN_NAMES.CATEGORY_QUESTIONS },
  { name: SCREEN_NAMES.INFO_ORDER, when: ({ payAtTable }) => payAtTable },
  { name: SCREEN_NAMES.PAYMENT_METHOD },
  { name: SCREEN_NAMES.PRIVACY_POLICY },
  { name: SCREEN_NAMES.SUCCESS_PAYMENT, options: { gestureEnabled: false } },
  { name: SCREEN_NAMES.APPLY_PROMOTION },
  { name: SCREEN_NAMES.PENDING_PAYMENT, options: { gestureEnabled: false } },
  { name: SCREEN_NAMES.SHOPPING_CART },
  { name: SCREEN_NAMES.DELIVERY_ADDRESS },
  { name: SCREEN_NAMES.MY_ADDRESS },
  { name: SCREEN_NAMES.NEW_ADDRESS },
  { name: SCREEN_NAMES.ORDER_SCREEN },
  { name: SCREEN_NAMES.FINAL_SUMMARY },
  { name: SCREEN_NAMES.DELIVERY_APPLY_OFFER },
  { name: SCREEN_NAMES.ORDERS_LIST },
  { name: SCREEN_NAMES.PAYMENT_TAD_SCREEN, options: { gestureEnabled: false } },
  { name: SCREEN_NAMES.PROCESS_PAYMENT_TAD_SCREEN },
];

export const profileRoutes: Route[] = [
  { name: SCREEN_NAMES.MY_ACCOUNT_SCREEN },
  { name: SCREEN_NAMES.DELETE_ACCOUNT },
  { name: SCREEN_NAMES.PERSONAL_INFORMATION_SCREEN },
  { name: SCREEN_NAMES.MODIFY_PERSONAL_INFORMATION_SCREEN },
  { name: SCREEN_NAMES.CONTACT_INFORMATION_SCREEN },
  { name: SCREEN_NAMES.MODIFY_CONTACT_INFORMATION_SCREEN },
  { name: SCREEN_NAMES.SECURITY_AND_PRIVACY_SCREEN },
  { name: SCREEN_NAMES.COMMUNICATIONS_SCREEN },
  { name: SCREEN_NAMES.MY_PAYMENT_METHODS_SCREEN },
  { name: SCREEN_NAMES.MY_PAYMENT_METHODS_ADD_SCREEN },
];
