import { useCallback } from 'react';

import { useAppStore } from '@/core/store';

import { useTickets } from '../tickets';
import { type CurrentTicket, syncTicketThunk } from '../ticketsOperations';
import type { PosTicket } from '../ticketsRecords';

export type BillPlace = Pick<CurrentTicket, 'brand' | 'unit' | 'ticket' | 'ceco'>;

type Bill =
  | { is: 'open'; ticket: PosTicket }
  /** The diner is no longer on it. */
  | { is: 'unlinked' }
  /** It could not be read. */
  | { is: 'error' };

/** The table's bill as it is now, and the order under which it can be paid. */
export function useOpenBill() {
  const store = useAppStore();
  const { checkTicketLinked, syncTicketWithOrderId } = useTickets();

  const readBill = useCallback(
    ({ brand, unit: IdTienda, ticket: IdFactura }: BillPlace) =>
      new Promise<Bill>(resolve => {
        void checkTicketLinked({
          brand,
          data: { IdTienda, IdFactura, Socios: [] },
          isLinkedCallback: ticket => resolve({ is: 'open', ticket }),
          clearTicketCallback: () => resolve({ is: 'unlinked' }),
          errorCallback: () => resolve({ is: 'error' }),
        });
      }),
    [checkTicketLinked],
  );

  /** The current order, tied to the bill: a payment under any other would never show on it. */
  const orderFor = useCallback(
    async ({ brand, ceco, ticket, unit }: BillPlace) => {
      const { orderID, ticketSync } = store.getState().tickets;
      const isTied =
        ticketSync?.OrderId === orderID &&
        ticketSync?.IdFactura === ticket &&
        ticketSync.IdTienda === unit;
      if (orderID && isTied) return orderID;
      const outcome = await syncTicketWithOrderId({ brand, ceco, ticket, unit });
      return syncTicketThunk.fulfilled.match(outcome) ? outcome.meta.arg.OrderId : undefined;
    },
    [store, syncTicketWithOrderId],
  );
  return { readBill, orderFor };
}
