/*
 * Collects log entries of back-end calls in the store, in the order they were dispatched.
 * Importing the module is what adds the slice to the state.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { ServiceLogEntry } from '../http';
import { addToState, type RootState } from '../store';

interface ServiceLoggerState {
  messages?: ServiceLogEntry[];
}

declare module '@/core/store' {
  interface RootState {
    serviceLogger: ServiceLoggerState;
  }
}

/** Failed back-end calls, for the developer overlay. */
export const loggerSlice = createSlice({
  name: 'service-logger',
  initialState: {} as ServiceLoggerState,
  reducers: {
    createLog: (state, { payload }: PayloadAction<ServiceLogEntry>) => {
      state.messages = [...(state.messages ?? []), payload];
    },
    // Drops `messages` altogether, so the selector gives undefined again, as before the first
    // entry, and not an empty list.
    clearLog: () => ({}),
  },
});

addToState({ serviceLogger: loggerSlice.reducer });

export const { createLog, clearLog } = loggerSlice.actions;
export const loggerSelector = (state: RootState) => state.serviceLogger.messages;
