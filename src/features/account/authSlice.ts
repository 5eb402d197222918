/*
 * Keeps what the account screens share while somebody signs in, signs up or resets a password.
 * Screens write form pages through the reducers, and the thunks' progress arrives through
 * `follow`, which is given handlers for start, success and failure. confirmSignUpThunk reads the
 * sign-up form back from here, so the pages must be stored before it is dispatched. Importing the
 * module also adds the reducer and the account service to the store.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { AppError } from '@/core/errors';
import { follow } from '@/core/loading';
import { addServices, addToState } from '@/core/store';

import {
  confirmSignUpThunk,
  forgotPasswordSubmitThunk,
  forgotPasswordThunk,
  memberUnificationThunk,
  PASSWORD_NEEDED,
  resendSignUpThunk,
  setCognitoSignUpResponseAction,
  signInThunk,
  signUpThunk,
  validateUserThunk,
} from './authOperations';
import { AuthService, type PoolUser, type UserStatus } from './authService';
import { signOutThunk } from './session';

/**
 * The first page of the sign-up form. Every field is optional, because the state starts out empty
 * and a page may be stored incomplete.
 */
export interface SignUpPageOne {
  email?: string;
  confirmemail?: string;
  password?: string;
  name?: string;
  /** First surname. */
  surname?: string;
  /** The other surnames. */
  lastname?: string;
  phone?: string;
}

export interface SignUpPageTwo {
  /** "DD/MM/YYYY" */
  birthdate?: string;
  zipcode?: string;
  termsAndConditions?: boolean;
}

interface SignUpState extends SignUpPageOne, SignUpPageTwo {
  /**
   * "SUCCESS" once the pool has confirmed the code; confirmSignUpThunk then skips that step.
   */
  cognitoResponse?: string;
  sent?: boolean;
  reSent?: boolean;
  signedUp?: boolean;
  /**
   * Set when the code was confirmed but the password is not the one the pool holds.
   */
  needsPassword?: boolean;
}

interface ForgotPasswordState {
  email?: string;
  password?: string;
  sent?: boolean;
  reSent?: boolean;
  /**
   * Undefined before an answer, true after a new password was accepted, false after a failure.
   */
  submitted?: boolean;
  response?: string;
  /** A former club's member, whose first password here is compulsory. */
  resetRequired?: boolean;
  memberUnified?: boolean;
}

/** What the account screens pass on to each other while somebody signs in or up. */
export interface AuthState {
  isLoading: boolean;
  userStatus?: UserStatus;
  /**
   * Undefined until an error first occurs or is cleared; null once it has been cleared.
   */
  error?: AppError | null;
  signIn: { signedIn?: boolean; response?: PoolUser };
  signUp: SignUpState;
  forgotPassword: ForgotPasswordState;
}

/**
 * Merged into the store's RootState, which lets the thunks read `auth` with its type. The name
 * must match the key given to addToState.
 */
declare module '@/core/store' {
  interface RootState {
    auth: AuthState;
  }
}

const initialState: AuthState = { isLoading: false, signIn: {}, signUp: {}, forgotPassword: {} };

/** A confirmed code counts for its own address only. */
const setSignUpEmail = (signUp: SignUpState, email?: string) => {
  // Compared before the new address is written: going from one address to another drops the
  // confirmation, while storing the same one again keeps it.
  if (email !== signUp.email) signUp.cognitoResponse = undefined;
  signUp.email = email;
};

