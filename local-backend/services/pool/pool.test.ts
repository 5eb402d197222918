/** @jest-environment node */
import {
  CognitoUser,
  CognitoUserAttribute,
  type CognitoUserPool,
  type CognitoUserSession,
} from 'amazon-cognito-identity-js';

import { poolAt, signIn as signInAs, startForTests } from '../../testing';

/**
 * One server and one client pool serve the whole suite; the tests are kept apart by the reset
 * before each of them.
 */
let server: Awaited<ReturnType<typeof startForTests>>;
let pool: CognitoUserPool;

/**
 * A 204 answer has no body, and parsing it as JSON would fail.
 */
const call = async (...request: Parameters<typeof server.call>) => {
  const answer = await server.call(...request);
  return answer.status === 204 ? undefined : answer.json();
};

beforeAll(async () => {
  // The client's phone version warns of weak random numbers outside a phone.
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  server = await startForTests();
  pool = poolAt(server.url);
});
afterAll(() => server.close());
// Without this, a locked account or a shortened token life would carry over into the next test.
beforeEach(() => call('/control/reset', 'POST'));

const user = (Username: string) => new CognitoUser({ Username, Pool: pool });
/**
 * Pass `who` when the test goes on with the same user afterwards: the client keeps the session on
 * that object, and the default one is thrown away.
 */
const signIn = (email: string, password: string, who = user(email)) => signInAs(who, password);
/** For the client's calls that end in a node-style callback. */
const done = <T>(start: (callback: (error: unknown, result?: T) => void) => void) =>
  new Promise<T | undefined>((resolve, reject) =>
    start((error, result) => (error ? reject(error) : resolve(result))),
  );
/**
 * The answer holds a `response` that itself has a status code and, for a known address, another
 * `response` with the member's status. This unwraps the outer one.
 */
const status = async (email: string) =>
  (await call(`/accounts/api/users/validate/mail?email=${email}`)).response;

// Follows one sign-in through its whole life, so the steps depend on each other: the attributes,
// the renewal and the sign-out use the session opened at the start.
it('signs a member in, renews the tokens and signs out', async () => {
  const ana = user('ana@example.com');
  const session = await signIn('ana@example.com', 'Velari1!', ana);
  const token = session.getAccessToken();
  expect(session.isValid()).toBe(true);
  expect(token.payload).toMatchObject({ username: 'ana@example.com', client_id: 'velari-app' });
  expect(token.payload.exp - token.payload.iat).toBe(3600);

  // Asks another service of the backend for a member, to show that it accepts the pool's tokens
  // and respects their revocation.
  const find = (authorization: string, email = 'ana@example.com') =>
    call('/register/apexrest/findMember', 'POST', { email }, { authorization });
  expect(await find(token.getJwtToken())).toMatchObject({ numeroSocio: 1001, saldoPuntos: 1234 });
  // A valid token does not open another member's data.
  expect(await find(token.getJwtToken(), 'carla@example.com')).toMatchObject({ code: 403 });
  // The id token is signed with the same key, but it must not pass for an access token.
  expect(await find(session.getIdToken().getJwtToken())).toMatchObject({ code: 401 });

  await done(callback =>
    ana.updateAttributes(
      [new CognitoUserAttribute({ Name: 'custom:refresh', Value: '17' })],
      callback,
    ),
  );
  const attributes = await done<CognitoUserAttribute[]>(c => ana.getUserAttributes(c));
  expect(attributes?.map(a => [a.getName(), a.getValue()])).toContainEqual([
    'custom:refresh',
    '17',
  ]);

  // The setting is read when a token is signed, so it shortens the renewed token and leaves the
  // first one at 3600 seconds.
  await call('/control/settings', 'PATCH', { memberTokenSeconds: 5 });
  const renewed = await done<CognitoUserSession>(c =>
    ana.refreshSession(session.getRefreshToken(), c),
  );
  const { exp, iat } = renewed!.getAccessToken().payload;
  expect(exp! - iat!).toBe(5);

  await new Promise((onSuccess, onFailure) => ana.globalSignOut({ onSuccess, onFailure }));
  // The first access token still has most of its hour left, but it shares its `origin_jti` with
  // the renewed one and is revoked along with it.
  expect(await find(token.getJwtToken())).toEqual({
    code: 401,
    message: 'Access Token has been revoked',
  });
});

