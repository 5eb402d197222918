import { type Page } from 'playwright-core';

const THEMES = ['Kiro', 'Dorrels', 'Pellini', 'Dizerev', 'Duduv'];

/** Opens every story of the component catalogue in every theme; fails with all that went wrong. */
export async function catalogue(page: Page, baseUrl: string) {
  const faults: string[] = [];
  let shown = '';
  const note = (error: Error) => faults.push(`${shown}: ${error.message}`);
  page.on('pageerror', note);

  await page.setViewportSize({ width: 390, height: 844 });
  // The catalogue takes the place of the app when its key is set before the start.
  await page.addInitScript({
    content: `{
      let held = {};
      Object.defineProperty(globalThis, 'VELARI_CONFIG', {
        get: () => ({ ...held, STORYBOOK: 'yes' }),
        set: given => (held = given),
      });
    }`,
  });

  for (const theme of THEMES) {
    await page.goto(`${baseUrl}/?theme=${theme}`);
    const tree = page.getByRole('button', { name: 'Historias' });
    await tree.click();
    const links = page.getByTestId(/^open-/);
    await links.first().waitFor();
    const stories = await links.evaluateAll(all =>
      all.map(link => link.getAttribute('data-testid') ?? ''),
    );
    await page.getByRole('button', { name: 'Cerrar' }).click();

    for (const story of stories) {
      shown = `${story.replace('open-', '')} (${theme})`;
      await tree.click();
      await page.getByTestId(story).click();
      const preview = page.getByTestId('story');
      const drawn = preview.locator('*').first().waitFor({ state: 'attached', timeout: 5000 });
      await drawn.catch(() => {
        throw new Error([`${shown} took the catalogue down`, ...faults].join('\n'));
      });
      const failure = page.getByTestId('story-error');
      if (await failure.count()) faults.push(`${shown}: ${await failure.innerText()}`);
    }
  }

  // A story can be opened by its address alone.
  await page.goto(`${baseUrl}/?story=Atoms/Link/Basic&theme=Pellini`);
  await page.getByTestId('story').getByText('This is a Link').waitFor();

  page.off('pageerror', note);
  if (faults.length) throw new Error(`Stories with faults:\n${faults.join('\n')}`);
}
