import { useCallback, useState } from 'react';

import { navigationRef } from '@/core/navigation';

/** Names of the route on screen and of the one before it, kept for the bottom bar. */
export function useRouteNames() {
  const [isReady, setReady] = useState(false);
  const [names, setNames] = useState<{ routeName?: string; previous?: string }>({});
  const onStateChange = useCallback(() => {
    const current = navigationRef.getCurrentRoute()?.name;
    setNames(({ routeName }) => ({ routeName: current, previous: routeName }));
  }, []);
  const onReady = useCallback(() => {
    setReady(true);
    setNames({ routeName: navigationRef.getCurrentRoute()?.name });
  }, []);
  return { ...names, isReady, onReady, onStateChange };
}