// A wrong password and an unknown name must give the very same answer. The last two accounts are
// refused for their status although the password is right.
it.each([
  ['ana@example.com', 'velari1!', 'NotAuthorizedException', 'Incorrect username or password.'],
  ['ana@example.com', '', 'NotAuthorizedException', 'Incorrect username or password.'],
  ['nobody@example.com', 'Velari1!', 'NotAuthorizedException', 'Incorrect username or password.'],
  ['dani@example.com', 'Velari1!', 'UserNotConfirmedException', 'User is not confirmed.'],
  [
    'beto@example.com',
    'Velari1!',
    'PasswordResetRequiredException',
    'Password reset required for the user',
  ],
])('refuses %s with "%s"', async (email, password, code, message) => {
  await expect(signIn(email, password)).rejects.toMatchObject({ code, message });
});

// Five is the count at which `isLocked` starts to lock; after four wrong passwords the right one
// would still be accepted.
it('locks an account after five wrong passwords, for the right one too', async () => {
  for (let i = 0; i < 5; i += 1) await signIn('ana@example.com', 'wrong').catch(() => undefined);
  // The lock is checked before the signature, so the right password gets the lock's message too.
  await expect(signIn('ana@example.com', 'Velari1!')).rejects.toMatchObject({
    code: 'NotAuthorizedException',
    message: 'Password attempts exceeded',
  });
  // The lock belongs to one account and does not hold up other members.
  expect((await signIn('carla@example.com', 'Velari1!')).isValid()).toBe(true);
});

it('takes a new member from sign-up to sign-in', async () => {
  // The capital letter is deliberate: the last step signs in with a small one, which works because
  // the server answers with the stored spelling and the client hashes that.
  const email = 'Eva@example.com';
  const signUp = (password: string) =>
    done(c =>
      pool.signUp(
        email,
        password,
        [new CognitoUserAttribute({ Name: 'email', Value: email })],
        [],
        c,
      ),
    );
  expect(await status(email)).toEqual({ statusCode: 422 });
  // Lacks a capital letter. The refusal comes before an account is stored, so the next sign-up
  // with this address succeeds.
  await expect(signUp('velari1!')).rejects.toMatchObject({ code: 'InvalidPasswordException' });
  await signUp('Secreta2?');
  await expect(signUp('Secreta2?')).rejects.toMatchObject({ code: 'UsernameExistsException' });
  expect(await status(email)).toEqual({ statusCode: 200, response: { UserStatus: 'UNCONFIRMED' } });

  const eva = user(email);
  const confirm = (code: string) => done(c => eva.confirmRegistration(code, true, c));
  // A wrong code does not use up the one that was sent.
  await expect(confirm('000000')).rejects.toMatchObject({ code: 'CodeMismatchException' });
  await done(c => eva.resendConfirmationCode(c));
  // Reads the code that the backend would have e-mailed.
  const { code } = await call(`/control/codes?email=${email}`);
  expect(await confirm(code)).toBe('SUCCESS');
  expect((await status(email)).response).toEqual({ UserStatus: 'CONFIRMED' });
  expect((await signIn('eva@example.com', 'Secreta2?')).isValid()).toBe(true);
});

// Beto starts out with a reset required, so no sign-in works until a new password is set.
it('gives a former member a new password', async () => {
  const beto = user('beto@example.com');
  const submit = (code: string) =>
    new Promise((onSuccess, onFailure) =>
      beto.confirmPassword(code, 'Nueva123!', { onSuccess, onFailure }),
    );
  // The code itself is right, but none has been asked for yet, so it counts as expired.
  await expect(submit('123456')).rejects.toMatchObject({ code: 'ExpiredCodeException' });
  await new Promise((onSuccess, onFailure) => beto.forgotPassword({ onSuccess, onFailure }));
  await submit('123456');
  expect((await signIn('beto@example.com', 'Nueva123!')).isValid()).toBe(true);
  // The new verifier has replaced the old one.
  await expect(signIn('beto@example.com', 'Velari1!')).rejects.toBeDefined();

  // The successful reset emptied the list of tries, so these ten failures fill the hourly
  // allowance exactly.
  for (let i = 0; i < 10; i += 1) await submit('000000').catch(() => undefined);
  // The limit is checked before the code, hence this error and not an expired code.
  await expect(submit('123456')).rejects.toMatchObject({ code: 'LimitExceededException' });
});
