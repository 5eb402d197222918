import type { CognitoUser, CognitoUserPool, CognitoUserSession } from 'amazon-cognito-identity-js';

import { immediateProtectedStorage } from '../storage';
import type { MemberPool, PoolSettings } from './types';

export type { MemberPool, MemberSession, PoolSettings } from './types';

let settings: PoolSettings | undefined;
let pool: CognitoUserPool | undefined;

/** The client's types leave this one out. */
type Revoking = CognitoUser & {
  revokeToken: (request: { token: string; callback: (failure?: unknown) => void }) => void;
};

const storage = { ...immediateProtectedStorage, clear: () => undefined };

// The client is loaded when somebody signs in or is signed in: a guest's start does without it.
const client = () => import('amazon-cognito-identity-js');

async function openPool(): Promise<CognitoUserPool> {
  const { CognitoUserPool } = await client();
  if (!settings) throw new Error('The member pool is not configured.');
  return (pool ??= new CognitoUserPool({
    UserPoolId: settings.userPoolId,
    ClientId: settings.userPoolWebClientId,
    endpoint: settings.endpoint || undefined,
    Storage: storage,
  }));
}

const keyPrefix = () => `CognitoIdentityServiceProvider.${settings?.userPoolWebClientId}`;
const lastUser = () => settings && storage.getItem(`${keyPrefix()}.LastAuthUser`);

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

/** For the client's calls that end in a node-style callback. */
const answered = <T>(start: (callback: (failure?: unknown, result?: T) => void) => void) =>
  new Promise<T>((resolve, reject) =>
    start((failure, result) => (failure ? reject(failure) : resolve(result as T))),
  );

const refusal = (code: string, message: string) => Object.assign(new Error(message), { code });

// A sign-in that waits for a code: the client's object holds the pool's question.
let questioned: { user: CognitoUser; kind: string } | undefined;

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
      const askForCode = (kind: string) => {
        questioned = { user, kind };
        reject(refusal('MFA_REQUIRED', 'The sign-in asks for a code.'));
      };
      user.authenticateUser(new AuthenticationDetails({ Username: email, Password: password }), {
        onSuccess: resolve,
        onFailure: reject,
        newPasswordRequired: () =>
          reject(refusal('PasswordResetRequiredException', 'A new password is required.')),
        mfaRequired: askForCode,
        totpRequired: askForCode,
      });
    });
  },
  confirmSignIn: async (email, code) => {
    if (questioned?.user.getUsername() !== email)
      throw refusal('NoSignIn', 'No sign-in waits for a code.');
    const { user, kind } = questioned;
    return new Promise((onSuccess, onFailure) =>
      user.sendMFACode(code, { onSuccess, onFailure }, kind),
    );
  },
  setAttribute: async (Name, Value) => {
    const user = await currentUser();
    await sessionOf(user);
    await answered(done => user.updateAttributes([{ Name, Value }], done));
  },
  signOut: async () => {
    const username = lastUser();
    if (!username) return;
    const user = await currentUser();
    const token = storage.getItem(`${keyPrefix()}.${username}.refreshToken`);
    user.signOut();
    if (token) (user as Revoking).revokeToken({ token, callback: () => undefined });
  },
  signUp: async (email, password) => {
    const [{ CognitoUserAttribute }, Pool] = await Promise.all([client(), openPool()]);
    const attributes = [new CognitoUserAttribute({ Name: 'email', Value: email })];
    await answered(done => Pool.signUp(email, password, attributes, [], done));
  },
  confirmSignUp: async (email, code) => {
    const user = await userNamed(email);
    return answered(done => user.confirmRegistration(code, true, done));
  },
  resendSignUp: async email => {
    const user = await userNamed(email);
    await answered(done => user.resendConfirmationCode(done));
  },
  forgotPassword: async email => {
    const user = await userNamed(email);
    await new Promise((onSuccess, onFailure) => user.forgotPassword({ onSuccess, onFailure }));
  },
  forgotPasswordSubmit: async (email, code, password) => {
    const user = await userNamed(email);
    return new Promise((onSuccess, onFailure) =>
      user.confirmPassword(code, password, { onSuccess, onFailure }),
    );
  },
};
