import { memo, Suspense, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { useUserSession } from '@/features/account';
import { Colors } from '@/theme';

import { loadedOnOpening } from '../navigation/loadedOnOpening';
import { reportFailure } from '../reportFailure';
import { footerRouteOf } from './footerRoutes';

// The first screen has no bar: its code comes right behind it.
const { Standing: NavigationFooter, load } = loadedOnOpening(
  () => import('./NavigationFooter'),
  'NavigationFooter',
);

/** Decides whether the current screen has the bottom bar, and in which style. */
export const FooterWrapper = memo(function FooterWrapper({
  screen,
  previous,
  onCover,
}: {
  screen?: string;
  previous?: string;
  onCover: (isCovered: boolean) => void;
}) {
  const { isLoggedIn } = useUserSession();
  useEffect(() => void load().catch(reportFailure('The bottom bar could not be loaded')), []);
  const row = footerRouteOf(screen, previous, isLoggedIn);
  return row ? (
    <Suspense fallback={<View style={styles.place} />}>
      <NavigationFooter screen={screen} velari={row.isVelari} onCover={onCover} />
    </Suspense>
  ) : null;
});

const styles = StyleSheet.create({
  // The bar's own height.
  place: { height: 48, backgroundColor: Colors.general.neutral.white },
});
