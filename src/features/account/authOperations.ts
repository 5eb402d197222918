/*
 * Holds the operations behind signing in, signing up, resetting a password and joining the club,
 * as thunks that call the account and member services. Signing up takes several steps on two
 * services, so the registration request is kept on the side before the code is confirmed, and a
 * later sign-in finishes what was interrupted. A sign-in or confirmation that fails ends by
 * signing out, so no half-open session remains in use. The auth slice follows the thunks and turns
 * their progress into state.
 */
import { createAction } from '@reduxjs/toolkit';

import { handleLoginUser, handleRegisterUser } from '@/core/analytics';
import { getThemeNameById } from '@/core/brands';
import { type AppError, handleError } from '@/core/errors';
import { KEY_ECOMMERCE_DATA } from '@/core/http';
import { remove } from '@/core/storage';
import { createAppThunk, latestOnly, type Services } from '@/core/store';
import { deviceId } from '@/platform/deviceId';
import { initThemeAction } from '@/theme';

import type { PoolUser, UserStatus } from './authService';
import { keptRegistration } from './keptRegistration';
import type { MemberRecord } from './memberRecord';
import {
  type ConfirmedData,
  type MemberRegistrationRequest,
  registrationRequest,
  unificationRequest,
} from './requests';
import { followContactKey, isUnanswered, signOutThunk } from './session';
import { setSessionAction, setUserProfile } from './userSlice';

/** The pool's answer to a sign-up code: "SUCCESS" spares a second try the code. */
export const setCognitoSignUpResponseAction = createAction<string | undefined>(
  'auth/setCognitoSignUpResponseAction',
);

/** The code of a confirmed sign-up whose password is not the one that the pool holds. */
export const PASSWORD_NEEDED = 'PASSWORD_NEEDED';

export const validateUserThunk = latestOnly(
  createAppThunk<UserStatus | undefined, string>('auth/emailExist', (email, { extra, signal }) =>
    extra.accounts.validateUser(email, signal),
  ),
);

/**
 * Compared letter for letter with the pool's message, here and in confirmSignUpThunk, so a
 * different wording would no longer be recognised.
 */
const WRONG_PASSWORD = 'Incorrect username or password.';
const CODE_OF_MESSAGE: Record<string, string> = {
  [WRONG_PASSWORD]: 'INCORRECT_PASSWORD',
  'Password attempts exceeded': 'ATTEMPTS_EXCEEDED',
};

/**
 * Known messages get a code of their own and keep their text; any other failure passes on as
 * handleError gives it.
 */
const signInError = (failure: unknown): AppError => {
  const error = handleError(failure);
  const code = CODE_OF_MESSAGE[error.message];
  return code ? { code, message: error.message } : error;
};

/** Ends an operation that was called off between two of its steps. */
function goOnUnless({ aborted }: AbortSignal) {
  // Some steps take no signal, so an abort during them goes unnoticed until this is called after
  // them.
  if (aborted) throw new Error('Called off');
}

/**
 * Registers the member and returns the user in the form that analytics takes. Both
 * confirmSignUpThunk and recordOf come through here.
 */
async function register(
  members: Services['members'],
  request: MemberRegistrationRequest,
  signal: AbortSignal,
) {
  const { numeroSocio } = await members.memberRegistration(request, signal);
  // Forgotten only after the registration was answered; if the request fails, the kept copy is
  // there for the next sign-in.
  await keptRegistration.forget(request.email);
  const user = { userId: String(numeroSocio), email: request.email };
  handleRegisterUser(user);
  return user;
}

/** The record of an address; a sign-up that stopped before its registration is finished first. */
async function recordOf(
  members: Services['members'],
  email: string,
  signal: AbortSignal,
): Promise<MemberRecord> {
  // Without a kept registration there is nothing to finish, and a failed lookup is simply passed
  // on.
  const kept = await keptRegistration.of(email);
  if (!kept) return members.findMember(email, signal);
  try {
    const record = await members.findMember(email, signal);
    // The member exists, so the earlier registration did arrive although its copy was still kept.
    await keptRegistration.forget(email);
    return record;
  } catch (failure) {
    // No answer does not mean no member. Registering now could repeat a registration that already
    // went through.
    if (isUnanswered(failure)) throw failure;
    await register(members, kept, signal);
    // Registering gives back only the user's number and address, so the full record is fetched
    // again.
    return members.findMember(email, signal);
  }
}

interface SignInRequest {
  email: string;
  password: string;
  requiresBBLLVelari?: boolean;
}

