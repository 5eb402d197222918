/*
 * Signs members up, in and out of a Cognito user pool and keeps their tokens in protected storage.
 * One pool object, made at the first call that needs it, serves the calls until the settings
 * change. Its requests are replaced by fetches with a time limit, which a sign-out can also call
 * off. The settings must be given before a call opens the pool, and a code can be confirmed only
 * while the sign-in that asked for it is still held in memory.
 */
import type { CognitoUser, CognitoUserPool, CognitoUserSession } from 'amazon-cognito-identity-js';

import { immediateProtectedStorage } from '../storage';
import type { MemberPool, PoolSettings } from './types';

export type { MemberPool, MemberSession, PoolSettings } from './types';

/**
 * The code sits on the error itself, as on the client's own failures, so callers read both in the
 * same way.
 */
const refusal = (code: string, message: string) => Object.assign(new Error(message), { code });
const nobody = () => refusal('NoCurrentUser', 'No current user');

let settings: PoolSettings | undefined;
let pool: CognitoUserPool | undefined;

/** The client's types leave this one out. */
type Revoking = CognitoUser & {
  revokeToken: (request: { token: string; callback: (failure?: unknown) => void }) => void;
};

/** And this. */
type Client = {
  endpoint: string;
  request: (operation: string, params: object, answered: Answered) => void;
};
type Answered = (thrown: unknown, answer?: unknown) => void;

/**
 * The client's storage type asks for a clear as well; this one removes nothing.
 */
const storage = { ...immediateProtectedStorage, clear: () => undefined };

// The client is loaded when somebody signs in or is signed in: a guest's start does without it.
const client = () => import('amazon-cognito-identity-js');

async function openPool(): Promise<CognitoUserPool> {
  const { CognitoUserPool } = await client();
  if (!settings) throw new Error('The member pool is not configured.');
  // Looked at after the import, with no wait between here and the assignment: two calls that load
  // the client together still share one pool.
  if (pool) return pool;
  pool = new CognitoUserPool({
    UserPoolId: settings.userPoolId,
    ClientId: settings.userPoolWebClientId,
    endpoint: settings.endpoint || undefined,
    Storage: storage,
  });
  // The client's types hide this property, hence the cast. It is done before the pool is handed
  // out, so no request goes the old way.
  replaceRequests((pool as unknown as { client: Client }).client, settings.requestTimeout);
  return pool;
}

// The client asks again after this one alone.
const NO_ANSWER = 'NetworkError';
/**
 * The requests under way, each with the controller that ends it.
 */
const running = new Set<AbortController>();
const callOff = () => running.forEach(request => request.abort());

/**
 * The client itself would wait for ever, ask again although the pool has refused, and take a web
 * page, as a Wi-Fi sign-in is, for "done".
 */
function replaceRequests(client: Client, timeout: number) {
  client.request = (operation, params, answered) => {
    const limit = new AbortController();
    // The time runs until the whole answer has been read and parsed, not just until its first
    // bytes.
    const timer = setTimeout(() => limit.abort(), timeout);
    running.add(limit);
    ask(client.endpoint, operation, params, limit.signal)
      .finally(() => {
        // Done before the client hears of the answer, so an ended request is neither timed nor
        // called off.
        clearTimeout(timer);
        running.delete(limit);
      })
      .then(answer => answered(null, answer))
      .catch((failure: { code?: string }) => {
        // A connection that breaks by itself may be tried again. One that was aborted, by the
        // limit or by a sign-out, has the same code but must not be: with a limit of 1000, a break
        // after 50 ms is retried, and silence until 1000 ms is not.
        const isLost = failure.code === NO_ANSWER && !limit.signal.aborted;
        answered(Object.assign(failure, { nonRetryable: !isLost }));
      });
  };
}

async function ask(endpoint: string, operation: string, params: object, signal: AbortSignal) {
  const headers = {
    'Content-Type': 'application/x-amz-json-1.1',
    'X-Amz-Target': `AWSCognitoIdentityProviderService.${operation}`,
    'Cache-Control': 'no-store',
  };
  const body = JSON.stringify(params);
  // The body is read inside the same chain, so a connection that breaks halfway through it counts
  // as no answer too.
  const { ok, text } = await fetch(endpoint, { method: 'POST', headers, body, signal })
    .then(async response => ({ ok: response.ok, text: await response.text() }))
    .catch(() => {
      throw refusal(NO_ANSWER, 'No answer came.');
    });
  // An empty body becomes {}, which is how some successful calls end. A web page fails to parse,
  // and that error has no code, so it isn't tried again.
  const answer = JSON.parse(text || '{}') as { __type?: string; message?: string } | null;
  // The client would take it for "done", or wait for ever.
  if (!answer) throw refusal('InternalErrorException', 'The pool answered nothing.');
  if (ok) return answer;
  // The type may come with a prefix: "prefix#CodeMismatchException" gives "CodeMismatchException",
  // and a type without "#" stays whole.
  const code = answer.__type?.split('#').pop() ?? 'InternalErrorException';
  throw refusal(code, answer.message ?? code);
}

const keyPrefix = () => `CognitoIdentityServiceProvider.${settings?.userPoolWebClientId}`;
/**
 * Reads the key under which the client notes who signed in last, without loading the client.
 * Before the settings are given there is nobody.
 */
const lastUser = () => settings && storage.getItem(`${keyPrefix()}.LastAuthUser`);

