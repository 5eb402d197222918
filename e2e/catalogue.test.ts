/*
 * Opens the component catalogue in place of the app and visits its stories theme by theme,
 * gathering page errors and reported story errors into one list that must stay empty. A story that
 * draws nothing ends its theme at once, with the errors found so far. A last test opens a single
 * story straight from its address.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { appForJourneys } from './support';

const THEMES = ['Kiro', 'Dorrels', 'Pellini', 'Dizerev', 'Duduv'];

const app = appForJourneys();

/** Each on a phone of its own: a browser draws only one page of a phone at full speed. */
async function openCatalogue(address: string) {
  const page = await app
    .phone()
    .browser()!
    .newPage({ viewport: { width: 390, height: 844 } });
  // Runs before the page's own scripts, so the setting is there when the app starts.
  await page.addInitScript(() => {
    globalThis.VELARI_CONFIG = { STORYBOOK: 'yes' };
  });
  await page.goto(`${app.url()}/?${address}`);
  return page;
}

/** Opens every story in a theme; tells all that went wrong. */
async function faultsIn(theme: string): Promise<string[]> {
  const faults: string[] = [];
  // Set before a story is opened, so that an error thrown while it draws carries its name.
  let shown = '';
  const page = await openCatalogue(`theme=${theme}`);
  page.on('pageerror', error => faults.push(`${shown}: ${error.message}`));

  const tree = page.getByRole('button', { name: 'Historias' });
  await tree.click();
  const links = page.getByTestId(/^open-/);
  await links.first().waitFor();
  // The names are copied as text, since the list is closed and opened again for each story.
  const stories = await links.evaluateAll(all =>
    all.map(link => link.getAttribute('data-testid') ?? ''),
  );
  await page.getByRole('button', { name: 'Cerrar' }).click();

  for (const story of stories) {
    shown = `${story.replace('open-', '')} (${theme})`;
    await tree.click();
    await page.getByTestId(story).click();
    const preview = page.getByTestId('story');
    const drawn = preview.locator('*').first().waitFor({ state: 'attached' });
    await drawn.catch(() => {
      throw new Error([`${shown} took the catalogue down`, ...faults].join('\n'));
    });
    const failure = page.getByTestId('story-error');
    if (await failure.count()) faults.push(`${shown}: ${await failure.innerText()}`);
  }
  return faults;
}

test('every story of the component catalogue opens in every theme', async () => {
  const faults = await Promise.all(THEMES.map(faultsIn));
  assert.deepEqual(faults.flat(), []);
});

test('a story can be opened by its address alone', async () => {
  const page = await openCatalogue('story=Atoms/Link/Basic&theme=Pellini');
  await page.getByTestId('story').getByText('This is a Link').waitFor();
});
