import { useAppStore } from '@/core/store';
import { useNavigation } from '@/core/navigation';

import { useAuthentication, useUserSession } from '../../accessors';

/** What comes after a sign-in: the app, or the club's terms for whoever hasn't accepted them. */
export type SignInOutcome = 'member' | 'terms' | 'failed';

export function useSignIn() {
  const navigation = useNavigation();
  const { signIn } = useAuthentication();
  const { logout } = useUserSession();
  const store = useAppStore();
  return async (email: string, password: string): Promise<SignInOutcome> => {
    await signIn(email, password);
    const { auth, user } = store.getState();
    if (!auth.signIn.signedIn) return 'failed';
    // Whoever turned back meanwhile isn't pulled into the app.
    if (!navigation.isFocused()) {
      await logout();
      return 'failed';
    }
    return user.flatProfile?.BBLLVelari === true ? 'member' : 'terms';
  };
}
