/*
 * Remembers when it last asked for the inbox and, when the view is shown to a member, asks again
 * only if three hours have passed.
 */
import { useEffect, useRef } from 'react';

import { useIsShown } from '@/Components/Organisms/SliderImages/useIsShown';
import { clock } from '@/core/clock';
import { useUserSession } from '@/features/account';

import { useInboxActions } from './useNotifications';

const THREE_HOURS = 3 * 60 * 60 * 1000;

/** Looks for new messages when a member comes, and again when they come back hours later. */
export function useInboxRefresh() {
  const { isLoggedIn } = useUserSession();
  const { getNotifications } = useInboxActions();
  const isShown = useIsShown();
  const readAt = useRef(0);

  // Must stand before the next effect: they run in order, so a change of session resets the time
  // first and a new member's inbox is read at once.
  useEffect(() => void (readAt.current = 0), [isLoggedIn]);
  useEffect(() => {
    const now = clock.now().getTime();
    if (!isShown || !isLoggedIn || now - readAt.current < THREE_HOURS) return;
    // Noted when the read starts, so that showing the view again meanwhile doesn't start another.
    readAt.current = now;
    void getNotifications();
  }, [isShown, isLoggedIn, getNotifications]);
}
