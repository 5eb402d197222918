import { test } from 'node:test';

import { catalogue } from './catalogue.journey';
import { appForJourneys } from './support';

const app = appForJourneys();

test('every story of the component catalogue opens in every theme', async () => {
  await catalogue(await app.phone().newPage(), app.url());
});
