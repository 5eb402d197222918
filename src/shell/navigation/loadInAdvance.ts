import { delay } from '@/core/dates';

import { mainRoutes, profileRoutes } from './routes';

/** Leaves the device time to answer people between two pages. */
const PAUSE_MS = 100;

/** Loads the pages one by one, so that they open at once. What can't be had now comes when it opens. */
export async function loadInAdvance(signal: AbortSignal) {
  for (const { load } of [...mainRoutes, ...profileRoutes]) {
    await delay(PAUSE_MS);
    if (signal.aborted) return;
    await load?.().catch(() => undefined);
  }
}
