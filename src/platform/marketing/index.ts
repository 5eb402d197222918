/*
 * Hands each marketing call straight to the native SDK and keeps no state of its own; what
 * startSession returns goes back to the caller to be awaited.
 */
import EmmaSdk from 'emma-react-native-sdk';

import type { Marketing } from './types';

export type { Marketing, MarketingEvent, MarketingSession, MarketingUser } from './types';

export const marketing: Marketing = {
  startSession: session => EmmaSdk.startSession(session),
  login: user => EmmaSdk.loginUser(user),
  register: user => EmmaSdk.registerUser(user),
  trackEvent: event => EmmaSdk.trackEvent(event),
};
