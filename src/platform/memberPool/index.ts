import type { CognitoUser, CognitoUserPool, CognitoUserSession } from 'amazon-cognito-identity-js';

import { immediateProtectedStorage } from '../storage';
import type { MemberPool, PoolSettings } from './types';

export type { MemberPool, MemberSession, PoolSettings } from './types';

let settings: PoolSettings | undefined;
let pool: Promise<CognitoUserPool> | undefined;

const storage = { ...immediateProtectedStorage, clear: () => undefined };

// The client is loaded when somebody signs in or is signed in: a guest's start does without it.
const client = () => import('amazon-cognito-identity-js');

const openPool = () =>
  (pool ??= client().then(({ CognitoUserPool }) => {
    if (!settings) throw new Error('The member pool is not configured.');
    return new CognitoUserPool({
      UserPoolId: settings.userPoolId,
      ClientId: settings.userPoolWebClientId,
      endpoint: settings.endpoint || undefined,
      Storage: storage,
    });
  }));

const lastUser = () =>
  settings &&
  storage.getItem(`CognitoIdentityServiceProvider.${settings.userPoolWebClientId}.LastAuthUser`);

const userNamed = async (email: string): Promise<CognitoUser> => {
  const [{ CognitoUser }, Pool] = await Promise.all([client(), openPool()]);
  return new CognitoUser({ Username: email, Pool, Storage: storage });
};

const currentUser = async (): Promise<CognitoUser> => {
  const user = lastUser() ? (await openPool()).getCurrentUser() : null;
  if (!user) throw Object.assign(new Error('No current user'), { code: 'NoCurrentUser' });
  return user;
};

const sessionOf = (user: CognitoUser) =>
  new Promise<CognitoUserSession>((resolve, reject) => {
    user.getSession((failure: Error | null, session: CognitoUserSession | null) =>
      session ? resolve(session) : reject(failure),
    );
  });

export const memberPool: MemberPool = {
  configure: next => {
    settings = next;
    pool = undefined;
  },
  currentUserInfo: async () => {
    const username = lastUser();
    return username ? { username } : undefined;
  },
  currentSession: async () => sessionOf(await currentUser()),
  signIn: async (email, password) => {
    const [{ AuthenticationDetails }, user] = await Promise.all([client(), userNamed(email)]);
    return new Promise((resolve, reject) => {
      user.authenticateUser(new AuthenticationDetails({ Username: email, Password: password }), {
        onSuccess: resolve,
        onFailure: reject,
      });
    });
  },
  setAttribute: async (Name, Value) => {
    const user = await currentUser();
    await sessionOf(user);
    await new Promise<void>((resolve, reject) => {
      user.updateAttributes([{ Name, Value }], failure => (failure ? reject(failure) : resolve()));
    });
  },
  signOut: async () => {
    const user = await currentUser();
    await new Promise<void>(resolve => user.signOut(() => resolve()));
  },
};
