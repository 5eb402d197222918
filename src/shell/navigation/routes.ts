/*
 * Holds the tables of routes for the account, main and profile stacks, which the navigators, the
 * links and the loading in advance read. `loadedOnOpening` wraps the screens while this module is
 * evaluated, so each keeps one component identity, yet their imports run only when a screen opens
 * or its `load` is called. `route` then joins a wrapped screen with its row of options, conditions
 * and address. A route belongs to one stack only, since navigation finds the stack by the route's
 * name.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

import { type RouteName, SCREEN_NAMES as S } from '@/core/navigation';
import { WelcomeScreen } from '@/features/account/screens/WelcomeScreen';

import { loadedOnOpening as from } from './loadedOnOpening';

/** What decides whether some routes exist. */
export interface RouteConditions {
  /**
   * A change of session makes the navigator filter its routes again, and an open screen whose
   * route has gone is closed with it.
   */
  isLoggedIn: boolean;
  payAtTable: boolean;
}

/**
 * What a table entry states about a route besides its name. `route` spreads `screen` out, so that
 * `Screen` and `load` lie beside the rest.
 */
interface Row {
  screen: Pick<Route, 'Screen' | 'load'>;
  /**
   * Goes to the navigator as it is. The shared screen layout reads it, too: any `presentation` but
   * `card` counts as a screen presented over another.
   */
  options?: NativeStackNavigationOptions;
  /**
   * Without this the route exists for everybody. A stack that is drawn without conditions leaves
   * out each route that has one.
   */
  when?: (conditions: RouteConditions) => boolean;
  /** It tells of what somebody has booked, or is ordering: not for those after them. */
  isPersonal?: true;
  /**
   * The parameters that its address carries, for links and reloads: `['id', 'kind?']`. Without
   * this, no link leads there, and a reload starts at home.
   */
  address?: string[];
  /** The tabs inside it, each with an address of its own. */
  tabs?: RouteName[];
}

export interface Route extends Omit<Row, 'screen'> {
  name: RouteName;
  Screen: ComponentType;
  /** Loads the screen's code before it is asked for. */
  load?: () => Promise<unknown>;
}

/**
 * Takes `screen` apart and keeps the other fields as they are. A field that the row leaves out
 * stays absent, which matters for `address`: an empty list gives a path without parameters, no
 * list gives no path.
 */
const route = (name: RouteName, { screen, ...row }: Row): Route => ({
  name,
  ...screen,
  ...row,
});

/**
 * Asking for such a route as a guest leaves the open screens as they are, once the main stack
 * stands and doesn't list it.
 */
const forMembers = ({ isLoggedIn }: RouteConditions) => isLoggedIn;
/**
 * Stops the swipe back only. Code that goes back still can.
 */
const noSwipe = { gestureEnabled: false };
/** The previous screen stays visible behind it. */
const overPrevious = { presentation: 'transparentModal' } as const;
/**
 * Shared by two routes that draw the same screen. Both parameters are required, so a link must
 * carry the tab before the id.
 */
const couponSheet = {
  // Fades in: the sheet slides by itself, over a screen that only darkens.
  options: { ...overPrevious, gestureEnabled: true, animation: 'fade' },
  address: ['tabName', 'id'],
} satisfies Omit<Row, 'screen'>;

/**
 * These loaders are shared on purpose: `loadedOnOpening` remembers a module under the function
 * that brought it. Once SIGN_IN has loaded `account`, SIGN_UP finds its screen there and is drawn
 * without waiting. A new arrow function in each row would be a key of its own, and the first
 * opening of each screen would suspend again.
 */
const account = () => import('@/features/account/screens');
const menu = () => import('@/features/menu/screens');
const migration = () => import('@/features/account/screens/migration');
/**
 * Serves the main and the profile stack, so a card form that was loaded in one is ready in the
 * other.
 */
const cards = () => import('@/features/payments/cards/gateway');
const clubInfo = () => import('@/features/club/info');
/**
 * Used by the account stack as well as the main one.
 */
