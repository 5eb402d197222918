/*
 * Keeps the member's inbox in the store, with the thunks that read and change it. Each thunk calls
 * the notifications service with the member number from the profile, and `follow` ties its outcome
 * to the slice. Once a change is confirmed, the list already held is marked too, so the cards and
 * the unread count are right before the next read arrives. Importing this module is what adds the
 * reducer and the service to the store.
 */
import { createSlice, original } from '@reduxjs/toolkit';

import { cmsValue, getCmsDataThunk } from '@/core/cms';
import type { AppError } from '@/core/errors';
import { follow } from '@/core/loading';
import {
  addServices,
  addToState,
  createAppThunk,
  latestOnly,
  ofMember,
  type RootState,
  withSameItems,
} from '@/core/store';
import { userSelectors } from '@/features/account';

import { isUnread, type MemberNotification } from './records';
import { NotificationsService } from './service';

interface NotificationsState {
  /** The newest first; absent until it has arrived once. */
  notificationsList?: MemberNotification[];
  isLoading: boolean;
  /**
   * This and the loading flag tell of reading only. A change that fails leaves nothing here;
   * whoever dispatched it has to look at the outcome.
   */
  errorNotifications: AppError | null;
}

/**
 * These declarations give the types alone; `addToState` and `addServices` below supply what they
 * promise at run time, so the names must agree.
 */
declare module '@/core/store' {
  interface RootState {
    notifications: NotificationsState;
  }
  interface Services {
    notifications: NotificationsService;
  }
}

/**
 * Without a profile this is 0 and the request is still sent, so it is for the callers to ask only
 * on behalf of a member.
 */
const memberNumber = (state: RootState) =>
  userSelectors.useFlatProfileSelector(state)?.numeroSocio ?? 0;

/**
 * Reads may overlap, as the screen, the periodic refresh and each confirmed change all start one.
 * The signal is passed on so that the request can be aborted with its thunk.
 */
export const getNotificationsThunk = latestOnly(
  createAppThunk(
    'notifications/getNotifications',
    async (_: void, { extra, dispatch, getState, signal }) => {
      // How far back to read is a CMS value, so the CMS has to be asked before the first read.
      if (!getState().cms.called) await dispatch(getCmsDataThunk());
      // The state is fetched anew after the wait, since one taken before it would lack the values
      // that have just come.
      const days = cmsValue(getState(), 'notification_days');
      return extra.notifications.getNotifications(memberNumber(getState()), days, signal);
    },
  ),
);

/** Marks one as read. */
export const patchUpdateNotificationThunk = createAppThunk(
  'notifications/patchUpdateNotification',
  (notification: MemberNotification, { extra, getState }) =>
    extra.notifications.updateNotification(memberNumber(getState()), notification),
);

/** Marks all as read. */
export const postUpdateAllNotificationThunk = createAppThunk(
  'notifications/postUpdateNotification',
  (_: void, { extra, getState }) =>
    extra.notifications.updateAllNotifications(memberNumber(getState())),
);

const notificationsSlice = createSlice({
  name: 'notifications',
  initialState: { isLoading: false, errorNotifications: null } as NotificationsState,
  reducers: {},
  extraReducers: on => {
    follow(on, getNotificationsThunk, {
      loading: 'isLoading',
      error: 'errorNotifications',
      done: (state, list) => {
        // `original` gives the plain list behind Immer's draft. Old and new messages are matched
        // by id, so that unchanged ones can stay the same objects and their memoized cards need
        // not render again.
        const held = original(state)?.notificationsList;
        state.notificationsList = withSameItems(held, list, ({ notificationId }) => notificationId);
      },
    });
    follow(on, patchUpdateNotificationThunk, {
      // The third argument is the message that the thunk was called with. It may no longer be in
      // the list, if a newer one has arrived meanwhile.
      done: (state, _, { notificationId }) => {
        const marked = state.notificationsList?.find(
          item => item.notificationId === notificationId,
        );
        // The text "true", as the back end sends it, because that is what the cards and `isUnread`
        // compare with.
        if (marked) marked.isRead = 'true';
      },
    });
    follow(on, postUpdateAllNotificationThunk, {
      done: state => state.notificationsList?.forEach(item => (item.isRead = 'true')),
    });
  },
});
addToState({ notifications: ofMember(notificationsSlice.reducer) });
addServices({ notifications: () => new NotificationsService() });

/**
 * Gives 0 while no list has arrived.
 */
export const unreadCountSelector = ({ notifications }: RootState) =>
  notifications.notificationsList?.filter(isUnread).length ?? 0;
