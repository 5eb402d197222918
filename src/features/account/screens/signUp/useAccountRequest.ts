import { useAuthentication } from '../../accessors';

/**
 * Asks for an account for the stored address, so that its code goes out by e-mail. Gives false
 * for an address that is a member's already, and throws what went wrong, if anybody knows.
 */
export function useAccountRequest() {
  const { signUpEmail, signUpPassword, validateUser, clearUserStatus, signUp, resendSignUp } =
    useAuthentication();

  const statusOf = async (email: string) => {
    const checked = await validateUser(email);
    clearUserStatus();
    if (!('error' in checked)) return checked.payload;
    if (checked.error.message === 'UNKNOWN') return 'UNKNOWN';
    throw checked.error;
  };

  const requestCode = (email: string, status?: string) => {
    if (status === 'UNKNOWN') return signUp({ email, password: signUpPassword });
    if (status === 'UNCONFIRMED') return resendSignUp(email);
    throw undefined;
  };

  return async (): Promise<boolean> => {
    const status = await statusOf(signUpEmail);
    if (status === 'CONFIRMED' || status === 'RESET_REQUIRED') return false;
    const requested = await requestCode(signUpEmail, status);
    if ('error' in requested) throw requested.error;
    return true;
  };
}
