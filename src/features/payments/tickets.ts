import { load, remove } from '@/core/storage';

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

const accessors = {
  preTicketOnUnit: async (setter: (ticket?: OpenTicket) => void) =>
    setter((await load<OpenTicket>(CURRENT_TICKET)) ?? undefined),
  /** Forgets the open bill. */
  doomTicket: async () => {
    await remove(CURRENT_TICKET);
    await remove(RESTAURANT_NAME);
  },
};

export const useTickets = () => accessors;
