import { lazy, Suspense } from 'react';

import { config } from '@/core/config';

import { BaseApp } from './BaseApp';
import { withStore } from './withStore';

// Loaded only when it is asked for, so that a broken story can't stop the app.
const Catalogue = lazy(async () => ({ default: (await import('@/catalogue')).CatalogueRoot }));

const CatalogueRoot = () => (
  <Suspense fallback={null}>
    <Catalogue />
  </Suspense>
);

export const Root = config('STORYBOOK') === 'yes' ? CatalogueRoot : withStore(BaseApp);
