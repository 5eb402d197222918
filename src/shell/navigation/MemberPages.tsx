import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { SCREEN_NAMES, startAgainIn } from '@/core/navigation';
import { useUserSession } from '@/features/account';

import { ProfileNavigator } from './ProfileNavigator';

/**
 * The member's own pages. Guests whom a link or the browser leads here find the home; members whose
 * session ends, the front door.
 */
export function MemberPages() {
  const { isLoggedIn } = useUserSession();
  const [isMember] = useState(isLoggedIn);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isLoggedIn && isFocused) startAgainIn(isMember ? SCREEN_NAMES.AUTH : SCREEN_NAMES.VELARI);
  }, [isFocused, isLoggedIn, isMember]);
  return isMember ? <ProfileNavigator /> : null;
}
