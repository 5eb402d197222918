// What long lists cost in Chromium with the processor slowed four times: the longest time for which
// the interface is held up, the script's whole time, and how many components are drawn. After
// `npm run build:web`: `npx tsx scripts/listBenchmark.ts`. A part of a row's name measures that one
// alone; behind it may stand the folder of another build to compare with.
import { type Browser, chromium, type Page, type Route } from 'playwright-core';

import { order } from '../e2e/orderSteps';
import { findBrowser, openSheet, signIn } from '../e2e/support';
import { startBackend } from '../local-backend/server';

const SLOWED = 4;
/**
 * Rounds that take times. One more, before them, counts what is drawn.
 */
const ROUNDS = 3;
const MEMBER = 'ana@example.com';

type Item = Record<string, unknown>;
/**
 * One row of the benchmark. measure() reroutes the calls, opens the link, runs prepare, and then
 * measures act alone.
 */
interface List {
  link: string;
  /** Calls whose answer, or body, becomes a long list. */
  calls: string;
  /**
   * Changes either the answer, as most rows do by answering(), or the request, as the basket does.
   */
  lengthen: (route: Route) => Promise<void>;
  /** Up to where the measuring starts. */
  prepare: (page: Page) => Promise<void>;
  act: (page: Page) => Promise<void>;
}

/**
 * Goes round the items until the length is reached: three items and a length of five give 0, 1, 2,
 * 0, 1. What change returns for the index covers the copied fields, which is how copies get ids of
 * their own.
 */
const repeat = (items: Item[], length: number, change: (index: number) => Item) =>
  Array.from({ length }, (_, index) => ({ ...items[index % items.length], ...change(index) }));

/** Answers with what `change` makes of the usual answer. */
const answering = (change: (answer: never) => unknown) => async (route: Route) => {
  // The backend answers first; its status and headers are kept, and the body alone is replaced.
  const response = await route.fetch();
  await route.fulfill({ response, json: change((await response.json()) as never) });
};

/**
 * Spreads 200 restaurants over the map in columns of twenty: number 21 gets latitude 40.02 and
 * longitude -3.758. Each name contains "Kiro", so the text typed below fits them all.
 */
const restaurants = {
  calls: '**/cms/stores?*',
  lengthen: answering(({ data }: { data: Item[] }) => ({
    total: 200,
    data: repeat(data, 200, index => ({
      centroCostosSap: `${index}`,
      nombre: `Kiro ${index}`,
      latitud: 40 + (index % 20) / 50,
      longitud: -3.8 + index / 500,
    })),
  })),
  act: (page: Page) => page.getByPlaceholder('Busca nombre, dirección...').fill('kiro'),
};

/**
 * Each notice is a second older than the one before it, which makes "Aviso 0" the newest.
 */
const notices = {
  link: '/VELARI/NOTIFICATION_SCREEN',
  calls: '**/loyalty/notifications/*?*',
  lengthen: answering((list: Item[]) =>
    repeat(list, 300, index => ({
      notificationId: index,
      title: `Aviso ${index}`,
      isRead: 'false',
      createdAt: new Date(Date.now() - index * 1000).toISOString(),
    })),
  ),
  prepare: (page: Page) => page.getByText('Aviso 0', { exact: true }).waitFor(),
};

async function scroll(page: Page) {
  // The wheel acts on what lies under the pointer, so that has to be over the list first. The
  // steps add up to 12,000 pixels.
  await page.mouse.move(150, 450);
  for (let step = 0; step < 60; step++) await page.mouse.wheel(0, 200);
}

/**
 * Playwright refuses to click when several elements match, so the first visible one is taken.
 */
const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).first().click();

/** The brand's menu, with twenty of each dish. */
const menu = {
  link: '/VELARI/MENU',
  calls: '**/menu/getrestaurant{groups,products}/*',
  lengthen: answering((list: Item[]) =>
    repeat(list, 20 * list.length, index => {
      // Which copy this is: in a list of ten, index 23 is copy 2 of item 3, and its id gets "-2"
      // at the end. Copy 0 keeps its ids, so that whatever refers to the original dishes still
      // finds them.
      const copy = Math.floor(index / list.length);
      if (!copy) return {};
      // One function serves both calls: an item with an IdProducto gets that one changed, any
      // other its IdArticulo.
      const { IdArticulo, IdProducto } = list[index % list.length]!;
      return IdProducto
        ? { IdProducto: `${IdProducto}-${copy}` }
        : { IdArticulo: `${IdArticulo}-${copy}` };
    }),
  ),
  prepare: (page: Page) =>
    page
      .getByRole('button', { name: /^Jalapeños/ })
      .first()
      .waitFor(),
};

async function takeAway(page: Page) {
  await openSheet(page, 'Pedidos y reservas');
  await page.getByRole('dialog').getByRole('button', { name: 'A recoger' }).click();
}

