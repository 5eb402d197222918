import { useAppStore } from '@/core/store';

import { useAuthentication } from '../../accessors';
import { useGuestsEnd } from '../useGuestsEnd';

/** What comes after a sign-in: the app, or the club's terms for whoever hasn't accepted them. */
export type SignInOutcome = 'member' | 'terms' | 'failed';

export function useSignIn() {
  const { signIn } = useAuthentication();
  const store = useAppStore();
  const endGuest = useGuestsEnd();
  return async (email: string, password: string): Promise<SignInOutcome> => {
    await signIn(email, password);
    const { auth, user } = store.getState();
    if (!auth.signIn.signedIn) return 'failed';
    if (!user.isLoggedIn) return 'terms';
    await endGuest();
    return 'member';
  };
}