const legal = () => import('@/features/content/screens');
const about = () => import('@/features/content/about');
const questions = () => import('@/features/content/faq/screens');
const bookings = () => import('@/features/reservations/hub');
const confirmation = () => import('@/features/reservations/confirmation');
const table = () => import('@/features/payments/table');
const pay = () => import('@/features/payments/pay');
const delivery = () => import('@/features/ordering/address/screens');
const profile = () => import('@/features/profile/screens');
const checkout = () => import('@/features/ordering/checkout/screens');
const inbox = () => import('@/features/home/screens');
const coupons = () => import('@/features/club/coupons/screens');

/**
 * Kept in a constant, because the table and the preloading have to share one wrapper.
 */
const onboarding = from(() => import('@/features/content/onboarding'), 'OnboardingScreen');
/** Loads what the very first start opens with, so that it shows at once. */
export const preloadOnboarding = onboarding.load;

/**
 * Its table entry below names no `load`, so the loading in advance passes over it after the usual
 * pause, and `preloadHome` is what fetches it early.
 */
const home = from(() => import('@/features/home/HomeScreen'), 'HomeScreen');
/** Loads what most starts lead to. */
export const preloadHome = home.load;

/**
 * Neither the links nor the loading in advance read this table, so an `address` here would open no
 * path. `isPersonal` would do nothing either, as it is looked up among the main routes only.
 */
export const accountRoutes: Route[] = [
  { name: S.ONBOARDING, Screen: onboarding.Screen },
  // What a start without a link opens with comes with the start.
  { name: S.WELCOME, Screen: WelcomeScreen },
  route(S.SIGN_IN, { screen: from(account, 'SignInScreen') }),
  route(S.SIGN_UP, { screen: from(account, 'SignUpScreen') }),
  route(S.SIGN_UP_BIRTHDAY, { screen: from(account, 'SignUpBirthdayScreen') }),
  route(S.DATA_CONFIRMATION, { screen: from(migration, 'DataConfirmationScreen') }),
  route(S.SIGNUP_CODE, { screen: from(account, 'SignUpCodeScreen'), options: noSwipe }),
  route(S.UPDATE_PASSWORD, { screen: from(migration, 'UpdatePasswordScreen'), options: noSwipe }),
  route(S.MEMBER_WELCOME, { screen: from(migration, 'MemberWelcomeScreen'), options: noSwipe }),
  route(S.UPDATE_PASSWORD_UNIFICATION, { screen: from(migration, 'UnificationScreen') }),
  route(S.TERMS_CONDITIONS, { screen: from(legal, 'TermsConditions') }),
  route(S.FORGOT_PASSWORD, { screen: from(account, 'ForgotPasswordScreen') }),
  route(S.OTP, { screen: from(account, 'OTPScreen'), options: noSwipe }),
  route(S.NEW_PASSWORD, { screen: from(account, 'NewPasswordScreen'), options: noSwipe }),
  route(S.FAVORITE_BRAND, { screen: from(account, 'FavoriteBrandScreen'), options: noSwipe }),
];

/**
 * The order here is the order of loading in advance, with the profile routes after it. Each
 * `address` becomes a path below the stack's name: HOME with `['deepTheme?']` gives
 * `VELARI/HOME/:deepTheme?`, where the question mark makes the parameter optional. `isPersonal`
 * wraps the screen in `OfOnePerson`.
 */
