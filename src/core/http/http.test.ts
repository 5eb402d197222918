/*
 * Drives HttpService with its real interceptors and token handling, while a replaced axios adapter
 * stands where the network would be. The adapter notes each request in `sent` and replies with
 * `answer`, except to addresses ending in /token, which get a token valid for an hour. Storage,
 * clock, `sent` and `answer` start anew before each test. The registered member session, the last
 * refused member token and the failure log are module state that outlives a test, so tests
 * register what they need first.
 */
import axios, { AxiosError, type InternalAxiosRequestConfig } from 'axios';

import { protectedStorage } from '@/platform/storage';

import { clock } from '../clock';
import {
  Base64Utils,
  HttpService,
  JWT_TOKEN,
  type MemberSession,
  registerFailureLog,
  registerMemberSession,
  type ServiceLogEntry,
  type TokenType,
} from '.';

// Jest lifts this call above the imports, so the factory builds all it needs itself. Both exports
// share one map.
jest.mock('@/platform/storage', () => {
  const held = new Map<string, string>();
  const store = {
    getItem: async (key: string) => held.get(key) ?? null,
    setItem: async (key: string, value: string) => void held.set(key, value),
    removeItem: async (key: string) => void held.delete(key),
  };
  return { storage: store, protectedStorage: store };
});

const NOW = '2024-05-10T10:00:00Z';
const inSeconds = (seconds: number) => Date.parse(NOW) / 1000 + seconds;

/** "ÿþ?" makes the payload hold the letters that only the URL-safe alphabet has. */
const token = (payload: object | string) => {
  // A text is taken as it stands, which lets a test make a payload that is not valid JSON.
  const text = typeof payload === 'string' ? payload : JSON.stringify({ x: 'ÿþ?', ...payload });
  // Only the middle part is ever decoded, so "h" and "s" are enough around it, and "Bearer " does
  // no harm in the first part.
  return `Bearer h.${Buffer.from(text, 'latin1').toString('base64url')}.s`;
};

let sent: InternalAxiosRequestConfig[];
let answer: { status: number; data?: unknown };

beforeEach(async () => {
  clock.setForTests(NOW);
  await protectedStorage.removeItem(JWT_TOKEN);
  sent = [];
  answer = { status: 200, data: [] };
  // A client copies the axios defaults when it is created. A test that swaps the adapter must
  // therefore do so before it calls `service`.
  axios.defaults.adapter = async request => {
    sent.push(request);
    const { status, data } = request.url?.endsWith('/token')
      ? { status: 200, data: { token: token({ exp: inSeconds(3600) }) } }
      : answer;
    const response = { status, data, headers: {}, statusText: '', config: request };
    if (response.status < 300) return response;
    // An adapter has to reject bad statuses itself; otherwise a 401 would reach the success
    // interceptor. The error carries both request and response because `again` gives up without
    // either.
    throw new AxiosError('refused', 'ERR', request, undefined, response);
  };
  // `authorise` logs each failure before it throws it on, which would clutter the output of the
  // tests that expect one.
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
});
afterEach(() => clock.setForTests());

const service = (type: `${TokenType}`) => new HttpService(type, 'https://back.test');
/**
 * Looks at the last request only: a token request goes out before the call that waits for it.
 */
const header = (name: string) => sent.at(-1)?.headers.get(name);
const tokenCalls = () => sent.filter(({ url }) => url?.endsWith('/token'));

describe('the service token', () => {
  // The last column is how many token requests the call should cause. An expiry equal to the
  // present moment already counts as expired.
  it.each([
    ['valid for an hour', token({ exp: inSeconds(3600) }), 0],
    ['expiring now', token({ exp: inSeconds(0) }), 1],
    ['without an expiry', token({}), 1],
    ['unreadable', token('{"exp":'), 1],
    ['no token at all', 'rubbish', 1],
    ['absent', undefined, 1],
  ])('cached and %s', async (_what, cached, calls) => {
    if (cached) await protectedStorage.setItem(JWT_TOKEN, cached);
    await service('zorvo').get('/a');
    expect(tokenCalls()).toHaveLength(calls);
    expect(header('Authorization')).toBe(calls ? token({ exp: inSeconds(3600) }) : cached);
    expect(await protectedStorage.getItem(JWT_TOKEN)).toBe(header('Authorization'));
    expect(sent.every(({ timeout }) => timeout === 40_000)).toBe(true);
  });

  it('is asked for once by requests that start together', async () => {
    await Promise.all([service('zorvo').get('/a'), service('zorvo').get('/b')]);
    expect(tokenCalls()).toHaveLength(1);
  });

  it('that is refused gives way to a new one, which the calls that failed share', async () => {
    // Half an hour is left by the clock, so only the 401 can tell that this token is no good.
    const old = token({ exp: inSeconds(1800) });
    await protectedStorage.setItem(JWT_TOKEN, old);
    const usual = axios.defaults.adapter as (request: InternalAxiosRequestConfig) => unknown;
    axios.defaults.adapter = async request => {
      const isOld = request.headers.get('Authorization') === old;
      // Requests run side by side but share `answer`. It is safe to set here because `usual` reads
      // it before anything is awaited; an await between the two would mix the answers up.
      answer = { status: isOld ? 401 : 200, data: [] };
      return (await usual(request)) as never;
    };
    const body = { name: 'Íñigo', lines: [1, 2] };
    await Promise.all([service('zorvo').post('/a', body), service('zorvo').get('/b')]);
    expect(tokenCalls()).toHaveLength(1);
    const posts = sent.filter(({ url }) => url === '/a');
    // The repeated request starts from a body that is already JSON text. Parsing both shows that
    // it was not encoded a second time.
    expect(posts.map(({ data }) => JSON.parse(data))).toEqual([body, body]);

    // One that is refused as well ends the call.
    sent = [];
    axios.defaults.adapter = async request => {
      answer = { status: 401 };
      return (await usual(request)) as never;
    };
    await expect(service('zorvo').get('/a')).rejects.toMatchObject({ response: { status: 401 } });
    // The first try and one repeat: `isRepeated` stops a third.
    expect(sent.filter(({ url }) => url === '/a')).toHaveLength(2);
  });

  it('fails the request when the endpoint gives none', async () => {
    const post = jest.spyOn(axios, 'post').mockResolvedValueOnce({ data: {} });
    await expect(service('zorvo').get('/a')).rejects.toEqual({
      code: 'ERROR',
      message: 'Something went wrong',
    });
    // The token request went to the spy and not to the adapter, and `/a` was held back when
    // `authorise` threw.
    expect(sent).toHaveLength(0);
    post.mockRestore();
  });
});

