import { execSync } from 'node:child_process';
import { after, before, beforeEach } from 'node:test';

import { AuthenticationDetails, CognitoUser, CognitoUserPool } from 'amazon-cognito-identity-js';
import { type Browser, type BrowserContext, chromium, type Page } from 'playwright-core';

import { startBackend } from '../local-backend/server';
import { fakeCamera } from './camera';

type Answer = {
  method: string;
  path: string;
  status?: number;
  body?: unknown;
  delayMs?: number;
  times?: number;
};
type Sent = {
  method: string;
  path: string;
  query: unknown;
  status: number;
  body: unknown;
  headers: Record<string, string>;
};

/** How long a step may take, in ms: long enough for a busy machine. */
const PATIENCE = 40_000;

const SWITCHED_OFF = [
  // The browser would load the pages of its own address bar anew for each phone.
  'WebUIOmniboxPopup',
  'WebUIOmniboxAimPopup',
  // This list takes the place of the driver's own, which has these.
  'AimEnabled',
  'AvoidCorsURLLoaderRestartOnRedirect',
  'AvoidUnnecessaryBeforeUnloadCheckSync',
  'DestroyProfileOnBrowserClose',
  'HttpsFirstBalancedModeAutoEnable',
  'HttpsUpgrades',
  'LensOverlay',
  'MediaRouter',
  'NetworkTimeServiceQuerying',
  'OptimizationHints',
  'PaintHolding',
  'PreconnectToSearch',
  'ThirdPartyStoragePartitioning',
];

/** Whichever the machine has; `CHROMIUM` names another. */
export const findBrowser = () =>
  process.env.CHROMIUM ??
  execSync('command -v chromium || command -v google-chrome || command -v chromium-browser')
    .toString()
    .trim();

/** Signs in over the pool's own protocol; gives what its client keeps on the phone. */
export async function signIn(url: string, email: string) {
  const kept: Record<string, string> = {};
  const Storage = {
    getItem: (key: string) => kept[key] ?? null,
    setItem: (key: string, value: string) => void (kept[key] = value),
    removeItem: (key: string) => void delete kept[key],
    clear: () => undefined,
  };
  const Pool = new CognitoUserPool({
    UserPoolId: 'eu-west-1_velari',
    ClientId: 'velari-app',
    endpoint: `${url}/pool`,
    Storage,
  });
  await new Promise((onSuccess, onFailure) =>
    new CognitoUser({ Username: email, Pool, Storage }).authenticateUser(
      new AuthenticationDetails({ Username: email, Password: 'Velari1!' }),
      { onSuccess, onFailure },
    ),
  );
  return kept;
}

