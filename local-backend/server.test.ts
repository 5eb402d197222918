/** @jest-environment node */
import { mkdir, mkdtemp, rm, writeFile } from 'fs/promises';
import { tmpdir } from 'os';
import { join } from 'path';

import { readSettings } from '../scripts/settings';
import { configScript } from './config';
import { startForTests } from './testing';

/**
 * One server and one web folder serve all tests here: beforeAll makes them once, and the reset
 * before each test undoes what the last one changed.
 */
let server: Awaited<ReturnType<typeof startForTests>>;
let webRoot: string;

/**
 * The arrow reads server.call at the moment of the call. Taking the method here directly would
 * fail, because server has no value until beforeAll has run.
 */
const call: typeof server.call = (...request) => server.call(...request);
const json = async (answer: Promise<Response>) => (await answer).json();

const LOGIN = { username: 'velari-app', password: 'local-only' };
/**
 * The answer's token already starts with "Bearer ", so it goes into the header as it is.
 */
const appToken = async () => {
  const { token } = await json(call('/auth/token', 'POST', LOGIN));
  return { authorization: token as string };
};

beforeAll(async () => {
  webRoot = await mkdtemp(join(tmpdir(), 'velari-web-'));
  await mkdir(join(webRoot, 'js'));
  await writeFile(join(webRoot, 'index.html'), '<title>Velari</title>');
  // The name carries 32 hexadecimal digits, and the table of paths below expects an "immutable"
  // cache header for it.
  await writeFile(join(webRoot, 'js', 'app-0123456789abcdef0123456789abcdef.js'), 'let a = 1;');
  server = await startForTests(webRoot);
});
afterAll(async () => {
  await server.close();
  // The folder goes after the server has closed, so that nothing still serves from it; it holds
  // files, hence recursive.
  await rm(webRoot, { recursive: true });
});
beforeEach(async () => {
  await call('/control/reset', 'POST');
  // The server runs in this process and warns on the same console, so the mock keeps the output
  // quiet and lets a test check the warning.
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
});
afterEach(() => jest.restoreAllMocks());

describe('the browser build', () => {
  it('gets the addresses of the server it came from, under those of the page', async () => {
    const script = await (await call('/config.js')).text();
    const page = { VELARI_CONFIG: { APP_ORIGEN: 'dorrels' } as Record<string, string> };
    // The script runs as a function body whose parameter is named globalThis, so what it sets
    // lands on the page object and not on the real global. APP_ORIGEN was there before and has to
    // survive.
    new Function('globalThis', script)(page);
    expect(page.VELARI_CONFIG).toMatchObject({
      CMS_URL: `${server.url}/cms`,
      COGNITO_ENDPOINT: `${server.url}/pool`,
      APP_ORIGEN: 'dorrels',
      BUTTON_FLAG_TAKEAWAY: '12',
    });
    expect(script).not.toContain(':4600');
  });

  it('gets the settings that the server was started with', () => {
    const own = {
      STORYBOOK: 'yes',
      BACKEND_URL: 'http://10.0.2.2:4600',
      CMS_URL: 'https://cms.test',
    };
    const page = {} as { VELARI_CONFIG: Record<string, string> };
    new Function('globalThis', configScript(readSettings(own), 'http://localhost:1'))(page);
    expect(page.VELARI_CONFIG).toMatchObject({
      STORYBOOK: 'yes',
      CMS_URL: 'https://cms.test',
      AUTH_BASE_URL: 'http://localhost:1/auth',
    });
  });

  // Each row holds a path, its status, a part of the cache-control header and a part of the body.
  // Page addresses without a file get the index page; a missing script does not.
  it.each([
    ['/', 200, 'no-cache', '<title>'],
    ['/VELARI/HOME/kiro?from=mail', 200, 'no-cache', '<title>'],
    ['/js/app-0123456789abcdef0123456789abcdef.js', 200, 'immutable', 'let a'],
    ['/js/missing.js', 404, '', 'missing.js'],
    ['/..%2f..%2fetc/hosts.txt', 404, '', 'Nothing answers'],
    ['/%', 400, '', ''],
  ])('%s answers %s', async (path, status, caching, text) => {
    // The status, caching and text must be the same for all three encodings; a successful answer
    // must also name the compression that was asked for.
    for (const encoding of ['br', 'gzip', 'identity']) {
      const answer = await call(path, 'GET', undefined, { 'accept-encoding': encoding });
      expect(answer.status).toBe(status);
      expect(answer.headers.get('cache-control') ?? '').toContain(caching);
      expect(await answer.text()).toContain(text);
      if (status === 200 && encoding !== 'identity') {
        expect(answer.headers.get('content-encoding')).toBe(encoding);
      }
    }
  });
});

