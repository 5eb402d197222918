import { useAppContextProvider } from '@/core/appContext';
import { SCREEN_NAMES, startAgainIn } from '@/core/navigation';

/** Ends the member's session: the phone forgets them, and the app begins at its front door. */
export function useSignOff() {
  const { logout } = useAppContextProvider();

  return async () => {
    await logout();
    startAgainIn(SCREEN_NAMES.AUTH);
  };
}
