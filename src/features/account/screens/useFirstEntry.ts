import { useState } from 'react';

import { delay } from '@/core/dates';
import { useNavigation } from '@/core/navigation';
import { useAppStore } from '@/core/store';

import { useUserSession } from '../accessors';
import { beginAsMember } from './leave';

/** Lets a dialog go before the screen does, or another one comes: iOS shows none over one that is going. */
const CLOSING = 500;

/** Lets in somebody who has just become a member, once the session is confirmed. */
export function useFirstEntry() {
  const navigation = useNavigation();
  const store = useAppStore();
  const { getCurrentSession } = useUserSession();
  const [state, setState] = useState<'waiting' | 'entering' | 'failed'>('waiting');

  const enter = async () => {
    setState('entering');
    await delay(CLOSING);
    await getCurrentSession();
    if (store.getState().user.isLoggedIn) beginAsMember(navigation);
    else setState('failed');
  };
  const tryAgain = async () => {
    if (state !== 'failed') return;
    setState('entering');
    await delay(CLOSING);
    setState('waiting');
  };
  return { state, enter, tryAgain };
}