it('lets only the app read the content, while its token lasts', async () => {
  expect((await call('/auth/token', 'POST', { ...LOGIN, password: 'x' })).status).toBe(401);
  expect((await call('/cms-api/parametros')).status).toBe(401);

  const headers = await appToken();
  expect(await json(call('/cms-api/parametros', 'GET', undefined, headers))).toContainEqual({
    variable: 'shippingmethoddelivery',
    valor: '001',
  });
  // Puts an x in place of the character after the token's first dot; the altered token has to be
  // refused.
  const forged = { authorization: headers.authorization.replace(/\.\w/, '.x') };
  expect((await call('/cms-api/parametros', 'GET', undefined, forged)).status).toBe(401);

  // The lifetime is read when a token is signed, so the setting has to change before appToken asks
  // for one.
  await call('/control/settings', 'PATCH', { serviceTokenSeconds: 0 });
  const ended = await call('/cms-api/parametros', 'GET', undefined, await appToken());
  expect([ended.status, await ended.json()]).toEqual([
    401,
    { code: 401, message: 'The service token has expired' },
  ]);
});

it('answers preflights without a token', async () => {
  const answer = await call('/cms/statics/v2/notification', 'OPTIONS');
  expect(answer.status).toBe(204);
  expect(answer.headers.get('access-control-allow-headers')).toContain('ecommercesession');
});

it('records what the app sent, and nothing else', async () => {
  // These first two calls belong to no service, so the exact list below must start with the third.
  await call('/config.js');
  await call('/');
  await call('/auth/token', 'POST', LOGIN);
  await call('/menu/nowhere?b=1&b=2');
  expect(await json(call('/control/requests'))).toEqual([
    expect.objectContaining({
      service: 'auth',
      method: 'POST',
      path: '/auth/token',
      query: {},
      headers: expect.objectContaining({ 'content-type': 'application/json' }),
      body: LOGIN,
      status: 200,
    }),
    expect.objectContaining({
      service: 'menu',
      path: '/menu/nowhere',
      query: { b: ['1', '2'] },
      status: 404,
    }),
  ]);
  expect(console.warn).toHaveBeenCalledWith('404 GET /menu/nowhere?b=1&b=2');
});

describe('replaced answers', () => {
  const replace = (answer: object) => call('/control/answers', 'POST', answer);
  const buttons = '/cms/statics/control-buttons?brand_id=8';

  // The first replacement serves one call and the second serves two, without a token. The fourth
  // call reaches the real route, which answers 401 for want of one.
  it('come for the next calls only, whoever asks', async () => {
    await replace({ method: 'GET', path: '/cms/statics/control-buttons*', body: 'undefined' });
    await replace({ method: 'GET', path: buttons, status: 503, body: [1], times: 2 });
    expect(await json(call(buttons))).toBe('undefined');
    for (let i = 0; i < 2; i += 1) {
      const answer = await call(buttons);
      expect([answer.status, await answer.json()]).toEqual([503, [1]]);
    }
    expect((await call(buttons)).status).toBe(401);
  });

  it('can cut the connection, stand in for a missing call and come late', async () => {
    // Status 0 stands for a cut connection: the call rejects instead of getting an answer, yet the
    // record lists it with status 0.
    await replace({ method: 'POST', path: '/menu/old', status: 0 });
    await expect(json(call('/menu/old', 'POST', {}))).rejects.toThrow();
    await replace({ method: 'POST', path: '/menu/new', status: 201 });
    expect((await call('/menu/new', 'POST', {})).status).toBe(201);
    // With neither status nor body the real answer comes, only later. The check allows 5 ms less
    // than the delay for inexact timers.
    await replace({ method: 'POST', path: '/auth/token', delayMs: 60 });
    const start = Date.now();
    expect((await call('/auth/token', 'POST', LOGIN)).status).toBe(200);
    expect(Date.now() - start).toBeGreaterThanOrEqual(55);
    const statuses = (await json(call('/control/requests'))).map(
      (r: { status: number }) => r.status,
    );
    expect(statuses).toEqual([0, 201, 200]);
  });

  it('go with a reset', async () => {
    // Nine uses are still open when the reset comes, so the 401 shows that the real route is back.
    await replace({ method: 'GET', path: buttons, status: 500, times: 9 });
    await call('/control/reset', 'POST');
    expect((await call(buttons)).status).toBe(401);
  });
});
