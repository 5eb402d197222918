import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { delay } from '@/core/dates';
import { useAppStore } from '@/core/store';

import { useUserSession } from '../accessors';
import { beginAsMember } from './leave';

/** Lets the dialog go before the screen does. */
const CLOSING = 300;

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
  return { state, enter, tryAgain: () => setState('waiting') };
}
