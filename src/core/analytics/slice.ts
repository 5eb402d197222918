/*
 * Keeps the analytics records and the chosen time in the store's `analytics` part. An update thunk
 * combines the identity with the theme found in the state when it runs, and its result replaces
 * both records. Loading this module also registers the reducer through `addToState`, which the
 * selectors rely on.
 */
import { createSlice } from '@reduxjs/toolkit';

import { follow } from '../loading';
import { addToState, createPublicThunk, latestOnly, type RootState } from '../store';
import {
  type AnalyticsIdentity,
  type AnalyticsMember,
  analyticsRecords,
  type AnalyticsTransversal,
  transversalRecord,
} from './records';

interface AnalyticsState {
  transversal: AnalyticsTransversal;
  member: AnalyticsMember;
  /** Delivery or pick-up time on its way from the checkout to the payment's status. */
  scheduledTime?: string;
}

declare module '@/core/store' {
  interface RootState {
    analytics: AnalyticsState;
  }
}

/**
 * Until the first update the app counts as signed out with no brand. `transversalRecord` runs as
 * the module loads, so the configuration must be readable by then.
 */
const initialState: AnalyticsState = {
  transversal: transversalRecord(),
  member: {
    memberNumber: '',
    memberStatus: 'activo',
    memberTierLevel: '',
    memberPostalCode: '',
    memberBirthDate: '',
    memberBalancePoints: '',
    memberFavoriteBrand: '',
    memberAccountID: '',
  },
};

/** Writes both records anew. The shell starts it whenever the identity changes. */
export const updateAnalyticsThunk = latestOnly(
  createPublicThunk('analytics/update', (identity: AnalyticsIdentity, { getState }) =>
    analyticsRecords(identity, getState().configuration.theme),
  ),
);

export const scheduledTimeServicesThunk = createPublicThunk(
  'analytics/scheduledTime',
  (time: string | undefined) => time,
);

export const analyticsSlice = createSlice({
  name: 'analytics',
  initialState,
  reducers: {},
  extraReducers: on => {
    follow(on, updateAnalyticsThunk, {
      // The result holds just `transversal` and `member`, so assigning it leaves `scheduledTime`
      // untouched.
      done: (state, records) => void Object.assign(state, records),
    });
    // The time is written on success alone, so the previous one stays while a change is pending.
    // Dispatching undefined clears it.
    follow(on, scheduledTimeServicesThunk, {
      done: (state, time) => void (state.scheduledTime = time),
    });
  },
});

addToState({ analytics: analyticsSlice.reducer });

export const analyticsTransversalSelector = (state: RootState) => state.analytics.transversal;
export const analyticsMemberSelector = (state: RootState) => state.analytics.member;
export const scheduledTimeServicesSelector = (state: RootState) => state.analytics.scheduledTime;
