/*
 * Connects components to the inbox in the store. One hook gives the actions alone, which suits
 * cards and the refresh, as it doesn't subscribe them to the list; the other adds the load state
 * and the unread count for the screen. Both changes read the inbox again once they are confirmed.
 */
import { useMemo } from 'react';

import { loadOf } from '@/core/loading';
import { type AppDispatch, useAppDispatch, useAppSelector } from '@/core/store';

import type { MemberNotification } from './records';
import {
  getNotificationsThunk,
  patchUpdateNotificationThunk,
  postUpdateAllNotificationThunk,
  unreadCountSelector,
} from './slice';

const actionsOf = (dispatch: AppDispatch) => {
  const getNotifications = () => dispatch(getNotificationsThunk());
  return {
    getNotifications,
    /** Marks one as read, and looks for newer ones. */
    patchUpdateNotification: async (notification: MemberNotification) => {
      // The dispatch resolves with an action for success and failure alike, so `match` has to tell
      // them apart. The new read is started but not awaited, and a card's spinner ends with the
      // change itself.
      const outcome = await dispatch(patchUpdateNotificationThunk(notification));
      if (patchUpdateNotificationThunk.fulfilled.match(outcome)) void getNotifications();
    },
    /** Marks all as read, looks for newer ones, and tells whether it could. */
    postUpdateAllNotification: async () => {
      const outcome = await dispatch(postUpdateAllNotificationThunk());
      const isDone = postUpdateAllNotificationThunk.fulfilled.match(outcome);
      if (isDone) void getNotifications();
      return isDone;
    },
  };
};

export function useInboxActions() {
  const dispatch = useAppDispatch();
  // The functions stay the same between renders. Were they made anew each time, the screen's
  // effect, which depends on `getNotifications`, would load, render and load again without end.
  return useMemo(() => actionsOf(dispatch), [dispatch]);
}

/** The member's inbox. */
export function useNotifications() {
  const { isLoading, notificationsList, errorNotifications } = useAppSelector(
    state => state.notifications,
  );
  return {
    ...useInboxActions(),
    load: loadOf(isLoading, notificationsList, errorNotifications),
    unread: useAppSelector(unreadCountSelector),
  };
}