describe('the member session', () => {
  const session = (renew: MemberSession['renew'], first = 'old') => {
    // `isValid` is settled here and stays false for a session that began as 'old', even after its
    // access token changes.
    const held = { accessToken: first, isValid: first !== 'old' };
    // Hands out a copy, so a token already read doesn't change when a renewal writes to `held`.
    registerMemberSession({ current: async () => ({ ...held }), renew });
    return held;
  };

  it('sends the access token of a valid session', async () => {
    session(jest.fn(), 'valid');
    await service('cognito').get('/a');
    expect([header('Authorization'), header('scope')]).toEqual(['valid', 'socio']);
  });

  it('is renewed once for all requests, whose own ones do not wait for it', async () => {
    const renew = jest.fn(async () => {
      // The pool may call the new token expired as well, where the device's clock is ahead.
      held.accessToken = 'new';
      // This request finds the renewal running, but `current` now gives 'new' while the renewal is
      // for 'old', so it goes out at once. Were it to wait, the renewal would wait for itself
      // until the timeout.
      await service('cognito').get('/member');
      return { accessToken: 'new' };
    });
    const held = session(renew);
    await Promise.all([service('cognito').get('/a'), service('cognito').get('/b')]);
    expect(renew).toHaveBeenCalledTimes(1);
    expect(sent.map(({ url }) => url)).toEqual(['/member', '/a', '/b']);
    expect(sent.map(({ headers }) => headers.get('Authorization'))).toEqual(['new', 'new', 'new']);
  });

  it('fails the request when the renewal fails, and tries again for the next one', async () => {
    const renew = jest.fn().mockRejectedValueOnce(new Error('no')).mockResolvedValue({
      accessToken: 'new',
    });
    session(renew);
    await expect(service('cognito').get('/a')).rejects.toThrow('no');
    expect(sent).toHaveLength(0);
    // The failed renewal has cleared itself, so this call starts another. `held` still says 'old':
    // the header comes from what `renew` returned.
    await service('cognito').get('/a');
    expect(header('Authorization')).toBe('new');
  });

  describe('whose token a back end refuses', () => {
    const old = token({ sub: 'ana' });
    const refusing = (isRefused: (sent: string) => boolean) => {
      const usual = axios.defaults.adapter as (request: InternalAxiosRequestConfig) => unknown;
      axios.defaults.adapter = async request => {
        const isOld = isRefused(String(request.headers.get('Authorization')));
        answer = { status: isOld ? 401 : 200, data: [] };
        return (await usual(request)) as never;
      };
    };
    const renewedFor = (sub: string) => {
      const renew = jest.fn(async () => {
        // The `exp` only makes the text differ from `old`; for members just `sub` is read from a
        // token. Writing to `held` lets the repeated request find the new token as the current
        // one.
        held.accessToken = token({ sub, exp: 2 });
        return held;
      });
      const held = session(renew, old);
      return renew;
    };

    it('gets a new one, with which the calls that failed go out again', async () => {
      const renew = renewedFor('ana');
      refusing(sent => sent === old);
      await Promise.all([service('cognito').get('/a'), service('cognito').get('/b')]);
      // One renewal for both calls, told that the token was refused because the one it replaces is
      // the one the back end turned down.
      expect(renew.mock.calls).toEqual([[true]]);
      // Two refused requests and their two repeats.
      expect(sent).toHaveLength(4);
    });

    it('is told from an answer about the member when the new one is refused, too', async () => {
      renewedFor('ana');
      refusing(() => true);
      await expect(service('cognito').get('/a')).rejects.toMatchObject({ code: 'TOKEN_REFUSED' });
      expect(sent).toHaveLength(2);
    });

    it('sends nothing again in the name of who has signed in since', async () => {
      renewedFor('leo');
      refusing(sent => sent === old);
      await expect(service('cognito').get('/a')).rejects.toMatchObject({
        code: 'SESSION_REPLACED',
      });
      // The old token names ana and the new one leo, so `authorise` throws before the repeat
      // reaches the adapter, and that error replaces the 401.
      expect(sent).toHaveLength(1);
    });
  });

  it('does not hold requests back for ever', async () => {
    jest.useFakeTimers();
    session(() => new Promise(() => undefined));
    // The expectation is attached before time moves on, so the rejection has a handler when it
    // comes.
    const request = expect(service('cognito').get('/a')).rejects.toThrow('too long');
    // The async variant lets pending promises run first; the timeout is only set once `current`
    // has answered.
    await jest.advanceTimersByTimeAsync(40_000);
    await request;
    jest.useRealTimers();
  });
});