export const mainRoutes: Route[] = [
  { name: S.HOME, Screen: home.Screen, address: ['deepTheme?'] },
  route(S.ABOUT, { screen: from(about, 'AboutScreen'), address: [] }),
  route(S.BRAND_INFO, { screen: from(about, 'BrandInfoScreen'), address: ['id'] }),
  route(S.NEWS, { screen: from(about, 'News'), address: ['id'] }),
  route(S.RESERVE_CONFIRMATION, {
    screen: from(confirmation, 'ConfirmationScreen'),
    address: ['code?'],
    isPersonal: true,
  }),
  route(S.MODIFY_RESERVATION, {
    screen: from(confirmation, 'ModifyReservationScreen'),
    isPersonal: true,
  }),
  route(S.RESTAURANTS, {
    screen: from(() => import('@/features/restaurants/search'), 'SearchScreen'),
    address: ['deepTheme?', 'mapList?'],
  }),
  route(S.RESTAURANT_DETAIL, {
    screen: from(() => import('@/features/restaurants/detail/DetailsScreen'), 'DetailsScreen'),
    address: ['id', 'distance?'],
  }),
  route(S.SEARCH_RESERVE, { screen: from(bookings, 'SearchReservationScreen'), address: [] }),
  route(S.ORDERS_RESERVATIONS, {
    screen: from(bookings, 'OrdersReservationScreen'),
    address: [],
  }),
  route(S.WELCOME_VELARI, { screen: from(clubInfo, 'WelcomeVelariScreen') }),
  route(S.HOW_VELARI_WORKS, { screen: from(clubInfo, 'HowVelariWorks') }),
  route(S.TERMS_CONDITIONS_FIDELITY, {
    screen: from(legal, 'TermsConditionsFidelity'),
    address: [],
  }),
  route(S.QUESTION_ANSWER, { screen: from(questions, 'QuestionAnswer'), address: ['questionId'] }),
  route(S.HOW_TO_OBTAIN_POINTS, { screen: from(clubInfo, 'HowToObtainPoints') }),
  route(S.PROMOTIONS, {
    screen: from(coupons, 'PromotionsScreen'),
    address: [],
    tabs: [S.PROMOS_TAB, S.OCIO_TAB, S.CANJEADAS_TAB],
  }),
  route(S.QR_READER, {
    screen: from(() => import('@/features/payments/reader/QRReader'), 'QRReader'),
  }),
  route(S.MENU, { screen: from(menu, 'Menu'), address: ['line?', 'restaurant?'] }),
  route(S.SUBCATEGORIE, { screen: from(menu, 'MenuSubcategorie') }),
  route(S.PAYMENT, { screen: from(pay, 'Payment') }),
  route(S.VALIDATE_CARD, { screen: from(cards, 'ValidateCard') }),
  route(S.ADD_CARD, { screen: from(cards, 'AddCard') }),
  route(S.CONTACT_US, {
    screen: from(() => import('@/features/content/contact/ContactUsScreen'), 'ContactUsScreen'),
    address: [],
  }),
  route(S.NOTIFICATION_SCREEN, {
    screen: from(inbox, 'NotificationScreen'),
    address: ['from?'],
  }),
  route(S.EL_CLUB, {
    screen: from(() => import('@/features/club/home'), 'ElClubScreen'),
    address: [],
    when: forMembers,
  }),
  route(S.HISTORIC, {
    screen: from(() => import('@/features/club/history'), 'HistoricScreen'),
    when: forMembers,
  }),
  route(S.RESERVATION_BOTTOM_SHEET, {
    screen: from(() => import('@/features/reservations/booking'), 'ReservationBottomSheetScreen'),
    options: { ...overPrevious, ...noSwipe, gestureDirection: 'vertical' },
    isPersonal: true,
  }),
  route(S.RESERVE_TERMS_CONDITIONS, {
    screen: from(legal, 'ReserveTermsScreen'),
    options: overPrevious,
  }),
  route(S.PROMOTION_DETAIL, { screen: from(coupons, 'PromotionDetail'), ...couponSheet }),
  route(S.PROMOTION_PAY_GO, { screen: from(coupons, 'PromotionDetail'), ...couponSheet }),
  route(S.DELIVERY_SUPPORT, {
    screen: from(delivery, 'DeliverySupport'),
    options: { ...overPrevious, gestureEnabled: true, animation: 'fade' },
  }),
  route(S.SLIDER_DETAIL, {
    screen: from(inbox, 'SliderDetail'),
    options: { ...overPrevious, animation: 'fade' },
  }),
  route(S.FREQUENT_QUESTIONS, { screen: from(questions, 'FrequentQuestions'), address: [] }),
  route(S.CATEGORY_QUESTIONS, {
    screen: from(questions, 'CategoryQuestions'),
    address: ['categoryid'],
  }),
  route(S.INFO_ORDER, {
    screen: from(table, 'InfoOrder'),
    // The flag alone decides; being signed in is not asked for. Switching it off while the screen
    // is open takes the screen away.
    when: ({ payAtTable }) => payAtTable,
  }),
  route(S.PAYMENT_METHOD, { screen: from(pay, 'PayChoiceMethod') }),
  route(S.PRIVACY_POLICY, { screen: from(legal, 'PrivacyPolicy'), address: ['kind?'] }),
  route(S.SUCCESS_PAYMENT, { screen: from(pay, 'SuccessPayment'), options: noSwipe }),
  route(S.APPLY_PROMOTION, { screen: from(table, 'PayApplyOfferScreen') }),
  route(S.PENDING_PAYMENT, { screen: from(pay, 'PendingPayment'), options: noSwipe }),
  route(S.SHOPPING_CART, {
    screen: from(() => import('@/features/ordering/cart/ShoppingCartScreen'), 'ShoppingCartScreen'),
    isPersonal: true,
  }),
  route(S.DELIVERY_ADDRESS, { screen: from(delivery, 'DeliveryAdress'), isPersonal: true }),
  route(S.MY_ADDRESS, { screen: from(delivery, 'MyAddress'), isPersonal: true }),
  route(S.NEW_ADDRESS, { screen: from(delivery, 'NewAddress') }),
  route(S.ORDER_SCREEN, {
    screen: from(() => import('@/features/ordering/shop/OrderScreen'), 'OrderScreen'),
    isPersonal: true,
  }),
  route(S.FINAL_SUMMARY, { screen: from(checkout, 'FinalSummary') }),
  route(S.DELIVERY_APPLY_OFFER, { screen: from(checkout, 'DeliveryApplyOffer'), isPersonal: true }),
  route(S.ORDERS_LIST, {
    screen: from(() => import('@/features/ordering/orders/OrdersListScreen'), 'OrdersListScreen'),
    address: ['brandSelected?'],
    when: forMembers,
  }),
  route(S.PAYMENT_TAD_SCREEN, {
    screen: from(checkout, 'PaymentTADScreen'),
    options: noSwipe,
    isPersonal: true,
  }),
  route(S.PROCESS_PAYMENT_TAD_SCREEN, { screen: from(checkout, 'ProcessPaymentTADScreen') }),
];