export const signInThunk = createAppThunk<PoolUser, SignInRequest>(
  'auth/signIn',
  async ({ email, password, requiresBBLLVelari }, { extra, dispatch, signal }) => {
    try {
      // The order matters: the pool signs in first, then the record is found, and the session
      // enters the state only after both have worked and access is settled.
      const user = await extra.accounts.signIn(email, password, signal);
      const record = await recordOf(extra.members, email, signal);
      goOnUnless(signal);
      handleLoginUser({ userId: String(record.numeroSocio), email });
      // Not awaited, so the sign-in does not wait for the contact key.
      void dispatch(followContactKey(record.salesforceId));
      // Only a literal true lets the member in; a null or missing value counts as no.
      const isLetIn = record.BBLLVelari === true;
      // The bare string goes through signInError in the catch below, which also signs the user out
      // of the pool again.
      if (requiresBBLLVelari && !isLetIn) throw 'BBLL_VELARI_REQUIRED';
      dispatch(setSessionAction({ username: email, session: user.signInUserSession, isLetIn }));
      dispatch(setUserProfile(record));
      // Whoever turns back before the terms finds the brand in which they were ordering.
      const theme = isLetIn && record.marcaPreferida && getThemeNameById(record.marcaPreferida);
      if (theme) dispatch(initThemeAction(theme));
      return user;
    } catch (failure) {
      // Awaited before the error is thrown, so that whoever sees the failure finds the signing out
      // finished.
      await dispatch(signOutThunk());
      throw signInError(failure);
    }
  },
);

export const signUpThunk = createAppThunk<void, { email: string; password: string }>(
  'auth/signUp',
  ({ email, password }, { extra }) => extra.accounts.signUp({ email, password }),
);

export const resendSignUpThunk = createAppThunk<void, string>(
  'auth/resendSignUp',
  (email, { extra }) => extra.accounts.resendSignUp(email),
);

/** Refused for certain, so that the account is as unfinished as before. */
const isRefusedCode = (failure: unknown) =>
  /^(CodeMismatch|ExpiredCode|LimitExceeded)Exception$/.test(handleError(failure).code);

/** An earlier try may have reached the pool although its answer never came back. */
const isConfirmedAlready = (failure: unknown) =>
  /Current status is CONFIRMED/.test(handleError(failure).message);

/**
 * Confirms the code, signs in and registers the member, in that order. A second try after a
 * confirmed code skips the first step, because `cognitoResponse` in the state remembers it.
 */
export const confirmSignUpThunk = createAppThunk<void, { email: string; code: string }>(
  'auth/confirmSignUp',
  async ({ email, code }, { extra, dispatch, getState, signal }) => {
    const { accounts, members } = extra;
    const { cognitoResponse, password = '', ...form } = getState().auth.signUp;
    try {
      // Built before the code is sent, so a failure here does not use up the code.
      const request = registrationRequest(email, form, await deviceId());
      if (cognitoResponse !== 'SUCCESS') {
        // Kept before confirming: if the app stops between confirmation and registration, recordOf
        // finds this copy at the next sign-in.
        await keptRegistration.keep(request);
        // An account that is confirmed already counts as success. A refused code removes the kept
        // copy, while any other failure leaves it, since the confirmation may have arrived.
        const response = await accounts.confirmSignUp(email, code).catch(async failure => {
          if (isConfirmedAlready(failure)) return 'SUCCESS';
          if (isRefusedCode(failure)) await keptRegistration.forget(email);
          throw failure;
        });
        goOnUnless(signal);
        // Stored before signing in, so that a wrong password does not make the next try send the
        // used code again.
        dispatch(setCognitoSignUpResponseAction(response));
      }
      await accounts.signIn(email, password, signal).catch(failure => {
        const { message } = handleError(failure);
        // The slice answers this code by asking for the password instead of showing an error.
        throw message === WRONG_PASSWORD ? { code: PASSWORD_NEEDED, message } : failure;
      });
      const user = await register(members, request, signal);
      goOnUnless(signal);
      handleLoginUser(user);
    } catch (failure) {
      // Covers each step above, including a registration that fails after the pool has already
      // signed in.
      await dispatch(signOutThunk());
      throw failure;
    }
  },
);

/** Ends the pool's session alone; "user/signOut" takes the member out of the app, too. */
export const logoutThunk = createAppThunk('auth/logout', async (_: void, { extra }) => {
  // Removed first, so that the data is gone even when the pool's sign-out fails.
  await remove(KEY_ECOMMERCE_DATA);
  await extra.accounts.logout();
});

export const forgotPasswordThunk = createAppThunk<void, string>(
  'auth/forgotPassword',
  (email, { extra }) => extra.accounts.forgotPassword(email),
);

export const forgotPasswordSubmitThunk = createAppThunk<
  string,
  { email: string; code: string; password: string }
>('auth/forgotPasswordSubmit', ({ email, code, password }, { extra }) =>
  extra.accounts.forgotPasswordSubmit(email, code, password),
);

/** Moves a former club's member into the club, terms accepted. */
export const memberUnificationThunk = createAppThunk<unknown, ConfirmedData>(
  'auth/memberUnificationThunk',
  async (confirmed, { extra, getState }) => {
    const record = getState().user.flatProfile;
    // The unification request is built from the loaded record, so without a member number nothing
    // is sent.
    if (!record?.numeroSocio) throw { code: 'MEMBER_REQUIRED', message: 'No member is loaded' };
    return extra.members.memberUnification(unificationRequest(confirmed, record, await deviceId()));
  },
);