export const authSlice = createSlice({
  name: 'auth',
  initialState,
  reducers: {
    setForgotPasswordEmailReducer: (state, { payload }: PayloadAction<string>) => {
      state.forgotPassword.email = payload;
      // Whoever sets out for a new password has been told.
      state.signUp.needsPassword = undefined;
    },
    // `void` makes the arrow function return undefined. Immer throws when a reducer both changes
    // the draft and returns another value.
    setForgotPasswordNewPasswordReducer: (state, { payload }: PayloadAction<string>) =>
      void (state.forgotPassword.password = payload),
    setSignUpEmailReducer: (state, { payload }: PayloadAction<string>) => {
      setSignUpEmail(state.signUp, payload);
    },
    setPageOneReducer: ({ signUp }, { payload }: PayloadAction<SignUpPageOne>) => {
      const { email, confirmemail, password, name, surname, lastname, phone } = payload;
      // The address goes through the helper and stays out of the assignment below, which would
      // otherwise skip the check on the confirmed code.
      setSignUpEmail(signUp, email);
      // Fields missing from the payload are written as undefined, so a page replaces its earlier
      // version completely and does not merge with it.
      Object.assign(signUp, { confirmemail, password, name, surname, lastname, phone });
    },
    setPageTwoReducer: ({ signUp }, { payload }: PayloadAction<SignUpPageTwo>) => {
      const { birthdate, zipcode, termsAndConditions } = payload;
      Object.assign(signUp, { birthdate, zipcode, termsAndConditions });
    },
    setResetRequiredAction: state => void (state.forgotPassword.resetRequired = true),
    clearUserStatusReducer: state => void (state.userStatus = undefined),
    clearSignInReducer: state => void (state.signIn = {}),
    // Drops the remembered confirmation together with the form, so the next confirmation sends a
    // code again.
    clearSignUpReducer: state => void (state.signUp = {}),
    clearForgotPasswordReducer: state => void (state.forgotPassword = {}),
    clearErrorReducer: state => void (state.error = null),
    clearSessionAction: state => void (state.error = null),
    // Returns a fresh state but carries over `isLoading` and `error`, so that clearing the forms
    // neither hides an operation still under way nor swallows its failure.
    clearAuthAction: ({ isLoading, error }) => ({ ...initialState, isLoading, error }),
  },
  extraReducers: on => {
    on.addCase(
      setCognitoSignUpResponseAction,
      (state, { payload }) => void (state.signUp.cognitoResponse = payload),
    );

    // The state fields that `follow` is to use for progress and errors; `as const` keeps them as
    // literal names and not plain strings.
    const flags = { loading: 'isLoading', error: 'error' } as const;
    follow(on, validateUserThunk, {
      ...flags,
      // The previous address's status is dropped at once, so it cannot be taken for the new one's
      // while the check runs.
      started: state => void (state.userStatus = undefined),
      done: (state, status) => void (state.userStatus = status),
      // No failure to the person: the screens lead on from here.
      failed: (state, { message }) => {
        // validateUser throws this message for an address without an account. It becomes a status
        // here, and the error is emptied.
        if (message === 'UNKNOWN') Object.assign(state, { userStatus: message, error: null });
      },
    });
    follow(on, signInThunk, {
      ...flags,
      started: (state, { email }) => {
        state.signIn.signedIn = false;
        // A reset, and the terms that were accepted with it, count for its own address, once it is made.
        const { email: reset, submitted } = state.forgotPassword;
        // A reset submitted for one address survives a sign-in with that address. Signing in with
        // another, or before the reset has gone through, empties all of it, `resetRequired` and
        // `memberUnified` included.
        if (email !== reset || !submitted) state.forgotPassword = {};
      },
      done: (state, response) => void (state.signIn = { signedIn: true, response }),
    });
    // signInThunk signs out when it fails, so a failed sign-in ends here too, with any earlier
    // response dropped.
    on.addCase(signOutThunk.fulfilled, state => void (state.signIn = { signedIn: false }));

    follow(on, signUpThunk, {
      ...flags,
      started: ({ signUp }) => void (signUp.sent = undefined),
      done: ({ signUp }) => void (signUp.sent = true),
    });
    follow(on, resendSignUpThunk, {
      ...flags,
      done: ({ signUp }) => {
        // After a sign-up `sent` is true, so a resend makes it false and `reSent` true, and
        // further resends keep it so. With `sent` still undefined, the first resend counts as the
        // sending itself: true and false.
        signUp.sent = signUp.sent === undefined;
        signUp.reSent = !signUp.sent;
      },
    });
    follow(on, confirmSignUpThunk, {
      ...flags,
      started: ({ signUp }) => void (signUp.needsPassword = undefined),
      done: ({ signUp }) => void (signUp.signedUp = true),
      failed: (state, { code }) => {
        // Other failures keep the error they came with. This one is a request for the password, so
        // it sets the flag and clears the error.
        if (code !== PASSWORD_NEEDED) return;
        state.signUp.needsPassword = true;
        state.error = null;
      },
    });

    follow(on, forgotPasswordThunk, {
      ...flags,
      done: ({ forgotPassword }) => {
        forgotPassword.sent = forgotPassword.sent === undefined;
        forgotPassword.reSent = forgotPassword.reSent === false;
      },
    });
    follow(on, forgotPasswordSubmitThunk, {
      ...flags,
      // Emptied on starting, so that the result of an earlier try is not read as the answer to
      // this one.
      started: ({ forgotPassword }) => void (forgotPassword.submitted = undefined),
      done: ({ forgotPassword }, response) =>
        void Object.assign(forgotPassword, { submitted: true, response }),
      failed: ({ forgotPassword }) => void (forgotPassword.submitted = false),
    });
    follow(on, memberUnificationThunk, {
      ...flags,
      done: ({ forgotPassword }) => void (forgotPassword.memberUnified = true),
    });
  },
});
addToState({ auth: authSlice.reducer });
// Passed as a function, so the service is not constructed by this line itself but when the
// function is called.
addServices({ accounts: () => new AuthService() });

export const {
  setForgotPasswordEmailReducer,
  setForgotPasswordNewPasswordReducer,
  setSignUpEmailReducer,
  setPageOneReducer,
  setPageTwoReducer,
  setResetRequiredAction,
  clearUserStatusReducer,
  clearSignInReducer,
  clearSignUpReducer,
  clearForgotPasswordReducer,
  clearErrorReducer,
  clearSessionAction,
  clearAuthAction,
} = authSlice.actions;
