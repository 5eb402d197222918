/** @jest-environment node */
import { startForTests } from '../../../local-backend/testing';
import { memberPool } from '.';

/**
 * The name must begin with "mock": Jest lifts the mock below above the imports and lets it use
 * only such variables.
 */
const mockHeld = new Map<string, string>();
jest.mock('../storage', () => ({
  immediateProtectedStorage: {
    // Null for a missing key, as a browser's storage gives.
    getItem: (key: string) => mockHeld.get(key) ?? null,
    setItem: (key: string, value: string) => void mockHeld.set(key, value),
    removeItem: (key: string) => void mockHeld.delete(key),
  },
}));

const EVA = 'eva.nueva@example.com';
let server: Awaited<ReturnType<typeof startForTests>>;

/**
 * Also drops the pool of the test before, so the new limit holds from the next request on.
 */
const waitAtMost = (requestTimeout: number) =>
  memberPool.configure({
    region: 'eu-west-1',
    userPoolId: 'eu-west-1_velari',
    userPoolWebClientId: 'velari-app',
    endpoint: `${server.url}/pool`,
    requestTimeout,
  });

beforeAll(async () => {
  // The client's phone version warns of weak random numbers outside a phone.
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  server = await startForTests();
});
afterAll(() => server.close());

/**
 * Asks the local server for the code that it would have sent by e-mail.
 */
const code = async () => (await (await server.call(`/control/codes?email=${EVA}`)).json()).code;

it('takes an address from its sign-up to a new password, and forgets it', async () => {
  waitAtMost(20_000);
  await memberPool.signUp(EVA, 'Velari1!');
  await expect(memberPool.confirmSignUp(EVA, '000000')).rejects.toMatchObject({
    code: 'CodeMismatchException',
    message: expect.stringContaining('Invalid'),
  });
  await memberPool.resendSignUp(EVA);
  // The code is fetched after the resend, so it is the one that now counts.
  expect(await memberPool.confirmSignUp(EVA, await code())).toBe('SUCCESS');

  await memberPool.forgotPassword(EVA);
  await memberPool.forgotPasswordSubmit(EVA, await code(), 'Velari2!');
  await expect(memberPool.signIn(EVA, 'Velari1!')).rejects.toMatchObject({
    message: 'Incorrect username or password.',
  });
  await memberPool.signIn(EVA, 'Velari2!');
  expect(await memberPool.currentUserInfo()).toEqual({ username: EVA });
  expect((await memberPool.currentSession()).isValid()).toBe(true);

  await memberPool.signOut();
  // Not even the note of who signed in last is left.
  expect([...mockHeld.keys()]).toEqual([]);
  // The pool hears of it when it can.
  while (!(await (await server.call('/control/requests')).text()).includes('RevokeToken'));
  // With nobody signed in, a sign-out ends quietly.
  await memberPool.signOut();
});

it('waits for no answer longer than the limit, nor for one that is called off', async () => {
  waitAtMost(1000);
  // Two slow answers: one for the forgotten password and one for the sign-in's first request.
  const slow = { method: 'POST', path: '/pool', delayMs: 10_000, times: 2 };
  await server.call('/control/answers', 'POST', slow);
  const start = Date.now();
  // Ends after about 1000 ms. A retry would use up the second slow answer, so this also relies on
  // an aborted request not being repeated.
  await expect(memberPool.forgotPassword(EVA)).rejects.toMatchObject({ code: 'NetworkError' });
  const signIn = new AbortController();
  setTimeout(() => signIn.abort(), 50);
  await expect(memberPool.signIn(EVA, 'Velari2!', signIn.signal)).rejects.toBeTruthy();
  // About 1050 ms are expected in all, 1000 for the limit and 50 for the abort. Anything under the
  // 10,000 of a slow answer shows that neither was waited for.
  expect(Date.now() - start).toBeLessThan(9_000);
  expect(await memberPool.currentUserInfo()).toBeUndefined();
});

it.each(['<!doctype html><title>Wi-Fi</title>', 'null'])(
  'takes no %s for an answer',
  async body => {
    // A response's body can be read only once, so each request gets a new one.
    const page = async () => new Response(body);
    const network = jest.spyOn(globalThis, 'fetch').mockImplementation(page);
    await expect(memberPool.signUp('wifi@example.com', 'Velari1!')).rejects.toBeTruthy();
    await expect(memberPool.confirmSignUp(EVA, '123456')).rejects.toBeTruthy();
    await expect(memberPool.forgotPassword(EVA)).rejects.toBeTruthy();
    network.mockRestore();
  },
);

it('keeps no tokens of a member in whose place another one signs in', async () => {
  waitAtMost(20_000);
  await memberPool.signIn('gema@example.com', 'Velari1!');
  // No sign-out in between: signIn itself has to forget the first member.
  await memberPool.signIn('ana@example.com', 'Velari1!');
  expect([...mockHeld.keys()].join()).not.toContain('gema');
  await memberPool.signOut();
  expect([...mockHeld.keys()]).toEqual([]);
});

it('keeps no tokens that arrive after the sign-out', async () => {
  await memberPool.signIn('ana@example.com', 'Velari1!');
  // Leaves the refresh token out: it must stay good for the renewal to be tried.
  const tokens = [...mockHeld.keys()].filter(key => /(access|id)Token$/.test(key));
  const [AccessToken, IdToken] = tokens.map(key => mockHeld.get(key));
  // An exp of 1 is one second into 1970, so the client takes the token for expired and asks for
  // new ones.
  const expired = `e30.${btoa('{"exp":1,"iat":0}')}.x`;
  for (const key of tokens) mockHeld.set(key, expired);
  const body = { AuthenticationResult: { AccessToken, IdToken } };
  await server.call('/control/answers', 'POST', {
    method: 'POST',
    path: '/pool',
    body,
    delayMs: 300,
  });
  // Caught here, because the sign-out below makes it fail before anything awaits it.
  const renewal = memberPool.currentSession().catch(() => undefined);
  // After 100 ms the renewal is under way, and its answer, held back for 300 ms, is still to come.
  await new Promise(resolve => setTimeout(resolve, 100));
  await memberPool.signOut();
  // Tokens written late would be in storage by the time this settles.
  await renewal;
  expect([...mockHeld.keys()]).toEqual([]);
});
