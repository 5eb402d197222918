/*
 * Holds the table of screens on which the bar shows and looks up the row for the screen in front.
 * A row says whether the bar wears the club's style and may carry conditions about the session or
 * the previous screen. A screen without a row gets undefined, so a new screen has no row for the
 * bar until it is listed here.
 */
import { SCREEN_NAMES as S, type ScreenName } from '@/core/navigation';

export interface FooterRoute {
  name: ScreenName;
  /** The bar takes the club's style. */
  isVelari: boolean;
  excludeNonLoggedIn?: boolean;
  excludePrevious?: ScreenName[];
}

/**
 * Makes one row for each name, all with the same style and without conditions; a row that needs a
 * condition is written out.
 */
const rows = (isVelari: boolean, ...names: ScreenName[]): FooterRoute[] =>
  names.map(name => ({ name, isVelari }));

/** The routes that show the bar. The first row that fits decides. */
const footerRoutes: FooterRoute[] = [
  ...rows(true, S.EL_CLUB, S.HISTORIC, S.PROMOTIONS, S.PROMOS_TAB, S.OCIO_TAB, S.CANJEADAS_TAB),
  ...rows(true, S.FREQUENT_QUESTIONS, S.CATEGORY_QUESTIONS, S.QUESTION_ANSWER),
  ...rows(false, S.HOME, S.RESTAURANTS, S.ABOUT, S.BRAND_INFO, S.NEWS, S.MENU),
  ...rows(false, S.RESERVE_CONFIRMATION, S.RESTAURANT_DETAIL, S.MODIFY_RESERVATION),
  ...rows(false, S.SEARCH_RESERVE, S.ORDERS_RESERVATIONS),
  ...rows(true, S.WELCOME_VELARI, S.HOW_VELARI_WORKS, S.TERMS_CONDITIONS_FIDELITY),
  ...rows(true, S.HOW_TO_OBTAIN_POINTS),
  ...rows(false, S.SUBCATEGORIE, S.CONTACT_US, S.PROFILE, S.MY_ACCOUNT, S.MY_ACCOUNT_SCREEN),
  ...rows(false, S.PERSONAL_INFORMATION_SCREEN, S.MODIFY_PERSONAL_INFORMATION_SCREEN),
  ...rows(false, S.DELETE_ACCOUNT, S.CONTACT_INFORMATION_SCREEN),
  ...rows(false, S.MODIFY_CONTACT_INFORMATION_SCREEN, S.SECURITY_AND_PRIVACY_SCREEN),
  ...rows(false, S.COMMUNICATIONS_SCREEN),
  { name: S.FORGOT_PASSWORD, isVelari: false, excludeNonLoggedIn: true },
  { name: S.NEW_PASSWORD, isVelari: false, excludeNonLoggedIn: true },
  ...rows(false, S.NOTIFICATION_SCREEN, S.DELIVERY_ADDRESS, S.MY_ADDRESS, S.NEW_ADDRESS),
  ...rows(false, S.FINAL_SUMMARY, S.DELIVERY_APPLY_OFFER, S.ORDERS_LIST, S.ORDER_SCREEN),
];

/** The row that lets the bar show on a screen, if one does. */
export function footerRouteOf(screen?: string, previous?: string, isLoggedIn = false) {
  const row = footerRoutes.find(
    ({ name, excludePrevious }) =>
      name === screen && !excludePrevious?.some(excluded => excluded === previous),
  );
  // The session is checked after the search, so a refused row ends it and no later one is tried: a
  // guest on FORGOT_PASSWORD gets undefined, a member the row.
  return row?.excludeNonLoggedIn && !isLoggedIn ? undefined : row;
}
