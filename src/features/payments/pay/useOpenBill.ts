import { useCallback } from 'react';

import { useTickets } from '../tickets';
import { type CurrentTicket, syncTicketThunk } from '../ticketsOperations';
import type { PosTicket } from '../ticketsRecords';

type Bill =
  | { is: 'open'; ticket: PosTicket; place: CurrentTicket }
  /** The diner is no longer on it. */
  | { is: 'unlinked' }
  | { is: 'unreadable' };

/** The table's bill as it is now, and the order under which it can be paid. */
export function useOpenBill() {
  const { preTicketOnUnit, checkTicketLinked, orderId, ticketSync, syncTicketWithOrderId } =
    useTickets();

  const readBill = useCallback(async (): Promise<Bill> => {
    const place = await preTicketOnUnit(open => open);
    if (!place) return { is: 'unreadable' };
    const { brand, unit: IdTienda, ticket: IdFactura } = place;
    return new Promise(resolve => {
      void checkTicketLinked({
        brand,
        data: { IdTienda, IdFactura, Socios: [] },
        isLinkedCallback: ticket => resolve({ is: 'open', ticket, place }),
        clearTicketCallback: () => resolve({ is: 'unlinked' }),
        errorCallback: () => resolve({ is: 'unreadable' }),
      });
    });
  }, [preTicketOnUnit, checkTicketLinked]);

  /** A charge shows on no ticket, or on another one, unless its order was tied to this one. */
  const orderFor = async ({ brand, ceco, ticket, unit }: CurrentTicket) => {
    const isTied =
      ticketSync?.OrderId === orderId &&
      ticketSync?.IdFactura === ticket &&
      ticketSync.IdTienda === unit;
    if (orderId && isTied) return orderId;
    const outcome = await syncTicketWithOrderId({ brand, ceco, ticket, unit });
    return syncTicketThunk.fulfilled.match(outcome) ? outcome.meta.arg.OrderId : undefined;
  };

  return { readBill, orderFor };
}
