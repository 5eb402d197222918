/*
 * Reads the `user` and `auth` slices for the account hooks, which gather these selectors into maps
 * of values. Plain selectors hand out what the state holds, some with a fallback for what is
 * absent. Those that build a list or an object go through `createSelector`, which gives back the
 * same reference until its input changes; a new object on each read would look like a change to
 * whoever compares references.
 */
import { createSelector } from '@reduxjs/toolkit';

import type { RootState } from '@/core/store';

import type { TierRange } from './memberRecord';

/**
 * Undefined while no session is stored. Both token selectors below build on it and pass that
 * undefined on.
 */
const accessToken = ({ user }: RootState) => user.session?.getAccessToken();

export const userSelectors = {
  userProfileSelector: ({ user }: RootState) => user.profile,
  useFlatProfileSelector: ({ user }: RootState) => user.flatProfile,
  userContactSelector: ({ user }: RootState) => user.contact,
  useChildrensSelector: ({ user }: RootState) => user.flatProfile?.hijos,
  // Empty text stands for nobody, so callers can simply test whether it is truthy, as
  // `missingTheme` in the profile hook does.
  usernameSelector: ({ user }: RootState) => user.username ?? '',
  brandSelector: ({ user }: RootState) => user.flatProfile?.marcaPreferida,
  loadingSelector: ({ user }: RootState) => user.isLoading,
  errorSelector: ({ user }: RootState) => user.error,
  successSelector: ({ user }: RootState) => user.success,
  userSessionSelector: ({ user }: RootState) => user.session,
  isLoggedInSelector: ({ user }: RootState) => user.isLoggedIn,
  isLoadingSelector: ({ user }: RootState) => user.isLoading,
  guestSelector: ({ user }: RootState) => user.guest,
  loyaltySelector: ({ user }: RootState) => user.loyalty,
  rankPointsSelector: ({ user }: RootState) => user.rankPoints,
  jwtTokenSelector: (state: RootState) => accessToken(state)?.getJwtToken(),
  // The cast is for the compiler only: nothing checks at run time that the claim is text.
  cognitoSubSelector: (state: RootState) => accessToken(state)?.payload.sub as string | undefined,
  qrPartnerSelector: ({ user }: RootState) => user.QR,
  isLoadingPartnerQRSelector: ({ user }: RootState) => user.isLoadingQR,
  brandChangedSuccessfullySelector: ({ user }: RootState) => user.brandChangedSuccessfully,
  optInSelector: ({ user }: RootState) => user.optIn,
  optInUpdatedSelector: ({ user }: RootState) => user.optInUpdated,
};

/** The lowest points balance of each level, the lowest level first. */
export const levelRanksOf = (ranks?: Partial<TierRange>[]): number[] =>
  (ranks ?? [])
    .map(({ rangoInferior }) => rangoInferior || 0)
    .filter(points => points >= 0)
    .sort((a, b) => a - b);

/**
 * A missing lower bound counts as 0 and a negative one is dropped, so bounds of 500, none and 100
 * give [0, 100, 500]. No ranks give an empty list. Sorting works on the mapped copy, so the list
 * in the state keeps its order.
 */
export const levelRanksSelector = createSelector([userSelectors.rankPointsSelector], levelRanksOf);

/**
 * Fills each absent field, so that a form gets text or a flag and not undefined. The password and
 * the progress flags are left out; they have selectors of their own.
 */
const signUpForm = createSelector([({ auth }: RootState) => auth.signUp], signUp => ({
  name: signUp.name ?? '',
  surname: signUp.surname ?? '',
  lastname: signUp.lastname ?? '',
  email: signUp.email ?? '',
  confirmemail: signUp.confirmemail ?? '',
  phone: signUp.phone ?? '',
  birthdate: signUp.birthdate ?? '',
  zipcode: signUp.zipcode ?? '',
  termsAndConditions: signUp.termsAndConditions ?? false,
}));
/**
 * Follows the selector's result, so a field added there is in the type as well.
 */
export type SignUpForm = ReturnType<typeof signUpForm>;

/** The flags of a sent sign-up code are an empty text until they are true. */
const orEmpty = (flag?: boolean): true | '' => flag || '';

/**
 * An unset flag doesn't look the same everywhere: some selectors give false, those with `orEmpty`
 * give empty text, and others, such as `forgotPasswordSentSelector`, pass on what is stored. Test
 * for truthiness instead of comparing with false.
 */
export const authSelectors = {
  isLoadingSelector: ({ auth }: RootState) => auth.isLoading,
  userStatusSelector: ({ auth }: RootState) => auth.userStatus,
  errorSelector: ({ auth }: RootState) => auth.error,
  signedInSelector: ({ auth }: RootState) => auth.signIn.signedIn,
  signInResponseSelector: ({ auth }: RootState) => auth.signIn.response,
  signUpEmailSelector: ({ auth }: RootState) => auth.signUp.email ?? '',
  signUpPasswordSelector: ({ auth }: RootState) => auth.signUp.password ?? '',
  signUpSentSelector: ({ auth }: RootState) => orEmpty(auth.signUp.sent),
  signUpReSentSelector: ({ auth }: RootState) => orEmpty(auth.signUp.reSent),
  signedUpSelector: ({ auth }: RootState) => auth.signUp.signedUp ?? false,
  signUpNeedsPasswordSelector: ({ auth }: RootState) => auth.signUp.needsPassword ?? false,
  dataSelector: signUpForm,
  forgotPasswordEmailSelector: ({ auth }: RootState) => auth.forgotPassword.email ?? '',
  forgotPasswordNewPasswordSelector: ({ auth }: RootState) => auth.forgotPassword.password ?? '',
  forgotPasswordSentSelector: ({ auth }: RootState) => auth.forgotPassword.sent,
  forgotPasswordResentSelector: ({ auth }: RootState) => auth.forgotPassword.reSent,
  forgotPasswordSubmittedSelector: ({ auth }: RootState) => auth.forgotPassword.submitted ?? false,
  resetRequiredSelector: ({ auth }: RootState) => auth.forgotPassword.resetRequired,
  memberUnifiedSelector: ({ auth }: RootState) => auth.forgotPassword.memberUnified,
};
