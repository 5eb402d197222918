import { useEffect, useEffectEvent, useRef } from 'react';

import type { WebPageProps } from './types';

const PATIENCE_MS = 40_000;

/** Reports a page that doesn't come. Call what this gives once something has come. */
export function usePatience(onPage: WebPageProps['onPage']) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const giveUp = useEffectEvent(() => onPage({ address: '', canGoBack: false, hasFailed: true }));
  useEffect(() => {
    timer.current = setTimeout(() => giveUp(), PATIENCE_MS);
    return () => clearTimeout(timer.current);
  }, []);
  return () => clearTimeout(timer.current);
}
