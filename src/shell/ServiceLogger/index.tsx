/*
 * Draws the app's children and, while the store gives a log, the sheet with it. The sheet's code
 * is loaded only when first drawn.
 */
import { lazy, type ReactNode, Suspense } from 'react';

import { loggerSelector } from '@/core/serviceLogger';
import { useAppSelector } from '@/core/store';
import { untilLoaded } from '@/platform/untilLoaded';

const LoggerSheet = lazy(async () => ({
  default: (await untilLoaded(() => import('./LoggerSheet'))).LoggerSheet,
}));

/** Lays failed back-end calls over the app, in builds that record them. */
export function LoogerProvider({ children }: { children: ReactNode }) {
  const messages = useAppSelector(loggerSelector);
  // The sheet precedes the children here; its high `zIndex` lifts it above them.
  return (
    <>
      {messages && (
        <Suspense fallback={null}>
          <LoggerSheet messages={messages} />
        </Suspense>
      )}
      {children}
    </>
  );
}
