/*
 * Creates a store with the connection middleware when first imported.
 */
import { createStore } from '@/core/store';
import { noInternetConnectionMiddleware } from '@/core/utils';

export const store = createStore({ middleware: [noInternetConnectionMiddleware] });
