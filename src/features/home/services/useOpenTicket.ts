import { navigate, SCREEN_NAMES } from '@/core/navigation';
import { useTickets } from '@/features/payments';

/** Leads to the table's bill that is open, or to the reader of a table's code. */
export function useOpenTicket() {
  const { checkTicket } = useTickets();
  return async () => {
    const open = await checkTicket();
    if (!open) return navigate(SCREEN_NAMES.QR_READER, { type: 'pay&go' });
    const { unit, ticket, brand, ceco } = open;
    navigate(SCREEN_NAMES.INFO_ORDER, { source: 'pay&go', unit, ticket, brand, ceco });
  };
}
