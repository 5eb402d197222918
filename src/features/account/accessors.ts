import { useMemo } from 'react';

import { handleNewEvent } from '@/core/analytics';
import { config } from '@/core/config';
import { type AppDispatch, useAppDispatch, useAppSelector } from '@/core/store';

import {
  clearAuthAction,
  clearSessionAction,
  clearSignInReducer,
  clearSignUpReducer,
} from './authSlice';
import { changeFavoriteBrandThunk, getCurrentUserSessionThunk, signOutThunk } from './session';
import {
  clearBrandChangeSuccessfullyAction,
  clearErrorAction,
  clearProfile,
  setAsGuestAction,
} from './userSlice';

const clearSession = (dispatch: AppDispatch) => {
  dispatch(clearSessionAction());
  dispatch(clearProfile());
};

const sessionActions = (dispatch: AppDispatch) => ({
  /** Settles whatever the outcome: the slice says who is signed in. */
  getCurrentSession: async (requiresBBLLVelari?: boolean) => {
    await dispatch(getCurrentUserSessionThunk({ requiresBBLLVelari }));
  },
  logout: async () => {
    await dispatch(signOutThunk());
    clearSession(dispatch);
  },
  setAsGuest: (guest: boolean) => {
    dispatch(setAsGuestAction(guest));
    if (guest) handleNewEvent(config('EMMA_CLICK_CONTINUAR_INVITADO'));
  },
  clearError: () => dispatch(clearErrorAction()),
});

/** Who is using the app: a member, a guest, or nobody yet. */
export function useUserSession() {
  const dispatch = useAppDispatch();
  const actions = useMemo(() => sessionActions(dispatch), [dispatch]);
  return {
    ...actions,
    isLoading: useAppSelector(state => state.user.isLoading),
    isLoggedIn: useAppSelector(state => state.user.isLoggedIn ?? false),
    guest: useAppSelector(state => state.user.guest ?? false),
    error: useAppSelector(state => state.user.error),
  };
}

const profileActions = (dispatch: AppDispatch) => ({
  changeFavoriteBrand: async (themeId: string) => {
    await dispatch(changeFavoriteBrandThunk(themeId));
  },
  clearBrandChangeSuccessfully: () => dispatch(clearBrandChangeSuccessfullyAction()),
});

/** The member's record and its views. */
export function useProfile() {
  const dispatch = useAppDispatch();
  const actions = useMemo(() => profileActions(dispatch), [dispatch]);
  const profile = useAppSelector(state => state.user.profile);
  return {
    ...actions,
    profile,
    contact: useAppSelector(state => state.user.contact),
    loyalty: useAppSelector(state => state.user.loyalty),
    flatProfile: useAppSelector(state => state.user.flatProfile),
    brandChangedSuccessfully: useAppSelector(state => state.user.brandChangedSuccessfully),
    getSingleFirstName: () => profile.firstName,
  };
}

const authActions = (dispatch: AppDispatch) => ({
  clearAuth: () => dispatch(clearAuthAction()),
  clearSession: () => clearSession(dispatch),
  clearSignIn: () => dispatch(clearSignInReducer()),
  clearSignUp: () => dispatch(clearSignUpReducer()),
});

/** What the account screens pass on to each other. */
export function useAuthentication() {
  const dispatch = useAppDispatch();
  return useMemo(() => authActions(dispatch), [dispatch]);
}
