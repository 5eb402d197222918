import { lazy, memo, Suspense } from 'react';

import { useUserSession } from '@/features/account';

import { footerRouteOf } from './footerRoutes';

// The first screen has no bar: its code comes with the first one that does.
const NavigationFooter = lazy(async () => ({
  default: (await import('./NavigationFooter')).NavigationFooter,
}));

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
  return row ? (
    <Suspense fallback={null}>
      <NavigationFooter velari={row.isVelari} />
    </Suspense>
  ) : null;
});
