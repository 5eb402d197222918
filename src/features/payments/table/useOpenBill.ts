import { CommonActions } from '@react-navigation/native';
import { useCallback } from 'react';

import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import { useAppStore } from '@/core/store';

import { type BillPlace, chargesFor, forgetCharge, isCharged } from '../charges';
import { useTickets } from '../tickets';
import { syncTicketThunk } from '../ticketsOperations';
import { paymentOf, type PosTicket } from '../ticketsRecords';
import { usePayment } from '../usePayment';

type Bill =
  | { is: 'open'; ticket: PosTicket }
  /** A payment from this phone is on it, whose outcome nobody has seen. */
  | { is: 'paid'; ticket: PosTicket; order: string }
  /** A card was charged, which the bill doesn't show yet. */
  | { is: 'charged'; order: string }
  /** The diner is no longer on it. */
  | { is: 'unlinked' }
  /** It could not be read. */
  | { is: 'error' };

/** The table's bill as it is now, and the order under which it can be paid. */
export function useOpenBill() {
  const store = useAppStore();
  const { checkTicketLinked, syncTicketWithOrderId } = useTickets();
  const { getPaymentTokenMethod } = usePayment();

  const readBill = useCallback(
    async (place: BillPlace): Promise<Bill> => {
      const { brand, unit: IdTienda, ticket: IdFactura } = place;
      const bill = await new Promise<Bill>(resolve => {
        void checkTicketLinked({
          brand,
          data: { IdTienda, IdFactura, Socios: [] },
          isLinkedCallback: ticket => resolve({ is: 'open', ticket }),
          clearTicketCallback: () => resolve({ is: 'unlinked' }),
          errorCallback: () => resolve({ is: 'error' }),
        });
      });
      if (bill.is !== 'open') return bill;

      const { orders, open } = await chargesFor(place);
      const order = orders.find(id => paymentOf(bill.ticket, id));
      if (order) return { is: 'paid', ticket: bill.ticket, order };
      if (!open) return bill;
      const details = await getPaymentTokenMethod(open);
      if (!details) return { is: 'error' };
      return isCharged(details) ? { is: 'charged', order: open } : bill;
    },
    [checkTicketLinked, getPaymentTokenMethod],
  );

  /** The current order, tied to the bill: a payment under any other would never show on it. */
  const orderFor = useCallback(
    async (place: BillPlace) => {
      const { brand, ceco, ticket, unit } = place;
      const { orderID, ticketSync } = store.getState().tickets;
      const isTied =
        ticketSync?.OrderId === orderID &&
        ticketSync?.IdFactura === ticket &&
        ticketSync.IdTienda === unit;
      if (orderID && isTied) return orderID;
      // A charge may still be under way. The gateway takes no second one under its order.
      const { open: order } = await chargesFor(place);
      const outcome = await syncTicketWithOrderId({ brand, ceco, ticket, unit, order });
      return syncTicketThunk.fulfilled.match(outcome) ? outcome.meta.arg.OrderId : undefined;
    },
    [store, syncTicketWithOrderId],
  );
  return { readBill, orderFor };
}

/** Leads to what became of a payment. */
export function useShowPayment() {
  const navigation = useNavigation();
  return useCallback(
    (bill: Extract<Bill, { is: 'paid' | 'charged' }>) => {
      const { order } = bill;
      if (bill.is === 'charged') return navigation.navigate(SCREEN_NAMES.PAYMENT, { order });
      void forgetCharge(order);
      const params = { order: bill.ticket, payment: paymentOf(bill.ticket, order) };
      // Nothing is left to pay on the screens in between.
      navigation.dispatch(({ routes: [start], ...state }) =>
        CommonActions.reset({
          ...state,
          index: 1,
          routes: [start!, { name: SCREEN_NAMES.SUCCESS_PAYMENT, params }],
        }),
      );
    },
    [navigation],
  );
}
