import { CommonActions } from '@react-navigation/native';
import { useCallback } from 'react';

import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import type { AppThunk } from '@/core/store';

import { syncTicketThunk } from '../bills/operations';
import {
  judge,
  paymentOf,
  type PosTicket,
  type ReadableTicket,
  type TicketProblem,
} from '../bills/records';
import { ticketActions } from '../bills/useTickets';
import {
  askAbout,
  type BillPlace,
  type Charge,
  isFor,
  isOfBill,
  payerOf,
  sentCharges,
} from '../cards/charges';

/** What stands in the way of paying a bill. */
export type BillProblem =
  | TicketProblem
  /** The diner is no longer on it. */
  | 'unlinked'
  /** Somebody else's card was charged, which the bill doesn't show yet. */
  | 'waiting';

type Bill =
  /** `charged`: the order of a charge whose end nobody knows. */
  | { is: 'open'; ticket: ReadableTicket; charged?: string }
  /** A payment from this phone is on it, whose outcome nobody has seen. */
  | { is: 'paid'; ticket: PosTicket; order: string }
  /** A card was charged, which the bill doesn't show yet. */
  | { is: 'charged'; order: string }
  | { is: BillProblem };

/** What is asked for a member fails when they leave: no screen goes on waiting for it. */
const orElse =
  <Answer>(other: Answer, ask: AppThunk<Promise<Answer>>): AppThunk<Promise<Answer>> =>
  dispatch =>
    dispatch(ask).catch(() => other);

/** The table's bill as it is now. */
export const readBill = (place: BillPlace) => orElse<Bill>({ is: 'genericError' }, findBill(place));

const findBill =
  (place: BillPlace): AppThunk<Promise<Bill>> =>
  async (dispatch, getState) => {
    const bill = await ticketActions(dispatch).checkTicketLinked(place);
    if (bill.is !== 'open') return bill;

    const payer = payerOf(getState());
    const charges = (await sentCharges()).filter(charge => isOfBill(charge, place));
    const isShown = ({ order }: Charge) => !!paymentOf(bill.ticket, order);
    const shown = charges.find(charge => isShown(charge) && isFor(charge, payer));
    if (shown) return { is: 'paid', ticket: bill.ticket, order: shown.order };

    const awaited = charges.filter(charge => !isShown(charge));
    const outcomes = await Promise.all(awaited.map(charge => dispatch(askAbout(charge))));
    if (outcomes.includes(undefined)) return { is: 'genericError' };
    const paid = awaited[outcomes.indexOf('paid')];
    if (paid) return isFor(paid, payer) ? { is: 'charged', order: paid.order } : { is: 'waiting' };

    const found = judge(bill.ticket);
    if (found.problem) return { is: found.problem };
    return { is: 'open', ticket: found.ticket, charged: awaited[outcomes.indexOf('open')]?.order };
  };

/** The current order, tied to the bill: a payment under any other would never show on it. */
export const orderFor = (place: BillPlace) => orElse(undefined, findOrder(place));

const findOrder =
  (place: BillPlace): AppThunk<Promise<string | undefined>> =>
  async (dispatch, getState) => {
    const { orderID, ticketSync } = getState().tickets;
    const isTied =
      ticketSync?.OrderId === orderID &&
      ticketSync?.IdFactura === place.ticket &&
      ticketSync.IdTienda === place.unit;
    if (orderID && isTied) return orderID;
    const outcome = await ticketActions(dispatch).syncTicketWithOrderId(place);
    return syncTicketThunk.fulfilled.match(outcome) ? outcome.meta.arg.OrderId : undefined;
  };

/** Leads to what became of a payment. */
export function useShowPayment() {
  const navigation = useNavigation();
  return useCallback(
    (bill: Extract<Bill, { is: 'paid' | 'charged' }>) => {
      const { order } = bill;
      if (bill.is === 'charged') return navigation.navigate(SCREEN_NAMES.PAYMENT, { order });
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
