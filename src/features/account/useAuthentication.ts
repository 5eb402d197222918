/*
 * Gives the account screens one hook for signing up, signing in and resetting a password: values
 * from the `auth` slice, together with functions that dispatch to the store. The hook wraps the
 * store's dispatch once per component and builds its actions on the wrapper, which remembers the
 * thunks still running. When the screen loses focus, those are aborted. Some actions return the
 * dispatched promise, while others give nothing back and leave the outcome to be read from the
 * values.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useMemo } from 'react';

import { type AppDispatch, useAppDispatch, useValues } from '@/core/store';

import {
  confirmSignUpThunk,
  forgotPasswordSubmitThunk,
  forgotPasswordThunk,
  memberUnificationThunk,
  resendSignUpThunk,
  signInThunk,
  signUpThunk,
  validateUserThunk,
} from './authOperations';
import {
  clearAuthAction,
  clearErrorReducer,
  clearForgotPasswordReducer,
  clearSessionAction,
  clearSignInReducer,
  clearSignUpReducer,
  clearUserStatusReducer,
  setForgotPasswordEmailReducer,
  setForgotPasswordNewPasswordReducer,
  setPageOneReducer,
  setPageTwoReducer,
  setResetRequiredAction,
  setSignUpEmailReducer,
  type SignUpPageOne,
  type SignUpPageTwo,
} from './authSlice';
import { confirmedData, type DataConfirmationForm } from './requests';
import { authSelectors } from './selectors';
import { clearProfile } from './userSlice';

/**
 * Takes the dispatch as an argument because `logout` in `useUserSession` calls it too, with the
 * plain one, once the sign-out has settled.
 */
export const clearSession = (dispatch: AppDispatch) => {
  dispatch(clearSessionAction());
  dispatch(clearProfile());
};

/** Nothing here throws: a failure stands in `error`. */
const actionsOf = (dispatch: AppDispatch) => ({
  // Returns the outcome of the thunk, in which callers look for `error` before they use `payload`.
  validateUser: (email: string) => dispatch(validateUserThunk(email)),
  clearUserStatus: () => dispatch(clearUserStatusReducer()),
  // Resolves to nothing, so awaiting it tells only that the attempt is over; `signedIn` and
  // `error` tell how it went.
  signIn: async (email: string, password: string, requiresBBLLVelari?: boolean) => {
    await dispatch(signInThunk({ email, password, requiresBBLLVelari }));
  },
  clearSignIn: () => dispatch(clearSignInReducer()),
  signUp: ({ email, password }: { email: string; password: string }) =>
    dispatch(signUpThunk({ email, password })),
  resendSignUp: (email: string) => dispatch(resendSignUpThunk(email)),
  confirmSignUp: (email: string, code: string) => dispatch(confirmSignUpThunk({ email, code })),
  setPageOne: (form: SignUpPageOne) => dispatch(setPageOneReducer(form)),
  setPageTwo: (form: SignUpPageTwo) => dispatch(setPageTwoReducer(form)),
  setSignUpEmail: (email: string) => dispatch(setSignUpEmailReducer(email)),
  clearSignUp: () => dispatch(clearSignUpReducer()),
  forgotPassword: (email: string) => dispatch(forgotPasswordThunk(email)),
  forgotPasswordSubmit: async (email: string, code: string, password: string) => {
    await dispatch(forgotPasswordSubmitThunk({ email, code, password }));
  },
  setForgotPasswordEmail: (email: string) => dispatch(setForgotPasswordEmailReducer(email)),
  setForgotPasswordNewPassword: (password: string) =>
    dispatch(setForgotPasswordNewPasswordReducer(password)),
  clearForgotPassword: () => dispatch(clearForgotPasswordReducer()),
  setResetRequired: () => dispatch(setResetRequiredAction()),
  // Returns at once, with nothing to await. The operation is still tracked, so leaving the screen
  // aborts it.
  memberUnification: (form: DataConfirmationForm) => {
    void dispatch(memberUnificationThunk(confirmedData(form)));
  },
  clearError: () => dispatch(clearErrorReducer()),
  clearSession: () => clearSession(dispatch),
  clearAuth: () => dispatch(clearAuthAction()),
});

/**
 * Stands outside the hook, so that `useValues` gets the same map on each render.
 */
const values = {
  isLoading: authSelectors.isLoadingSelector,
  userStatus: authSelectors.userStatusSelector,
  error: authSelectors.errorSelector,
  signedIn: authSelectors.signedInSelector,
  signInResponse: authSelectors.signInResponseSelector,
  signUpEmail: authSelectors.signUpEmailSelector,
  signUpPassword: authSelectors.signUpPasswordSelector,
  signUpSent: authSelectors.signUpSentSelector,
  signUpReSent: authSelectors.signUpReSentSelector,
  signedUp: authSelectors.signedUpSelector,
  /** The code is confirmed, but the account has another password: lead on to a new one. */
  signUpNeedsPassword: authSelectors.signUpNeedsPasswordSelector,
  data: authSelectors.dataSelector,
  forgotPasswordSent: authSelectors.forgotPasswordSentSelector,
  forgotPasswordResent: authSelectors.forgotPasswordResentSelector,
  forgotPasswordSubmitted: authSelectors.forgotPasswordSubmittedSelector,
  forgotPasswordEmail: authSelectors.forgotPasswordEmailSelector,
  forgotPasswordNewPassword: authSelectors.forgotPasswordNewPasswordSelector,
  resetRequired: authSelectors.resetRequiredSelector,
  memberUnified: authSelectors.memberUnifiedSelector,
};

/**
 * A thunk's promise has `abort`, whereas a plain action comes back without one, hence the optional
 * field.
 */
type Operation = Promise<unknown> & { abort?: () => void };

/** Dispatches for one screen, and calls off what it still waits for. */
function dispatchFor(dispatch: AppDispatch) {
  const running = new Set<Operation>();
  // The `never` parameter lets whatever comes in pass on to `dispatch`; the cast below gives
  // callers the real types back.
  const dispatchOwn = (action: never) => {
    const operation: Operation = dispatch(action);
    if (operation.abort) {
      running.add(operation);
      // Relies on promises that resolve even when the operation fails, as those of Redux Toolkit's
      // async thunks do. A rejected one would stay in the set and go unhandled.
      void operation.then(() => running.delete(operation));
    }
    return operation;
  };
  return {
    dispatchOwn: dispatchOwn as AppDispatch,
    // Entries leave the set only later, when their promises settle, so it doesn't change during
    // the walk.
    callOff: () => running.forEach(operation => operation.abort?.()),
  };
}

/**
 * What the account screens pass on to each other, and what they ask of the members' accounts. An
 * answer that comes after its screen has been left changes nothing.
 */
export function useAuthentication() {
  const dispatch = useAppDispatch();
  // Made once per dispatch, so the actions and the set of running thunks outlast a render. With a
  // new wrapper on each render, `callOff` would miss operations started through an earlier one.
  const { actions, callOff } = useMemo(() => {
    const { dispatchOwn, callOff } = dispatchFor(dispatch);
    return { actions: actionsOf(dispatchOwn), callOff };
  }, [dispatch]);
  // Does nothing on focus and returns `callOff` as the clean-up, which runs on blur and on
  // unmount. The callback must stay the same between renders: a new one would run the clean-up at
  // once and abort an operation whose own loading state had caused the render.
  useFocusEffect(useCallback(() => callOff, [callOff]));
  return { ...actions, ...useValues(values) };
}
