import { createSlice, type SerializedError } from '@reduxjs/toolkit';

/** What the account screens pass on to each other while somebody signs in or up. */
export interface AuthState {
  isLoading: boolean;
  userStatus?: string;
  error?: SerializedError;
  signIn: object;
  signUp: object;
  forgotPassword: object;
}

declare module '@/core/store' {
  interface RootState {
    auth: AuthState;
  }
}

const initialState: AuthState = { isLoading: false, signIn: {}, signUp: {}, forgotPassword: {} };

export const authSlice = createSlice({
  name: 'auth',
  initialState,
  reducers: {
    clearAuthAction: state => ({ ...initialState, isLoading: state.isLoading, error: state.error }),
    clearSessionAction: state => {
      state.error = undefined;
    },
    clearSignInReducer: state => {
      state.signIn = {};
    },
    clearSignUpReducer: state => {
      state.signUp = {};
    },
  },
});

export const { clearAuthAction, clearSessionAction, clearSignInReducer, clearSignUpReducer } =
  authSlice.actions;
