import { useEffect, useState } from 'react';

import { SCREEN_NAMES, startAgainIn } from '@/core/navigation';
import { useUserSession } from '@/features/account';

import { ProfileNavigator } from './ProfileNavigator';

/** The member's own pages. Guests whom a link or the browser leads here find the home. */
export function MemberPages() {
  const { isLoggedIn } = useUserSession();
  // Who signs out here is led on by that.
  const [isMember] = useState(isLoggedIn);
  useEffect(() => {
    if (!isMember) startAgainIn(SCREEN_NAMES.VELARI);
  }, [isMember]);
  return isMember ? <ProfileNavigator /> : null;
}
