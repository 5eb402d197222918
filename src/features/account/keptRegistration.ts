import { REGISTRATION } from '@/core/storage';
import { protectedStorage } from '@/platform/storage';

import type { MemberRegistrationRequest } from './requests';

const keyOf = (email: string) => `${REGISTRATION}.${email.toLowerCase()}`;

/**
 * The registration of an address whose code is being confirmed. It stays on the phone until the
 * register has taken it, so that a later sign-in can finish an account that was left half made.
 */
export const keptRegistration = {
  keep: async (request: MemberRegistrationRequest) => {
    try {
      await protectedStorage.setItem(keyOf(request.email), JSON.stringify(request));
    } catch (failure) {
      console.warn('The registration could not be kept', failure);
    }
  },
  of: async (email: string): Promise<MemberRegistrationRequest | undefined> => {
    try {
      return JSON.parse((await protectedStorage.getItem(keyOf(email))) ?? 'null') ?? undefined;
    } catch {
      return undefined;
    }
  },
  forget: async (email: string) => {
    try {
      await protectedStorage.removeItem(keyOf(email));
    } catch (failure) {
      console.warn('The registration could not be removed', failure);
    }
  },
};