const basket = {
  link: '/VELARI/HOME',
  calls: '**/commerce/products/*/baskets/*/items',
  // Lengthens the request instead of the answer: the first line sent goes to the backend forty
  // times, so that the basket is long there too and not just on the page.
  lengthen: async (route: Route) => {
    const [line] = route.request().postDataJSON() as Item[];
    await route.continue({ postData: JSON.stringify(Array(40).fill(line)) });
  },
  // Leaves the page at the open basket. Waiting for the count of 40 makes sure that the long
  // request has been answered.
  prepare: async (page: Page) => {
    await takeAway(page);
    await press(page, 'Ver la lista');
    await press(page, /^Kiro Centro,/);
    await order(page, 'Jalapeños');
    await press(page, 'Ver pedido');
    await page.getByText('Mis productos (40)').waitFor();
  },
};

const lists: Record<string, List> = {
  'a brand with 100 orders chosen': {
    link: '/VELARI/ORDERS_LIST/PL',
    calls: '**/commerce/customers/*/customer/*/orders?*',
    lengthen: answering(({ data, ...answer }: { data: Item[] }) => {
      // The second Kiro order serves as the model for all 100, each with a number of its own. With
      // fewer than two in the answer, the copies would hold nothing but that number.
      const ofKiro = data.filter(({ site_id }) => site_id === 'kiro').slice(1, 2);
      const many = repeat(ofKiro, 100, index => ({ order_no: `aa-${index}` }));
      return { ...answer, data: [...many, ...data.filter(({ site_id }) => site_id === 'pellini')] };
    }),
    prepare: page =>
      page
        .getByRole('button', { name: /Entregado/ })
        .first()
        .waitFor(),
    act: page => page.getByRole('button', { name: 'Kiro', exact: true }).click(),
  },
  'a letter in a search with 200 finds': {
    ...restaurants,
    link: '/VELARI/RESTAURANTS/kiro/list',
    prepare: page => page.getByText('Encontramos 200 restaurantes').waitFor(),
  },
  'the same on the map': {
    ...restaurants,
    link: '/VELARI/RESTAURANTS/kiro/map',
    // Numbers start at 0, so this is the last of the 200.
    prepare: page => page.getByRole('button', { name: 'Kiro 199' }).waitFor(),
  },
  'one of 300 notices read': {
    ...notices,
    // Without "exact", this would match "Aviso 10" as well.
    act: page => page.getByText('Aviso 1', { exact: true }).click(),
  },
  'those notices scrolled': { ...notices, act: scroll },
  '"+" in a basket of 40 lines': {
    ...basket,
    act: page =>
      page.getByRole('button', { name: 'Añadir uno' }).filter({ visible: true }).nth(1).click(),
  },
  'a dish added, that basket underneath': {
    ...basket,
    prepare: async page => {
      await basket.prepare(page);
      // From here on requests go out unchanged; otherwise the dish that act adds would be sent
      // forty times too.
      await page.unrouteAll();
      // prepare isn't given the backend's address, so it is taken from the page's present one.
      // Loading the page anew leaves the open basket.
      await page.goto(new URL(basket.link, page.url()).href);
      await takeAway(page);
      await press(page, 'Seguir pidiendo');
      await page.getByText('Alitas barbacoa').filter({ visible: true }).first().click();
      await page.getByRole('button', { name: /^Agregar/ }).waitFor();
    },
    act: page => press(page, /^Agregar/),
  },
  'a restaurant opened whose menu is long': {
    ...menu,
    link: '/VELARI/RESTAURANTS/kiro/list',
    prepare: page => page.getByRole('button', { name: /^Kiro Centro,/ }).waitFor(),
    // The menu's calls are lengthened here as well, but the list of restaurants keeps its usual
    // length. What is measured is the step from one to the other.
    act: page => press(page, /^Kiro Centro,/),
  },
  'a category of that menu chosen': { ...menu, act: page => press(page, 'Hamburguesas') },
  'a search in it': {
    ...menu,
    act: page => page.getByLabel('¿Qué te apetece hoy?').fill('queso'),
  },
  'its dishes scrolled': { ...menu, act: scroll },
};

/** Counts what React draws, as its developer tools would. */
function countDrawn() {
  type Fiber = { flags: number; alternate?: Fiber; child?: Fiber; sibling?: Fiber };
  const PERFORMED_WORK = 1;
  // Walks a row of siblings and goes down into their children. isNew says that the parent wasn't
  // there before, in which case everything below it counts as new.
  const count = (fiber: Fiber | undefined, isNew: boolean): number => {
    let drawn = 0;
    for (let next = fiber; next; next = next.sibling) {
      // The alternate is the same component's fiber from the drawing before.
      const before = isNew ? undefined : next.alternate;
      // The flag is the lowest bit, so this adds 1 for a component that did work and 0 for one
      // that didn't.
      drawn += next.flags & PERFORMED_WORK;
      // Where React skips a whole subtree, both versions point to the same child. Going down there
      // would count flags left from an earlier drawing.
      if (next.child !== before?.child) drawn += count(next.child, !before);
    }
    return drawn;
  };
  // Has the same fields as in watchBlocks, so that measure() can reset and read either one. This
  // one leaves "longest" at 0.
  const seen = { drawn: 0, longest: 0 };
  const onCommitFiberRoot = (_: number, root: { current: Fiber }) =>
    void (seen.drawn += count(root.current.child, !root.current.alternate));
  const hook = { supportsFiber: true, inject: () => 1, onCommitFiberUnmount() {} };
  Object.assign(globalThis, {
    seen,
    __REACT_DEVTOOLS_GLOBAL_HOOK__: { ...hook, onCommitFiberRoot },
  });
}

