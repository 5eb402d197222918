/*
 * Holds the history's loading state in a hook: it fetches for the current partnerId, reports
 * loading, failed or ok, and lets the caller try again. A change of member or attempt aborts the
 * request under way before the next one starts.
 */
import { useCallback, useEffect, useState } from 'react';

import { useProfile } from '@/features/account';

import type { PointsHistory } from './movements';
import { HistoryService } from './service';

type Loaded = { status: 'loading' | 'failed' } | { status: 'ok'; history: PointsHistory };

/** The member's history, asked for anew each time its screen opens. */
export function useHistory() {
  const { partnerId } = useProfile().contact;
  const [loaded, setLoaded] = useState<Loaded>({ status: 'loading' });
  const [attempt, setAttempt] = useState(0);

  useEffect(() => {
    // Without a member nothing is asked for and the state stays 'loading'.
    if (!partnerId) return;
    const request = new AbortController();
    new HistoryService().fetchHistoryPoints(partnerId, request.signal).then(
      history => setLoaded({ status: 'ok', history }),
      () => request.signal.aborted || setLoaded({ status: 'failed' }),
    );
    return () => request.abort();
  }, [partnerId, attempt]);

  const reload = useCallback(() => {
    setLoaded({ status: 'loading' });
    // The count's value means nothing by itself; changing it is what runs the effect again.
    setAttempt(count => count + 1);
  }, []);
  return { loaded, reload };
}