const userNamed = async (email: string): Promise<CognitoUser> => {
  const [{ CognitoUser }, Pool] = await Promise.all([client(), openPool()]);
  return new CognitoUser({ Username: email, Pool, Storage: storage });
};

const currentUser = async (): Promise<CognitoUser> => {
  // With nobody noted, the client isn't even loaded.
  const user = lastUser() ? (await openPool()).getCurrentUser() : null;
  if (!user) throw nobody();
  return user;
};

const sessionOf = (user: CognitoUser) =>
  new Promise<CognitoUserSession>((resolve, reject) => {
    // The client answers from storage while the tokens last, and otherwise renews them with a
    // request of its own.
    user.getSession((failure: Error | null, session: CognitoUserSession | null) => {
      if (session) resolve(session);
      // The tokens are gone: the client says so in words alone.
      else if (/please authenticate/i.test(failure?.message ?? '')) reject(nobody());
      else reject(failure);
    });
  });

/** For the client's calls that end in a node-style callback. */
const answered = <T>(start: (callback: (failure?: unknown, result?: T) => void) => void) =>
  new Promise<T>((resolve, reject) =>
    start((failure, result) => (failure ? reject(failure) : resolve(result as T))),
  );

// A sign-in that waits for a code: the client's object holds the pool's question.
let questioned: { user: CognitoUser; kind: string } | undefined;

export const memberPool: MemberPool = {
  // The pool is dropped, so the next call makes one with the new settings.
  configure: next => {
    settings = next;
    pool = undefined;
  },
  currentUserInfo: async () => {
    const username = lastUser();
    return username ? { username } : undefined;
  },
  currentSession: async () => sessionOf(await currentUser()),
  newSession: async () => {
    const user = await currentUser();
    // The refresh token comes from the held session, so that must be read first; if it has run
    // out, it is renewed here and then once more below.
    const held = await sessionOf(user);
    return answered(done => user.refreshSession(held.getRefreshToken(), done));
  },
  signIn: async (email, password, signal) => {
    // The client keeps tokens by name, and a sign-out takes only those of whoever came last.
    if (lastUser() !== email) await memberPool.signOut();
    const [{ AuthenticationDetails }, user] = await Promise.all([client(), userNamed(email)]);
    // Nothing else is asked of the pool while somebody signs in.
    signal?.addEventListener('abort', callOff);
    return new Promise((resolve, reject) => {
      const askForCode = (kind: string) => {
        // The user object is kept because the answer must go through the one that holds the
        // question. It is set before the rejection, so the caller can ask for the code at once.
        questioned = { user, kind };
        reject(refusal('MFA_REQUIRED', 'The sign-in asks for a code.'));
      };
      user.authenticateUser(new AuthenticationDetails({ Username: email, Password: password }), {
        onSuccess: resolve,
        onFailure: reject,
        // Ends the sign-in as a refusal: no new password is taken at this point.
        newPasswordRequired: () =>
          reject(refusal('PasswordResetRequiredException', 'A new password is required.')),
        mfaRequired: askForCode,
        totpRequired: askForCode,
      });
    });
  },
  confirmSignIn: async (email, code) => {
    // With no sign-in waiting, the left side is undefined and differs from any address, so this
    // refuses as well. A failed code leaves the question in place for another try.
    if (questioned?.user.getUsername() !== email)
      throw refusal('NoSignIn', 'No sign-in waits for a code.');
    const { user, kind } = questioned;
    return new Promise((onSuccess, onFailure) =>
      user.sendMFACode(code, { onSuccess, onFailure }, kind),
    );
  },
  setAttribute: async (Name, Value) => {
    const user = await currentUser();
    // The client changes attributes only for a user object that has its session loaded;
    // getCurrentUser alone doesn't load it.
    await sessionOf(user);
    await answered(done => user.updateAttributes([{ Name, Value }], done));
  },
  signOut: async () => {
    const username = lastUser();
    if (!username) return;
    // New tokens that arrive afterwards would sign the member in again.
    callOff();
    const user = await currentUser();
    // Read before the sign-out below, which removes it from storage.
    const token = storage.getItem(`${keyPrefix()}.${username}.refreshToken`);
    user.signOut();
    // The device has forgotten the member by now, so nobody waits for the pool, and a failure is
    // ignored.
    if (token) (user as Revoking).revokeToken({ token, callback: () => undefined });
  },
  signUp: async (email, password) => {
    const [{ CognitoUserAttribute }, Pool] = await Promise.all([client(), openPool()]);
    const attributes = [new CognitoUserAttribute({ Name: 'email', Value: email })];
    await answered(done => Pool.signUp(email, password, attributes, [], done));
  },
  confirmSignUp: async (email, code) => {
    const user = await userNamed(email);
    // The true is Cognito's forced alias: an address that another account has as its alias passes
    // to this one.
    return answered(done => user.confirmRegistration(code, true, done));
  },
  resendSignUp: async email => {
    const user = await userNamed(email);
    await answered(done => user.resendConfirmationCode(done));
  },
  forgotPassword: async email => {
    const user = await userNamed(email);
    // Without a handler for the verification code, the client calls onSuccess once the pool has
    // accepted the request.
    await new Promise((onSuccess, onFailure) => user.forgotPassword({ onSuccess, onFailure }));
  },
  forgotPasswordSubmit: async (email, code, password) => {
    const user = await userNamed(email);
    return new Promise((onSuccess, onFailure) =>
      user.confirmPassword(code, password, { onSuccess, onFailure }),
    );
  },
};
