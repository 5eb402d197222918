/*
 * Keeps the state of the table's bill and adds it to the store together with the service behind
 * it. The operations drive it through `follow`: a start clears what the coming answer will
 * replace, an answer is stored, and a failure raises `error`. Linking and reading a ticket both
 * end in `takeTicket`, which decides whether it can be paid, while the two payment reads fill
 * `ticketPayed` and leave `data` alone. The actions that change the summary do nothing until a
 * ticket has been loaded.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { follow } from '@/core/loading';
import { addServices, addToState, ofMember } from '@/core/store';

import {
  getServiceTicketsThunk,
  getTicketPayedInfoThunk,
  retryPayThunk,
  setOderID,
  setServiceTicketsThunk,
  syncTicketThunk,
} from './operations';
import {
  amountsOf,
  isReadable,
  isRefused,
  type PosTicket,
  type PricedTicket,
  productsOf,
  summaryOf,
  type TicketAmounts,
  type TicketSummary,
  type TicketSync,
} from './records';
import { TicketsService } from './service';

export interface TicketsState {
  /** An operation runs. The one that settles last decides, as it does for `error`. */
  loading: boolean;
  error: boolean;
  data?: TicketSummary;
  /** There is no ticket that could be paid. */
  isDoomed: boolean;
  totalPayment: boolean;
  splitPayment: boolean;
  /**
   * Set through `setTicketUnitId`, apart from the ids inside `data`, so it can be there before any
   * ticket has been read.
   */
  idTicket?: string;
  idUnidad?: string;
  /** As it was when a payment was last found on it; gone once the ticket has been read anew. */
  ticketPayed?: PosTicket;
  ticketSync?: TicketSync;
  /** The gateway, the point of sale and the back office know a payment by it. */
  orderID?: string;
  /** The payment shows on the ticket. */
  wasPayed?: boolean;
}

declare module '@/core/store' {
  interface RootState {
    tickets: TicketsState;
  }
}

const initialState: TicketsState = {
  loading: false,
  error: false,
  isDoomed: true,
  totalPayment: false,
  splitPayment: false,
};

const forgetTicket = (state: TicketsState) => {
  state.data = undefined;
  state.error = false;
};
const doom = (state: TicketsState) => {
  state.error = true;
  state.isDoomed = true;
};
/**
 * Unlike `doom`, it leaves `isDoomed` as it was: a read that fails says nothing about whether the
 * ticket can still be paid.
 */
const fail = (state: TicketsState) => {
  state.error = true;
};

function takeTicket(state: TicketsState, ticket: PosTicket) {
  if (isReadable(ticket)) {
    state.data = summaryOf(ticket);
    state.ticketPayed = undefined;
    state.isDoomed = false;
    // Each readable answer puts the choice back to paying the whole, so reading the ticket again
    // drops a split that was chosen before.
    state.totalPayment = true;
    state.splitPayment = false;
  }
  // Has to come after the block above: a refused answer may still be readable, and then its
  // summary stays in `data` while `isDoomed` goes back to true. For an unreadable one `data` stays
  // undefined, as the start of the operation left it.
  if (!isReadable(ticket) || isRefused(ticket)) doom(state);
}

export const ticketsSlice = createSlice({
  name: 'tickets',
  initialState,
  reducers: {
    setTotalPayment: (state, { payload }: PayloadAction<boolean>) => {
      state.totalPayment = payload;
    },
    setSplitPayment: (state, { payload }: PayloadAction<boolean>) => {
      state.splitPayment = payload;
    },
    /** The ticket as it is with a promotion. */
    setTicketDiscount: ({ data }, { payload }: PayloadAction<PricedTicket>) => {
      // Only products and amounts are worked out anew; diners, ids and the opening time stay as
      // they were read.
      if (!data) return;
      data.products = productsOf(payload.TicketDetallePrint);
      data.payment = amountsOf(payload);
    },
    setTicketPayment: ({ data }, { payload }: PayloadAction<TicketAmounts>) => {
      if (data) data.payment = payload;
    },
    setTicketUnit: (
      { data },
      { payload }: PayloadAction<{ restaurant?: string; address?: string }>,
    ) => {
      if (data) Object.assign(data, payload);
    },
    setTicketUnitId: (
      state,
      { payload }: PayloadAction<{ idTicket: string; idUnidad: string }>,
    ) => {
      state.idTicket = payload.idTicket;
      state.idUnidad = payload.idUnidad;
    },
    setTicketDoomed: (state, { payload }: PayloadAction<boolean>) => {
      state.isDoomed = payload;
    },
    // `wasPayed` outlives the reset, while the ticket, its ids and `orderID` go. Forgetting it as
    // well takes `clearWasPayedAction`, which `doomTicket` dispatches too.
    resetTicketState: ({ wasPayed }) => ({ ...initialState, wasPayed }),
    clearTicketPayed: state => {
      state.ticketPayed = undefined;
    },
    clearTicketError: state => {
      state.error = false;
    },
    clearWasPayedAction: state => {
      state.wasPayed = undefined;
    },
  },
  extraReducers: on => {
    on.addCase(setOderID, (state, { payload }) => {
      state.orderID = payload;
      // What was paid was another order.
      if (payload) state.wasPayed = undefined;
    });
    follow(on, setServiceTicketsThunk, {
      loading: 'loading',
      // Linking starts from nothing to pay, so a link that fails can't leave an earlier ticket
      // payable. A plain read keeps `isDoomed` and the payment choice while it runs.
      started: state => {
        forgetTicket(state);
        state.isDoomed = true;
        state.totalPayment = false;
        state.splitPayment = false;
      },
      done: takeTicket,
      failed: doom,
    });
    follow(on, getServiceTicketsThunk, {
      loading: 'loading',
      started: forgetTicket,
      done: takeTicket,
      failed: fail,
    });
    follow(on, getTicketPayedInfoThunk, {
      loading: 'loading',
      started: state => {
        state.ticketPayed = undefined;
        state.error = false;
      },
      // Stored as it came. No order is compared here, so `wasPayed` isn't touched.
      done: (state, ticket) => {
        state.ticketPayed = ticket;
      },
      failed: fail,
    });
    follow(on, syncTicketThunk, {
      loading: 'loading',
      started: state => {
        state.ticketSync = undefined;
        state.error = false;
      },
      // Fields of the answer win; what was sent fills in those that it doesn't carry.
      done: (state, answer, record) => {
        state.ticketSync = { ...record, ...answer };
      },
      failed: fail,
    });
    follow(on, retryPayThunk, {
      loading: 'loading',
      started: state => {
        state.wasPayed = undefined;
        state.error = false;
      },
      // `retryPayThunk` is fulfilled only by a ticket on which the order's payment was found, so
      // arriving here is the proof. When its reads run out it fails, and `wasPayed` stays
      // undefined.
      done: (state, ticket) => {
        state.ticketPayed = ticket;
        state.wasPayed = true;
      },
      failed: fail,
    });
  },
});
addToState({ tickets: ofMember(ticketsSlice.reducer) });
addServices({ tickets: () => new TicketsService() });

export const {
  setTotalPayment,
  setSplitPayment,
  setTicketDiscount,
  setTicketPayment,
  setTicketUnit,
  setTicketUnitId,
  setTicketDoomed,
  resetTicketState,
  clearTicketPayed,
  clearTicketError,
  clearWasPayedAction,
} = ticketsSlice.actions;
