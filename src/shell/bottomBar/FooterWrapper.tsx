import { memo } from 'react';

import { useUserSession } from '@/features/account';

import { footerRouteOf } from './footerRoutes';
import { NavigationFooter } from './NavigationFooter';

/** Decides whether the current screen has the bottom bar, and in which style. */
export const FooterWrapper = memo(function FooterWrapper({
  screen,
  previous,
}: {
  screen?: string;
  previous?: string;
}) {
  const { isLoggedIn } = useUserSession();
  const row = footerRouteOf(screen, previous, isLoggedIn);
  return row ? <NavigationFooter velari={row.isVelari} /> : null;
});
