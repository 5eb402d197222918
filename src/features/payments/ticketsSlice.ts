import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { addToState, ofMember } from '@/core/store';
import { randomBytes } from '@/platform/random';

export interface TicketsState {
  /** The gateway, the point of sale and the back office know a payment by it. */
  orderID?: string;
}

declare module '@/core/store' {
  interface RootState {
    tickets: TicketsState;
  }
}

const ORDER_ID_PREFIX = 'Vl22-';
const LETTERS = 'abcdefghijklmnopqrstuvwxyz234567';

/** Who knows a payment's id can ask what became of it: it must not be guessed. */
export const newOrderId = () =>
  ORDER_ID_PREFIX +
  randomBytes(13)
    .map(byte => LETTERS.charAt(byte % LETTERS.length))
    .join('');

export const ticketsSlice = createSlice({
  name: 'tickets',
  initialState: {} as TicketsState,
  reducers: {
    setOderID: (state, { payload }: PayloadAction<string | undefined>) => {
      state.orderID = payload;
    },
  },
});
addToState({ tickets: ofMember(ticketsSlice.reducer) });

export const { setOderID } = ticketsSlice.actions;
