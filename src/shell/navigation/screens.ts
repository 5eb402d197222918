/*
 * Maps screen names to components and hands them out through `screenOf`, which falls back to
 * `PlainScreen` for a name without an entry. The wrappers are made once, when this module is
 * evaluated, so asking twice for a name gives the same component and React doesn't mount the
 * screen anew.
 */
import { type ComponentType } from 'react';

import { SCREEN_NAMES, type ScreenName } from '@/core/navigation';

import { loadedOnOpening as screen } from './loadedOnOpening';
import { PlainScreen } from './PlainScreen';

/**
 * The import stands inside a function so that evaluating this module fetches nothing. Calling it
 * again is cheap: the module system hands back the module it already has.
 */
const account = () => import('@/features/account/screens');
/**
 * Kept apart from `account`, so asking for a sign-in screen doesn't ask for these as well.
 */
const migration = () => import('@/features/account/screens/migration');
const clubInfo = () => import('@/features/club/info');
const content = () => import('@/features/content/screens');
/**
 * Serves three entries, two of which name the same `PromotionDetail`. Each still has a wrapper of
 * its own.
 */
const coupons = () => import('@/features/club/coupons/screens');

// By itself, so that the start waits for no other screen's code.
const welcome = screen(
  async () => (await import('@/features/account/screens/WelcomeScreen')).WelcomeScreen,
);

/** Loads what a start without a link opens with, so that it shows at once. */
export const preloadFirstScreen = welcome.load;

/**
 * Partial, so a name may be left out and the type checker won't complain: HOME has no entry, and
 * `screenOf` answers with `PlainScreen`. No conditions are kept here either. EL_CLUB and HISTORIC
 * are handed out whether or not somebody is signed in, so whoever registers the screens has to
 * decide that.
 */
const screens: Partial<Record<ScreenName, ComponentType>> = {
  [SCREEN_NAMES.WELCOME]: welcome.Screen,
  [SCREEN_NAMES.FAVORITE_BRAND]: screen(async () => (await account()).FavoriteBrandScreen).Screen,
  [SCREEN_NAMES.UPDATE_PASSWORD]: screen(async () => (await migration()).UpdatePasswordScreen)
    .Screen,
  [SCREEN_NAMES.MEMBER_WELCOME]: screen(async () => (await migration()).MemberWelcomeScreen).Screen,
  [SCREEN_NAMES.UPDATE_PASSWORD_UNIFICATION]: screen(
    async () => (await migration()).UnificationScreen,
  ).Screen,
  [SCREEN_NAMES.DATA_CONFIRMATION]: screen(async () => (await migration()).DataConfirmationScreen)
    .Screen,
  [SCREEN_NAMES.SIGN_UP]: screen(async () => (await account()).SignUpScreen).Screen,
  [SCREEN_NAMES.SIGN_UP_BIRTHDAY]: screen(async () => (await account()).SignUpBirthdayScreen)
    .Screen,
  [SCREEN_NAMES.SIGNUP_CODE]: screen(async () => (await account()).SignUpCodeScreen).Screen,
  [SCREEN_NAMES.SIGN_IN]: screen(async () => (await account()).SignInScreen).Screen,
  [SCREEN_NAMES.FORGOT_PASSWORD]: screen(async () => (await account()).ForgotPasswordScreen).Screen,
  [SCREEN_NAMES.NEW_PASSWORD]: screen(async () => (await account()).NewPasswordScreen).Screen,
  [SCREEN_NAMES.OTP]: screen(async () => (await account()).OTPScreen).Screen,
  [SCREEN_NAMES.ONBOARDING]: screen(
    async () => (await import('@/features/content/onboarding')).OnboardingScreen,
  ).Screen,
  [SCREEN_NAMES.TERMS_CONDITIONS]: screen(async () => (await content()).TermsConditions).Screen,
  [SCREEN_NAMES.TERMS_CONDITIONS_FIDELITY]: screen(
    async () => (await content()).TermsConditionsFidelity,
  ).Screen,
  [SCREEN_NAMES.PRIVACY_POLICY]: screen(async () => (await content()).PrivacyPolicy).Screen,
  [SCREEN_NAMES.PROMOTIONS]: screen(async () => (await coupons()).PromotionsScreen).Screen,
  [SCREEN_NAMES.PROMOTION_DETAIL]: screen(async () => (await coupons()).PromotionDetail).Screen,
  [SCREEN_NAMES.PROMOTION_PAY_GO]: screen(async () => (await coupons()).PromotionDetail).Screen,
  [SCREEN_NAMES.EL_CLUB]: screen(async () => (await import('@/features/club/home')).ElClubScreen)
    .Screen,
  [SCREEN_NAMES.WELCOME_VELARI]: screen(async () => (await clubInfo()).WelcomeVelariScreen).Screen,
  [SCREEN_NAMES.HOW_VELARI_WORKS]: screen(async () => (await clubInfo()).HowVelariWorks).Screen,
  [SCREEN_NAMES.HOW_TO_OBTAIN_POINTS]: screen(async () => (await clubInfo()).HowToObtainPoints)
    .Screen,
  [SCREEN_NAMES.QUESTION_ANSWER]: screen(async () => (await content()).QuestionAnswer).Screen,
  [SCREEN_NAMES.HISTORIC]: screen(
    async () => (await import('@/features/club/history')).HistoricScreen,
  ).Screen,
  [SCREEN_NAMES.PROFILE]: screen(async () => (await import('./ProfileNavigator')).ProfileNavigator)
    .Screen,
};

/** The screen of a route; one that is still to come shows the route's name. */
export const screenOf = (name: ScreenName): ComponentType => screens[name] ?? PlainScreen;
