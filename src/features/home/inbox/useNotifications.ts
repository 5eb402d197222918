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

/** The member's inbox. */
export function useNotifications() {
  const dispatch = useAppDispatch();
  const actions = useMemo(() => actionsOf(dispatch), [dispatch]);
  const { isLoading, notificationsList, errorNotifications } = useAppSelector(
    state => state.notifications,
  );
  return {
    ...actions,
    load: loadOf(isLoading, notificationsList, errorNotifications),
    unread: useAppSelector(unreadCountSelector),
  };
}
