import { useAppContextProvider } from '@/core/appContext';
import { SCREEN_NAMES, startAgainIn } from '@/core/navigation';
import { useShoppingCart } from '@/features/ordering';
import { useTickets } from '@/features/payments';

/** Ends the member's session: the phone forgets them, and the app begins at its front door. */
export function useSignOff() {
  const { doomTicket } = useTickets();
  const { clearSesionCart } = useShoppingCart();
  const { logout, setNotificationsPending, setNotificationsTime } = useAppContextProvider();

  return async () => {
    void doomTicket();
    clearSesionCart();
    await logout();
    setNotificationsTime('');
    setNotificationsPending([]);
    startAgainIn(SCREEN_NAMES.AUTH);
  };
}
