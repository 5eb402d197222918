import { useMemo } from 'react';

import { load, remove } from '@/core/storage';
import { type AppDispatch, useAppDispatch, useAppSelector } from '@/core/store';

import { newOrderId, setOderID } from './ticketsSlice';

const CURRENT_TICKET = 'currentTicket';
const RESTAURANT_NAME = 'restaurantName';

/** A table's bill that was opened by its QR code and is not closed yet. */
export interface OpenTicket {
  unit: string;
  ticket: string;
  brand: string;
  ceco: string;
  createdOn: string;
}

const actionsOf = (dispatch: AppDispatch) => ({
  preTicketOnUnit: async (setter: (ticket?: OpenTicket) => void) =>
    setter((await load<OpenTicket>(CURRENT_TICKET)) ?? undefined),
  /** Forgets the open bill. */
  doomTicket: async () => {
    await remove(CURRENT_TICKET);
    await remove(RESTAURANT_NAME);
  },
  /** Its `payload` is the new id. */
  createOrderID: () => dispatch(setOderID(newOrderId())),
  clearOrderID: () => dispatch(setOderID(undefined)),
});

export function useTickets() {
  const dispatch = useAppDispatch();
  const actions = useMemo(() => actionsOf(dispatch), [dispatch]);
  return { ...actions, orderId: useAppSelector(state => state.tickets.orderID) };
}