/**
 * Links to these pages open over MY_ACCOUNT_SCREEN. The last route draws the same form as ADD_CARD
 * under a name of its own: one name in two tables would send every request to the stack listed
 * later.
 */
export const profileRoutes: Route[] = [
  route(S.MY_ACCOUNT_SCREEN, { screen: from(profile, 'MyAccountScreen'), address: [] }),
  route(S.DELETE_ACCOUNT, { screen: from(profile, 'DeleteAccountScreen'), address: [] }),
  route(S.PERSONAL_INFORMATION_SCREEN, {
    screen: from(profile, 'PersonalInformationScreen'),
    address: [],
  }),
  route(S.MODIFY_PERSONAL_INFORMATION_SCREEN, {
    screen: from(profile, 'ModifyPersonalInfomation'),
    address: [],
  }),
  route(S.CONTACT_INFORMATION_SCREEN, { screen: from(profile, 'ContactInformation'), address: [] }),
  route(S.MODIFY_CONTACT_INFORMATION_SCREEN, {
    screen: from(profile, 'ModifyContactInformation'),
    address: [],
  }),
  route(S.SECURITY_AND_PRIVACY_SCREEN, {
    screen: from(profile, 'SecurityAndPrivacy'),
    address: [],
  }),
  route(S.COMMUNICATIONS_SCREEN, { screen: from(profile, 'Communications'), address: [] }),
  route(S.MY_PAYMENT_METHODS_SCREEN, { screen: from(profile, 'MyPaymentMethods'), address: [] }),
  route(S.MY_PAYMENT_METHODS_ADD_SCREEN, { screen: from(cards, 'AddCard') }),
];
