import { useAppStore } from '@/core/store';
import { useBasketActions } from '@/features/ordering';

import { useAuthentication } from '../../accessors';

/** What comes after a sign-in: the app, or the club's terms for whoever hasn't accepted them. */
export type SignInOutcome = 'member' | 'terms' | 'failed';

export function useSignIn() {
  const { signIn } = useAuthentication();
  const store = useAppStore();
  const { clearSesionCart } = useBasketActions();
  return async (email: string, password: string): Promise<SignInOutcome> => {
    // What a guest has begun isn't the member's.
    clearSesionCart();
    await signIn(email, password);
    const { auth, user } = store.getState();
    if (!auth.signIn.signedIn) return 'failed';
    return user.flatProfile?.BBLLVelari === true ? 'member' : 'terms';
  };
}
