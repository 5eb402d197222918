import { type ReactNode } from 'react';

import { loggerSelector } from '@/core/serviceLogger';
import { useAppSelector } from '@/core/store';

import { LoggerSheet } from './LoggerSheet';

/** Lays failed back-end calls over the app, in builds that record them. */
export function LoogerProvider({ children }: { children: ReactNode }) {
  const messages = useAppSelector(loggerSelector);
  return (
    <>
      {messages && <LoggerSheet messages={messages} />}
      {children}
    </>
  );
}
