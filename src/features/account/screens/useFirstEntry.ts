import { useState } from 'react';

import { useNavigation } from '@/core/navigation';
import { useAppStore } from '@/core/store';

import { useUserSession } from '../accessors';
import { clearAuthAction } from '../authSlice';
import { beginAsMember, startAgainAt } from './leave';
import { useGuestsEnd } from './useGuestsEnd';

/** Lets in somebody who has just become a member, once the session is confirmed. */
export function useFirstEntry() {
  const navigation = useNavigation();
  const store = useAppStore();
  const { getCurrentSession, logout } = useUserSession();
  const endGuest = useGuestsEnd();
  const [state, setState] = useState<'waiting' | 'entering' | 'failed'>('waiting');
  const [hasFailed, setHasFailed] = useState(false);

  const enter = async () => {
    setState('entering');
    await getCurrentSession();
    if (store.getState().user.isLoggedIn) {
      await endGuest();
      beginAsMember(navigation);
    } else {
      setHasFailed(true);
      setState('failed');
    }
  };
  const tryAgain = () => state === 'failed' && setState('waiting');
  const putOff = () => {
    navigation.dispatch(startAgainAt());
    store.dispatch(clearAuthAction());
    // Else the next start would sign them in, and what they order as a guest till then would be gone.
    void logout();
  };
  return {
    state,
    enter,
    tryAgain,
    /** Once it has failed, people need not wait until it succeeds: the account is theirs. */
    putOff: hasFailed ? putOff : undefined,
  };
}
