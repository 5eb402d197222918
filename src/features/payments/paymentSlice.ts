/*
 * Keeps the payment terminal in the shared store: importing this module adds the reducer to the
 * root state under `payment`, and the module augmentation gives that key its type.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { addToState } from '@/core/store';

export interface PaymentState {
  /** The merchant's terminal at the card gateway. */
  terminal?: string;
}

declare module '@/core/store' {
  interface RootState {
    payment: PaymentState;
  }
}

export const paymentSlice = createSlice({
  name: 'payment',
  initialState: {} as PaymentState,
  reducers: {
    setTerminal: (state, { payload }: PayloadAction<{ terminal: string }>) => {
      state.terminal = payload.terminal;
    },
  },
});
addToState({ payment: paymentSlice.reducer });

export const { setTerminal } = paymentSlice.actions;
