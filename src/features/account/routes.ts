import type { Inside } from '@/core/navigation';

declare module '@/core/navigation' {
  interface RouteParams {
    AUTH: Inside<'WELCOME' | 'SIGN_IN' | 'SIGN_UP'> | undefined;
    ONBOARDING: undefined;
    /** `onboarded`: the onboarding has just been seen, even if the phone couldn't keep that. */
    WELCOME: { onboarded?: boolean } | undefined;
    SIGN_IN: undefined;
    SIGN_UP: undefined;
    SIGN_UP_BIRTHDAY: undefined;
    SIGNUP_CODE: undefined;
    TERMS_CONDITIONS: undefined;
    FORGOT_PASSWORD: undefined;
    OTP: undefined;
    NEW_PASSWORD: undefined;
    FAVORITE_BRAND: undefined;
    UPDATE_PASSWORD: undefined;
    MEMBER_WELCOME: undefined;
    DATA_CONFIRMATION: undefined;
    UPDATE_PASSWORD_UNIFICATION: undefined;
  }
}