it('sends the gateway key and nothing else, or nothing at all', async () => {
  await service('paycomet').get('/a');
  expect([header('PAYCOMET-API-TOKEN'), header('Authorization')]).toEqual([
    'local-only',
    undefined,
  ]);
  await service('none').get('/a');
  expect([header('PAYCOMET-API-TOKEN'), header('Authorization')]).toEqual([undefined, undefined]);
});

describe('the failure log', () => {
  const held = globalThis.VELARI_CONFIG;
  const entries: ServiceLogEntry[] = [];
  const call = async (status: number, data?: unknown) => {
    // Emptied in place, since the registered log pushes to this very array. A result must be read
    // before the next call.
    entries.length = 0;
    answer = { status, data };
    const body = { user: 'ana', password: 'p1', card: { tokenUser: 't1' } };
    // A refused gateway key has no entry in REFUSALS, so a 401 is not repeated and each call can
    // log once at most.
    await service('paycomet')
      .post('/a', body)
      .catch(() => undefined);
    return entries;
  };
  beforeEach(() => {
    registerFailureLog(entry => entries.push(entry));
    globalThis.VELARI_CONFIG = { ...held, RUN_SERVICE_LOGGER: 'TRUE' };
  });
  afterEach(() => {
    globalThis.VELARI_CONFIG = held;
  });

  // The last column counts log entries. In a 200, the code '402' is read as a number above 401 and
  // logged, 401 is not above it, and 'OK' becomes NaN, which fails the comparison.
  it.each([
    [200, { Result: 'KO' }, 1],
    [200, 'undefined', 1],
    [200, { errorCode: 5 }, 1],
    [200, { code: '402' }, 1],
    [200, { code: 401 }, 0],
    [200, { errorCode: 0, code: 'OK' }, 0],
    [200, undefined, 0],
    [400, undefined, 1],
    [404, {}, 1],
    [401, {}, 0],
  ])('of an answer %s %p holds %s', async (status, data, count) => {
    expect(await call(status, data)).toHaveLength(count);
  });

  it('shows the call without its credentials', async () => {
    const [entry] = await call(500, { token: 't2', reason: 'busy' });
    expect(entry).toMatchObject({
      status: 500,
      baseURL: 'https://back.test',
      url: '/a',
      method: 'post',
      request: '{"user":"ana","password":"•••","card":{"tokenUser":"•••"}}',
      data: '{"token":"•••","reason":"busy"}',
    });
    // Masking goes by name, whatever the case, and reaches nested fields, as `tokenUser` above
    // shows.
    expect(entry?.headers).toContain('"PAYCOMET-API-TOKEN":"•••"');
  });

  it('stays empty in builds that do not ask for it', async () => {
    // The comparison is exact: only 'TRUE' in capitals turns the log on.
    globalThis.VELARI_CONFIG = { ...held, RUN_SERVICE_LOGGER: 'true' };
    expect(await call(500)).toHaveLength(0);
  });
});

// The lengths cover each remainder of three: 'f' ends in two "=", 'fo' in one, 'foo' in none. The
// last text has the bytes 255, 0 and 63, which give "/wA/".
it.each(['', 'f', 'fo', 'foo', 'foob', 'ÿ\u0000?'])('encodes %j in Base64 and back', text => {
  const encoded = Buffer.from(text, 'latin1').toString('base64');
  expect(Base64Utils.btoa(text)).toBe(encoded);
  expect(Base64Utils.atob(encoded)).toBe(text);
});

it('refuses what Base64 cannot hold', () => {
  expect(() => Base64Utils.btoa('€')).toThrow('outside of the Latin1 range');
  // Five digits leave one over after a group of four, and its six bits cannot fill a byte.
  expect(() => Base64Utils.atob('abcde')).toThrow('not correctly encoded');
});

it('takes a page in place of data as a failure', async () => {
  // The status is a success and the page starts with a line break, so only the look at the body in
  // `checked` can tell.
  answer = { status: 200, data: '\n<!DOCTYPE html><html><body>Wi-Fi gratis</body></html>' };
  await expect(service('none').get('/a')).rejects.toMatchObject({ code: 'UNEXPECTED_ANSWER' });
});
