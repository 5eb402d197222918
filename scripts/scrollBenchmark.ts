// How long a menu of 1,000 dishes holds the interface up while it opens and scrolls, and how many
// frames show no dish, in Chromium with the processor slowed four times. After `npm run build:web`:
// `npx tsx scripts/scrollBenchmark.ts`
import { chromium, type Page } from 'playwright-core';

import { menuRow } from '@/testing/menuRow';

import { findBrowser } from '../e2e/support';
import { startBackend } from '../local-backend/server';

const DISHES = 1000;
const SLOWED = 4;
const SECONDS = 2;
/**
 * In points a second; the fastest covers about 24,000 points in its two seconds.
 */
const SPEEDS = [2000, 6000, 12_000];

const range = <Item>(length: number, make: (index: number) => Item) =>
  Array.from({ length }, (_, index) => make(index));
const text = (es: string) => ({ es });

const lists = {
  'cms/getcategoriesweights': [{ id: '1', name: 'Todo' }],
  getrestaurantgroups: range(DISHES, id => menuRow('1', `${id}`)),
  getrestaurantproducts: range(DISHES, id => ({
    IdProducto: `${id}`,
    DesProducto: text(`Plato ${id}`),
    DesCorta: text(`Plato ${id}`),
    Observaciones: text('Con tomate, queso curado, albahaca fresca y pan recién horneado.'),
    DesFamilia: 'Platos',
    TipoProducto: 'P',
    Canal: 0,
    Imagen: 'hamburguesa.jpg',
    Calificadores: [],
    TiendasExcluidas: [],
  })),
  getrestaurantmenus: { error: true },
};

async function observe(page: Page) {
  // tsx marks functions with this, and the page doesn't have it.
  await page.evaluate('globalThis.__name = marked => marked');
  // This function runs inside the page and cannot reach variables out here. What it counts
  // therefore hangs on globalThis, where the later call finds it again.
  await page.evaluate(() => {
    const seen = { longest: 0, frames: 0, blank: 0 };
    Object.assign(globalThis, { seen });
    // Browsers report a task here only from 50 ms on, so longest stays 0 while everything is
    // shorter than that.
    new PerformanceObserver(list => {
      for (const { duration } of list.getEntries()) seen.longest = Math.max(seen.longest, duration);
    }).observe({ entryTypes: ['longtask'] });
    const isDish = (y: number) =>
      !!document.elementFromPoint(120, y)?.closest('[data-testid="card-menu"]');
    // Counts one look at once and then one before each frame. A page that is held up draws fewer
    // frames, so blank is to be read against frames.
    const look = () => {
      seen.frames++;
      // Two points, since one may lie between two dishes.
      if (!isDish(450) && !isDish(500)) seen.blank++;
      requestAnimationFrame(look);
    };
    look();
  });
  /** What was seen since the last time. */
  return () =>
    page.evaluate(() => {
      const { seen } = globalThis as unknown as { seen: Record<string, number> };
      // Copied before the reset, or the answer would be all zeros. The reset writes into the same
      // object, because the observer and look() hold on to it and would go on filling the old one
      // if it were replaced.
      const told = { ...seen, longest: Math.round(seen.longest ?? 0) };
      Object.assign(seen, { longest: 0, frames: 0, blank: 0 });
      return told;
    });
}

async function main() {
  const backend = await startBackend({ port: 0 });
  const browser = await chromium.launch({ executablePath: findBrowser() });
  try {
    // Registered before the page opens, so that its first requests already get these lists.
    for (const [list, body] of Object.entries(lists)) {
      await fetch(`${backend.url}/control/answers`, {
        method: 'POST',
        headers: { 'content-type': 'application/json' },
        body: JSON.stringify({ method: 'GET', path: `/menu/${list}/*`, body }),
      });
    }
    const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
    // Runs before the page's own scripts, so the app finds both entries when it starts.
    await page.addInitScript(() => {
      localStorage.setItem('ONBOARDING', 'true');
      localStorage.setItem('FAVORITE_BRAND', 'Kiro');
    });
    await page.goto(`${backend.url}/VELARI/MENU`);
    // Loading has to be over before the slowdown and the counting begin, or it would weigh on the
    // first result.
    await page.getByText('Plato 0').waitFor();

    const session = await page.context().newCDPSession(page);
    await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });
    const seen = await observe(page);
    const results: Record<string, unknown> = {};
    await page.getByRole('button', { name: 'Todo' }).click();
    // The wait gives the work that the click sets off time to finish; its frames count too. seen()
    // then closes this measurement and starts the next, so each action must come after the reading
    // before it.
    await page.waitForTimeout(1000);
    results['show every category'] = await seen();
    // Each dish has this word in its Observaciones.
    await page.getByLabel('¿Qué te apetece hoy?').fill('queso');
    await page.waitForTimeout(2000);
    results['search'] = await seen();

    // Wheel events go to whatever lies under the pointer, so it must rest over the list first.
    await page.mouse.move(150, 450);
    for (const speed of SPEEDS) {
      const start = Date.now();
      let scrolled = 0;
      while (Date.now() - start < SECONDS * 1000) {
        // Worked out from the time gone by, not from the number of turns, so a slow call is made
        // up for by the next. At 6000 points a second, 600 are due after 100 ms; if 480 have been
        // sent, this turn sends 120.
        const distance = (speed * (Date.now() - start)) / 1000;
        await page.mouse.wheel(0, distance - scrolled);
        scrolled = distance;
      }
      results[`scroll, ${speed} points a second`] = await seen();
      await page.waitForTimeout(500);
    }
    console.table(results);
  } finally {
    // Also reached when a step above throws; otherwise the browser and the back end would keep
    // running.
    await browser.close();
    await backend.close();
  }
}

void main();
