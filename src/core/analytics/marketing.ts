/*
 * Passes sign-ins, sign-ups and events to the marketing service without giving the caller anything
 * to await; a failure ends as a console warning.
 */
import { marketing, type MarketingUser } from '@/platform/marketing';

// Signing in and up must not depend on the marketing service.
async function report(send: () => unknown) {
  try {
    // Calling `send` inside the `try` catches a synchronous throw as well as a rejected promise.
    await send();
  } catch (failure) {
    console.warn('[MARKETING]', failure);
  }
}

export const handleLoginUser = (user: MarketingUser): void =>
  void report(() => marketing.login(user));

export const handleRegisterUser = (user: MarketingUser): void =>
  void report(() => marketing.register(user));

export const handleNewEvent = (eventToken: string): void =>
  void report(() => marketing.trackEvent({ eventToken, eventAttributes: { ReactNative: 'true' } }));
