/*
 * Notes each marketing call with recordCall, under its method's name and with its argument, where
 * phones would call the SDK. Starting a session is async, to give the promise that the interface
 * asks for.
 */
import { recordCall } from '../recordedCalls';
import type { Marketing } from './types';

export type { Marketing, MarketingEvent, MarketingSession, MarketingUser } from './types';

export const marketing: Marketing = {
  startSession: async session => recordCall('marketing', 'startSession', session),
  login: user => recordCall('marketing', 'login', user),
  register: user => recordCall('marketing', 'register', user),
  trackEvent: event => recordCall('marketing', 'trackEvent', event),
};
