import { useMemo } from 'react';

import { handleNewEvent } from '@/core/analytics';
import { config } from '@/core/config';
import { type AppDispatch, type RootState, useAppDispatch, useValues } from '@/core/store';
import type { MemberSession } from '@/platform/memberPool';

import { userSelectors } from './selectors';
import { getCurrentUserSessionThunk, signOutThunk } from './session';
import { clearSession } from './useAuthentication';
import { clearErrorAction, setAsGuestAction, setSessionAction } from './userSlice';

const actionsOf = (dispatch: AppDispatch) => ({
  /** Settles whatever the outcome: the slice says who is signed in. */
  getCurrentSession: async (requiresBBLLVelari?: boolean) => {
    await dispatch(getCurrentUserSessionThunk({ requiresBBLLVelari }));
  },
  setUserSession: (username: string, session: MemberSession) =>
    dispatch(setSessionAction({ username, session })),
  logout: async () => {
    await dispatch(signOutThunk());
    clearSession(dispatch);
  },
  clearError: () => dispatch(clearErrorAction()),
  setAsGuest: (guest: boolean) => {
    dispatch(setAsGuestAction(guest));
    if (!guest) return;
    handleNewEvent(config('EMMA_CLICK_CONTINUAR_INVITADO'));
    // Whoever put the club's terms off goes on as nobody, not half signed in.
    dispatch((_, getState) => {
      if (getState().user.session) void dispatch(signOutThunk());
    });
  },
});

const values = {
  isLoading: userSelectors.isLoadingSelector,
  isLoggedIn: (state: RootState) => userSelectors.isLoggedInSelector(state) ?? false,
  userSession: userSelectors.userSessionSelector,
  error: userSelectors.errorSelector,
  guest: (state: RootState) => userSelectors.guestSelector(state) ?? false,
  brand: userSelectors.brandSelector,
};

/** Who is using the app: a member, a guest, or nobody yet. */
export function useUserSession() {
  const dispatch = useAppDispatch();
  const actions = useMemo(() => actionsOf(dispatch), [dispatch]);
  return { ...actions, ...useValues(values) };
}
