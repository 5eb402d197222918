import {
  createSlice,
  isFulfilled,
  isPending,
  isRejected,
  type PayloadAction,
  type SerializedError,
} from '@reduxjs/toolkit';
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
  cognitoResponse?: string;
  sent?: boolean;
  reSent?: boolean;
  signedUp?: boolean;
  needsPassword?: boolean;
}

interface ForgotPasswordState {
  email?: string;
  password?: string;
  sent?: boolean;
  reSent?: boolean;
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
  error?: SerializedError;
  signIn: { signedIn?: boolean; response?: PoolUser };
  signUp: SignUpState;
  forgotPassword: ForgotPasswordState;
}

declare module '@/core/store' {
  interface RootState {
    auth: AuthState;
  }
}

const initialState: AuthState = { isLoading: false, signIn: {}, signUp: {}, forgotPassword: {} };

const operations = [
  validateUserThunk,
  signInThunk,
  signUpThunk,
  resendSignUpThunk,
  confirmSignUpThunk,
  forgotPasswordThunk,
  forgotPasswordSubmitThunk,
  memberUnificationThunk,
] as const;

/** A confirmed code counts for its own address only. */
const setSignUpEmail = (signUp: SignUpState, email?: string) => {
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
    setForgotPasswordNewPasswordReducer: (state, { payload }: PayloadAction<string>) => {
      state.forgotPassword.password = payload;
    },
    setSignUpEmailReducer: (state, { payload }: PayloadAction<string>) => {
      setSignUpEmail(state.signUp, payload);
    },
    setPageOneReducer: ({ signUp }, { payload }: PayloadAction<SignUpPageOne>) => {
      const { email, confirmemail, password, name, surname, lastname, phone } = payload;
      setSignUpEmail(signUp, email);
      Object.assign(signUp, { confirmemail, password, name, surname, lastname, phone });
    },
    setPageTwoReducer: ({ signUp }, { payload }: PayloadAction<SignUpPageTwo>) => {
      const { birthdate, zipcode, termsAndConditions } = payload;
      Object.assign(signUp, { birthdate, zipcode, termsAndConditions });
    },
    setResetRequiredAction: state => {
      state.forgotPassword.resetRequired = true;
    },
    clearUserStatusReducer: state => {
      state.userStatus = undefined;
    },
    clearSignInReducer: state => {
      state.signIn = {};
    },
    clearSignUpReducer: state => {
      state.signUp = {};
    },
    clearForgotPasswordReducer: state => {
      state.forgotPassword = {};
    },
    clearErrorReducer: state => {
      state.error = undefined;
    },
    clearSessionAction: state => {
      state.error = undefined;
    },
    clearAuthAction: ({ isLoading, error }) => ({ ...initialState, isLoading, error }),
  },
  extraReducers: on => {
    on.addCase(setCognitoSignUpResponseAction, (state, { payload }) => {
      state.signUp.cognitoResponse = payload;
    });

    on.addCase(validateUserThunk.pending, state => {
      state.userStatus = undefined;
    });
    on.addCase(validateUserThunk.fulfilled, (state, { payload }) => {
      state.userStatus = payload;
    });

    on.addCase(signInThunk.pending, state => {
      state.signIn.signedIn = false;
    });
    on.addCase(signInThunk.fulfilled, (state, { payload }) => {
      state.signIn = { signedIn: true, response: payload };
    });

    on.addCase(signUpThunk.pending, ({ signUp }) => {
      signUp.sent = undefined;
    });
    on.addCase(signUpThunk.fulfilled, ({ signUp }) => {
      signUp.sent = true;
    });
    on.addCase(resendSignUpThunk.fulfilled, ({ signUp }) => {
      signUp.sent = signUp.sent === undefined;
      signUp.reSent = !signUp.sent;
    });
    on.addCase(confirmSignUpThunk.pending, ({ signUp }) => {
      signUp.needsPassword = undefined;
    });
    on.addCase(confirmSignUpThunk.fulfilled, ({ signUp }) => {
      signUp.signedUp = true;
    });

    on.addCase(forgotPasswordThunk.fulfilled, ({ forgotPassword }) => {
      forgotPassword.sent = forgotPassword.sent === undefined;
      forgotPassword.reSent = forgotPassword.reSent === false;
    });
    on.addCase(forgotPasswordSubmitThunk.pending, ({ forgotPassword }) => {
      forgotPassword.submitted = undefined;
    });
    on.addCase(forgotPasswordSubmitThunk.fulfilled, ({ forgotPassword }, { payload }) => {
      forgotPassword.submitted = true;
      forgotPassword.response = payload;
    });
    on.addCase(forgotPasswordSubmitThunk.rejected, ({ forgotPassword }) => {
      forgotPassword.submitted = false;
    });
    on.addCase(memberUnificationThunk.fulfilled, ({ forgotPassword }) => {
      forgotPassword.memberUnified = true;
    });

    on.addMatcher(isPending(...operations), state => {
      state.isLoading = true;
      state.error = undefined;
    });
    on.addMatcher(isFulfilled(...operations), state => {
      state.isLoading = false;
    });
    on.addMatcher(isRejected(...operations), (state, action) => {
      state.isLoading = false;
      const error = (action.payload as SerializedError | undefined) ?? action.error;
      // Neither is a failure to the person: the screens lead on from here.
      if (validateUserThunk.rejected.match(action) && error.message === 'UNKNOWN')
        state.userStatus = 'UNKNOWN';
      else if (error.code === PASSWORD_NEEDED) state.signUp.needsPassword = true;
      else state.error = error;
    });
  },
});
addToState({ auth: authSlice.reducer });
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
