import { createAction } from '@reduxjs/toolkit';

import { clock } from '@/core/clock';
import { delay } from '@/core/dates';
import { type AppThunk, createAppThunk, latestInState } from '@/core/store';

import type { BillPlace, Charge } from '../cards/charges';
import { paymentOf, type TicketSync } from './records';
import { type LinkRequest, requestFor, type TicketRequest, type TicketsService } from './service';

/** A table's bill that was opened by its QR code and is not closed yet. */
export interface CurrentTicket extends BillPlace {
  isLinked: boolean;
  createdOn: string;
}

export const setOderID = createAction<string | undefined>('tickets/setOderID');

export const setServiceTicketsThunk = latestInState(
  createAppThunk('tickets/set-ticket', (request: LinkRequest, { extra }) =>
    extra.tickets.setTicket(request),
  ),
);

export const getServiceTicketsThunk = latestInState(
  createAppThunk('tickets/get-ticket', (request: TicketRequest, { extra }) =>
    extra.tickets.getTicket(request),
  ),
);

export const getTicketPayedInfoThunk = latestInState(
  createAppThunk('tickets/get-ticket-payed', (request: TicketRequest, { extra }) =>
    extra.tickets.getTicket(request),
  ),
);

export const syncTicketThunk = latestInState(
  createAppThunk('tickets/sync-ticket', (record: TicketSync, { extra }) =>
    extra.tickets.syncTicket(record),
  ),
);

const READS = 6;
const READ_EVERY_MS = 1000;
const LONGEST_MS = 30_000;

const failure = (code: string) => ({ code, message: 'Something went wrong' });

/** The bill, once a payment of the order stands on it. */
async function payedTicket(tickets: TicketsService, { order, bill }: ChargedBill) {
  const start = clock.now().getTime();
  for (let read = 0; read < READS; read++) {
    if (clock.now().getTime() - start >= LONGEST_MS) throw failure('TIMEOUT');
    await delay(READ_EVERY_MS);
    // A read that fails tells nothing about the payment: the next one may.
    const ticket = await tickets.getTicket(requestFor(bill)).catch(() => undefined);
    if (ticket && paymentOf(ticket, order)) return ticket;
  }
  throw failure('NOT_PAID');
}

interface ChargedBill {
  order: string;
  bill: BillPlace;
}

/** Waits until a payment that the gateway has accepted shows on the bill. */
export const retryPayThunk = latestInState(
  createAppThunk('tickets/retryPayThunk', (charged: ChargedBill, { extra }) =>
    payedTicket(extra.tickets, charged),
  ),
);

/** Gives the charge if the bill that it was made for shows it. */
export const findPaidBill =
  (charge: Charge): AppThunk<Promise<Charge | undefined>> =>
  async (_dispatch, _getState, { tickets }) => {
    if (!charge.bill) return undefined;
    const ticket = await tickets.getTicket(requestFor(charge.bill)).catch(() => undefined);
    return ticket && paymentOf(ticket, charge.order) && charge;
  };
