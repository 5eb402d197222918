import { useAppContextProvider } from '@/core/appContext';
import { SCREEN_NAMES, startAgainIn } from '@/core/navigation';
import { useShoppingCart } from '@/features/ordering';
import { useTickets } from '@/features/payments';
import { forgetSentBookings } from '@/features/reservations';

/** Ends the member's session: the phone forgets them, and the app begins at its front door. */
export function useSignOff() {
  const { doomTicket } = useTickets();
  const { clearSesionCart } = useShoppingCart();
  const { logout } = useAppContextProvider();

  return async () => {
    void doomTicket();
    clearSesionCart();
    void forgetSentBookings();
    await logout();
    startAgainIn(SCREEN_NAMES.AUTH);
  };
}
