/**
 * Describes what marketing takes on phones and in browsers alike, so that callers needn't know
 * which of the two they have. Only the start of a session can be awaited; the other calls give
 * nothing back.
 */
export interface MarketingUser {
  userId: string;
  email: string;
}

export interface MarketingSession {
  sessionKey: string;
  isDebug: boolean;
  queueTime: number;
  trackScreenEvents: boolean;
}

export interface MarketingEvent {
  eventToken: string;
  eventAttributes: Record<string, string>;
}

export interface Marketing {
  startSession: (session: MarketingSession) => Promise<void>;
  login: (user: MarketingUser) => void;
  register: (user: MarketingUser) => void;
  trackEvent: (event: MarketingEvent) => void;
}
