import { lazy, memo, Suspense, useEffect } from 'react';

import { useUserSession } from '@/features/account';

import { untilLoaded } from '../untilLoaded';
import { footerRouteOf } from './footerRoutes';

// The first screen has no bar: its code comes right behind it.
const load = async () => ({
  default: (await untilLoaded(() => import('./NavigationFooter'))).NavigationFooter,
});
const NavigationFooter = lazy(load);

/** Decides whether the current screen has the bottom bar, and in which style. */
export const FooterWrapper = memo(function FooterWrapper({
  screen,
  previous,
}: {
  screen?: string;
  previous?: string;
}) {
  const { isLoggedIn } = useUserSession();
  useEffect(() => void load(), []);
  const row = footerRouteOf(screen, previous, isLoggedIn);
  return row ? (
    <Suspense fallback={null}>
      <NavigationFooter velari={row.isVelari} />
    </Suspense>
  ) : null;
});