function watchBlocks() {
  const seen = { drawn: 0, longest: 0 };
  Object.assign(globalThis, { seen });
  // Browsers report tasks from 50 ms up as long ones. If an action causes none, the result stays
  // 0.
  new PerformanceObserver(list => {
    for (const { duration } of list.getEntries()) seen.longest = Math.max(seen.longest, duration);
  }).observe({ entryTypes: ['longtask'] });
}

/** Counting takes time of its own, so that it has its own runs. */
async function measure(browser: Browser, url: string, list: List, isCounting: boolean) {
  // A context of its own gives each run empty storage, so that nothing kept by an earlier one
  // shortens it.
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    permissions: ['geolocation'],
    geolocation: { latitude: 40.42, longitude: -3.7 },
  });
  try {
    // When every restaurant takes orders.
    await context.clock.install({ time: `${new Date().toISOString().slice(0, 10)}T12:30:00Z` });
    // Runs before the page's own scripts, at each load, so that the app finds the member signed in
    // from the start. It also covers the second load in the row that adds a dish.
    await context.addInitScript(
      kept => {
        const settings = { ONBOARDING: 'true', TUTORIAL: 'true', FAVORITE_BRAND: 'Kiro' };
        for (const [key, value] of Object.entries(settings)) localStorage.setItem(key, value);
        for (const [key, value] of Object.entries(kept))
          localStorage.setItem(`protected:${key}`, value);
      },
      await signIn(url, MEMBER),
    );
    // tsx marks functions with this, and the page doesn't have it.
    await context.addInitScript('globalThis.__name = marked => marked');
    await context.addInitScript(isCounting ? countDrawn : watchBlocks);

    const page = await context.newPage();
    // Must come before the page is opened, or the first calls would pass unchanged.
    await page.route(list.calls, list.lengthen);
    await page.goto(url + list.link);
    await list.prepare(page);
    // Lets work left over from the preparation end, so that it doesn't count as the action's.
    await page.waitForTimeout(2000);

    const session = await context.newCDPSession(page);
    // Slowed from here on, which keeps the preparation quick and leaves its time out of the
    // results.
    await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });
    await session.send('Performance.enable');
    // The browser gives a running total in seconds. From 1.25 before the action to 1.4 after it
    // makes 150 ms.
    const scriptTime = async () =>
      (await session.send('Performance.getMetrics')).metrics.find(
        ({ name }) => name === 'ScriptDuration',
      )!.value * 1000;
    const begin = await scriptTime();
    // Resets the object in place. The counting functions hold on to this very object, so a new one
    // under the same name would stay at 0.
    await page.evaluate('Object.assign(seen, { drawn: 0, longest: 0 })');
    await list.act(page);
    // A fixed time, so that late work such as answers and their drawing is counted, and for the
    // same span in each build.
    await page.waitForTimeout(4000);
    const seen = (await page.evaluate('seen')) as { drawn: number; longest: number };
    return { ...seen, script: (await scriptTime()) - begin };
  } finally {
    await context.close();
  }
}

async function main() {
  const [wanted = '', before] = process.argv.slice(2);
  // Without a second argument there is one build, "now", whose undefined folder leaves the choice
  // to startBackend.
  const builds = { ...(before && { before }), now: undefined };
  const browser = await chromium.launch({ executablePath: findBrowser() });
  try {
    for (const [name, list] of Object.entries(lists)) {
      // Without an argument the wanted part is empty, which each name includes, so all rows run.
      if (!name.includes(wanted)) continue;
      const least: Record<string, Record<string, number>> = {};
      // Round 0 counts and rounds 1 to 3 take times, which makes eight runs for a row when two
      // builds are compared.
      for (let round = 0; round <= ROUNDS; round++) {
        // Side by side in time: how busy the machine is changes.
        for (const [build, webRoot] of Object.entries(builds)) {
          // Port 0 has the system choose a free one.
          const backend = await startBackend({ port: 0, webRoot });
          const isCounting = round === 0;
          const seen = await measure(browser, backend.url, list, isCounting).finally(backend.close);
          const { drawn, longest, script } = seen;
          const row = (least[build] ??= {});
          // Keeps the least value of each column, since other work on the machine can make a run
          // slower. Times of 120, 95 and 101 ms leave 95; the count comes from its single round.
          for (const [column, value] of Object.entries(
            isCounting ? { drawn } : { 'longest block (ms)': longest, 'script (ms)': script },
          ))
            row[column] = Math.min(row[column] ?? Infinity, Math.round(value));
        }
      }
      console.log(`\n${name}`);
      console.table(least);
    }
  } finally {
    await browser.close();
  }
}

void main();
