import { useState } from 'react';

import { useNavigation } from '@/core/navigation';
import { useAppStore } from '@/core/store';

import { useUserSession } from '../accessors';
import { beginAsMember } from './leave';

/** Lets in somebody who has just become a member, once the session is confirmed. */
export function useFirstEntry() {
  const navigation = useNavigation();
  const store = useAppStore();
  const { getCurrentSession } = useUserSession();
  const [state, setState] = useState<'waiting' | 'entering' | 'failed'>('waiting');

  const enter = async () => {
    setState('entering');
    await getCurrentSession();
    if (store.getState().user.isLoggedIn) beginAsMember(navigation);
    else setState('failed');
  };
  const tryAgain = () => state === 'failed' && setState('waiting');
  return { state, enter, tryAgain };
}