/** The browser build in a real browser, over a back end of its own that starts each journey afresh. */
export function appForJourneys({ isMoving = false } = {}) {
  let browser: Browser;
  let backend: Awaited<ReturnType<typeof startBackend>>;
  let context: BrowserContext;
  let phones: BrowserContext[] = [];
  const camera = fakeCamera();

  const control = async (path: string, method = 'GET', body?: unknown) => {
    const answer = await fetch(`${backend.url}/control/${path}`, {
      method,
      headers: body ? { 'content-type': 'application/json' } : {},
      body: body ? JSON.stringify(body) : undefined,
    });
    if (!answer.ok) throw new Error(`${method} /control/${path}: ${await answer.text()}`);
    return answer.status === 204 ? undefined : answer.json().catch(() => undefined);
  };

  const takeNewPhone = async () => {
    context = await browser.newContext({
      viewport: { width: 390, height: 844 },
      locale: 'es-ES',
      permissions: ['camera'],
      reducedMotion: isMoving ? 'no-preference' : 'reduce',
    });
    // A mouse that lets go of what has slid on meanwhile has pressed nothing; a finger on a phone has.
    if (isMoving)
      await context.addInitScript(() =>
        document.addEventListener(
          'pointerdown',
          ({ target, pointerId }) => (target as Element).setPointerCapture(pointerId),
          true,
        ),
      );
    context.setDefaultTimeout(PATIENCE);
    phones.push(context);
  };

  before(async () => {
    backend = await startBackend({ port: 0 });
    browser = await chromium.launch({
      executablePath: findBrowser(),
      args: [...camera.browserArguments, `--disable-features=${SWITCHED_OFF.join()}`],
    });
  });
  after(async () => {
    await browser?.close();
    await backend?.close();
    camera.remove();
  });
  beforeEach(async () => {
    // First, so that nothing of the last journey is counted to this one.
    for (const phone of phones) await phone.close();
    phones = [];
    await control('reset', 'POST');
    camera.show();
    await takeNewPhone();
  });

  return {
    /** A phone: what it stored stays until the journey ends. */
    phone: () => context,
    /** Somebody else's phone, from here on; pages of the former ones stay open. */
    takeNewPhone,
    url: () => backend.url,
    /** Opens the app, or a link into it, as a fresh start. */
    open: async (link = '/', settings: Record<string, string> = {}): Promise<Page> => {
      for (const page of context.pages()) await page.close();
      const page = await context.newPage();
      await page.addInitScript(given => {
        globalThis.VELARI_CONFIG = given;
      }, settings);
      await page.goto(backend.url + link);
      return page;
    },
    /** A phone on which a guest has been before. */
    rememberGuest: (brand?: string) =>
      context.addInitScript(name => {
        localStorage.setItem('ONBOARDING', 'true');
        localStorage.setItem('TUTORIAL', 'true');
        if (name && !localStorage.getItem('FAVORITE_BRAND'))
          localStorage.setItem('FAVORITE_BRAND', name);
      }, brand),
    /** A phone on which a member is signed in. */
    rememberMember: async (email: string, brand?: string) => {
      const tokens = await signIn(backend.url, email);
      await context.addInitScript(
        ({ kept, name }) => {
          localStorage.setItem('ONBOARDING', 'true');
          localStorage.setItem('TUTORIAL', 'true');
          if (name) localStorage.setItem('FAVORITE_BRAND', name);
          for (const [key, value] of Object.entries(kept))
            localStorage.setItem(`protected:${key}`, value);
        },
        { kept: tokens, name: brand },
      );
    },
    /** Holds a QR code before the camera, from the next time that it starts. */
    holdCode: camera.show,
    /** Opens the reader from the bar and shows it a code. */
    scan: async (page: Page, code: string) => {
      camera.show(code);
      await eventually(async () => {
        await openSheet(page, 'Código QR');
        await page.getByRole('button', { name: 'Escanear código' }).click({ timeout: 5000 });
      });
    },
    changeTicket: (number: string, fields: object) => control(`tickets/${number}`, 'PATCH', fields),
    /** The last code that was e-mailed to the address. */
    codeFor: async (email: string): Promise<string> =>
      ((await control(`codes?email=${encodeURIComponent(email)}`)) as { code: string }).code,
    changeMember: (email: string, fields: object) => control(`members/${email}`, 'PATCH', fields),
    /** What cards were charged, in cents. */
    charged: async () =>
      ((await control('charges')) as { cents: number }[]).map(({ cents }) => cents),
    answer: (answer: Answer) => control('answers', 'POST', answer),
    sent: async (method: string, path: string): Promise<Sent[]> =>
      ((await control('requests')) as Sent[]).filter(
        request => request.method === method && request.path.startsWith(path),
      ),
  };
}

/** A field on the screen in front; those before it stay open underneath. */
export const field = (page: Page, name: string) =>
  page.getByLabel(name, { exact: true }).filter({ visible: true });

/** Presses a button on the screen in front. */
export const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).first().click();

/** Opens a sheet of the bar, which takes no press while a menu is loading. */
export const openSheet = (page: Page, name: string) =>
  eventually(async () => {
    const tab = page.getByRole('tab', { name });
    const sheet = page.getByRole('dialog');
    if ((await tab.getAttribute('aria-selected')) !== 'true') {
      // The last one may still be sliding out, and would pass for this one.
      await sheet.waitFor({ state: 'detached', timeout: 2000 });
      await tab.click();
    }
    await sheet.waitFor({ timeout: 2000 });
  });

/** All that the app keeps on the phone. */
export const stored = (page: Page): Promise<string> =>
  page.evaluate(() => JSON.stringify(localStorage));

/** Waits until the check passes; then gives its last failure. */
export async function eventually(check: () => unknown, timeout = PATIENCE) {
  const end = Date.now() + timeout;
  for (;;) {
    try {
      return await check();
    } catch (failure) {
      if (Date.now() > end) throw failure;
      await new Promise(resolve => setTimeout(resolve, 100));
    }
  }
}
