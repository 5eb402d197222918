import type { UseBrowserBack } from './types';

/** On phones a `Modal` has the back key. */
export const useBrowserBack: UseBrowserBack = () => undefined;
